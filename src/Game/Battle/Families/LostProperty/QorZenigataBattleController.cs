using System.Collections;

namespace Vantoria.Game.Battle.Families.LostProperty;

/// <summary>Rook: Ties up to five and stamps each, a target chosen more than once as often.</summary>
public class QorZenigataBattleController : QorLT3BattleController
{
    /// <summary>Seconds until the first strike after the throw, and from one rope to the next.</summary>
    const float FirstStrike = .2f, NextRope = .02f;

    const float LongestStrikes = 10;

    public QorZenigataSystem ropes = new();

    /// <summary>Seconds between two strikes on one foe.</summary>
    public float hitIntervalTime;

    /// <summary>Skills of the throw, of the stamping, and of the end; for later turns and for a tap.</summary>
    public string attackStartNormalSkillName = "", attackLoopNormalSkillName = "", attackEndNormalSkillName = "";
    public string attackStartTapSkillName = "", attackLoopTapSkillName = "", attackEndTapSkillName = "";

    /// <summary>Seconds: until the ropes fly, after they have caught, without a target, after the last stamp, and at the end.</summary>
    public float attackStartWaitTime, attackStartEndTime, attackSukaWaitTime, attackLoopWaitTime, attackEndWaitTime;

    public override void GoNormalSkill(int index, bool isMain) => Attack.Play(TieAndStamp(index, isTap: false));

    public override void GoTapSkill(int index) => Attack.Play(TieAndStamp(index, isTap: true));

    public override void NotifyStartHitStop()
    {
        base.NotifyStartHitStop();
        SetRopeSpeed(0);
    }

    public override void NotifyEndHitStop()
    {
        base.NotifyEndHitStop();
        SetRopeSpeed(1);
    }

    IEnumerator TieAndStamp(int index, bool isTap)
    {
        FixedLeftRightTransform();
        ropes.Reset();
        normalSkillIndex = index;
        if (!ropes.TargetLock(GetHitLayerMask(false, true, false, true)))
        {
            yield return waitTime(attackSukaWaitTime);
            yield break;
        }
        goSkill(isTap ? attackStartTapSkillName : attackStartNormalSkillName, true, false);
        yield return waitTime(attackStartWaitTime);
        var flight = ropes.StartWireShot();
        AdjustBattleCamera(ropes.GetBattleCameraFocusInfo(), ropes.GetTargetIds());
        yield return waitTime(flight + attackStartEndTime);
        // Thrown off a foe, he would slide out of the picture.
        Halt();

        goSkill(isTap ? attackLoopTapSkillName : attackLoopNormalSkillName, true, false);
        yield return waitTime(FirstStrike);
        var stamp = isTap ? GetTapSKillName(index) : GetNormalSkillName(index);
        List<Routine?> stamps = [];
        foreach (var rope in ropes.m_Wires)
        {
            if (rope.targetId != 0)
                stamps.Add(StartRoutine(Stamp(rope, stamp)));
            yield return waitTime(NextRope);
        }
        for (var end = Time.Now + LongestStrikes; Time.Now < end && stamps.Exists(static one => one is { Done: false });)
            yield return null;
        // Others may act while he coils his ropes.
        Attack.IsAwaited = false;
        yield return waitTime(attackLoopWaitTime);

        ropes.EndWireShot();
        goSkill(isTap ? attackEndTapSkillName : attackEndNormalSkillName, true, false);
        yield return waitTime(attackEndWaitTime);
    }

    /// <summary>The stamps left for a fallen foe go to another one that is tied.</summary>
    IEnumerator Stamp(QorWireSystem rope, string? stamp)
    {
        for (var left = rope.hitCount;
            left > 0 && (Holds(rope) ? rope : ropes.m_Wires.Find(Holds))?.GetWireTargetPosition(out var place) == true; left--)
        {
            GoDirectSkill(stamp, false, place with { X = 0 }, Quaternion.Identity, 1);
            yield return waitTime(hitIntervalTime);
        }

        static bool Holds(QorWireSystem rope) => UnitOf(rope.targetId)?.IsBattle() == true;
    }

    void SetRopeSpeed(float speed)
    {
        foreach (var rope in ropes.m_Wires)
            rope.SetAnimationSpeed(speed);
    }
}
