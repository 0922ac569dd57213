namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorPopUpManager
{
    /// <summary>Opens a dialog with a string instead of a text id.</summary>
    public void CreateMessageDirectDialog(DialogType type, CallBack cb, string text, int titleTextID)
    {
        if (DialogManager == null)
        {
            Decline(type, cb);
            return;
        }
        DialogManager.CreateMessageDirectDialog(type, cb, text, titleTextID);
        DimBehindDialog(DialogManager);
    }

    // Tutorials are shown by the screens that they explain.
    public void StartDrawTitorials(int id, TutorialCallBack tcb) { }

    public void CloseTutorials() { }

    public void CloseTutorials2() { }
}
