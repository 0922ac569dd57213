namespace Vantoria.Game.Tests.Net;

/// <summary>Tells a test which dialogs the player would see, and waits for the test's answer.</summary>
sealed class ToldNetwork : QorNetWorkManager
{
    CallBack? answer;

    /// <summary>Kind and text of the dialog that is open; empty when there is none.</summary>
    public string Dialog { get; private set; } = "";

    /// <summary>Whether the game has gone back to the title, and with it the battle under way.</summary>
    public string Restart { get; private set; } = "";

    public void Press(CallBackType button) => answer!(button);

    /// <summary>As the next network object after a way back to the title: nothing waits to be sent.</summary>
    public void StartAnew()
    {
        Restart = "";
        Halt();
        Pending.Clear();
    }

    public override void NetWorkErrorFunction(bool deleteBattleResume) => Restart = deleteBattleResume ? "title, battle lost" : "title";

    private protected override void Tell(DialogType type, CallBack answer) => (Dialog, this.answer) = ($"{type} {(int)ErrorCode}", answer);

    private protected override void CloseDialog() => (Dialog, answer) = ("", null);
}
