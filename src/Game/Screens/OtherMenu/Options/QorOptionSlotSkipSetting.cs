/*
 * Loads two stored settings into check boxes and lets the second be used only while the first is
 * checked. ShowResultBox runs after loading and after each change of the first box, so the two
 * stay in step.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>The ringing of the bells can be skipped; whether its results are then shown is asked only in that case.</summary>
public class QorOptionSlotSkipSetting : OptionBoxPage
{
    static readonly Color dimmed = new(0.5f, 0.5f, 0.5f, 1);

    public CheckBox checkBoxSlotSkip, checkBoxDispSlotResult;
    public BoxCollider dispSlotResultButton;
    public Sprite dispSlotResultSprite;

    public override void ProcessStart()
    {
        checkBoxSlotSkip.IsChecked = User.GetSlotSkipSetting();
        checkBoxDispSlotResult.IsChecked = User.GetDispSlotResultSetting();
        ShowResultBox();
    }

    public void CheckSlotSkip()
    {
        User.SetSlotSkipSetting(checkBoxSlotSkip.IsChecked);
        ShowResultBox();
    }

    public void CheckDispSlotResult() => User.SetDispSlotResultSetting(checkBoxDispSlotResult.IsChecked);

    void ShowResultBox()
    {
        var isUsable = checkBoxSlotSkip.IsChecked;
        dispSlotResultButton.Enabled = isUsable;
        dispSlotResultSprite.Color = isUsable ? Color.White : dimmed;
        // Only the mark is hidden; IsChecked isn't changed here, so the earlier choice shows again
        // when skipping is switched back on.
        checkBoxDispSlotResult.CheckMark.Alive()?.Enabled = isUsable;
    }
}
