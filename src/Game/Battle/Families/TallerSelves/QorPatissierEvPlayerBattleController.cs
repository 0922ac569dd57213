using System.Collections;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Every sweet makes it a size larger.</summary>
public partial class QorPatissierEvPlayerBattleController : QorEvolvedPlayerBattleController
{
    public QorExDonutsSystem exDonutsSystem = new();

    public override float GetPowerUpScale() => exDonutsSystem.GetNowModelScale(IsEquippedSpecialWeapon());

    public override void StartBodyScalingIn(PowerUpType powtype, bool instant)
    {
        if (powtype == PowerUpType.ContinueMax)
            exDonutsSystem.StartMaxBodyScaling(this, powtype, instant, IsEquippedSpecialWeapon());
        else
            exDonutsSystem.StartBodyScalingIn(this, powtype, instant, IsEquippedSpecialWeapon());
    }

    public override void StartBodyScalingOut(bool instant) => exDonutsSystem.StartBodyScalingOut(this, instant);

    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        StopSkill();
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        exDonutsSystem.Resume(key);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        exDonutsSystem.Recovery(this, key, IsEquippedSpecialWeapon());
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        yield return base.NotifyBattleInitialize();
        exDonutsSystem.ClearBodyScaling(this);
    }

    public override void NotifyBattleRetry()
    {
        base.NotifyBattleRetry();
        exDonutsSystem.ClearBodyScaling(this);
    }

    public override void NotifyBattleDestroy()
    {
        base.NotifyBattleDestroy();
        exDonutsSystem.ClearBodyScaling(this);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        exDonutsSystem.GetAssetBundleNames(abnames);
    }
}
