namespace Vantoria.Game.Battle.Families.CostumeAttic;

/// <summary>One costume off for each leap.</summary>
public class QorElzaScarletPlayerBattleController : QorFairyTailPlayerBattleController
{
    public QorElzaSystem elzaSystem = new();

    /// <summary>Nearer than this she steps back before she leaps.</summary>
    public float backStepLength = 5;

    public override bool IsTapSkillInterval() => Attack.IsRunning;

    public override void GoTapSkill(int index) => elzaSystem.StartAttack(this, GetNormalSkillName(index), isTap: true);

    public override void GoNormalSkill(int index, bool isMain) => elzaSystem.StartAttack(this, GetNormalSkillName(index), isTap: false);

    public override void GoStepSkill()
    {
        if (isTargetPos && MathF.Max(targetDist - targetR, 0) <= SkillScale * backStepLength)
            GoBackStepSkill();
        else
            base.GoStepSkill();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        elzaSystem.ChangeMode(this);
        base.battleChangeMode(oldmode);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, elzaSystem.SkillNames);
    }
}
