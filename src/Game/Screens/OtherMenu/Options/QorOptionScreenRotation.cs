/*
 * Keeps three check boxes in step with one stored rotation type. Reports from the boxes are
 * ignored until ProcessWaitStart lowers isInit and shows the stored type. After that a box that
 * becomes checked applies its type and then saves it.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Option: rotation of the screen with the device.</summary>
public class QorOptionScreenRotation : QorOtherBase
{
    public CheckBox checkBoxHorizontal, checkBoxVertical, checkBoxAuto;

    /// <summary>The check boxes report their initial state, which isn't a choice of the player.</summary>
    bool isInit = true;

    public override void ProcessWaitStart()
    {
        // Lowered before SetCheck, so a report from the box checked there passes Choose, but it
        // only carries the type already stored.
        isInit = false;
        SetCheck(Options.GetOptionScreenRotation());
    }

    public void SetCheck(ScreenRotationType type)
    {
        checkBoxAuto.IsChecked = type == ScreenRotationType.Auto;
        checkBoxHorizontal.IsChecked = type == ScreenRotationType.Horizontal_Lock;
        checkBoxVertical.IsChecked = type == ScreenRotationType.Vertical_Lock;
    }

    public void CheckHorizontal() => Choose(checkBoxHorizontal, ScreenRotationType.Horizontal_Lock);

    public void CheckVertical() => Choose(checkBoxVertical, ScreenRotationType.Vertical_Lock);

    public void CheckAuto() => Choose(checkBoxAuto, ScreenRotationType.Auto);

    public void Save(ScreenRotationType type) => Options.SetOptionScreenRotation(type);

    protected override void StartStep() => StartRoutine(WaitCheckBoxStart());

    void Choose(CheckBox box, ScreenRotationType type)
    {
        // When the choice moves, the box that loses its check must not save its own type over the
        // new one.
        if (isInit || !box.IsChecked)
            return;
        Options.ReflectionOptionScreenRotation(type);
        Save(type);
    }
}
