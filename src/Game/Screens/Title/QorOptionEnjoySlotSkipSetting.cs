namespace Vantoria.Game.Screens.Title;

/// <summary>The ringing of the joyful bell can be skipped.</summary>
public class QorOptionEnjoySlotSkipSetting : OptionBoxPage
{
    public CheckBox checkBoxSystem;

    public override void ProcessStart() => checkBoxSystem.IsChecked = Player.GetEnjoySlotSkipSetting();

    public void CheckSystem() => Player.SetEnjoySlotSkipSetting(checkBoxSystem.IsChecked);
}
