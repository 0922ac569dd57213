/*
 * Loads the stored choice into the check box when the page starts, and CheckSystem writes it back
 * as 1 or 0.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Damage is shown in short.</summary>
public class QorOptionBattleDamageSetting : OptionBoxPage
{
    public CheckBox checkBoxSystem;

    public override void ProcessStart() => checkBoxSystem.IsChecked = Options.GetOptionBattleDamageSimple();

    public void CheckSystem() => Options.SetOptionBattleDamageSimple(Number(checkBoxSystem));
}
