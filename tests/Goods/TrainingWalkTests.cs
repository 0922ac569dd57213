using Vantoria.Engine.Ui;
using SCENE_TYPE = Vantoria.Game.Screens.Party.Members.QorNPCUpgradeEquipScene.SCENE_TYPE;

namespace Vantoria.Goods.Tests;

/// <summary>Companions are trained and given other things to carry; each way out leaves it saved on the server.</summary>
public sealed class TrainingWalkTests : IDisposable
{
    /// <summary>
    /// The server refuses one request, and the game goes on. It is so slow that the game is closed before it has read the last one.
    /// </summary>
    readonly WalkedGame game = new(hasDemo: true, failOnce: "levelupnpc=10000087", late: "levelupnpc=500");
    QorNPCUpgradeEquipScene room = null!;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_companion_climbs_takes_another_thing_grows_taller_and_is_found_so_at_the_next_login()
    {
        game.EnterRichMap();
        room = game.OpenRoom<QorNPCUpgradeEquipScene>("MemberUpGrade");
        var gold = Player.Gold;

        // Order and filters come and go.
        game.Touch("TapSortFilterButton");
        game.Run.Seconds(1);
        ReadHelp();
        // The present order is no button: behind it waits what closes the window.
        Taps.Click(game.Run, Objects.First<QorMemberSortController>()!.SortButtonCollider[0].Object);
        game.Run.Seconds(1);
        game.Touch("TapOkButton");
        game.Run.Seconds(1);

        Choose(job: 2);
        var start = room.Member.Level;
        Pull("Up");
        Pull("Up");
        Pull("Down");
        Assert.Equal(start + 1, room.UpgradeFrame.TargetLvNum);
        // The rope can be pulled at its ends, or with a finger.
        Taps.Drag(game.Run, room.UpgradeFrame.Rope.Object, new(0, -70));
        Assert.Equal(start + 2, room.UpgradeFrame.TargetLvNum);
        // Sweeping the card aside leaves it as it was.
        Taps.Drag(game.Run, room.UpgradeFrame.Swipe.Object, new(-300, 0));
        Reach(SCENE_TYPE.LVUP);
        Assert.Equal(4, room.Member.Job);
        Taps.Drag(game.Run, room.UpgradeFrame.Swipe.Object, new(300, 0));
        Reach(SCENE_TYPE.LVUP);
        Assert.Equal((2, start), (room.Member.Job, room.UpgradeFrame.TargetLvNum));
        Pull("Up");
        Pay("ButtonTap", start + 1);
        // All that can be had now, after a question.
        game.Touch("MaxButtonTap");
        Pay("TapOkButton", Player.GetLevel() + 5);
        game.Run.Seconds(3);
        // Some companions show how far their skill has come.
        Assert.Equal(room.Member.SkillLevelAt(room.Member.Level), room.Figure.Object.GetBelow<QorPlayerBattleController2>()!.skillLevel);
        game.Touch("ShowStatusPopupWindow");
        game.Run.Seconds(1);
        GoBack(SCENE_TYPE.LVUP);
        Assert.False(room.UpgradeFrame.StatusPopupScr.showing);

        // The page sends its changes when it closes. Refused steps are not lost, and are sent again with the next step.
        Assert.Equal(gold, Player.Gold);
        room.TapBack();
        game.Touch("TapOK");
        Reach(SCENE_TYPE.LIST);
        Assert.Equal((gold, Player.GetLevel() + 5), (Player.Gold, room.SortNPCList[room.GetListIndex(2)].LV));
        Choose(job: 2);
        GoBack(SCENE_TYPE.LIST);
        Assert.Equal((room.NowGold, Player.GetLevel() + 5), (Player.Gold, Player.GetItemLevel(2)));
        Assert.True(Player.Gold < gold);

        Choose(job: 2);
        Carry(tab: 0, weapon: 20004);
        Assert.Equal((2, 20004), (room.Member.JobID, room.Member.Weapon));
        Carry(tab: 2, weapon: 8020002);
        Assert.Equal((602, 8020002), (room.Member.JobID, room.Member.Weapon));
        game.Touch("TapEquipChangeButton");
        game.Touch("ClickIcon");
        Reach(SCENE_TYPE.LVUP);
        // By himself he has found something finer than his first one meanwhile.
        Assert.Equal((2, 20002), (room.Member.JobID, room.Member.Weapon));
        Carry(tab: 2, weapon: 8020002);

        // The connection breaks while the last levels are on their way: the request goes out again, and counts once.
        Choose(job: 3, first: () => GoBack(SCENE_TYPE.LIST));
        Pull("Up");
        Pay("ButtonTap", room.Member.Level + 1);
        gold = room.NowGold;
        game.Run.Seconds(2);
        game.Cut("levelupnpc", arrives: false);
        room.TapBack();
        game.Touch("TapYes");
        Reach(SCENE_TYPE.LIST);
        room.TapBack();
        game.Until(() => QorSceneManager.Instance is { AddScene: null, isCreate: false });
        Assert.Equal(gold, Player.Gold);

        // Closing the program during the training keeps all that was paid.
        room = game.OpenRoom<QorNPCUpgradeEquipScene>("MemberUpGrade");
        Choose(job: 4);
        Pull("Up");
        Pay("ButtonTap", room.Member.Level + 1);
        gold = room.NowGold;
        game.Restart();
        game.EnterRichMap();
        Assert.Equal((gold, 8020002), (Player.Gold, Player.GetNPCWeaponInfo(2)!.Weapon));
        Assert.Contains(602, Player.GetDeckInfo(0).NpcIDs);
    }

    void Choose(int job, Action? first = null)
    {
        first?.Invoke();
        room.TapListButton(job);
        Reach(SCENE_TYPE.LVUP);
    }

    void Pull(string end)
    {
        var button = Objects.All<QorCasinoButtonHoldPress>().First(hold => hold.Object.Name == end).Object;
        button.Send("OnPress", true);
        game.Run.Frames(2);
        button.Send("OnPress", false);
    }

    void Pay(string button, int level)
    {
        game.Touch(button);
        game.Run.Seconds(.1f);
        Assert.Equal(level, room.Member.Level);
    }

    void Carry(int tab, int weapon)
    {
        game.Touch("TapEquipChangeButton");
        Reach(SCENE_TYPE.EQUIP);
        var weapons = room.NPCEquipChange;
        if (tab > 0)
            weapons.TapTab(weapons.Tabs.Tabs[tab]);
        game.Run.Seconds(1);
        weapons.List.TapTime = float.MaxValue;
        weapons.List.Shown.Values.First(icon => icon.iconId == weapon).TapIcon();
        game.Touch("TapEquipButton");
        Reach(SCENE_TYPE.LVUP);
    }

    void GoBack(SCENE_TYPE to)
    {
        room.TapBack();
        Reach(to);
    }

    void Reach(SCENE_TYPE page)
    {
        game.Until(() =>
        {
            ReadHelp();
            return room.SceneType == page && !room.IsBusy;
        });
        game.Run.Seconds(.5f);
    }

    void ReadHelp()
    {
        if (QorPopUpManager.Instance.CheckDrawtutorials())
            game.ReadHelp();
    }
}
