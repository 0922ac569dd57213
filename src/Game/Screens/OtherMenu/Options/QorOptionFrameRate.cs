/*
 * Loads two separate frame rate options into their check boxes and stores each as 1 or 0 when its
 * handler runs.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Sixty pictures a second, on the screens and in battles.</summary>
public class QorOptionFrameRate : OptionBoxPage
{
    public CheckBox checkBoxSystem, checkBoxBattle;

    public override void ProcessStart()
    {
        checkBoxSystem.IsChecked = Options.GetOptionFrameRate(false);
        checkBoxBattle.IsChecked = Options.GetOptionFrameRate(true);
    }

    public void CheckSystem()
    {
        Options.SetOptionFrameRateSystem(Number(checkBoxSystem));
        // The rate for the screens takes effect at once, while CheckBattle only stores its value.
        Options.ReflectionOptionFrameRate(false);
    }

    public void CheckBattle() => Options.SetOptionFrameRateBattle(Number(checkBoxBattle));
}
