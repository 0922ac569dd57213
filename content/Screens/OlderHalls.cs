/*
 * Builds two menus of the same make, one for the shop and one for upgrades. Each gives Hall its
 * scene type, look, title and host, and a fill step that sets the templates behind the doors and
 * then opens the doors. Hall makes the room and its card before it runs that step, because Doors
 * places its strips in the finished room. Doors counts what it has made, so the order of the Open
 * calls is the order on the card.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Game.Screens.Shop.Older;

namespace Vantoria.Content.Screens;

/// <summary>The older menus: halls whose doors lead to whoever works behind them.</summary>
internal static class OlderHalls
{
    const int ShopTitle = 2015054, UpgradeTitle = 2017000;

    const float Height = 118;

    /// <summary>
    /// Shared, because both halls have a door to the companions and one to the lessons; a change of
    /// words here shows in both.
    /// </summary>
    static readonly ScreenText companions = ("Companions", "仲間"), companionsDo = ("Climb for coins, one level after the other", "コインで一つずつレベルを上げる"),
        skills = ("Lessons", "技の稽古"), skillsDo = ("The skill of your trade, and how strong it can be", "自分の職の技を、もっと強く");

    /// <summary>
    /// All three doors call TapMenuButton, unlike those of Upgrades, so the call alone doesn't tell
    /// which was tapped. The doors differ in their names.
    /// </summary>
    public static Template Shop() => Hall<QorShopScene>(RoomLook.MedalHouse, ShopTitle, "Copper", (screen, doors) =>
    {
        (screen.Hire, screen.Learn, screen.Sell) = (OlderTraining.Template, OlderLessons.Template, SaleCounter.Template());
        doors.Open("ButtonHire", "go_train", companions, companionsDo, nameof(screen.TapMenuButton));
        doors.Open("ButtonLearn", "go_recipes", skills, skillsDo, nameof(screen.TapMenuButton));
        doors.Open("ButtonSell", "go_sell", ("Sell", "売る"), ("Coins for whatever you can spare", "余っている物をコインに"), nameof(screen.TapMenuButton));
    });

    public static Template Upgrades() => Hall<QorUpGradeMainScene>(RoomLook.ForgeShed, UpgradeTitle, "Flint", (screen, doors) =>
    {
        (screen.ItemTemplate, screen.NPCTemplate, screen.SkillTemplate) = (OlderForge.Template, OlderTraining.Template, OlderLessons.Template);
        doors.Open("Item", "go_equipment", ("Things", "装備"), ("The anvil, for all that can be worn", "身につける物を、かなとこで"), nameof(screen.TapItemButton));
        doors.Open("Companions", "go_train", companions, companionsDo, nameof(screen.TapNPCButton));
        doors.Open("Skill", "go_recipes", skills, skillsDo, nameof(screen.TapSkillButton));
    });

    /// <summary>
    /// The template is named after the scene type, so two halls of one type would share a name.
    /// </summary>
    static Template Hall<T>(RoomLook look, int title, string host, Action<T, Doors> fill) where T : HallScreen => Author.Template(typeof(T).Name, o =>
    {
        var screen = o.With<T>();
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, look, screen, nameof(screen.TapBack), title);
        screen.BackButtonScr = room.Back;
        room.Figure(host);
        room.Card();
        fill(screen, new(room, screen));
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>Below each other on the card.</summary>
    sealed class Doors(Room room, HallScreen screen)
    {
        /// <summary>
        /// Doors opened so far, which is also the index of the next one.
        /// </summary>
        int made;

        public void Open(string name, string sign, ScreenText text, ScreenText what, string call)
        {
            const float lying = 141, upright = 178, left = 130 - Room.Inner / 2;
            // Arguments are evaluated from left to right, so both places use the same index and
            // the count rises only in the second. The doors lie at 85, 226 and 367, or at 104, 282
            // and 460 on an upright screen.
            var door = room.Strip(name + "Place", 85 + made * lying, 104 + made++ * upright).Child(name);
            door.Sheet("tray", 0, 0, Room.Inner, Height, -6);
            door.Touch(Room.Inner, Height, screen, call);
            door.Thing(sign, 66 - Room.Inner / 2, 0, 92, 92);
            door.Text("Name", text, left, 18, 30, width: 320, pivot: Pivot.Left);
            door.Text("What", what, left, -20, 19, Ink.Soft, 320, 2, Pivot.Left);
            door.Text("Arrow", "▶", Room.Inner / 2 - 36, 0, 30, Ink.Soft);
            door.With<ButtonScale>();
            door.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        }
    }
}
