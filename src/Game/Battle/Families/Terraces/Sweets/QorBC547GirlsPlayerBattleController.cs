/*
 * Plays one skill per attack and derives the number of shells in her ring from Attack: 0 while it
 * runs, FUNNEL_NUM otherwise, so no separate count has to be kept in step.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Coral: Small shells wait about her sleeves, and are away while they snap at her foes.</summary>
public class QorBC547GirlsPlayerBattleController : QorGirlsPlayerBattleController, IRinged
{
    public int FUNNEL_NUM = 3;

    public ThingRing Funnels = new();

    int IRinged.ThingsInRing => Attack.IsRunning ? 0 : FUNNEL_NUM;

    public override void GoTapSkill(int index) => Snap(GetTapSKillName(index));

    public override void GoNormalSkill(int index, bool isMain) => Snap(GetNormalSkillName(index));

    void Snap(string? skill)
    {
        if (IsRunning())
            Attack.Play(ExecSkillAction(skill));
    }

    IEnumerator ExecSkillAction(string? name)
    {
        SearchingTarget();
        FixedTargetLeftRightTransform(targetPos);
        // If no skill comes back there is no wait, and the attack goes straight on to the last
        // turn and ends.
        if (ExecAssetPoolSkill(name, true) is { } skill)
            yield return Attack.WaitTime(skill.intervalTime);
        SetDirMode(DirMode.TargetEnemy, true);
    }
}
