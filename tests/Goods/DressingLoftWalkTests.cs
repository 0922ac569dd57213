/*
 * Walks through the equipment screen with simulated taps and key presses, and compares what it
 * shows with the player's data. Each test enters the map, lays the screen over it with Open, and
 * steps back with GoBack until Leave finds the map again. Loft, Status, Player and Handover are
 * looked up anew at each use, so they still fit after a restart, while locals keep the object they
 * were given. The steps of a test share one running game, so each depends on the page and the deck
 * that the step before has left behind.
 */
using Vantoria.Game.Data.Running;
using Vantoria.Game.Screens.Equipment.Status;
using ITEM_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.ITEM_TYPE;
using SCENE_TYPE = Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpgradeParamater.SCENE_TYPE;
using STATUS_TYPE = Vantoria.Game.Screens.Equipment.Status.QorItemEquipStatus.STATUS_TYPE;

namespace Vantoria.Goods.Tests;

/// <summary>Before the three mirrors of the dressing loft, and through its doors.</summary>
public sealed class DressingLoftWalkTests : IDisposable
{
    const int HoneyDipper = 9010001;

    readonly WalkedGame game = new(hasDemo: true);

    static QorItemEquipUpgrade Loft => Objects.First<QorItemEquipUpgrade>()!;

    static QorItemEquipStatus Status => Loft.Status;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    static ScreenHandover Handover => QorDynamicStatusManager.Instance.Handover;

    public void Dispose() => game.Dispose();

    [Fact]
    public void What_the_player_comes_for_hangs_there_though_he_sees_only_favourites()
    {
        EnterMap();
        Open();
        // The same list object is kept for both visits, so its Pages show what the second opening
        // has changed.
        var list = Loft.EquipChange!;
        Loft.DrawEquipChange(ITEM_TYPE.WEAPON);
        game.Run.Seconds(1);
        game.Touch("TapFavoriteButton");
        game.Run.Seconds(1);
        Assert.True(list.Pages.Front!.Nothing!.Active);
        GoBack();

        // First throws if the inventory has nothing in the honey hero's category, so the demo
        // player must own such a thing.
        var sought = Player.InventoryInfoDict.Keys.First(thing => Player.GetItemCategory(thing) == Player.GetItemCategory(HoneyDipper));
        // The filter was left on. The third argument names the item that has to be visible all the
        // same.
        Loft.DrawEquipChange(ITEM_TYPE.WEAPON, Player.GetItemCategory(sought), sought);
        game.Run.Seconds(1);
        Assert.Contains(list.Pages.Front!.Shown.Values, icon => icon.iconId == sought);
        // A tap on the star means what it shows.
        game.Touch("TapFavoriteButton");
        game.Run.Seconds(1);
        Assert.True(list.Pages.Front!.Nothing!.Active);
        // One more tap turns the filter back from favourites.
        game.Touch("TapFavoriteButton");
    }

