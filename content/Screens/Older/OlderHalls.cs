/*
 * Builds the two halls of the older menus, whose doors lead to other rooms. Shop and Upgrades
 * differ in look, title, host and doors; Hall does the common work. It opens the room, then calls
 * the function it was given, which both stores the templates of the next rooms on the screen and
 * returns the doors. Hall spreads these over the card, and Door.Hang draws one and ties its tap to
 * the screen.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Older;

/// <summary>The older menus: halls with doors to other rooms.</summary>
internal static class OlderHalls
{
    const int ShopTitle = 2015054, UpgradeTitle = 2017000;

    static readonly ScreenText companions = ("Companions", "仲間"), companionsDo = ("One level after the other", "コインで一つずつレベルを上げる"),
        skills = ("Lessons", "技の稽古"), skillsDo = ("More of what your trade can do", "自分の職の技を、もっと強く");

    public static Template Shop() => Hall<QorShopScene>(RoomLook.MedalHouse, ShopTitle, "Copper", screen =>
    {
        screen.Hire = OlderTraining.Template;
        screen.Learn = OlderLessons.Template;
        screen.Sell = SaleCounter.Template();
        screen.Ticket = PrizeRoom.Tickets();
        // The four doors share this method, so it is the Name of a door that sets it apart for the
        // screen, not its Call. The doors of Upgrades have a method each.
        const string call = nameof(screen.TapMenuButton);
        return
        [
            new("ButtonHire", "go_train", companions, companionsDo, call),
            new("ButtonLearn", "go_recipes", skills, skillsDo, call),
            new("ButtonSell", "go_sell", ("Sell", "売る"), ("Coins for what you can spare", "余っている物をコインに"), call),
            new("ButtonTicket", "go_exchange", ("Tickets", "チケット"), ("For the shells that sales bring", "売って得た貝と交換"), call),
        ];
    });

    public static Template Upgrades() => Hall<QorUpGradeMainScene>(RoomLook.ForgeShed, UpgradeTitle, "Flint", screen =>
    {
        (screen.ItemTemplate, screen.NPCTemplate, screen.SkillTemplate) = (OlderForge.Template, OlderTraining.Template, OlderLessons.Template);
        return
        [
            new("Item", "go_equipment", ("Things", "装備"), ("The anvil, for all that can be worn", "装備を、金床で"), nameof(screen.TapItemButton)),
            new("Companions", "go_train", companions, companionsDo, nameof(screen.TapNPCButton)),
            new("Skill", "go_recipes", skills, skillsDo, nameof(screen.TapSkillButton)),
        ];
    });

    /// <summary>
    /// T supplies the fields and TapBack through HallScreen. The template is named with
    /// typeof(T).Name, because nameof(T) would give just "T".
    /// </summary>
    static Template Hall<T>(RoomLook look, int title, string host, Func<T, Door[]> open) where T : HallScreen => Author.Template(typeof(T).Name, o =>
    {
        var screen = o.With<T>();
        var window = o.Child("Window");
        screen.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, look, screen, nameof(screen.TapBack), title);
        screen.BackButtonScr = room.Back;
        room.Figure(host);
        room.Card();

        const float lying = Room.CardLying - 2 * Room.Rim, upright = Room.CardUpright - 2 * Room.Rim, gap = 14;
        var doors = open(screen);
        for (var i = 0; i < doors.Length; i++)
        {
            // Middle of the door's share of the card: four doors stand at .125, .375, .625 and
            // .875 of its height. With no doors the loop doesn't run, so nothing is divided by
            // zero.
            var place = (i + .5f) / doors.Length;
            // The height comes from the lying card alone, while the place follows both. Doors stay
            // apart on the upright card only as long as upright / doors.Length is more than this
            // height.
            doors[i].Hang(room.Strip("Door" + i, place * lying, place * upright), lying / doors.Length - gap, screen);
        }
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A door with its sign, the name of the person who works there, and an explanation.</summary>
    sealed record Door(string Name, string Sign, ScreenText Text, ScreenText What, string Call)
    {
        public void Hang(SceneObject o, float height, HallScreen screen)
        {
            // Measured from the left edge, the sign covers 25 to 103 and the words run from 126 to
            // 462. Adding 126 to -right gives the start of the words.
            const float right = Room.Inner / 2, words = 126 - right, width = 336;
            var door = o.Child(Name);
            door.Sheet("tray", 0, 0, Room.Inner, height, -6);
            door.Touch(Room.Inner, height, screen, Call);
            door.Thing(Sign, 64 - right, 0, 78, 78);
            door.Text("Name", Text, words, 18, 28, width: width, pivot: Pivot.Left);
            door.Text("What", What, words, -17, 19, Ink.Soft, width, pivot: Pivot.Left);
            door.Text("Arrow", "▶", right - 34, 0, 28, Ink.Soft);
            door.With<ButtonScale>();
            door.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        }
    }
}
