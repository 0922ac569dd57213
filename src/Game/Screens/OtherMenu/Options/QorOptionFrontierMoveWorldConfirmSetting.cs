/*
 * Overrides both the reading and the writing of the inherited confirmation option, so the switch
 * here works on its own stored value.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Asks before the way to another world.</summary>
public class QorOptionFrontierMoveWorldConfirmSetting : QorOptionLowRareItemUpgradeConfirmSetting
{
    public override bool GetFlag() => Options.GetFrontierMoveWorldConfirm();

    public override void SetFlag(bool flag) => Options.SetFrontierMoveWorldConfirm(Number(flag));
}