    [Fact]
    public void Each_mirror_shows_somebody_and_the_skill_of_the_trade_is_learned_for_good()
    {
        EnterMap();
        Open();
        Assert.Equal((STATUS_TYPE.PLAYER, Player.GetAtk(), Player.GetHp()),
            (Status.StatusType, Status.PlayerStatus.NowAtk, Status.PlayerStatus.NowHP));
        game.Touch("TapStatusButton");
        game.Run.Seconds(1);
        // N0 puts separators between the thousands and drops decimals: in an English culture 12345
        // has to read 12,345.
        Assert.Equal($"{Player.GetAtk():N0}", Status.StatusPopupScr.lblAllAtk.Text);
        GoBack();

        // The last level. It can't be bought twice, and a crash does not take it back.
        var (job, gold) = (Player.GetJobFromWeaponID(Loft.SelectDeckInfo.WeaponID), Player.Gold);
        game.Touch("TapSkillUpGradeButton");
        game.Run.Seconds(1);
        var theatre = Loft.SkillUpGrade!;
        // Jobs count from 1 and skill levels from 0, so the level of job 1 is at index 0. The demo
        // player must stand at level 4 here, one below the last.
        Assert.Equal((SCENE_TYPE.SKILL, job, 4), (Loft.SceneType, theatre.JobID, Player.GetSkillLevel(job - 1)));
        // The price is that of the step from 4 to 5, and is taken before the purchase raises the
        // level.
        var price = Game.Screens.Equipment.Skill.SkillTheatre.PriceOf(job, 4);
        game.Touch("ButtonTap");
        game.Until(() => theatre.Highest.Active);
        Assert.Equal((5, gold - price), (Player.GetSkillLevel(job - 1), Player.Gold));
        // The restart comes without leaving the screen first, so the level and the gold must
        // already have been kept at the purchase.
        game.Restart();
        EnterMap();
        Open();
        Assert.Equal((5, gold - price), (Player.GetSkillLevel(job - 1), Player.Gold));
        Assert.True(Status.PlayerStatus.MaxImg!.Active);
        // Whoever carries a honey hero's tool knows all of that trade, and is offered no lessons.
        (var worn, Loft.SelectDeckInfo.WeaponID) = (Loft.SelectDeckInfo.WeaponID, HoneyDipper);
        // The weapon was put into the deck directly and not through Wear, so the status is told by
        // hand to draw itself again.
        Status.PlayerStatus.UpdatePlayerInfo(Loft.SelectDeckInfo);
        Assert.False(Status.PlayerStatus.LearnButton!.Active);
        // The steps below go on with this deck, so it gets its own weapon back.
        Loft.SelectDeckInfo.WeaponID = worn;

        // While the princess looks otherwise, she wears the same.
        game.Tap("Tab1");
        game.Run.Seconds(1);
        var dress = Loft.SelectDeckInfo.DressID;
        game.Touch("TapPrincessClothButton");
        game.Run.Seconds(1);
        // The handler is called directly instead of touching the grid. The choice must differ from
        // the dress that is worn, or the next check fails.
        Status.PrincessAppearanceStatus.Grid.Tapped!(3);
        Assert.NotEqual(dress, Player.PrincessAppearanceDress);
        Assert.True(Player.UsePrincessAppearance);
        Assert.Equal(dress, Loft.SelectDeckInfo.DressID);
        GoBack();
        Assert.Equal(STATUS_TYPE.PRINCESS, Status.StatusType);
        game.Touch("TapSpecialEquipBGMButton");
        game.Run.Seconds(1);
        Assert.Equal(3, Status.SpecialEquipBGMList.BGMListMenus.Count(piece => piece.Object.Active));
        GoBack();

        // Held another way, each page is laid out for that when it is opened.
        QorSceneManager.Instance.FollowDevice();
        Screen.TurnDevice(Orientation.Portrait);
        game.Run.Seconds(1);
        game.Tap("Tab2");
        game.Touch("TapChangePetButton");
        game.Run.Seconds(1);
        Assert.Equal((STATUS_TYPE.PET, SCENE_TYPE.PET), (Status.StatusType, Loft.SceneType));
        // The first step back closes the pet list, the second the whole screen.
        GoBack();
        GoBack();
        game.Until(Eyes.IsOnMap);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void Every_door_leads_to_the_deck_that_was_meant_and_out_again()
    {
        EnterMap();
        // The party screen lends a deck, and tells the server when it is left itself.
        Open(SCENE.MEMBER_CHANGE);
        var lent = Objects.First<QorPartyScene>()!;
        // Pages count from 0, so this is the third deck, and the loft must take over the same
        // index.
        lent.Pulley.Show(lent.Pulley.Count, 2);
        game.Run.Seconds(1);
        game.Touch("TapEquipChange");
        // While there is no loft the left side is null, and null is not equal to false, so this
        // waits for the screen to exist and then to be idle.
        game.Until(() => Objects.First<QorItemEquipUpgrade>()?.IsBusy == false);
        Assert.Equal(2, Loft.SelectDeckIndex);
        var answer = Loft.Wear(deck => deck.SupporterID = 0);
        // The change is granted but stays in the loft's deck: the supporter is 0 there, while the
        // player's own deck 2 still has one.
        Assert.Equal((true, 0, true), (answer.IsGranted, Loft.SelectDeckInfo.SupporterID, Player.GetDeckInfo(2).SupporterID > 0));

        // An evolution weapon changes the player in a fog, which is played only the first time.
        var (usual, strange) = (Loft.SelectDeckInfo.WeaponID, Player.InventoryInfoDict.Keys.First(IsStrange));
        // The usual weapon is put on again at the end of each round, so the second round is a real
        // change too and must still go without the fog.
        for (var time = 0; time < 2; time++)
        {
            Loft.Wear(deck => deck.WeaponID = strange);
            Assert.Equal(time == 0, Loft.DrawTransEffect);
            game.Until(() => !Loft.DrawTransEffect);
            Assert.True(Loft.Figure.IsThere);
            Loft.Wear(deck => deck.WeaponID = usual);
        }
        GoBack();
        game.Until(() => Objects.First<QorPartyScene>()?.IsBusy == false);
        // Only now is the party screen itself left, which is when the lent deck has to reach the
        // server.
        Leave();
        var isTold = false;
        // The decks are fetched again, so the comparison below is with the server's answer and not
        // with what the screens remembered.
        QorNetWorkManager.Instance.GetUserDeck(_ => isTold = true);
        game.Until(() => isTold);
        Assert.Equal((0, usual), (Player.GetDeckInfo(2).SupporterID, Player.GetDeckInfo(2).WeaponID));

        // A bell has given something to wear.
        Handover.WearWhatWasDrawn();
        // Nothing is opened by hand here: the wish left in Handover has to bring up the loft once
        // the scene is removed.
        QorSceneManager.Instance.RemoveScene();
        game.Until(() => Objects.First<QorItemEquipUpgrade>()?.IsBusy == false);
        // SelectDeck counts from 1 and GetDeckInfo from 0, so deck 1 is at index 0. Same demands
        // the very object, unlike the deck lent by the party screen.
        Assert.Same(Player.GetDeckInfo(QorDynamicStatusManager.Instance.SelectDeck - 1), Loft.SelectDeckInfo);
        Leave();

        // The kitchen has made a weapon of another trade: the list opens with its page.
        Handover.WearWhatWasMade(1, 10001);
        Open();
        // The 1 is the first value given to WearWhatWasMade, which has to be set before the screen
        // opens.
        Assert.Equal((SCENE_TYPE.CHANGE, 1), (Loft.SceneType, Loft.EquipChange!.SelectCategory));
        GoBack();
        Leave();
        Assert.Empty(game.Run.Errors);
    }

    /// <summary>
    /// The category is checked first, so the job is asked only for weapons.
    /// </summary>
    static bool IsStrange(int item) =>
        QorGenericFunction.Instance.WeaponCategoryCheck(Player.GetItemCategory(item))
            && Player.GetJobFromWeaponID(item) > QorDynamicStatusManager.Instance.MaxOriginalNPCID;

    void EnterMap()
    {
        game.EnterLogin();
        game.Tap("Button3");
        game.ReadNotices(Eyes.IsOnMap);
    }

    /// <summary>
    /// Waits in three steps: until the change of scene is over, until the help is read, and until
    /// the screen is idle. Touches sent earlier could meet a screen that isn't ready.
    /// </summary>
    void Open(SCENE screen = SCENE.EQUIP)
    {
        var map = Objects.First<QorStageSelectManager>()!;
        map.sController.StartRoutine(map.sController.ChangeAddingScene(screen));
        game.Until(() => Objects.First<RoomScreen>()?.SceneMove == false);
        game.ReadHelp();
        game.Until(() => !Objects.First<RoomScreen>()!.IsBusy);
    }

    void GoBack()
    {
        Input.Type(Key.Escape);
        game.Run.Seconds(1);
    }

    /// <summary>
    /// One press must be enough, so call it only from the first page of a screen.
    /// </summary>
    void Leave()
    {
        GoBack();
        game.Until(Eyes.IsOnMap);
    }
}
