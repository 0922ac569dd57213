using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Tests.Data;

namespace Vantoria.Game.Tests.Battle.Manager;

/// <summary>When a battle can be paused, and from when on it stands still.</summary>
public sealed class PauseMenuTests : IDisposable
{
    readonly BattleRun run = new();

    PauseMenu Menu => run.Manager.PauseMenu;

    public void Dispose() => run.Dispose();

    [Fact]
    public void The_button_waits_for_all_who_hide_it()
    {
        var button = run.Rules.Run.Make<QorBattlePauseGUI>();
        run.Manager.SetBattlePauseGUI(button);
        // Between a defeat and the new party nobody is there to be paused.
        Menu.Offer(true);
        Assert.False(IsSeen());
        run.Manager.battleState = QorBattleManager.BattleState.Battle;
        Menu.Offer(true);
        Menu.HideButton();
        Menu.HideButton();
        Assert.False(IsSeen());
        Menu.UnhideButton();
        Assert.False(IsSeen());
        Menu.UnhideButton();
        Assert.True(IsSeen());

        // One of the last wave goes late: the next one to hide it is still heard.
        Menu.UnhideButton();
        Menu.HideButton();
        Assert.False(IsSeen());
        Menu.FreeButton();
        Assert.True(IsSeen());

        bool IsSeen()
        {
            Menu.UpdateButton();
            return button.isShow;
        }
    }

    [Fact]
    public void Time_is_counted_until_the_next_turn_waits()
    {
        Menu.Open();
        Assert.False(Menu.IsPaused);
        Assert.True(Menu.HoldsTurn() && Menu.IsPaused);
        Menu.Resume();
        Assert.False(Menu.IsPaused || Menu.HoldsTurn());
        Menu.Open();
        Assert.False(Menu.IsPaused);
    }
}
