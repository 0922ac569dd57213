/*
 * Builds the screen template of the kettle kitchen and hands the parts to the scene component,
 * which works with them at run time. Template opens the room first, then the hearth, the strings
 * of cards, the stove and the filter window add their objects and store them in fields of the same
 * scene. The order matters: the lesson at the end points at objects that the earlier steps have
 * left in the scene. Smaller z is nearer to the viewer throughout.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Kitchen;

/// <summary>The kettle kitchen: recipes hang on strings, and the one that is taken down slides over them as a sheet.</summary>
internal static partial class KettleKitchen
{
    /// <summary>
    /// Left edge of the inner width, measured from the middle; -Left is the right edge.
    /// </summary>
    const float Left = -Room.Inner / 2;

    /// <summary>A recipe on its string, and from one to the next.</summary>
    const float CardWidth = 161, CardHeight = 168, Across = 173, Down = 190;

    /// <summary>The sheet lies before the strings, windows before everything, and the finger of the lesson before them.</summary>
    const float SheetZ = -140, WindowZ = -560, HelpZ = -1060, FingerZ = -900;

    /// <summary>
    /// The scene component is made before the room, because the room's back button needs it as the
    /// receiver of TapBack.
    /// </summary>
    public static Template Template() => Author.Template(nameof(QorMixedScene), o =>
    {
        var scene = o.With<QorMixedScene>();
        var window = o.Child("Window");
        scene.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.KettleKitchen, scene, nameof(scene.TapBack), 2008500);
        (scene.BackButton, scene.HaveCoin) = (room.Back, room.Counter("Gold", "ic_coin"));
        // Help has the smallest z here, -1060, so it lies before the windows at -560 and the
        // finger at -900.
        room.Help(window.Edge("Help", AnchorSide.TopLeft).At(0, 0, HelpZ), Helps.Kitchen);
        Hearth(room, scene);
        room.Card();
        Strings(room, scene);
        var front = room.Front.At(0, 0, WindowZ);
        Stove(room, front, scene);
        Filter(front.Child("Filter"), scene);
        scene.qorMixedTutorials = o.Child("Lesson").With<QorMixedTutorials>(lesson =>
        {
            (lesson.TutorialsItemID, lesson.Arrow) = (Recipes.FirstSoup, room.Front.Child("Finger").At(0, 0, FingerZ).Finger());
            // An invisible stand for the card one column left of the middle and half a row down,
            // at (-173, -95). It hangs on the strip of pages, so Strings must have run.
            var first = scene.Pages.Object.Child("FirstCard").At(-Across, -Down / 2);
            // Only its size counts: the tap is for the card behind.
            first.With<BoxCollider>(area => (area.Size, area.Enabled) = (new(CardWidth, CardHeight, 1), false));
            // Reads the create button of scene.qorMixedCheck, which must be set by now. The card
            // comes first in the array, the button second.
            lesson.Marks = [first, scene.qorMixedCheck.CreateButton.Object];
        });
        (scene.RecipeListPrefab, scene.RecipeListParent) = (StitchBook.RecipeWindow, front);
        // Comes last, so that the objects built above are already in the tree when it gets its
        // layer.
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>Sorrel stirs in every recipe.</summary>
    static void Hearth(Room room, QorMixedScene scene)
    {
        // Half the kettle's width, so the kettle is 100 units wide here.
        const float size = 50;
        room.Stage.Child("Cook").At(-64, 0).With<RoomFigure>(cook =>
            (cook.HostJob, cook.HostWeapon, cook.Size) = (Units.Named("Sorrel").Job, Units.Named("Sorrel").WeaponId, 132));
        // At places the shades again with a depth of 150, well behind the kettle at -40. They keep
        // the x of cook and kettle, so move them together.
        room.Stage.Bit("shade", -64, 4, 140, 44, 0, "Shade").Object.At(-64, 4, 150);
        room.Stage.Bit("shade", 76, 0, 150, 44, 0, "KettleShade").Object.At(76, 0, 150);
        scene.Kettle = room.Stage.Child("Kettle").At(76, -2, -40).Kettle(size, heat: .12f);
    }

    /// <summary>
    /// Fills scene.Pages, on which the lesson later hangs its first mark.
    /// </summary>
    static void Strings(Room room, QorMixedScene scene)
    {
        var head = room.Head(30);
        var pages = scene.Pages = room.Strings("Pages", 58, 8, Card, new(Across, Down), lower: Room.Thumb);
        pages.EndsMeet = true;
        // Both arrows call the same method of the strip, which keeps them apart by ArrowL and
        // ArrowR. The left one is 48 wide around Left + 24, so it touches the edge; the page name
        // fills Left + 56 to Left + 222, and the right arrow begins at Left + 230.
        pages.ArrowL = head.ThumbButton("ArrowL", Look.Blue, "◀", Left + 24, 0, 48, pages, nameof(PageStrip.TapArrow), wider: 10);
        scene.PageName = head.Text("Page", "", Left + 139, 6, 22, width: 166);
        pages.Bar = head.PageBar(Left + 139, -16, 150, 10);
        pages.ArrowR = head.ThumbButton("ArrowR", Look.Blue, "▶", Left + 254, 0, 48, pages, nameof(PageStrip.TapArrow), wider: 10);
        head.ThumbButton("All", Look.Blue, ("All recipes", "全レシピ"), -Left - 60, 0, 120, scene, nameof(scene.TapMixedRecipeList));
        // 112 wide around 182 from the right edge, it ends 6 units before the button for the whole
        // list. A wider word needs both moved.
        scene.PageButtons = [head.ThumbButton("Filter", Look.Blue, ("Filter", "絞りこみ"), -Left - 182, 0, 112, scene, nameof(scene.TapFilterButton))];
        scene.NoRecipes = room.Desk.Child("Empty")
            .Nothing("no_hook", ("No recipe hangs here yet. Silver and gold boxes hide them.", "まだレシピがありません。銀と金の箱に入っています。"), 0, 10, 420);
    }

    /// <summary>
    /// Reading this property calls Author.Template anew. Strings reads it once while it builds the
    /// pages.
    /// </summary>
    static Template Card => Author.Template(nameof(RecipeCard), o =>
    {
        // The card's origin is its middle, so the upper edge is at 84.
        const float top = CardHeight / 2;
        var card = o.With<RecipeCard>();
        // The strings of neighbours meet.
        o.Pic("white", 0, top + 3, Across + 1, 5, -8, "String").Color = Kit.Rgb(0x8A6A4A);
        // A thin light line one depth before the string, 2 of its 5 units high, which makes it
        // look round.
        o.Pic("white", 0, top + 4, Across + 1, 2, -7, "Light").Color = Kit.Rgb(0xD8B080);
        card.Paper = o.Sheet("note", 0, 0, CardWidth, CardHeight, -6, "Paper");
        o.Bit("pin", 0, top - 1, 20, 20, 6);
        o.Touch(CardWidth, CardHeight, card, nameof(card.TapCard));
        o.With<ButtonScale>();
        card.Icon = o.Child("Icon").At(0, 16).Scaled(.92f, .92f).With<IconPlace>();
        card.ItemName = o.Text("Name", "", 0, -56, 19, width: CardWidth - 20, lines: 2);
        // Off until a recipe is to steam; the puffs below are its children and go on and off with
        // it.
        card.Steam = o.Child("Steam").At(0, 0, -60).Off();
        // Index gives (0, -36) and (1, 34). The left puff is 34 by 23 and takes .9 seconds, the
        // right one 28 by 19 and 1.13 seconds.
        foreach (var (i, x) in ((float[])[-36, 34]).Index())
        {
            // With different delays, so that they don't move in step.
            var puff = card.Steam.Child("Puff" + i).At(x, 62);
            puff.Bit("steam", 0, 0, 34 - i * 6, 23 - i * 4, 8);
            puff.With<PositionTween>(t =>
            {
                // The tween's range goes 8 units below and above the 62 at which the puff was
                // placed.
                t.From = new(x, 54, 0);
                t.To = new(x + 5, 70, 0);
                t.Duration = .9f + i * .23f;
                t.Style = TweenStyle.PingPong;
                t.Method = TweenMethod.EaseInOut;
            });
        }
        // In the upper left corner: x is 22 - 80.5 = -58.5 and y is 62. Starts hidden.
        card.Goal = o.Art<Sprite>("pennant", 0, 0, 40, 52, 9, "Goal").Object.At(22 - CardWidth / 2, top - 22, -80).Off();
        card.CostOffPopUp = o.CostOff(0, 0, ScreenParts.RecipeBadge);
        card.CostOffPopUp.Object.At(-10, -16, -80).Scaled(.88f, .88f);
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Filter(SceneObject o, QorMixedScene scene)
    {
        var filter = scene.itemListFillterPopup = o.With<QorMixedItemListFilterPopup>();
        filter.Card(o, ("Which recipes?", "どのレシピ？"), nameof(filter.ClosePopup), card =>
        {
            // The order decides the index of a choice in Buttons and Marks, so the popup's
            // handling has to follow it.
            ScreenText[] choices =
            [
                ("All of them", "すべて"), ("Mastered things last", "極めた物は後ろへ"), ("Only what I don't have yet", "まだ持っていない物だけ"),
            ];
            // ToArray is needed: Select is lazy, and the result is walked twice below. Without it
            // the rows would be built twice, and the marks would belong to other rows than the
            // buttons.
            var buttons = choices.Select((words, i) =>
            {
                var button = card.Strip("Choice" + i, 56).Child("Button");
                button.Touch(card.Inner, 54, filter, nameof(filter.TapChoice)).Yields();
                button.Sheet("tray", 0, 0, card.Inner, 54, -6);
                button.With<ButtonScale>();
                // The words end 60 units before the right edge and the tick begins at 46, so they
                // don't touch.
                button.Text("Words", words, 20 - card.Inner / 2, 0, 23, width: card.Inner - 80, pivot: Pivot.Left);
                return (button, Mark: button.Bit("tick", card.Inner / 2 - 30, 0, 32, 32, 4, "Mark"));
            }).ToArray();
            (filter.Buttons, filter.Marks) = ([.. buttons.Select(choice => choice.button)], [.. buttons.Select(choice => choice.Mark)]);
        });
    }
}
