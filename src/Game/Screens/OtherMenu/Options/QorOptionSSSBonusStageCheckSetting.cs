/*
 * Puts its own stored option behind the inherited switch by overriding both accessors; the value
 * is written as 1 or 0.
 */
namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Open bonus stages are shown.</summary>
public class QorOptionSSSBonusStageCheckSetting : QorOptionLowRareItemUpgradeConfirmSetting
{
    public override bool GetFlag() => Options.GetOptionSSSBonusCheckDialogDisply();

    public override void SetFlag(bool flag) => Options.SetOptionSSSBonusCheckDialogDisply(Number(flag));
}
