namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>The same option as that of the open bonus stages. For whoever builds templates; none uses it so far.</summary>
public class QorOptionEquipRecommendIntrusionBattleDeckSetting : QorOptionLowRareItemUpgradeConfirmSetting
{
    public override bool GetFlag() => Options.GetOptionSSSBonusCheckDialogDisply();

    public override void SetFlag(bool flag) => Options.SetOptionSSSBonusCheckDialogDisply(Number(flag));
}
