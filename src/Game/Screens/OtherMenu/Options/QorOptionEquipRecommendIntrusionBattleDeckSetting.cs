namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>The same option as that of the open bonus stages. For template authors; no template uses it yet.</summary>
public class QorOptionEquipRecommendIntrusionBattleDeckSetting : QorOptionLowRareItemUpgradeConfirmSetting
{
    public override bool GetFlag() => Options.GetOptionSSSBonusCheckDialogDisply();

    public override void SetFlag(bool flag) => Options.SetOptionSSSBonusCheckDialogDisply(Number(flag));
}
