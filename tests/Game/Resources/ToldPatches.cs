namespace Vantoria.Game.Tests.Resources;

/// <summary>Tells a test which dialogs the player would see, and waits for the test's answer.</summary>
sealed class ToldPatches : QorPatchManager
{
    CallBack? answer;

    /// <summary>Kind and text of the dialog that is open; empty when there is none.</summary>
    public string Dialog { get; private set; } = "";

    public void Press(CallBackType button) => answer!(button);

    private protected override void Tell(DialogType type, CallBack answer, ErrorTextCode text, ErrorTextCode title) =>
        (Dialog, this.answer) = ($"{type} {text}", answer);

    private protected override void CloseDialog() => (Dialog, answer) = ("", null);
}
