namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>The end of a search is shown.</summary>
public class QorOptionEndSearchShowSetting : QorOptionLowRareItemUpgradeConfirmSetting
{
    public override bool GetFlag() => Options.IsShowEndSearchPopup();

    public override void SetFlag(bool flag) => Options.SetEndSearchPopup(Number(flag));
}
