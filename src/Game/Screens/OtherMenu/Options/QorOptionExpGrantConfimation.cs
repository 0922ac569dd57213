/*
 * Gives the base switch page its stored flag, which is read as a bool and written as 1 or 0.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Asks before experience is given away.</summary>
public class QorOptionExpGrantConfimation : OptionSwitchPage
{
    public override bool GetFlag() => Options.GetExpGrantConfirmation();

    public override void SetFlag(bool flag) => Options.SetExpGrantConfirmation(Number(flag));
}
