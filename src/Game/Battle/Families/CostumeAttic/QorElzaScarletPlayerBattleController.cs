namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>Ruffle: One costume off for each leap.</summary>
public class QorElzaScarletPlayerBattleController : QorFairyTailPlayerBattleController
{
    public QorElzaSystem elzaSystem = new();

    /// <summary>Nearer than this she steps back before she leaps.</summary>
    public float backStepLength;

    public override void GoTapSkill(int index) => elzaSystem.StartAttack(QorBattleCommon.AttackType.TapSkill, index, skillLevel);

    public override void GoNormalSkill(int index, bool isMain) => elzaSystem.StartAttack(QorBattleCommon.AttackType.NormalSkill, index, skillLevel);

    public override void GoStepSkill()
    {
        if (isTargetPos && MathF.Max(targetDist - targetR, 0) <= SkillScale * backStepLength)
            GoBackStepSkill();
        else
            base.GoStepSkill();
    }
}
