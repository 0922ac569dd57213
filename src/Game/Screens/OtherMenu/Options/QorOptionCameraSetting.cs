/*
 * Fills the check box from the stored option when the page starts; CheckSystem stores its state as
 * 1 or 0.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Battles begin with the camera far out.</summary>
public class QorOptionCameraSetting : OptionBoxPage
{
    public CheckBox checkBoxSystem;

    public override void ProcessStart() => checkBoxSystem.IsChecked = Options.GetOptionCameraOut();

    public void CheckSystem() => Options.SetOptionCameraOutSystem(Number(checkBoxSystem));
}
