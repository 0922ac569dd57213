/*
 * Builds the loft's lists of equipment and pets, with the worn item on top, the sheet of details
 * and the dialogs that belong to them. Equipment and Pets put a component on the panel, store it
 * in the loft and connect buttons to its methods by name. Both get their details from About, which
 * builds the common sheet and calls back for the parts that differ; EquipCheck uses it again for
 * its question. Equipment has to run before the other panels that read loft.EquipChange.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Equipment.Lists;
using Vantoria.Game.Screens.Pets;
using Vantoria.Game.Ui.Lists;
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Content.Screens.Loft;

// The lists of equipment and of pets.
internal static partial class DressingLoft
{
    /// <summary>Depth in front of the icons of a list.</summary>
    const float SheetZ = -120;

    /// <summary>
    /// The card without its rim on both sides: Paper is the width, the others are the heights on a
    /// lying and an upright screen.
    /// </summary>
    const float Paper = Room.CardWidth - 2 * Room.Rim, PaperLying = Room.CardLying - 2 * Room.Rim, PaperUpright = Room.CardUpright - 2 * Room.Rim;

    /// <summary>
    /// Left edge of the inner width, from the middle; the code writes -Left for the right edge.
    /// </summary>
    const float Left = -Room.Inner / 2;

    /// <param name="room">The room of its panel.</param>
    static void Equipment(Room room, QorItemEquipUpgrade loft)
    {
        // The component goes on the desk's parent, the panel itself, so the desk must already hang
        // in one.
        var list = room.Desk.Transform.Parent!.Object.With<QorItemEquipChange>();
        (loft.EquipChange, list.EquipScene, list.Front, list.SortFilterPrefab) = (list, loft, room.Front, SortWindow.Template);
        list.Kinds = room.Tabs(list, nameof(list.TapTab), 0, 4000218, 2200097, 2200098, 2200101);
        list.NowEquip = Worn(room, list, nameof(list.TapNowEquip));

        var head = room.Head(126);
        list.ItemCategoryLabel = head.Text("Page", "", -136, 0, 22, width: 156, lines: 2);
        // For a lying and an upright screen: PaperLying - 16 and PaperUpright - 16, so the line
        // keeps the same distance to the lower edge in both.
        var foot = room.Strip("Foot", Room.CardLying - 2 * Room.Rim - 16, Room.CardUpright - 2 * Room.Rim - 16);
        list.UpGradeAchievement = foot.Text("Improved", "", Left + 8, 0, 18, Ink.Soft, 240, pivot: Pivot.Left);
        list.PoolExp = foot.Text("Jar", "", -Left - 8, 0, 18, Ink.Soft, 260, pivot: Pivot.Right);
        list.Pages = room.Pages("Pages", 152, 32, lower: Room.Thumb, ("no_hook", ""));
        list.Pages.EndsMeet = true;
        // The arrows report to the strip of pages, not to the list as the other buttons here do.
        list.Pages.ArrowL = head.ThumbButton("ArrowL", Look.Blue, "◀", Left + 24, 0, 48, list.Pages, nameof(PageStrip.TapArrow), wider: 8);
        list.Pages.ArrowR = head.ThumbButton("ArrowR", Look.Blue, "▶", -32, 0, 48, list.Pages, nameof(PageStrip.TapArrow), wider: 8);
        list.AllWeaponsButton = head.ThumbButton("All", Look.Blue, "", 44, 0, 92, list, nameof(list.TapAllWeapons));
        // The button has no words yet, so its label is kept for the list to fill.
        list.AllWeaponsLabel = list.AllWeaponsButton.GetBelow<Label>()!;
        list.FavoriteButton = head.ThumbButton("Favourites", Look.Blue, "★", 124, 0, 56, list, nameof(list.TapFavoriteButton)).Get<ImageButton>()!;
        head.ThumbButton("Sort", Look.Blue, ("Order", "並び順"), -Left - 54, 0, 108, list, nameof(list.TapSortButton));
        list.RemoveIcon = TakesOff(room, "no_hook", ("Take off", "はずす"));
        // Needs loft.EquipChange, which is set at the top of this method.
        HammerInList(room, loft);

        list.ItemConfirmationDialog = About<QorItemConfirmationDialog>(room, ("Wear it", "装備する"), ("Worn", "装備中"), (about, top, more) =>
        {
            (about.EquipChange, about.upgradePerformPrefab) = (list, UpgradeShow.Template);
            // A child of the room's front, so that it covers all windows that ask this question.
            var question = about.UpGradeSubConfirmationDialog = UpgradeQuestions.Cost(Opens(room.Front, loft, OBJECT_INDEX.UPGRADE_CONFIRMATION));
            question.EquipScene = loft;
            var star = top.Child("Favourite").At(-Left - 42, -46);
            // The empty picture stays, and the check box shows or hides the star over it.
            star.Bit("pip_off", 0, 0, 46, 46);
            about.CheckBox = star.With<CheckBox>(box => (box.CheckMark, box.EventReceiver, box.FunctionName) =
                (star.Pic("star", 0, 0, 46, 46), about.Object, nameof(about.TapCheckBox)));
            // Larger than the picture of 46, so that it is easier to hit.
            star.With<BoxCollider>(area => area.Size = new(64, 60, 1)).Clicks();
            about.FavoriteNum = top.Text("More", "", -Left - 42, -90, 15, Ink.Soft, 78, 2);

            var skill = about.Skill = more.Child("SkillButton").With<SkillButton>(button => button.Demonstration = SkillShowWindow.Template);
            // The tap goes to the skill button's own component, not to the dialog. Three buttons
            // of 168 stand 175 apart in this row, which leaves 7 between them.
            skill.Object.ThumbButton("Skill", Look.Blue, ("See the skill", "技を見る"), -175, 0, 168, skill, nameof(skill.TapSkillPreview), 48);
            Fill(more, about, loft, Opens(room.Front, loft, OBJECT_INDEX.ITEM_CONFIRMATION_CHECK));
            about.UpGradeButton = more.ThumbButton("Improve", Look.Blue, ("Improve", "強化"), 175, 0, 168, about, nameof(about.TapUpGradeButton), 48)
                .Rests();
            // Hangs on the button, so it moves and hides with it.
            about.CostOffPopUp = about.UpGradeButton.Object.CostOff(70, 26);
        });
    }

    /// <summary>The jar stands on its button.</summary>
    static void Fill(SceneObject o, QorItemConfirmationDialog about, QorItemEquipUpgrade loft, SceneObject window)
    {
        var button = o.ThumbButton("Fill", Look.Blue, ("Fill", "注ぐ"), 0, 0, 168, about, nameof(about.TapGrantButton), 48);
        var words = button.GetBelow<Label>()!;
        // Moves the words up and to the right to make room for the jar on the left and the amount
        // below. The label's own z is kept, or it could end up behind the button.
        words.Object.At(18, 10, words.Transform.LocalPosition.Z);
        about.Jar = button.Jar("Jar", -54, 2, .5f);
        about.Jar.Count = button.Text("Amount", "", 18, -10, 15, Ink.White, 104);
        about.GrantButton = button.Rests();
        // The window comes from the caller, which has opened it on the room's front, so the
        // question isn't a child of this sheet.
        about.ItemGrantUpgradeCheckDialog = PoolWindow.Build(window);
        about.ItemGrantUpgradeCheckDialog.EquipScene = loft;
    }

    static void Pets(Room room, QorItemEquipUpgrade loft)
    {
        var list = room.Desk.Transform.Parent!.Object.With<QorPetChange>();
        (loft.PetChange, list.EquipScene) = (list, loft);
        // An empty basket takes the place of the hook, with its own size so that it isn't
        // stretched.
        list.NowEquip = Worn(room, list, nameof(list.TapNowEquip), "no_basket", 66, 48);
        list.NowEquip.FreeText = 2095999;
        list.Grid = room.Grid("Baskets", 112, 8);
        list.RemoveIcon = TakesOff(room, "no_basket", ("Stay here", "るすばん"));
        // Uses the narrower pitch of 27 and ignores the upper part, as it adds nothing there.
        list.ConfirmationDialog = About<QorPetConfirmationDialog>(room, 2017030, ("Comes along", "おとも中"), (about, _, more) =>
        {
            about.PetChange = list;
            // Two buttons of 190 in place of three of 168; they leave 10 units between them.
            about.UpGradeButton = more.ThumbButton("Feed", Look.Blue, ("Feed", "えさをあげる"), -155, 0, 190, about, nameof(about.TapUpGradeButton), 48)
                .Rests();
            about.CostOffPopUp = about.UpGradeButton.Object.CostOff(70, 26);
            about.EvolutionButton = more.ThumbButton("Change", Look.Blue, ("Evolve", "進化"), 165, 0, 190, about, nameof(about.TapEvolutionButton), 48)
                .Rests();
        }, pitch: 27);
    }

    /// <summary>The worn item, on the upper edge of the card.</summary>
    /// <param name="free">What is seen in place of one, and how large.</param>
    static WornThing Worn(Room room, Component list, string call, string free = "hook", float width = 39, float height = 45)
    {
        var o = room.Strip("Worn", 52);
        o.Sheet("tray", 0, 0, Room.Inner, 92, -6);
        // The whole tray is one touch area and calls the list.
        o.Touch(Room.Inner, 92, list, call);
        return o.With<WornThing>(worn =>
        {
            worn.Icon = o.Child("Icon").At(Left + 50, 0).Scaled(.82f, .82f).With<IconPlace>();
            // Lies in the same place as the icon and stands for an empty slot.
            worn.NonAccseIcon = o.Bit(free, Left + 50, 0, width, height);
            // The hammer lies at the end.
            const float words = Room.Inner - 180;
            // Begins 104 from the left, so the words end 76 before the right edge, just where the
            // hammer button of 64 units around 44 begins. Change both together.
            worn.ItemName = o.Text("Name", "", Left + 104, 29, 24, width: words, pivot: Pivot.Left);
            var facts = o.Child("Facts").At(Left + 104, 6);
            worn.Param = facts.With<QorMixedCheckItemParam>(param => param.Lines =
                [.. Enumerable.Range(0, 3).Select(i => facts.Text("Line" + i, "", 0, -19 * i, 17, Ink.Soft, words, pivot: Pivot.Left))]);
        });
    }

    /// <summary>Stands among the icons, as large as they.</summary>
    public static QorNPCRemoveIcon TakesOff(Room room, string picture, ScreenText words)
    {
        // Built on the desk and switched off; the list gets it as RemoveIcon and has to show it.
        var o = room.Desk.Child("TakeOff").Off();
        var hook = o.With<QorNPCRemoveIcon>();
        o.Box("slot", 0, 0, 92, 92);
        o.Bit(picture, 0, 12, 75, 55);
        o.Text("Words", words, 0, -31, 19, Ink.Soft, 88);
        // Lies over the picture and covers the whole box when it is switched on.
        hook.Shade = o.Bit("grey", 0, 0, 100, 100, 5, "Grey").Object.Off();
        o.Touch(96, 96, hook, nameof(hook.ClickIcon));
        return hook;
    }

    /// <summary>Details of the tapped item, over the whole paper.</summary>
    /// <param name="fill">Adds further parts between the upper edge and the last line.</param>
    /// <param name="pitch">Distance between two lines.</param>
    static T About<T>(Room room, ScreenText wear, ScreenText worn, Action<T, SceneObject, SceneObject> fill, float pitch = 34) where T : TriedOnDialog
    {
        // Nearer than the icons of the list, so it covers them.
        var o = room.Desk.Child("About").At(0, 0, SheetZ);
        var about = o.With<T>();
        var body = o.Child("Body");
        body.Sheet("sheet", 0, 0, Paper, PaperLying, -8).Stretches(Paper, PaperUpright);
        // Takes both sizes like the sheet above, so that the two cover the same area on either
        // screen.
        body.Ground(Paper, PaperLying, Paper, PaperUpright);

        // Its origin is the upper edge of the paper on either screen, so the heights below are
        // distances from that edge.
        var top = body.Child("Top").Both(0, PaperLying / 2, 0, PaperUpright / 2);
        top.Sheet("tray", 0, -66, Room.Inner, 112, -6);
        about.Icon = top.Child("Icon").At(Left + 60, -66).With<IconPlace>();
        about.ItemName = top.Text("Name", "", Left + 124, -50, 30, width: Room.Inner - 140, pivot: Pivot.Left);
        about.ItemKind = top.Text("Kind", "", Left + 124, -86, 21, Ink.Soft, Room.Inner - 140, pivot: Pivot.Left);
        top.Text("Experience", ("Experience", "経験値"), Left + 16, -141, 20, Ink.Soft, 130, pivot: Pivot.Left);
        about.ItemEXPBar = top.Growth("Learned", 3, -141, 188, 0x5BC466, 0, 0, 22);
        about.EXPLabel = top.Text("Numbers", "", -Left - 16, -141, 20, width: 146, pivot: Pivot.Right);
        // The dialog gets the pitch too, so that it can place lines in the same steps.
        about.LinePitch = pitch;
        about.Atk = top.Change("Attack", ("Attack", "攻撃"), 0, -174, Room.Inner - 32, 0);
        about.HP = top.Change("Health", "HP", 0, -208, Room.Inner - 32, 0);
        // The facts begin at -174, where the attack line is as well, so the two would overlap if
        // they were shown there together. A pitch of 34 gives letters of about 21 in steps of 30,
        // a pitch of 27 about 16.7 in steps of 23.
        about.Param = PreviewRoom.Facts(top.Child("Facts").At(0, -174), lines: 5, pitch - 4, size: pitch * .62f, Left + 16, Room.Inner - 32);
        // Close lines have small letters for a screen that lies only.
        const float readable = 21;
        // Upright, the letters are brought to about 21: the factor is nearly 1 for a pitch of 34
        // and 1.25 for 27. The width of a line stays as it is, so larger letters leave room for
        // fewer of them.
        foreach (var line in about.Param.Lines)
            line.Upright(readable / (pitch * .62f), line.LineWidth);

        // The origin is 48 above the lower edge on either screen.
        var foot = body.Child("Buttons").Both(0, 48 - PaperLying / 2, 0, 48 - PaperUpright / 2);
        foot.Button("PutBack", Look.Quiet, ("Put it back", "しまう"), -140, 0, 220, about, nameof(about.TapCancelButton), 64);
        // The call goes to the dialog by name, and nameof gives just that name. So each T needs a
        // TapEquipButton and a TapEquipButtonGray, whatever class is written here.
        about.EquipButton = foot.Button("Wear", Look.Go, wear, 125, 0, 270, about, nameof(QorItemConfirmationDialog.TapEquipButton), 64);
        // Same place and size as the button above; one of the two has to be hidden.
        about.EquipButtonGray = foot.Button("Worn", Look.Quiet, worn, 125, 0, 270, about, nameof(QorItemConfirmationDialog.TapEquipButtonGray), 64);
        // Runs after the common fields are set, so the callback may read them, as EquipCheck does
        // with EquipButton.
        fill(about, top, foot.Child("More").Both(0, 60, 0, 76));
        about.dlgTween = body.WaitsBelow();
        return about;
    }

    /// <summary>Asks after an improvement; it lies before every panel.</summary>
    static void EquipCheck(Room room, QorItemEquipUpgrade loft)
    {
        // A copy of the room with another desk, so that About builds into the opened window and
        // the caller's room stays as it is. The depth is PanelZ - 240, and About brings its sheet
        // another 120 nearer.
        var own = room with { Desk = Opens(room.Desk, loft, OBJECT_INDEX.EQUIP_CHECK).At(0, 0, PanelZ + 2 * SheetZ) };
        // The callback adds no parts and just connects the dialog with the loft. The label of the
        // wear button is kept so that its words can be changed.
        About<QorItemEquipCheckDialog>(own, ("Wear it", "装備する"), ("Worn", "装備中"), (check, _, _) =>
            (check.TopScene, check.EquipLabel, loft.EquipCheck) = (loft, check.EquipButton.GetBelow<Label>()!, check));
    }

    static QorItemEquipHammerSelectDialog Hammers(SceneObject o, QorItemEquipUpgrade loft)
    {
        var dialog = o.With<QorItemEquipHammerSelectDialog>(dialog => dialog.EquipScene = loft);
        dialog.Card(o, ("Which hammer?", "どのハンマー？"), nameof(dialog.TapCancelButton), card =>
        {
            dialog.Gold = Hammer("Gold", ("Gold hammer", "金のハンマー"), Items.GoldHammer, nameof(dialog.TapGoldHammerButton));
            dialog.Iron = Hammer("Iron", ("Iron hammer", "鉄のハンマー"), Items.IronHammer, nameof(dialog.TapIronHammerButton));
            // Calls the same method as the card's own way to close, so both end the choice alike.
            card.Buttons(dialog, ("Cancel", Look.Quiet, 2095176, nameof(dialog.TapCancelButton)));

            // Builds one row and returns its parts. The number called picture is the item's id and
            // is stored as the hammer; the icon itself is left for later.
            HammerChoice Hammer(string name, ScreenText words, int picture, string call)
            {
                var row = card.Strip(name, 92);
                // The button fills the row's width, so a tap anywhere on it chooses. Name, numbers
                // and icon belong to the row and lie over it.
                var button = row.Button("Choose", Look.Blue, "", 0, 0, card.Inner, dialog, call, 88);
                row.Text("Name", words, 104 - card.Inner / 2, 16, 26, Ink.White, 230, pivot: Pivot.Left);
                var choice = row.With<HammerChoice>(choice => choice.Hammer = picture);
                choice.Icon = row.Child("Icon").At(52 - card.Inner / 2, 2, -2).Scaled(.76f, .76f).With<IconPlace>();
                choice.MaxSelect = row.Text("Most", "", 104 - card.Inner / 2, -18, 20, Ink.White, 230, pivot: Pivot.Left);
                choice.Count = row.Text("Count", "", card.Inner / 2 - 24, 2, 34, Ink.Number, pivot: Pivot.Right);
                // Sits left of the count, 130 from the right edge, so a long count could run into
                // it.
                choice.Event = row.Patch(("Today", "本日"), card.Inner / 2 - 130, 30);
                (choice.Button, choice.NormalSprite, choice.EmptySprite) = (button.Get<ImageButton>()!, "btn_blue", "btn_off");
                return choice;
            }
        });
        return dialog;
    }

    static void Advice(SceneObject o, QorItemEquipUpgrade loft)
    {
        // Message and both button labels start empty and are kept in the dialog, which can then
        // serve for different advice.
        var dialog = loft.AdviceQuestion = o.With<QorItemEquipChangeRecommendConfirmDialog>(dialog => dialog.EquipScene = loft);
        dialog.Card(o, ("Recommended", "おすすめ"), nameof(dialog.CloseDialog), card =>
        {
            dialog.MessageLabel = card.Message("Message", "", 2);
            // The main button must stay first, because the labels below are taken by index.
            var buttons = card.Buttons(dialog, ("Main", Look.Blue, "", nameof(dialog.TapMainButton)),
                ("Sub", Look.Blue, "", nameof(dialog.TapSubButton)));
            (dialog.MainButtonLabel, dialog.SubButtonLabel) = (buttons[0].GetBelow<Label>()!, buttons[1].GetBelow<Label>()!);
        });
    }
}
