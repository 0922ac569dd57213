using Vantoria.Content.Skills;
using Vantoria.Content.World;

namespace Vantoria.Bench.Battle;

/// <summary>Looks for the longest frame that any companion's skill costs, and measures that one again and again.</summary>
sealed class DearestSkill() : PackedBattle("Frame of the most expensive skill", 4)
{
    const int Stage = 303, Frames = 80, BestLevel = 4, Endless = 1_000_000_000;

    readonly Vector3[] corners = new Vector3[20_000];
    string dearest = "";
    int dearestFrame;

    public override string What => dearest == "" ? base.What : $"{base.What} ({dearest})";

    public override long GarbageMark => 16 * 1024;

    public override void Prepare()
    {
        Open(Stage);
        var longest = 0.0;
        foreach (var unit in Units.All)
        {
            foreach (var name in (string[])["Tap", "Turn"])
                Try(CompanionSkills.Names(unit.Job, name)[BestLevel], ref longest);
        }
        TidyUp();
    }

    public override void Round() => Host.StepFrame();

    public override void PlainRound()
    {
        for (var i = 0; i < corners.Length; i++)
            corners[i] = new Vector3(i, i, 0) * 0.5f;
    }

    /// <summary>Up to the frame before.</summary>
    public override void TidyUp()
    {
        Start(dearest);
        for (var i = 0; i < dearestFrame; i++)
            Host.StepFrame();
    }

    /// <summary>Runs the skill twice, because the additional time of a first run doesn't count.</summary>
    void Try(string skill, ref double longest)
    {
        var first = Play(skill);
        var second = Play(skill);
        for (var i = 0; i < Frames; i++)
        {
            if (Math.Min(first[i], second[i]) is var time && time > longest)
                (longest, dearest, dearestFrame) = (time, skill, i);
        }
    }

    double[] Play(string skill)
    {
        Start(skill);
        var times = new double[Frames];
        for (var i = 0; i < Frames; i++)
        {
            var before = ThreadClock.Milliseconds;
            Host.StepFrame();
            times[i] = ThreadClock.Milliseconds - before;
        }
        return times;
    }

    void Start(string skill)
    {
        var unit = Battle.playerUnits[0];
        var loaded = Battle.StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(unit.Object, skill, false));
        while (loaded is { Done: false })
            Host.StepFrame();
        // Some skills fell at once, or push out of the stage: then the battle would be over before the last of them.
        foreach (var enemy in Battle.enemyUnits)
        {
            (enemy.disableOutCheck, enemy.hpMaxPower, enemy.hpPower) = (true, Endless, Endless);
            enemy.AddFeature(UnitFeature.InvalidInstantDeath);
        }
        unit.goSkill(skill, true, false);
    }
}
