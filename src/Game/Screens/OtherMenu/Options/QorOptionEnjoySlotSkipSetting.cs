namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>The ringing of the joyful bell can be skipped.</summary>
public class QorOptionEnjoySlotSkipSetting : OptionBoxPage
{
    public CheckBox checkBoxSystem;

    public override void ProcessStart() => checkBoxSystem.IsChecked = User.GetEnjoySlotSkipSetting();

    public void CheckSystem() => User.SetEnjoySlotSkipSetting(checkBoxSystem.IsChecked);
}
