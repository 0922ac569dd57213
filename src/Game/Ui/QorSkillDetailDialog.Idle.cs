namespace Vantoria.Game.Ui;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorSkillDetailDialog
{
    /// <summary>Ignores taps beside the dialog, so that only the button closes it.</summary>
    public void DisabledMaskButtonMessage()
    {
        (MaskButtonMessage.Target, MaskButtonMessage.FunctionName) = (null, "");
        UIButtonSound.Enabled = false;
    }

    /// <summary>The dialog has to be answered.</summary>
    public void InputBackButton() { }
}
