/*
 * Leaves the growth of this unit to one QorExDonutsSystem, which starts and ends the scaling and
 * gives the current scale.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Marl Risen: Every sweet makes it a size larger.</summary>
public partial class QorPatissierEvPlayerBattleController : QorEvolvedPlayerBattleController
{
    public QorExDonutsSystem exDonutsSystem = new();

    public override float GetPowerUpScale() => exDonutsSystem.GetNowModelScale(IsEquippedSpecialWeapon());

    public override void StartBodyScalingIn(PowerUpType powtype, bool instant)
    {
        // ContinueMax has its own entry into the system; other types take the ordinary one, and
        // both depend on the special weapon.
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

    public override IEnumerator NotifyBattleInitialize()
    {
        yield return base.NotifyBattleInitialize();
        // Comes after the base coroutine has run to its end, so the clearing has the last word on
        // the body's scale.
        exDonutsSystem.ClearBodyScaling(this);
    }
}
