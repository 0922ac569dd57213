/*
 * Tries goods on in the dressing loft and checks what ends up in the selected deck. OpenLoft goes
 * from the login over the map into the loft and stores the screen in a field, through which Worn
 * and Grid read afresh at each use. A list must be open before Grid or TakeDown can be used, and
 * after a restart OpenLoft has to run again. The tests cover equipping each slot, following the
 * lesson arrow, a lost and a refused request, and filtering and taking off.
 */
using Vantoria.Engine.Ui;
using Vantoria.Game.Ui.Lists;
using Vantoria.Game.Screens.Equipment.Status;
using ITEM_CATEGORY = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.ITEM_CATEGORY;
using ITEM_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.ITEM_TYPE;
using SCENE_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.SCENE_TYPE;

namespace Vantoria.Goods.Tests;

/// <summary>A player who owns everything tries items on in the dressing loft, and wears what the server has accepted.</summary>
public sealed class WearingWalkTests : IDisposable
{
    readonly WalkedGame game = new(hasDemo: true);
    QorItemEquipUpgrade loft = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    QorDeckInfo Worn => loft.SelectDeckInfo;

    IconGrid Grid => loft.EquipChange!.Pages.Front!;

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_was_tried_on_in_each_list_is_worn_after_a_restart()
    {
        OpenLoft();
        // Indexed by the number of the ITEM_TYPE, so the order here must follow that enum from
        // WEAPON to P_ACCSE_2.
        Func<QorDeckInfo, int>[] slots =
            [deck => deck.WeaponID, deck => deck.AccesID, deck => deck.DressID, deck => deck.PrincessAccesID[0], deck => deck.PrincessAccesID[1]];
        for (var slot = ITEM_TYPE.WEAPON; slot <= ITEM_TYPE.P_ACCSE_2; slot++)
        {
            Open(slot);
            var before = slots[(int)slot](Worn);
            // Single throws unless exactly one shown icon is both marked as worn and has the id
            // from the deck.
            Assert.Equal(before, Grid.Shown.Values.Single(icon => icon.isEquip && icon.iconId == before).iconId);
            var other = Grid.Shown.First(icon => !icon.Value.isEquip);
            TakeDown(other.Key);
            // Opening the card alone must leave the deck as it was; only the equip button changes
            // it.
            Assert.Equal(before, slots[(int)slot](Worn));
            game.Touch("TapEquipButton");
            game.Until(() => loft.SceneType == SCENE_TYPE.STATUS);
            Assert.Equal(other.Value.iconId, slots[(int)slot](Worn));
        }
        // A copy is needed because Worn reads through the loft field, which OpenLoft points at a
        // new screen after the restart.
        var worn = Worn.Copy();
        game.Restart();
        OpenLoft();
        Assert.True(worn.IsLike(Worn));
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void The_finger_leads_to_what_was_offered_and_on_other_visits_to_a_weapon_an_accessory_and_a_dress()
    {
        game.EnterLogin();
        game.Tap("Button3");
        game.ReadNotices(Eyes.IsOnMap);
        // The lessons are only for low levels.
        Player.SetLevel(5 - Player.GetLevel());
        var map = Objects.First<QorStageSelectManager>()!;
        // Set before the loft opens, which starts this lesson by itself. The later lessons begin
        // while the loft is open and need a call of CheckTutorials.
        QorDynamicStatusManager.Instance.LoftLesson = TutorialsType2.SkillUpgrade;
        map.sController.StartRoutine(map.sController.ChangeAddingScene(SCENE.EQUIP));
        game.Until(() => Objects.First<QorItemEquipUpgrade>()?.IsBusy == false);
        loft = Objects.First<QorItemEquipUpgrade>()!;
        Follow(() => loft.SceneType == SCENE_TYPE.SKILL);
        game.Run.Seconds(2);
        Input.Type(Key.Escape);
        game.Until(() => loft.SceneType == SCENE_TYPE.STATUS && !loft.IsBusy);
        Assert.Null(loft.Lessons.TutorialsArrow.Mark);

        // The only thing that can grow hangs in another mirror.
        foreach (var thing in Player.InventoryInfoDict.Values)
            (thing.itemMaster, thing.itemLevel) = thing.itemId == Worn.DressID ? (1, 0) : (0, thing.itemLevel);
        QorDynamicStatusManager.Instance.LoftLesson = TutorialsType2.ItemUpgrade;
        loft.Lessons.CheckTutorials();
        var card = loft.EquipChange!.ItemConfirmationDialog;
        // The arrow may end at the upgrade page or at the question on the card, and either counts
        // as arrival.
        Follow(() => loft.SceneType == SCENE_TYPE.UPGRADE || card.UpGradeSubConfirmationDialog.DrawUpGradeConfirmationDialog);
        // How many windows lie open depends on where the arrow ended, so Escape is typed once a
        // second until the status page is idle.
        game.Until(() =>
        {
            Input.Type(Key.Escape);
            game.Run.Seconds(1);
            return loft.SceneType == SCENE_TYPE.STATUS && !loft.IsBusy;
        });
        Assert.Null(loft.Lessons.TutorialsArrow.Mark);

        // As whenever the loft opens. From the pet's mirror it leads back.
        loft.Lessons.CheckTutorials();
        loft.Status.Show(QorItemEquipStatus.STATUS_TYPE.PET);
        var before = Worn.Copy();
        // Ends only when all three slots differ from the copy, so a lesson that stops after the
        // weapon would time out.
        Follow(() => Worn.WeaponID != before.WeaponID && Worn.AccesID != before.AccesID && Worn.DressID != before.DressID);
        game.Run.Seconds(2);
        Assert.Null(loft.Lessons.TutorialsArrow.Mark);

        // Touches the mark only while it is alive and can be reached, and otherwise just waits.
        // The goal is asked for after each touch, so the last touch can fulfil it.
        void Follow(Func<bool> isThere) => game.Until(() =>
        {
            game.ReadHelp();
            if (loft.Lessons.TutorialsArrow.Mark.Alive() is { } mark && Taps.IsReached(mark.Object, out var place))
            {
                game.TouchAt(place);
                game.Run.Seconds(1);
            }
            return isThere();
        });
    }

    [Fact]
    public void A_lost_answer_is_asked_for_again_and_a_refusal_changes_nothing()
    {
        OpenLoft();
        loft.TapChangePetButton();
        game.Run.Seconds(1);
        var pets = loft.PetChange!;
        var (pet, other) = (Worn.SupporterID, pets.ItemDataList.FindIndex(pet => pet.itemId != Worn.SupporterID));
        pets.Grid.Tapped!(other);
        game.Run.Seconds(1);
        // The request arrives but its answer is lost, so the server has already made the change
        // when yes sends it again. The pet must still end up worn.
        game.Cut("changeuserequip", arrives: true);
        game.Touch("TapEquipButton");
        game.Touch("TapYes");
        game.Until(() => loft.SceneType == SCENE_TYPE.STATUS);
        Assert.Equal(pets.ItemDataList[other].itemId, Worn.SupporterID);

        // There is no such deck.
        var weapon = Worn.WeaponID;
        Open(ITEM_TYPE.WEAPON);
        TakeDown(Grid.Shown.First(icon => !icon.Value.isEquip).Key);
        // Changed only after the card is open, so that just the equip request names the wrong
        // deck. The refusal must leave the weapon alike in the loft and in the player's data, with
        // the card still open.
        QorDynamicStatusManager.Instance.SelectDeck = 11;
        game.Touch("TapEquipButton");
        game.Until(() => Taps.FindButton("TapOK", out _));
        Assert.Equal((weapon, weapon, true), (Worn.WeaponID, Player.GetWeaponItemId(), loft.EquipChange!.ItemConfirmationDialog.showDlg));
    }

    [Fact]
    public void A_list_shows_what_the_player_wants_to_see_and_goods_can_be_taken_off()
    {
        OpenLoft();
        Open(ITEM_TYPE.P_ACCSE_1);
        var list = loft.EquipChange!;
        var all = Grid.Shown.Count;
        // With more than two icons, filtering down to one favourite is a visible difference.
        Assert.True(all > 2);

        // A single favourite.
        var favourite = Grid.Shown[1].iconId;
        TakeDown(1);
        list.ItemConfirmationDialog.CheckBox.Object.Send("OnClick");
        // However the device is held, the window stays open and can be used.
        QorSceneManager.Instance.FollowDevice();
        foreach (var held in (Orientation[])[Orientation.Portrait, Orientation.LandscapeLeft])
        {
            Screen.TurnDevice(held);
            game.Run.Seconds(1);
            Assert.True(Taps.FindButton("TapEquipButton", out _));
        }
        game.Touch("TapCancelButton");
        game.Run.Seconds(1);
        game.Touch("TapFavoriteButton");
        game.Run.Seconds(1);
        Assert.Equal([favourite], Passing());

        // No star is left: the list says so.
        game.Touch("TapSortButton");
        game.Run.Seconds(1);
        game.ReadHelp();
        game.Tap("StarAll");
        game.Touch("TapOkButton");
        game.Run.Seconds(1);
        // Here the icons are gone from the grid altogether and the notice shows instead. Reset
        // must bring back the full count noted at the start.
        Assert.Equal((0, true), (Grid.Shown.Count, list.Pages.Front!.Nothing!.Active));
        game.Touch("TapSortButton");
        game.Run.Seconds(1);
        game.Tap("Reset");
        game.Touch("TapOkButton");
        game.Run.Seconds(1);
        Assert.Equal((all, false), (Passing().Length, list.Pages.Front!.Nothing!.Active));

        // Whoever comes from a hook without anything finds that, too.
        Worn.AccesID = 0;
        foreach (var kind in (ITEM_CATEGORY[])[ITEM_CATEGORY.ACCSE, ITEM_CATEGORY.PRINCESS_ACCSE])
        {
            list.TapTab(list.Kinds.Tabs[(int)kind]);
            game.Run.Seconds(1);
        }
        game.Touch("ClickIcon");
        game.Until(() => loft.SceneType == SCENE_TYPE.STATUS);
        Assert.Equal(0, Worn.PrincessAccesID[0]);
        // Only the slot that was opened is emptied; the second accessory of the princess stays.
        Assert.NotEqual(0, Worn.PrincessAccesID[1]);
        Assert.Empty(game.Run.Errors);

        // An icon passes only if the red of its sprite is exactly 1, since icons that are filtered
        // out can stay in the grid in another colour.
        int[] Passing() => [.. Grid.Shown.Values.Where(icon => icon.iconSprite.Color.R == 1).Select(icon => icon.iconId)];
    }

    void OpenLoft()
    {
        game.EnterLogin();
        game.Tap("Button3");
        game.ReadNotices(Eyes.IsOnMap);
        var map = Objects.First<QorStageSelectManager>()!;
        map.sController.StartRoutine(map.sController.ChangeAddingScene(SCENE.EQUIP));
        // While there is no loft yet the comparison is null with false, which is not true, so this
        // waits both for the screen and for it to be idle.
        game.Until(() => Objects.First<QorItemEquipUpgrade>()?.IsBusy == false);
        loft = Objects.First<QorItemEquipUpgrade>()!;
    }

    void Open(ITEM_TYPE slot)
    {
        loft.DrawEquipChange(slot);
        game.Run.Seconds(1);
    }

    /// <summary>
    /// Takes a key of Shown and calls the grid's handler directly. It opens the card and equips
    /// nothing.
    /// </summary>
    void TakeDown(int thing)
    {
        Grid.Tapped!(thing);
        game.Run.Seconds(1);
    }
}
