using System.Collections;

namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Hits units in a capsule when it runs; far units may be hit later.</summary>
public class QorSkillCapsuleHitElement : ChoosyStrikingElement
{
    /// <summary>Middle, in the element's own space.</summary>
    public Vector3 hitCenter;

    public float hitRadius = 3;

    /// <summary>Height of the capsule, both caps included.</summary>
    public float hitHeight = 5;

    public HitAxis hitAxis = HitAxis.Z;

    /// <summary>Also hits units on the layer that can't be hit at the moment.</summary>
    public bool checkNoneDrawLayer = true;

    public bool ignoreWeekPoint;
    public bool dontHitOwner;

    public DelayMode delayMode;

    /// <summary>Seconds for each unit of distance, and the most that they add up to.</summary>
    public float distanceDelayTime, distanceDelayTimeMax = 1;

    /// <summary>Range of the random part of the delay.</summary>
    public float hitDelayTimeMin, hitDelayTimeMax;

    /// <summary>Share of the skill's hit rate.</summary>
    public float hitPowerRate = 1;

    public enum HitAxis
    {
        X = 0,
        Y = 1,
        Z = 2,
    }

    /// <summary>Rule for the delay between the contact and the hit.</summary>
    public enum DelayMode
    {
        None = 0,
        TimeRandom = 1,

        /// <summary>The farther from the capsule's start, from the owner or from the capsule's middle, the longer.</summary>
        HitDistance = 2,
        CharacterDistance = 3,
        HitCenterDistance = 4,
    }

    float SkillScale => parentSkillManagerScr.Alive()?.skillScaleSize ?? 1;

    Vector3 Center => Transform.ToWorld(hitCenter);

    /// <summary>Offset from the middle of the capsule to the centre of its end cap.</summary>
    Vector3 HalfWay => SkillScale * Math.Max(hitHeight / 2 - hitRadius, 0) * hitAxis switch
    {
        HitAxis.X => Transform.Right,
        HitAxis.Y => Transform.Up,
        _ => Transform.Forward,
    };

    public override int GetMask() => base.GetMask() | (checkNoneDrawLayer ? Layers.Mask((int)Layer.NoneDraw) : 0);

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag)
            return;
        CalcHitList();
        StrikeFound();
    }

    protected void CalcHitList()
    {
        FindAlong(Center - HalfWay, HalfWay * 2, SkillScale * hitRadius, GetMask());
        FindUpToAim(Center, SkillScale * hitRadius, GetMask());
    }

    protected override void AddHitDict(int id, Collider col, int collayer, int mask)
    {
        if (collayer != (int)Layer.NoneDraw || IsOnStruckSide(id, mask))
            base.AddHitDict(id, col, collayer, mask);
    }

    protected override Collider? WeakPointOf(int id) => ignoreWeekPoint ? null : base.WeakPointOf(id);

    protected override bool MayStrike(QorBattleController2 unit) => base.MayStrike(unit) && !(dontHitOwner && IsOwner(unit));

    protected bool IsOwner(QorBattleController2 unit) => parentBattleController.Alive() == unit;

    protected override int GetHitRate() => (int)(hitPowerRate * base.GetHitRate());

    protected override void ExecHitSkill(HitSkillCall call)
    {
        if (delayMode == DelayMode.None)
        {
            base.ExecHitSkill(call);
            return;
        }
        var delay = Rand.Range(hitDelayTimeMin, hitDelayTimeMax);
        if (delayMode != DelayMode.TimeRandom)
            delay += Math.Min(Vector3.Distance(GetDistanceCenter(), call.Position) * distanceDelayTime, distanceDelayTimeMax);
        // The struck unit runs the coroutine: the skill may be over before the hit.
        call.Manager.StartRoutine(StrikeLater(call, delay));
    }

    Vector3 GetDistanceCenter() => delayMode switch
    {
        DelayMode.HitDistance => Center - HalfWay,
        DelayMode.CharacterDistance => parentBattleController.Alive()?.Transform.Position ?? Vector3.Zero,
        DelayMode.HitCenterDistance => Center,
        _ => Vector3.Zero,
    };

    IEnumerator StrikeLater(HitSkillCall call, float delay)
    {
        yield return Wait.Seconds(delay);
        base.ExecHitSkill(call);
    }
}
