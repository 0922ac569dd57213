using System.Diagnostics;

namespace Vantoria.Content.Preview.Trials;

/// <summary>What the frames of a battle cost, and whose skill was shown in the dearest of them.</summary>
/// <param name="job">Of the companion whose skills are watched.</param>
internal sealed class BoutCost(int job)
{
    readonly Stopwatch watch = new();
    long before;

    /// <summary>Milliseconds.</summary>
    public double LongestFrame { get; private set; }

    /// <summary>The most in one frame.</summary>
    public long Bytes { get; private set; }

    /// <summary>Milliseconds of its longest frame.</summary>
    public double SlowestSkill { get; private set; }

    public string SkillName { get; private set; } = "-";

    public void Step(QorBattleManager battle)
    {
        before = GC.GetAllocatedBytesForCurrentThread();
        watch.Restart();
        Host.StepFrame();
        var time = watch.Elapsed.TotalMilliseconds;
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        // What is loaded between waves is not part of the fight.
        if (battle.battleState != QorBattleManager.BattleState.Battle)
            return;
        (LongestFrame, Bytes) = (Math.Max(LongestFrame, time), Math.Max(Bytes, bytes));
        if (time > SlowestSkill && battle.playerUnits.Find(unit => unit != null && unit.GetJob() == job)?.GetSkillManager()?.GetRunningSkill() is { } skill)
            (SlowestSkill, SkillName) = (time, skill.Name.Replace("(Clone)", ""));
    }
}
