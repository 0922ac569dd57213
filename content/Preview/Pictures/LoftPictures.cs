/*
 * Plays steps on the dressing loft and joins a picture of the start and of each step into one
 * strip. Run reads the arguments and lets Open load the tables, fill the player's data and set up
 * the room; then Take carries out a step and Look lets time pass and takes the picture. The data
 * lies in shared managers that the room reads, so it is set before the room exists.
 * KitchenPictures opens its own room through the same Open.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Game.Screens.Equipment.Lists;
using Vantoria.Game.Ui.Lists;
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Pictures of the dressing loft of a player who owns all items: one after each step.</summary>
internal static class LoftPictures
{
    /// <summary>
    /// Numbers from FirstWeapon on are the id of a weapon, smaller ones an entry of a list: "12"
    /// taps an entry, "10001" arms the player.
    /// </summary>
    const int Columns = 2, Level = 60, FirstWeapon = 10_000;

    /// <param name="args">
    /// Steps: a slot, whose list opens; "pet"; a number for the entry at that index of the list; "hammer", "advice" and "check" for windows that the
    /// server or other screens open; "struck" for the result of a hammer, "meal" for a pet that eats, and "evolved" for one that evolves; "wait" and
    /// "moment"; or the name of a button, after that of its row when several have the same name. "upright" selects the aspect, "poor" a new player,
    /// a weapon's id one who carries it, and "full" one whose clothes teach nothing more.
    /// </param>
    public static int Run(string outFolder, string[] args)
    {
        var isUpright = args.Contains("upright");
        var (width, height) = isUpright ? (540, 960) : (960, 540);
        using var ground = new BattleGround(outFolder, 1, window: true, isUpright: isUpright);
        // Zero means that no weapon was named. Of several the highest id counts, and
        // DefaultIfEmpty keeps Max from throwing when there are no arguments.
        var weapon = args.Select(arg => int.TryParse(arg, out var id) && id >= FirstWeapon ? id : 0).DefaultIfEmpty(0).Max();
        var loft = Open<QorItemEquipUpgrade>(ground, SCENE.EQUIP, args.Contains("poor"), () =>
        {
            // Runs after Fill, which makes the deck that is changed here, and before the room is
            // made.
            if (weapon > 0)
                User.GetDeckInfo(0).WeaponID = weapon;
            // Comes after the weapon is set, so that the new one is learned as well.
            if (args.Contains("full"))
                LearnAll();
        });

        string[] steps = [.. args.Where(arg => arg is not ("upright" or "poor" or "full") && arg != $"{weapon}")];
        var eye = new SceneObject("Eye").With<Eye>();
        // Holds one picture more than there are steps, rounded up to whole rows: three steps make
        // four pictures in two rows, four steps make five in three.
        var strip = new Strip(Columns, (steps.Length + Columns) / Columns, width, height);
        Look();
        foreach (var step in steps)
        {
            Take(loft, step);
            // These three are caught while they still move, after 8 frames; after other steps 80
            // frames pass first.
            Look(step is "struck" or "evolved" or "moment" ? 8 : 80);
        }
        strip.Save(Path.Combine(outFolder, "look", isUpright ? "loft upright.png" : "loft.png"));
        return 0;

        // The eye is open for a single frame only, so the frames before it pass without a picture.
        // Seen is read after that frame.
        void Look(int frames = 80)
        {
            for (var i = 0; i < frames; i++)
                BlowPictures.StepUnseen();
            eye.IsOpen = true;
            Host.StepFrame();
            eye.IsOpen = false;
            strip.Add(eye.Seen!, new(width / 2f, height / 2f), -1);
        }
    }

    /// <summary>The loft itself, without a map behind it.</summary>
    internal static QorItemEquipUpgrade Open(BattleGround ground, bool isPoor) => Open<QorItemEquipUpgrade>(ground, SCENE.EQUIP, isPoor);

    /// <param name="arrange">Sets further data before the room opens.</param>
    internal static T Open<T>(BattleGround ground, SCENE screen, bool isPoor, Action? arrange = null) where T : RoomScreen
    {
        // The order matters: bundles and language come before the tables, the tables before Fill,
        // which reads them, and the data before the room.
        ground.UsePackedBundles();
        QorOptionSettings.Instance.SetOptionLaungage(ScreenText.Language);
        // Only used to load the tables.
        var world = new SceneObject("World").Add<QorNewItemGetTest>();
        world.playerName = "Robin";
        // Loading goes on from frame to frame, so frames are stepped until both the tables and the
        // icons are there.
        while (!world.IsReady() || QorIconManager2.Instance.LoadingFlag)
            BlowPictures.StepUnseen();
        Fill(isPoor);
        new SceneObject("Faces").With<QorCharaIconList>(faces => faces.atlasNameArray = IconSteps.Faces);
        arrange?.Invoke();

        var scenes = QorSceneManager.Instance;
        var room = Objects.Instantiate(scenes.ScenePrefab[(int)screen], scenes.Root!.Transform)!.Get<T>()!;
        // Includes inactive anchors, so that windows which a step opens later have their camera
        // too.
        foreach (var anchor in room.Object.GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = scenes.UICamera;
        room.ChangeScreenRotation(scenes.ScreenAcpect);
        room.SceneInit();
        return room;
    }

    /// <summary>
    /// Fixed words are tried before the names of buttons, so a button named like one of them is
    /// reached only through its row, as "Row.back". An unknown step is reported and the run goes
    /// on, with a picture all the same.
    /// </summary>
    static void Take(QorItemEquipUpgrade loft, string step)
    {
        // TryParse also accepts numbers as values of an enum. The look at the first character
        // keeps "5" for the entry of a list further down.
        if (Enum.TryParse<ITEM_TYPE>(step, ignoreCase: true, out var slot) && !char.IsDigit(step[0]))
            loft.DrawEquipChange(slot);
        else if (step == "pet")
            loft.TapChangePetButton();
        else if (int.TryParse(step, out var place))
        {
            // The first list that shows anything is meant. An index past its end taps the last
            // entry, so a large number will do for "the last".
            var things = Objects.All<IconGrid>().First(grid => grid.Shown.Count > 0);
            things.Tapped!(Math.Min(place, things.Shown.Count - 1));
        }
        else if (step == "meal")
            loft.StartRoutine(loft.PetUpGrade!.Meal.Eat([2510001, 2510002, 2510003], isGreat: true, new(5, 10, 900, _ => 200),
                loft.PetUpGrade.Growth, loft.PetUpGrade.Level));
        else if (step == "evolved")
        {
            var show = Objects.Instantiate(loft.PetEvelution!.EvolutionEffectPrefab, loft.WindowBase!.Transform)!.Get<QorEvolutionEffect>()!;
            show.Transform.LocalPosition = new(0, 0, -1900);
            show.StartRoutine(show.StartEvolutionEffect(2500001, 2600011, 2550001));
        }
        else if (step == "hammer")
            loft.EquipChange!.HammerSelectDialog.SetUpDialog(loft.EquipChange.SetHammerType);
        else if (step == "struck")
            loft.EquipChange!.NetWorkForHammer.Celebrate(loft.EquipChange.Hammer.GoldHammer, loft.EquipChange.Picks.Items,
                new(3000, 2900, 60, 4000), 70_000);
        else if (step is "wait" or "moment")
            return;
        else if (step == "advice")
            loft.Object.GetBelow<QorItemEquipChangeRecommendConfirmDialog>(inactive: true)!.ShowDialog(
                QorItemEquipChangeRecommendConfirmDialog.Mode.PrincessAccseParts, null, null);
        else if (step == "check")
            loft.Object.GetBelow<QorItemEquipCheckDialog>(inactive: true)!.SetItemEquipCheckDialog(10001);
        else if (step == "improve")
            loft.EquipChange!.ItemConfirmationDialog.TapUpGradeButton();
        else if (step == "back")
            loft.TapBack();
        else if (Objects.All<ButtonMessage>()
            .LastOrDefault(button => button.Object.Name == step
                || $"{button.Transform.Parent.Alive()?.Object.Name}.{button.Object.Name}" == step) is { } button)
            button.Object.Send("OnClick");
        else
            Console.WriteLine($"There is no button {step}");
    }

    /// <summary>Nothing that is worn has anything more to teach.</summary>
    static void LearnAll()
    {
        // The highest possible number reaches any threshold, whatever the table says. Slots whose
        // item isn't found are passed over.
        var deck = User.GetDeckInfo(0);
        foreach (var item in (int[])[deck.WeaponID, deck.AccesID, deck.DressID, .. deck.PrincessAccesID])
            User.GetItemInfo(item)?.itemExp = int.MaxValue;
    }

    /// <summary>
    /// Gives the player each item of the table, or a handful if poor, then level, money, tutorials
    /// and one deck. The tables must be loaded.
    /// </summary>
    static void Fill(bool isPoor)
    {
        var user = QorUserStatusManager.Instance;
        var items = QorDataTableManager.Instance.GetTableData("itemdatas")!;
        for (var row = 0; row < items.GetDataCount(); row++)
        {
            var (id, category) = (items.GetIntFromIndex(row, "item_id"), items.GetIntFromIndex(row, "category"));
            // Whatever the poor player's deck below names must be in this list, or he would wear
            // what he doesn't own.
            if (isPoor && id is not (1 or 2 or 3 or 4 or 10001 or 20001 or 30001 or 40001 or 240001 or 980001 or 2500001))
                continue;
            // These categories have levels of their own, 30 here; other things get id % 6, so that
            // all levels from 0 to 5 turn up.
            var isAlive = category is 0 or 250 or 260;
            // One pet has the highest level.
            var level = isPoor ? isAlive ? 1 : 0 : id == 2500001 ? 40 : isAlive ? 30 : id % 6;
            // Experience is a part of what the column for the level holds, in sevenths by id, so
            // bars are filled differently. Item 10001 has level 5 and 5/7 of expball_lv5.
            // Multiplying before dividing keeps the whole numbers from falling to zero.
            user.SetItemInfo(id,
                new(id, level, IsMaterial(category) ? 20 : 2, items.GetIntFromIndex(row, "expball_lv" + Math.Min(level, 5)) * (id % 7) / 7,
                    isAlive || level < 4 ? 0 : 1, 0));
        }
        user.CharaInfo!.charaLevel = isPoor ? 1 : Level;
        user.Gold = isPoor ? 500 : 2_000_000;
        (user.GoldHammerNum, user.IronHammerCanUseCount, user.PoolEXP) = (4, 3, [900_000, 90_000, 40_000, 0]);
        if (!isPoor)
        {
            user.SetTutorialsList(TutorialsType2.ItemMixed);
            // Attributes are shown once they matter.
            user.SetTutorialsList(TutorialsType2.FinishTutorial);
            QorDynamicStatusManager.Instance.OpenSuddenlyTecnicalFlag = true;
        }
        // The list holds this one deck, which is the one that GetDeckInfo(0) gives to Run and
        // LearnAll.
        user.SetDeckInfo([isPoor
            ? new() { DeckID = 1, NpcIDs = [1, 2, 3, 4], WeaponID = 10001, DressID = 980001, SupporterID = 2500001 }
            : new()
            {
                DeckID = 1,
                NpcIDs = [1, 2, 3, 4],
                WeaponID = 240001,
                AccesID = 970010,
                DressID = 980012,
                PrincessAccesID = [2050002, 2020002],
                SupporterID = 2500010,
            }]);
        QorDynamicStatusManager.Instance.SelectDeck = 1;
        QorDynamicStatusManager.Instance.SetEvolutionPossibleSupporterList();
    }

    /// <summary>
    /// True for the whole range, both ends included, and for the one category outside it; such
    /// items are owned by twenties instead of in pairs.
    /// </summary>
    static bool IsMaterial(int category) =>
        (ItemCategory)category is >= ItemCategory.MAGIC_STONE and <= ItemCategory.MAGIC_JOB_STONE_MAX or ItemCategory.SUPPORTER_EVOLUTION_MATERIAL;
}
