using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// Threadling and Left-Behind Puppet: Hangs on one thread or on several, where a blow only sets it swinging. Whoever finds the other ends brings it down;
/// for all others its threads wear through, one after the other.
/// </summary>
public class ThreadlingEnemyBattleController : QorEnemyBattleController2
{
    const string RestKey = "thread_z", KnotKey = "thread_knot", WornKey = "thread_worn";

    const int WearsText = 4000356;

    /// <summary>Width of a thread just before it tears.</summary>
    const float Thinnest = .35f;

    /// <summary>Of its swinging: the pull to the middle, what is lost of it, the push of a blow in degrees a second, and what nobody sees.</summary>
    const float Pull = 14, Loss = .9f, Push = 60, Still = .2f;

    /// <summary>From its feet down to its bar.</summary>
    const float BarBelow = .75f;

    /// <summary>How far beside its middle threads may be tied to it.</summary>
    public float reach = 1;

    /// <summary>Share of a blow that it feels while all of its threads hold.</summary>
    public float givesWay = .3f;

    /// <summary>Turns with blows of the party that a thread bears.</summary>
    public int bears = 3;

    public string swingsSkillName = "";

    /// <summary>The other ends of its threads; none where it stands on its own feet.</summary>
    public readonly List<ThreadToggle> toggles = [];

    /// <summary>Height above its feet at which a thread is tied to it.</summary>
    float knot;

    /// <summary>Where it hangs at rest: it may be taken up again in the middle of its swing.</summary>
    float? rest;

    float degrees, speed;

    /// <summary>Turns with blows that its next thread has borne.</summary>
    int worn;

    /// <summary>The last of them.</summary>
    [Lasts("thread_worn_at")]
    int wornAt = -1;

    public bool Hangs { get; private set; }

    /// <summary>Its threads do.</summary>
    internal override bool HoldsOn => Hangs;

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (toggles.Count == 0 && nowMode == CharaMode.Standby)
            FindThreads();
    }

    protected override void FrameStep()
    {
        if (Hangs)
        {
            if (Left() == 0)
                Drop();
            else if (toggles.Count == 1)
                Swing(toggles[0].hanging!, toggles[0].end!);
        }
        base.FrameStep();
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        // What rains on it from above doesn't set it swinging.
        if (!Hangs || damage <= 0 || hit.TopAssailantBc.Alive() is QorGimmickBattleController2)
            return null;
        var felt = 1 - (1 - givesWay) * Left() / toggles.Count;
        Feel(felt, ref damage, ref attributeDamage);
        if (hit.TopAssailantBc.Alive()?.myUnitType == UnitType.Player)
            Wear();
        if (toggles.Count == 1)
            speed += hit.TopAssailantBc.Alive()?.Transform.Position.Z > Transform.Position.Z ? -Push : Push;
        return null;
    }

    /// <summary>Above its head are its threads.</summary>
    public override Vector3 GetBarPoint() => Hangs ? Transform.Position - new Vector3(0, BarBelow, 0) : base.GetBarPoint();

    public override string? getNormalDamageSkillName() => Hangs && swingsSkillName != "" ? swingsSkillName : base.getNormalDamageSkillName();

    public override void Resume(string key)
    {
        base.Resume(key);
        if (rest is not { } z || QorBattleResume.Instance.Alive() is not { } store)
            return;
        store.SetFloat(key + RestKey, z);
        store.SetFloat(key + KnotKey, knot);
        store.SetInt(key + WornKey, worn);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        if (QorBattleResume.Instance.Alive() is { } store && store.GetFloat(key + KnotKey) is > 0 and var tied)
            (rest, knot, worn) = (store.GetFloat(key + RestKey), tied, store.GetInt(key + WornKey));
    }

    void FindThreads()
    {
        var z = rest ??= Transform.Position.Z;
        foreach (var unit in QorBattleManager.Instance.gimmickUnits)
        {
            if (unit is ThreadToggle { holds: null, hanging: not null, end: { } end } toggle && MathF.Abs(end.Position.Z - z) < reach)
            {
                toggles.Add(toggle);
                if (knot == 0)
                    knot = end.Position.Y - Transform.Position.Y;
            }
        }
        Hangs = Left() > 0;
        isPerched &= !Hangs;
    }

    /// <summary>Threads that still hold it.</summary>
    int Left()
    {
        var left = 0;
        foreach (var toggle in toggles)
            left += toggle.Alive()?.IsDead() == false ? 1 : 0;
        return left;
    }

    /// <summary>However often it is struck in a turn.</summary>
    void Wear()
    {
        var turn = QorBattleManager.Instance.battleTurn;
        if (wornAt == turn || toggles.Find(toggle => toggle.Alive()?.IsDead() == false) is not { } next)
            return;
        (worn, wornAt) = (worn + 1, turn);
        next.hanging!.LocalScale = new(1, 1, Maths.Lerp(1, Thinnest, (float)worn / bears));
        if (worn < bears)
        {
            QorBattleManager.Instance.Hints.TellOnce(WearsText, bears - worn);
            return;
        }
        worn = 0;
        next.SetGimmickDead();
    }

    void Swing(Transform thread, Transform end)
    {
        if (MathF.Abs(degrees) + MathF.Abs(speed) > Still && !IsInHitStop())
        {
            speed -= (degrees * Pull + speed * Loss) * Time.Frame;
            degrees += speed * Time.Frame;
            thread.LocalEuler = new(degrees, 0, 0);
        }
        // Whatever would push or pull it along has to reckon with the thread.
        var place = end.Position - new Vector3(0, knot, 0);
        if (place != Transform.Position)
            Transform.Position = place;
    }

    void Drop()
    {
        (Hangs, isPerched) = (false, true);
        toggles[^1].Alive()?.Lands(Transform.Position with { Y = 0 });
    }
}
