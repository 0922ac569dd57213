namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Hangs on a spring, which is drawn out the more, the more it weighs: large things may be light. Knocked off, it falls into the scales.</summary>
public class SprungWeight : OneEachThrow
{
    const string HeldKey = "in_scales";

    /// <summary>Seconds of its fall, and how high it hops on the way.</summary>
    const float Fall = .55f, Hop = 1.4f;

    public int weight;

    /// <summary>Played when it has fallen into the pan: what bursts there covers the party.</summary>
    public string burstsSkillName = "";

    /// <summary>Nodes of what hangs, and of the spring.</summary>
    public Transform? thing, spring;

    public GreatScales? scales;

    Vector3 hung;
    float fallen = -1;

    /// <summary>It lay in the scales when the battle was left.</summary>
    bool wasHeld;

    public override void GoDeadSkill()
    {
        base.GoDeadSkill();
        if (thing.Alive() is { } falls)
            (hung, fallen) = (falls.Position, 0);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetBool(key + HeldKey, scales.Alive()?.Holds(thing) == true);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        wasHeld = QorBattleResume.Instance.Alive()?.GetBool(key + HeldKey) == true;
    }

    /// <summary>A battle that is taken up again does not weigh it once more.</summary>
    public override void AfterRecoverySkillUse()
    {
        if (!IsDead())
            return;
        fallen = -1;
        Relax(1);
        if (thing.Alive() is not { } lying)
            return;
        if (wasHeld && burstsSkillName == "" && scales.Alive() is { } pan)
            pan.Keep(lying);
        else
            lying.LocalScale = Vector3.Zero;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (fallen < 0 || IsInHitStop())
            return;
        fallen += Time.Frame;
        var way = MathF.Min(fallen / Fall, 1);
        Relax(way);
        if (thing.Alive() is not { } falls)
            return;
        var to = scales.Alive()?.NearPlace ?? hung with { Y = 0 };
        falls.Position = Maths.Lerp(hung, to, way) + new Vector3(0, Hop * 4 * way * (1 - way), 0);
        if (way < 1)
            return;
        fallen = -1;
        scales.Alive()?.Take(weight, falls);
        if (burstsSkillName == "")
            return;
        GoDirectSkill(burstsSkillName, false, false);
        falls.LocalScale = Vector3.Zero;
    }

    /// <summary>The spring has nothing to hold any more.</summary>
    void Relax(float way) => spring.Alive()?.LocalScale = new(1, Maths.Lerp(1, .3f, way), 1);
}
