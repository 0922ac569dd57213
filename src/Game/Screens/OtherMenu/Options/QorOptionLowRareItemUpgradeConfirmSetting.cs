namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>Asks before a common thing is upgraded.</summary>
public class QorOptionLowRareItemUpgradeConfirmSetting : OptionSwitchPage
{
    public override bool GetFlag() => Options.GetLowRareItemUpgradeConfirm();

    public override void SetFlag(bool flag) => Options.SetLowRareItemUpgradeConfirm(Number(flag));
}
