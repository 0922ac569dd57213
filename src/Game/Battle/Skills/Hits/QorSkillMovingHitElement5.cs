/*
 * With onDelay set, the sweep only queues the units it touches, and a routine started in
 * SetupElement strikes them together once the delay has run out. Without it, each unit is struck
 * on touch.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Can let all units that it passed wait for a common blow.</summary>
public class QorSkillMovingHitElement5 : QorSkillMovingHitElement4
{
    public bool onDelay;

    /// <summary>Seconds from the skill's start.</summary>
    public float delayTime;

    readonly List<TargetInfo> skillTargetInfo = [];

    public override void SetupElement()
    {
        base.SetupElement();
        skillTargetInfo.Clear();
        // A wait left from an earlier use would otherwise strike this use's targets too early.
        StopRoutine(nameof(WaitSkill));
        if (onDelay)
            StartRoutine(nameof(WaitSkill));
    }

    protected override void StrikeOne(int id, Collider? weakcol, Vector4 hitarea)
    {
        if (onDelay)
            skillTargetInfo.Add(new(id, weakcol, hitarea));
        else
            base.StrikeOne(id, weakcol, hitarea);
    }

    IEnumerator WaitSkill()
    {
        // Hit stop doesn't count: a delayTime of 0.5 with 0.1 seconds of hit stop lasts about 0.6.
        for (var left = delayTime; left > 0 && parentSkillManagerScr.Alive() is { } manager;)
        {
            yield return Wait.FrameEnd;
            if (!manager.IsHitStop())
                left -= Time.Frame;
        }
        foreach (var target in skillTargetInfo)
        {
            // Units may have left since they were touched; hit applies the sparing rules only now.
            if (QorSkillPoolManager.Instance.GetBattleController(target.delayID)?.IsRunning() == true)
                hit(target.delayID, target.delayWeakCol.Alive(), target.delayHitArea);
        }
    }

    /// <summary>A unit that waits for its blow.</summary>
    internal readonly record struct TargetInfo(int delayID, Collider? delayWeakCol, Vector4 delayHitArea);
}
