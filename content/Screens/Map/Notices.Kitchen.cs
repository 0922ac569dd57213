/*
 * Builds the cards about recipes and their ingredients, a general message card with yes, no or OK,
 * and the note that shows the item being collected. Add calls Kitchen, which stores its three
 * cards in fields of the map. Places is a scrolling text field inside a card, and gives back both
 * the panel and its label so that the caller can fill and scroll it. Goal isn't reached through
 * Add; it builds the note in a corner of the screen and gives the map both the root and the
 * component.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

// Announcements of the kitchen on the map, and the first texts of tutorials.
internal static partial class Notices
{
    const float PlacesHeight = 210;

    static void Kitchen(SceneObject o, QorStageSelectManager map)
    {
        map.ItemMixedOKPopUp = Notice<QorItemMixedOKPopUp>(o, map, notice => notice.Card(("Ready for the kettle!", "鍋に入れられます！"), card =>
        {
            card.Text("Text", ("You have everything for a recipe.", "レシピの材料がそろいました。"), 1, 22, Ink.Soft);
            var things = card.Strip("Things", 140);
            // The tray fills the card's inner width, and the two things stand in the middle of its
            // halves, a quarter of the width to either side. With an inner width of 520 that is
            // -130 and 130, and names 230 wide leave 30 between them.
            things.Sheet("tray", 0, 0, card.Inner, 136, -6);
            (notice.ItemIcon1, notice.ItemName1) = Thing("Recipe", -card.Inner / 4);
            things.Bit("step", 0, 18, 44, 34);
            (notice.ItemIcon2, notice.ItemName2) = Thing("Result", card.Inner / 4);
            Ways(card, notice, ("Cook it", "作りに行く"), nameof(notice.TapMixedButton), nameof(notice.TapCloseButton));

            (IconPlace, Label) Thing(string name, float x)
            {
                var thing = things.Child(name).At(x, 18);
                return (thing.Child("Icon").Scaled(.86f, .86f).With<IconPlace>(), thing.Text("Name", "", 0, -62, 20, width: card.Inner / 2 - 30));
            }
        }));
        map.TargetItemRootPopUp = Notice<QorTargetItemRootPopUp>(o, map, notice => notice.Card("", card =>
        {
            notice.ItemName = card.Heading;
            notice.ItemIcon = card.Strip("Icon", 104).With<IconPlace>();
            (notice.RouteList, notice.RouteLabel) = Places(card);
            card.Buttons(notice, ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
        }));
        map.GenericMessagePopUp = Notice<QorGenericMessagePopUp>(o, map, notice => notice.Card("", card =>
        {
            (notice.TitleLabel, notice.MessageLabel) = (card.Heading, card.Message("Text", "", 3));
            var buttons = card.Buttons(notice, ("No", Look.Quiet, ("No", "いいえ"), nameof(notice.TapNOButton)),
                ("Yes", Look.Go, ("Yes", "はい"), nameof(notice.TapYesButton)));
            (notice.NoButton, notice.YesButton) = (buttons[0].Off(), buttons[1].Off());
            // Goes into the same row as the other two, found through the parent of the first
            // button. It lies in the middle where they would overlap it, so they start turned off
            // and OK alone is visible until the notice switches them.
            notice.OkButton = buttons[0].Transform.Parent!.Object.Button("OK", Look.Go, "OK", 0, 0, 220, notice, nameof(notice.TapOKButton));
        }));
    }

    /// <summary>Where a thing is found: there may be more stages than fit.</summary>
    public static (DraggablePanel List, Label Words) Places(Card card)
    {
        const float edge = 16;
        var places = card.Strip("Places", PlacesHeight);
        // Before the card's ground, so that it can be dragged everywhere.
        places.At(0, places.Transform.LocalPosition.Y, -2);
        places.Box("well", 0, 0, card.Inner, PlacesHeight);
        // Leaves 16 free at either side. The words are another 24 narrower, which keeps them 28
        // away from the middle of the scroll bar.
        var room = card.Inner - 2 * edge;
        var list = places.Scrolled("List", 0, 0, room, PlacesHeight - edge);
        list.VerticalBar = places.ScrollBar(card.Inner / 2 - 12, 0, PlacesHeight - edge);
        // Hangs from its top left corner, so added lines grow downwards. It starts at 89, 8 below
        // the upper edge of the visible part at 97. With a line limit of 0 the text may run on
        // past the lower edge, where dragging reaches it.
        var words = list.Object.Text("Text", "", -room / 2, PlacesHeight / 2 - edge, 22, pivot: Pivot.TopLeft);
        (words.LineWidth, words.MaxLines) = ((int)room - 24, 0);
        return (list, words);
    }

    /// <summary>The item that the player collects for a recipe, beside the ships.</summary>
    public static void Goal(SceneObject corner, QorStageSelectManager map)
    {
        const float size = 72;
        var root = map.TargetItemRoot = corner.Child("Goal").At(0, 0, -540).Both(346, 60, 46, 328);
        // The component sits on the root, and only the note below it is turned off. The root stays
        // active, so the component can bring the note back.
        map.TargetItem = root.With<QorTargetItem>(goal =>
        {
            goal.sManager = map;
            var button = goal.TargetItem = root.Child("Note").Off();
            // Press and release are heard separately, so holding the note can be told from letting
            // it go. The touch area, 88 by 100, is a little larger than the paper of 80 by 96.
            button.Touch(size + 16, size + 28, goal, nameof(goal.PressIcon), ButtonTrigger.OnPress);
            button.Hear(ButtonTrigger.OnRelease, goal, nameof(goal.ReleaseIcon));
            button.With<ButtonScale>();
            button.Sheet("note", 0, -4, size + 8, size + 24, 0);
            button.Bit("pin", 0, size / 2 + 6, 18, 18, 8);
            goal.ItemIcon = button.Child("Icon").At(0, 6).Scaled(.66f, .66f).With<IconPlace>();
            // Takes the same middle as the icon, and its words come close to the count, so the two
            // states are meant to be switched, not shown together.
            goal.Nothing = button.Child("Nothing");
            goal.Nothing.Bit("bowl", 0, 8, 52, 44);
            goal.Nothing.Text("Ask", ("Recipes", "レシピ"), 0, -32, 17, width: size);
            goal.ItemNumber = button.Text("Count", "", 0, -40, 19, width: size);
        });
    }
}
