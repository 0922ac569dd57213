/*
 * Builds the pages that show what the player, the princess and the pet wear or can do, and wires
 * them to one QorItemEquipStatus. Mirrors makes that component and its pages first, then hands
 * each builder a copy of the room whose Desk is its page, so that the same layout calls land on
 * different pages. Player and Princess also add their hooks to a shared list, which Mirrors copies
 * into the status at the end. Taps go to the status, to the loft or to a page's own component,
 * depending on who handles them.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Equipment.Lists;
using Vantoria.Game.Screens.Equipment.Status;
using Vantoria.Game.Screens.Pets;
using Vantoria.Game.Ui.Lists;
using static Vantoria.Game.Screens.Equipment.Status.QorItemEquipStatus;

namespace Vantoria.Content.Screens;

// Three mirrors: the player, the princess and a pet, with what hangs on their hooks.
internal static partial class DressingLoft
{
    /// <summary>A note on the wall, beside whoever stands there.</summary>
    static readonly Vector2 DeckLying = new(-104, 356), DeckUpright = new(196, 236);

    /// <summary>
    /// Left is the left edge of the content and -Left the right one, both measured from the middle,
    /// in all the builders below.
    /// </summary>
    static void Mirrors(Room room, QorItemEquipUpgrade loft)
    {
        var status = loft.Status = room.Desk.Child("Status").With<QorItemEquipStatus>();
        status.EquipScene = loft;
        status.Mirrors = room.Tabs(status, nameof(status.TapMirror), 0, 4000078, 4000079, 4000223);
        // The first pair of numbers is the place when the screen lies, the second when it stands
        // upright.
        status.DeckNO = room.Stage.Child("Deck").Both(DeckLying.X, DeckLying.Y, DeckUpright.X, DeckUpright.Y).Note("Note", "", 130, lines: 2);

        // Filled in the order of the calls below: weapon, accessory, dress, first goods, second
        // goods, so indexes 0 to 4. Swapping the calls of Player and Princess would change which
        // index means what.
        List<WornThing> hooks = [];
        // The builders below pick their page by STATUS_TYPE, so this order has to match the values
        // of that enum. There are four pages for three tabs; the princess page has a button of its
        // own for the appearance.
        status.Pages = [Page("Player"), Page("Princess"), Page("Appearance"), Page("Pet")];
        Player(room with { Desk = status.Pages[(int)STATUS_TYPE.PLAYER] }, loft, status, hooks);
        Princess(room with { Desk = status.Pages[(int)STATUS_TYPE.PRINCESS] }, loft, status, hooks);
        Appearance(room with { Desk = status.Pages[(int)STATUS_TYPE.PRINCESS_CLOTH] }, loft, status);
        Pet(room with { Desk = status.Pages[(int)STATUS_TYPE.PET] }, loft, status);
        // A copy, so it has to come after the builders that add hooks; one added to the list later
        // would be missing here.
        status.Things = [.. hooks];
        status.StatusPopupScr = StatusWindow.Add(room.Front);

        SceneObject Page(string name) => status.Object.Child(name);
    }

    static void Player(Room page, QorItemEquipUpgrade loft, QorItemEquipStatus status, List<WornThing> hooks)
    {
        var player = status.PlayerStatus = page.Desk.With<QorItemEquipPlayerStatus>();
        // A strip of the room is placed by the distance of its middle from the top. This tray is
        // 88 high around 50 and ends at 94; the weapon's is 84 high around 140 and starts at 98. A
        // second number, where given, is the distance for the upright screen.
        var head = page.Strip("Who", 50);
        head.Sheet("tray", 0, 0, Room.Inner, 88, -6);
        player.Icon = head.Child("Face").At(Left + 48, 0).Portrait(78);
        player.PlayerName = head.Text("Name", "", Left + 100, 22, 26, width: 210, pivot: Pivot.Left);
        player.Title = head.Text("Title", "", Left + 100, -4, 18, Ink.Soft, 210, pivot: Pivot.Left);
        // The bar is placed by its middle: half its width of 200 is added to Left + 100, so that
        // it begins below the name. It ends at Left + 300, and the numbers start 10 after that.
        player.EXPBar = head.Growth("Learned", Left + 100 + 100, -28, 200, 0x5BC466, 0, 0, 18);
        player.Exp = head.Text("Numbers", "", Left + 310, -28, 17, Ink.Soft, 96, pivot: Pivot.Left);
        (player.Atk, player.HP) = (Value("Attack", ("Attack", "攻撃"), 24), Value("Health", "HP", -6));
        // The question mark on the pet's page calls the same method of the status.
        head.Button("Why", Look.Blue, "?", -Left - 26, 9, 40, status, nameof(status.TapStatusButton), 40);

        hooks.Add(Hook(page, loft, "Weapon", 140, 148, 2));
        hooks.Add(Hook(page, loft, "Accessory", 230, 246, 2));

        var skill = page.Strip("Skill", 308, 334);
        skill.Sheet("tray", 0, 0, Room.Inner, 64, -6);
        player.SkillIcon = skill.Pic("", Left + 50, 0, 52, 52, name: "Picture");
        player.SkillName = skill.Text("Name", "", Left + 104, 10, 23, width: 230, pivot: Pivot.Left);
        player.SkillLevel = skill.Text("Level", "", Left + 104, -15, 18, Ink.Soft, 100, pivot: Pivot.Left);
        // Learning goes to the loft, not to the status that handles the question mark above.
        skill.Button("Learn", Look.Blue, 2012000, -Left - 82, 0, 148, loft, nameof(loft.TapSkillUpGradeButton), 48);
        player.UpgradeImg = skill.Child("CanLearn").At(-Left - 14, 20, -2);
        player.UpgradeImg.Box("badge", 0, 0, 30, 30, 8);
        // Depth 9 keeps the mark in front of its badge, which has 8.
        player.UpgradeImg.Text("Mark", "!", 0, 1, 22, Ink.White).Depth = 9;
        player.MaxImg = skill.Child("Highest").At(Left + 190, -15);
        player.MaxImg.Text("Words", 4000087, 0, 0, 16, Ink.Soft, 120, pivot: Pivot.Left);

        var traits = page.Strip("Traits", 372, 404).Child("List").At(-176, 0);
        // Steps of 176 to the right and 46 down. From the start at -176, three columns would stand
        // at -176, 0 and 176, even around the middle.
        player.CharacteristicInfo = traits.With<QorCharacteristicInfo>(list => (list.trXInterval, list.trYInterval) = (176, -46));

        // Gives back the number only; the caption is fixed. The number ends at -Left - 56, which
        // leaves 10 before the question mark button, 40 wide around -Left - 26.
        Label Value(string name, ScreenText caption, float y)
        {
            head.Text(name + "Caption", caption, 52, y, 19, Ink.Soft, 70, pivot: Pivot.Left);
            return head.Text(name, "", -Left - 56, y, 24, width: 90, pivot: Pivot.Right);
        }
    }

    static void Princess(Room page, QorItemEquipUpgrade loft, QorItemEquipStatus status, List<WornThing> hooks)
    {
        // Four lines of facts need the taller tray of 132; the goods below do with two lines and
        // the usual 84.
        hooks.Add(Hook(page, loft, "Dress", 72, 84, 4, 132));
        hooks.Add(Hook(page, loft, "Goods1", 190, 214, 2));
        hooks.Add(Hook(page, loft, "Goods2", 280, 312, 2));
        var foot = page.Footer();
        foot.Button("Appearance", Look.Blue, 4000302, Left + 110, 0, 220, status, nameof(status.TapPrincessClothButton), 64);
        status.SpecialEquipBGMButton = foot.Button("Music", Look.Blue, ("Music", "音楽"), -Left - 110, 0, 220, status, nameof(status.TapSpecialEquipBGMButton), 64);
        // Hangs on Front, which the copy of the room shares with the other pages, and not on this
        // page's Desk.
        status.SpecialEquipBGMList = Music(page.Front.Child("Music"));
    }

    /// <summary>Something that is worn hangs on its hook, and a tap opens the list of what else could.</summary>
    static WornThing Hook(Room page, QorItemEquipUpgrade loft, string name, float lying, float upright, int lines, float height = 84)
    {
        var o = page.Strip(name, lying, upright);
        o.Sheet("tray", 0, 0, Room.Inner, height, -6);
        // All hooks call the same method of the loft.
        o.Touch(Room.Inner, height, loft, nameof(loft.TapChangeEquipButton));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        // Icon and texts are measured from the tray's upper edge, so they keep their place at any
        // height. At 132 the edge is 66 and four lines stand at 20, -3, -26 and -49; at 84 it is
        // 42 and two lines stand at -4 and -27.
        var top = height / 2;
        o.Bit("hook", Left + 30, top - 6, 26, 30, 6, "Peg");
        return o.With<WornThing>(worn =>
        {
            worn.Icon = o.Child("Icon").At(Left + 50, top - 46).Scaled(.74f, .74f).With<IconPlace>();
            // Lies on the same spot as the icon above.
            worn.NonAccseIcon = o.Bit("tray", Left + 50, top - 46, 60, 60, 1, "Free");
            worn.ItemName = o.Text("Name", "", Left + 104, top - 20, 24, width: Room.Inner - 150, pivot: Pivot.Left);
            var facts = o.Child("Facts").At(Left + 104, top - 46);
            worn.Param = facts.With<QorMixedCheckItemParam>(param => param.Lines =
                [.. Enumerable.Range(0, lines).Select(i => facts.Text("Line" + i, "", 0, -23 * i, 18, Ink.Soft, Room.Inner - 150, pivot: Pivot.Left))]);
            o.Bit("step", -Left - 24, 0, 26, 20, 2, "More");
        });
    }

    static void Appearance(Room page, QorItemEquipUpgrade loft, QorItemEquipStatus status)
    {
        var looks = status.PrincessAppearanceStatus = page.Desk.With<QorItemEquipPrincessAppearanceStatus>();
        looks.EquipScene = loft;
        var head = page.Strip("Head", 34);
        looks.Slots = head.Child("Slots").At(-72, -2, -4).Tabs(page.Look, 370, looks, nameof(looks.TapPrincessAppearanceButton), 0,
            ("Dress", "衣装"), ("Goods", "小物"), ("More goods", "小物２"));
        looks.Grid = page.Grid("Looks", 62, 92);
        looks.RemoveIcon = TakesOff(page, "no_hook", ("None", "なし"));
        var foot = page.Footer();
        // Buttons are placed by their middle, so half the width is the distance from the edge: 110
        // for 220 here, 135 for 270 at the other end. This one uses the loft's own way back.
        foot.Button("Done", Look.Quiet, ("Done", "もどる"), Left + 110, 0, 220, loft, nameof(loft.TapBack), 64);
        // Only the label is kept, so the looks can change the words on the button but hold no
        // reference to the button itself.
        looks.AppearanceChangeButtonLabel = foot.Button("Use", Look.Go, 2011010, -Left - 135, 0, 270, looks, nameof(looks.TapAppearanceChangeButton), 64)
            .GetBelow<Label>()!;
    }

    static void Pet(Room page, QorItemEquipUpgrade loft, QorItemEquipStatus status)
    {
        var pet = status.PetStatus = page.Desk.With<QorPetStatus>();
        // All about a pet hangs under this object, and the words for having none stand beside it
        // on the page, so either can be shown without the other.
        var o = pet.Pet = page.Desk.Child("Pet");
        var some = page with { Desk = o };
        var head = some.Strip("Who", 66);
        head.Sheet("tray", 0, 0, Room.Inner, 120, -6);
        pet.Icon = head.Child("Icon").At(Left + 60, 0).With<IconPlace>();
        pet.PetName = head.Text("Name", "", Left + 122, 34, 27, width: 270, pivot: Pivot.Left);
        pet.TypeLAbel = head.Text("Kind", "", -Left - 16, 34, 18, Ink.Soft, 120, pivot: Pivot.Right);
        pet.PetLevel = head.Text("Level", "", Left + 122, 4, 20, Ink.Soft, 110, pivot: Pivot.Left);
        pet.EXPBar = head.Growth("Eaten", 60, 4, 170, 0xE8A23C, 0, 0, 20);
        pet.Exp = head.Text("Numbers", "", -Left - 16, 4, 18, Ink.Soft, 96, pivot: Pivot.Right);
        head.Text("AttackCaption", ("Attack", "攻撃"), Left + 122, -30, 19, Ink.Soft, 80, pivot: Pivot.Left);
        pet.AtkLabel = head.Text("Attack", "", Left + 270, -30, 23, width: 80, pivot: Pivot.Right);
        head.Text("HealthCaption", "HP", Left + 300, -30, 19, Ink.Soft, 60, pivot: Pivot.Left);
        pet.HPLabel = head.Text("Health", "", Left + 426, -30, 23, width: 80, pivot: Pivot.Right);
        head.Button("Why", Look.Blue, "?", -Left - 30, -30, 40, status, nameof(status.TapStatusButton), 40);

        var skill = some.Strip("Skill", 218, 236);
        skill.Sheet("tray", 0, 0, Room.Inner, 168, -6);
        pet.PetSkillIcon = skill.Pic("", Left + 60, 38, 64, 64, name: "Picture");
        pet.PetSkillName = skill.Text("Name", "", Left + 122, 56, 25, width: 250, pivot: Pivot.Left);
        pet.PetSkillLevel = skill.Text("Level", "", -Left - 16, 56, 19, Ink.Soft, 90, pivot: Pivot.Right);
        pet.PetSkillAdd = skill.Text("Effect", "", Left + 122, 26, 22, width: 250, pivot: Pivot.Left);
        pet.PetSkillText = skill.Text("Words", "", Left + 16, -34, 19, Ink.Soft, Room.Inner - 32, 3, Pivot.Left);
        // Starts disabled, so it does nothing by itself until it is enabled.
        pet.qorRssGUI = skill.Child("Composer").With<QorRssGUI>(words => words.Enabled = false);

        pet.Nobody = page.Desk.Child("Nobody").Both(0, 60, 0, 80);
        pet.Nobody.Nothing("no_basket", ("No pet comes along.", "おとものペットがいません。"), 0, 0, 420);
        // Taken from page and not from some, so the button does not vanish with the pet's object
        // and a pet can still be chosen when none is there.
        page.Footer().Button("Choose", Look.Go, ("Choose a pet", "ペットを選ぶ"), 125, 0, 270, loft, nameof(loft.TapChangePetButton), 64);
    }

    static SpecialMusicList Music(SceneObject o)
    {
        var music = o.With<SpecialMusicList>();
        music.Card(o, ("Music of the goods", "小物の音楽"), nameof(music.TapClose), card =>
        {
            // One row for each piece there can be is made here, up to MostPieces, so a larger
            // number also makes the card higher by 54 a row.
            music.BGMListMenus = [.. Enumerable.Range(0, GoodsMusic.MostPieces).Select(i =>
            {
                var row = card.Strip("Piece" + i, 54).Child("Row");
                row.Box("row", 0, 0, card.Inner, 48);
                row.Touch(card.Inner, 50, music, nameof(music.TapPlayBGM));
                return row.With<QorBGMListMenu>(piece =>
                {
                    // Starts 64 from the row's left edge, past the mark for playing, and ends 26
                    // before the right one.
                    piece.BGMName = row.Text("Name", "", 64 - card.Inner / 2, 0, 24, width: card.Inner - 90, pivot: Pivot.Left);
                    piece.Playing = row.Child("Playing").At(32 - card.Inner / 2, 0);
                    piece.Playing.Bit("worn", 0, 0, 34, 34);
                });
            })];
            card.Buttons(music, ("Close", Look.Quiet, ("Close", "閉じる"), nameof(music.TapClose)));
        });
        return music;
    }
}
