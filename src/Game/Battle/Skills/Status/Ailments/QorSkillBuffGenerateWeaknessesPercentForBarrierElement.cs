namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Gives a weak point to units behind a shield, or only to those without one.</summary>
public class QorSkillBuffGenerateWeaknessesPercentForBarrierElement : QorSkillBuffGenerateWeaknessesPercentElement
{
    public int buffPercentPlayer;
    public bool isTargetBarrierEnemy = true;

    protected override int PercentOfPlayer => buffPercentPlayer;

    protected override bool HasRightShield(QorBattleController2 unit) =>
        unit.GetBuff(BuffType.BehemothShield) is { repeatCount: > 0 } == isTargetBarrierEnemy;
}
