using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Small shells wait about her sleeves, and are away while they snap at her foes.</summary>
public class QorBC547GirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    public int FUNNEL_NUM = 3;

    public ThingRing Funnels = new();

    public override bool IsSkillInterval() => Attack.IsRunning || base.IsSkillInterval();

    public override bool IsTapSkillInterval() => Attack.IsRunning;

    public override void GoTapSkill(int index) => Snap(GetTapSKillName(index));

    public override void GoNormalSkill(int index, bool isMain) => Snap(GetNormalSkillName(index));

    protected override void FrameStep()
    {
        base.FrameStep();
        Funnels.Show(Attack.IsRunning ? 0 : FUNNEL_NUM);
    }

    protected override void LateStep()
    {
        base.LateStep();
        Funnels.LateUpdate(this);
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        Funnels.OnDisable();
    }

    void Snap(string? skill)
    {
        if (IsRunning())
            Attack.Play(ExecSkillAction(skill));
    }

    IEnumerator ExecSkillAction(string? name)
    {
        SearchingTarget();
        FixedTargetLeftRightTransform(targetPos);
        if (ExecAssetPoolSkill(name, true) is { } skill)
            yield return Attack.WaitTime(skill.intervalTime);
        SetDirMode(DirMode.TargetEnemy, true);
    }
}
