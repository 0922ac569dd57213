namespace Vantoria.Content.Preview.Trials;

/// <summary>Measures the frames of a battle, and notes the skill that was running in the most expensive one.</summary>
/// <param name="job">Job of the companion whose skills are measured.</param>
internal sealed class BoutCost(int job)
{
    /// <summary>Of the fight, one after the other: milliseconds, bytes and the companion's skill, or nothing.</summary>
    public List<(double Time, long Bytes, string Skill)> Frames { get; } = [];

    /// <summary>Milliseconds.</summary>
    public double LongestFrame => Frames.Select(frame => frame.Time).DefaultIfEmpty().Max();

    /// <summary>The most in one frame.</summary>
    public long Bytes => Frames.Select(frame => frame.Bytes).DefaultIfEmpty().Max();

    /// <summary>The skill that was shown in the longest frame of all skills, and its milliseconds.</summary>
    public (string Name, double Time) SlowestSkill =>
        Frames.Where(frame => frame.Skill != "").OrderByDescending(frame => frame.Time).Select(frame => (frame.Skill, frame.Time))
            .FirstOrDefault(("-", 0));

    public void Step(QorBattleManager battle)
    {
        var (begin, before) = (ThreadClock.Milliseconds, GC.GetAllocatedBytesForCurrentThread());
        Host.StepFrame();
        var time = ThreadClock.Milliseconds - begin;
        var bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        // Loading between the waves isn't measured.
        if (battle.battleState != QorBattleManager.BattleState.Battle)
            return;
        var skill = battle.playerUnits.Find(unit => unit != null && unit.GetJob() == job)?.GetSkillManager()?.GetRunningSkill();
        Frames.Add((time, bytes, skill.Alive()?.Name.Replace("(Clone)", "") ?? ""));
    }
}
