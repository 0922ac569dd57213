/*
 * Rolls one bell again and again and checks that the hanging rolls outlast lost answers and
 * restarts until one is kept or the time to choose is over. EnterAsRich logs in and OpenLoft goes
 * from the map to the loft; after a restart ReachLoft is enough, as the game leads there itself.
 * RingAgain asks for one more roll, and WatchUntilChoice clears the results until the choice shows
 * it. Loft and Choice look up the scene at each use, so they also work after a restart.
 */
using Vantoria.Game.Screens.Draws.Scene;

namespace Vantoria.Rooms.Tests;

/// <summary>Uses the bell whose rolls may be refused, with an account that has tickets.</summary>
public sealed class PatientBellWalkTests : IDisposable
{
    const int PatientBell = 7, MostRolls = 11;

    readonly WalkedGame game = new(hasDemo: true);

    static QorSlotScene2 Loft => Objects.First<QorSlotScene2>()!;

    static QorSlotRedrawResultSelectDialog Choice => Loft.slotRedrawResultSelectDialog;

    static QorUserStatusManager Player => QorUserStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Rolls_hang_until_one_is_kept_also_over_a_restart()
    {
        EnterAsRich();
        OpenLoft();
        Assert.Equal(PatientBell, Loft.FrameManager!.info.slotId);

        var tickets = QorSlotScene2.GetSlotRedrawTicketNum(PatientBell);
        game.Touch("Tap10RunButton");
        game.Touch("TapSlotOK");
        WatchUntilChoice(rolls: 1);
        // The answer gets lost: the roll is there, and paid once.
        game.Cut("SlotRedrawRun", arrives: true);
        RingAgain();
        game.Touch("TapYes");
        WatchUntilChoice(rolls: 2);
        // The count was taken before the first roll, so both rolls, with the request that was
        // repeated, must have cost one ticket together.
        Assert.Equal(tickets - 1, QorSlotScene2.GetSlotRedrawTicketNum(PatientBell));
        // The ids are copied into a list now because the scene they come from does not outlast the
        // restart.
        var first = Choice.slotItemList[0].Select(thing => thing.itemId).ToList();

        // The map itself leads back to them.
        game.Restart();
        EnterAsRich();
        ReachLoft();
        WatchUntilChoice(rolls: 2);
        Assert.Equal(first, Choice.slotItemList[0].Select(thing => thing.itemId));

        // Two rolls hang already, so the loop adds the third to the eleventh.
        for (var rolls = 3; rolls <= MostRolls; rolls++)
        {
            RingAgain();
            WatchUntilChoice(rolls);
        }
        // With all eleven made, the same button leads to a notice closed by TapOK, not to the
        // question that RingAgain confirms.
        game.Touch("TapSlotRedrawSelectRedraw");
        game.Touch("TapOK");

        // The first of them, after a second look.
        Choice.Pages.Turn(1 - MostRolls);
        // Turn was given 1 - 11 = -10, which leads from page 10 to page 0. The choice is touched
        // only once the pages stand still.
        game.Until(() => Choice.Pages.Page == 0 && !Choice.Pages.IsMoving);
        game.Touch("TapSlotRedrawSelectDecide");
        game.Touch("TapCloseButton");
        game.Touch("TapSlotRedrawSelectDecide");
        var before = first.Distinct().ToDictionary(item => item, Player.GetItemNumInfo);
        game.Cut("SlotRedrawDecide", arrives: true);
        game.Touch("TapOkButton");
        game.Touch("TapYes");
        game.Until(() => Loft.slotRedrawResultDialog.showDlg);
        // An item drawn twice must have grown by two: 5 before gives 7. A repeated request that
        // was booked twice would show here as too many.
        Assert.All(before, item => Assert.Equal(item.Value + first.Count(thing => thing == item.Key), Player.GetItemNumInfo(item.Key)));
        game.Touch("OnNextButton");
        game.Until(() => Loft.IsIdle);
        Assert.False(QorDynamicStatusManager.Instance.isSlotRedrawResume);

        Input.Type(Key.Escape);
        game.Until(Eyes.IsOnMap);
        // The cut requests leave errors with this ending; any other error fails the test.
        Assert.All(game.Run.Errors, error => Assert.EndsWith("WWWErr_cut", error));
    }

    [Fact]
    public void After_the_day_to_choose_the_last_roll_comes_without_a_question()
    {
        EnterAsRich();
        OpenLoft();
        game.Touch("Tap10RunButton");
        game.Touch("TapSlotOK");
        WatchUntilChoice(rolls: 1);
        RingAgain();
        WatchUntilChoice(rolls: 2);
        // Sorted on both sides, so the items and how often they occur must agree, but not their
        // order.
        var last = Choice.slotItemList[1].Select(thing => thing.itemId).Order().ToList();

        game.RestartAfter(hours: 30);
        EnterAsRich();
        ReachLoft();
        // Waits for either dialog, so that a question shown by mistake fails at the next line
        // instead of using up the wait.
        game.Until(() => Choice.showDlg || Loft.slotRedrawResultDialog.showDlg);
        Assert.False(Choice.showDlg);
        Assert.Equal(last, Loft.SlotRun.m_ResultSlotItemDatas.Select(thing => thing.ItemId).Order());
        game.Touch("OnNextButton");
        game.Until(() => Loft.IsIdle);
        Assert.Empty(game.Run.Errors);
    }

    void EnterAsRich()
    {
        game.EnterLogin();
        game.Tap("Button3");
    }

    void OpenLoft()
    {
        game.ReadNotices(Eyes.IsOnMap);
        // Set before the scene is added, so that the loft opens at this bell.
        QorDynamicStatusManager.Instance.EventSlotMainFrameIndex = PatientBell;
        var map = Objects.First<QorStageSelectManager>()!;
        map.sController.StartRoutine(map.sController.ChangeAddingScene(SCENE.SLOT));
        ReachLoft();
    }

    void ReachLoft()
    {
        // The null test must come first, as Loft is null until the scene is there.
        game.ReadNotices(() => Objects.First<QorSlotScene2>() != null && !Loft.SceneMove);
        game.Run.Seconds(1);
    }

    void RingAgain()
    {
        game.Touch("TapSlotRedrawSelectRedraw");
        game.Touch("TapSlotRedrawOK");
    }

    /// <summary>Taps the lists of drawn items away.</summary>
    void WatchUntilChoice(int rolls)
    {
        game.Until(() =>
        {
            if (Loft.slotResultDialog.showDlg)
                Loft.slotResultDialog.OnNextButton();
            // Pages count from 0, so the second roll is on page 1.
            return Choice.showDlg && Choice.Pages.Page == rolls - 1 && !Choice.Pages.IsMoving;
        });
        Assert.Equal(rolls, Choice.slotItemList.Count);
    }
}
