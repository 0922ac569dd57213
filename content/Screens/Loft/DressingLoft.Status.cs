/*
 * Builds the status that lies behind the panels of the loft: four pages below three tabs, as the
 * page for the looks of the princess has no tab. Mirrors makes the pages and calls one builder for
 * each, with a copy of the room in which only Desk is exchanged, so Stage, Front and Look stay
 * shared. Player and Princess append their hooks to one common list, which Mirrors hands to the
 * status once both are done. Taps go partly to the status and partly to the loft, depending on the
 * target given with the handler's name.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Equipment.Lists;
using Vantoria.Game.Screens.Equipment.Status;
using Vantoria.Game.Screens.Pets;
using Vantoria.Game.Ui.Lists;
using static Vantoria.Game.Screens.Equipment.Status.QorItemEquipStatus;

namespace Vantoria.Content.Screens.Loft;

// Three mirrors for the player, the princess and a pet, each with the hooks of their equipment.
internal static partial class DressingLoft
{
    /// <summary>A note on the wall, beside the figure there.</summary>
    static readonly Vector2 DeckLying = new(190, 296), DeckUpright = new(196, 236);

    static void Mirrors(Room room, QorItemEquipUpgrade loft)
    {
        var status = loft.Status = room.Desk.Child("Status").With<QorItemEquipStatus>();
        status.EquipScene = loft;
        status.Mirrors = room.Tabs(status, nameof(status.TapMirror), 0, 4000078, 4000079, 4000223);
        // The first pair of numbers is for the device lying, the second for it upright. Sale hangs
        // its note at the same two vectors with 4 taken off y, so moving them moves both notes.
        status.DeckNO = room.Stage.Child("Deck").Both(DeckLying.X, DeckLying.Y, DeckUpright.X, DeckUpright.Y).Note("Note", "", 130, lines: 2);

        List<WornThing> hooks = [];
        // The order must follow the numbers of STATUS_TYPE, because the lines below pick a page by
        // casting that enum to an index. A page put in the wrong place would receive the parts of
        // another figure.
        status.Pages = [Page("Player"), Page("Princess"), Page("Appearance"), Page("Pet")];
        Player(room with { Desk = status.Pages[(int)STATUS_TYPE.PLAYER] }, loft, status, hooks);
        Princess(room with { Desk = status.Pages[(int)STATUS_TYPE.PRINCESS] }, loft, status, hooks);
        Appearance(room with { Desk = status.Pages[(int)STATUS_TYPE.PRINCESS_CLOTH] }, loft, status);
        Pet(room with { Desk = status.Pages[(int)STATUS_TYPE.PET] }, loft, status);
        // The spread copies the list, so a hook added after this line would not reach the status.
        // The order is weapon, accessory, dress, first and second goods, and it depends on Player
        // running before Princess.
        status.Things = [.. hooks];
        status.StatusPopupScr = StatusWindow.Add(room.Front);

        SceneObject Page(string name) => status.Object.Child(name);
    }

    /// <summary>
    /// Left is the negative x of the left edge, counted from the middle, so -Left is the right
    /// edge. The method appends its hooks to the list and must leave those already there alone.
    /// </summary>
    static void Player(Room page, QorItemEquipUpgrade loft, QorItemEquipStatus status, List<WornThing> hooks)
    {
        var player = status.PlayerStatus = page.Desk.With<QorItemEquipPlayerStatus>();
        var head = page.Who(player);
        head.Button("Why", Look.Blue, "?", -Left - 26, 9, 40, status, nameof(status.TapStatusButton), 40);

        hooks.Add(page.Hook<WornThing>("Weapon", loft, nameof(loft.TapChangeEquipButton), 140, 148, 2));
        // The index ^1 means the hook just added, so a setting has to follow its own Add before
        // the next one comes.
        hooks[^1].IsBesideSkill = true;
        hooks.Add(page.Hook<WornThing>("Accessory", loft, nameof(loft.TapChangeEquipButton), 230, 246, 2));
        hooks[^1].FreeText = 2095808;

        var skill = page.Trade(player, 308, 334);
        player.LearnButton = skill.Button("Learn", Look.Blue, 2012000, -Left - 82, 0, 148, loft, nameof(loft.TapSkillUpGradeButton), 48);
        // Button returns the button itself, so its caption is looked up below it for the status to
        // hold as well.
        player.LearnText = player.LearnButton.GetBelow<Label>();
        player.UpgradeImg = skill.Child("CanLearn").At(-Left - 14, 20, -2);
        player.UpgradeImg.Box("badge", 0, 0, 30, 30, 8);
        // The badge is drawn at 8, so the mark needs 9 to stay visible on it.
        player.UpgradeImg.Text("Mark", "!", 0, 1, 22, Ink.White).Depth = 9;
        player.MaxImg = skill.Child("Highest").At(Left + 190, -15);
        player.MaxImg.Text("Words", 4000087, 0, 0, 16, Ink.Soft, 120, pivot: Pivot.Left);

        player.NothingToLearn = page.Footer("Nothing").Child("Learned");
        // The width leaves room for the button: the words end at -Left - 216, while the button,
        // 196 wide and centred 98 from the edge, begins at -Left - 196. That keeps 20 between
        // them.
        player.NothingText = player.NothingToLearn.Text("Words", "", Left + 4, 0, 19, Ink.Soft, -2 * Left - 220, 3, Pivot.Left);
        player.NothingToLearn.Button("Show", Look.Go, 909100005, -Left - 98, 0, 196, loft, nameof(loft.TapLearner), 58);
    }

    static void Princess(Room page, QorItemEquipUpgrade loft, QorItemEquipStatus status, List<WornThing> hooks)
    {
        hooks.Add(page.Hook<WornThing>("Dress", loft, nameof(loft.TapChangeEquipButton), 70, 84, 5, 136));
        hooks.Add(page.Hook<WornThing>("Goods1", loft, nameof(loft.TapChangeEquipButton), 190, 214, 2));
        hooks.Add(page.Hook<WornThing>("Goods2", loft, nameof(loft.TapChangeEquipButton), 280, 312, 2));
        // Here ^1 is Goods2 and ^2 is Goods1, so both goods show the same text when free, while
        // the next line marks only Goods2.
        hooks[^1].FreeText = hooks[^2].FreeText = 2095809;
        hooks[^1].IsForShow = true;
        // Smaller than elsewhere, so that it can be said whose they are.
        const float size = .84f, first = -92;
        status.CalledTraits = page.Strip("Called", 346, 380).Child("List").At(first, 0).Scaled(size, size)
            .With<QorCharacteristicInfo>(list => (list.trXInterval, list.MaxAbilityNum) = (TraitParts.InRow, 3));
        // The caption is a child of the shrunken list, so its x is converted: take off the list's
        // own position, then divide by the scale. With Left at -260 this gives (-260 + 92) / .84 =
        // -200, and -200 * .84 - 92 is -260 again, the edge of the page.
        status.CalledTraits.Object.Text("Whose", ("She calls:", "呼ぶ仲間："), (Left - first) / size, 0, 22, Ink.Soft, 120, pivot: Pivot.Left);
        var foot = page.Footer();
        foot.Button("Appearance", Look.Blue, 4000302, Left + 110, 0, 220, status, nameof(status.TapPrincessClothButton), 64);
        status.SpecialEquipBGMButton = foot.Button("Music", Look.Blue, ("Music", "BGM"), -Left - 110, 0, 220, status,
            nameof(status.TapSpecialEquipBGMButton), 64);
        // The list of music hangs on Front, which the page shares with the room, and so lies
        // outside the page and before the panels.
        status.SpecialEquipBGMList = Music(page.Front.Child("Music"));
    }

    static void Appearance(Room page, QorItemEquipUpgrade loft, QorItemEquipStatus status)
    {
        var looks = status.PrincessAppearanceStatus = page.Desk.With<QorItemEquipPrincessAppearanceStatus>();
        looks.EquipScene = loft;
        var head = page.Strip("Head", 34);
        looks.Slots = head.Child("Slots").At(-72, -2, -4).Tabs(page.Look, 370, looks, nameof(looks.TapPrincessAppearanceButton), 0,
            ("Dress", "衣装"), ("Goods", "小物"), ("More goods", "小物2"));
        looks.Grid = page.Grid("Looks", 62, 92);
        looks.RemoveIcon = TakesOff(page, "no_hook", ("None", "なし"));
        var foot = page.Footer();
        // Done calls the same handler as the back button of the room, so both ways of leaving take
        // one path.
        foot.Button("Done", Look.Quiet, ("Done", "戻る"), Left + 110, 0, 220, loft, nameof(loft.TapBack), 64);
        looks.AppearanceChangeButtonLabel = foot.Button("Use", Look.Go, 2011010, -Left - 135, 0, 270, looks,
            nameof(looks.TapAppearanceChangeButton), 64)
            .GetBelow<Label>()!;
    }

    static void Pet(Room page, QorItemEquipUpgrade loft, QorItemEquipStatus status)
    {
        var pet = status.PetStatus = page.Pet();
        // The button is hung on the parent of the attack label, so the page's pet parts must be
        // built before it.
        pet.AtkLabel.Transform.Parent!.Object.Button("Why", Look.Blue, "?", -Left - 30, -30, 40, status, nameof(status.TapStatusButton), 40);
        page.Footer().Button("Choose", Look.Go, ("Choose a pet", "ペットを選ぶ"), 125, 0, 270, loft, nameof(loft.TapChangePetButton), 64);
    }

    static SpecialMusicList Music(SceneObject o)
    {
        var music = o.With<SpecialMusicList>();
        music.Card(o, ("Music of the goods", "小物の音楽"), nameof(music.TapClose), card =>
        {
            // Rows are made once, up to the largest number of pieces, and kept in the order of
            // their index. A larger MostPieces makes the card higher by 54 for each piece.
            music.BGMListMenus = [.. Enumerable.Range(0, GoodsMusic.MostPieces).Select(i =>
            {
                var row = card.Strip("Piece" + i, 54).Child("Row");
                row.Box("row", 0, 0, card.Inner, 48);
                row.Touch(card.Inner, 50, music, nameof(music.TapPlayBGM));
                return row.With<QorBGMListMenu>(piece =>
                {
                    // The sign for the playing piece is centred 32 from the left edge and 34 wide,
                    // so it ends at 49. The name begins at 64 and ends 26 before the right edge.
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
