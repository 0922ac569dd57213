/*
 * Checks that the things in gimmickObjectList are struck in the order of their numbers. They
 * report through RegisterHit, and HitProcess judges a frame later what has gathered in hitList:
 * the expected one alone dies and raises expectedNextPriority, while anything else brings a
 * penalty. FrameStep can end that penalty early when the party aims. The stored number lets
 * LateRecovery remove what was struck before.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A puzzle: its things want to be struck one, two, three. After a mistake none of them counts for a moment.</summary>
public class QorOrderedObjectNumbersGimmickController : QorGimmickBattleController3
{
    const string NextKey = "QorOrderedObjectNumbersGimmickController_expectedNextPriority";

    /// <summary>Skill for the hit on the last object.</summary>
    public string conditionTriggerSkillAssetName = "";
    public List<QorOrderedObjectNumbersGimmickBattleController> gimmickObjectList = [];

    /// <summary>Seconds for which a mistake is punished.</summary>
    public float hitWaitTime = 1;

    internal int expectedNextPriority = 1;

    readonly List<QorOrderedObjectNumbersGimmickBattleController> hitList = [];
    readonly List<SceneObject> effectSkillObjectList = [];
    float punishedUntil;

    protected override void FrameStep()
    {
        base.FrameStep();
        // The next pull begins without the signs of the last mistake.
        if (effectSkillObjectList.Count > 0 && PartyWatch.Now == PartyMoment.Aims)
            EffectSkillReSet();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.Add(conditionTriggerSkillAssetName);
    }

    public void RegisterHit(QorOrderedObjectNumbersGimmickBattleController hit)
    {
        // Only the first hit of a batch starts the routine; later ones join the list that it is
        // going to read.
        if (hitList.Count == 0)
            StartRoutine(HitProcess());
        hitList.Add(hit);
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetInt(NextKey, expectedNextPriority);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        // A missing store or a number below 1 means the start of the order.
        expectedNextPriority = Math.Max(QorBattleResume.Instance.Alive()?.GetInt(NextKey) ?? 1, 1);
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        // With 3 expected, the things numbered 1 and 2 leave their remains and are destroyed.
        foreach (var thing in gimmickObjectList)
        {
            if (thing == null || thing.priorityNumber >= expectedNextPriority)
                continue;
            thing.LeaveRemains();
            Destroy(thing.Object);
        }
    }

    /// <summary>A frame later: two at once are a mistake, too.</summary>
    IEnumerator HitProcess()
    {
        yield return null;
        var hits = hitList.ToArray();
        // Emptied before any exit, or RegisterHit would find the list filled and never start the
        // routine again.
        hitList.Clear();
        if (Time.Now < punishedUntil)
            yield break;
        if (hits is not [var hit] || hit == null || hit.priorityNumber != expectedNextPriority)
        {
            PenaltyEffectSet();
            yield break;
        }
        hit.SetGimmickDead();
        hit.SetDisplay(false, true);
        hit.LeaveRemains();
        // Compares first and counts after: with three things, the last hit finds 3 equal to 3,
        // sets off the skill and leaves 4 expected.
        if (expectedNextPriority++ == gimmickObjectList.Count)
            GoDirectSkill(conditionTriggerSkillAssetName, true, false);
    }

    void PenaltyEffectSet()
    {
        // HitProcess drops hits until this time, without a new penalty for them.
        punishedUntil = Time.Now + hitWaitTime;
        foreach (var thing in gimmickObjectList)
        {
            if (thing != null && thing.IsRunning() && thing.GoDirectSkill(thing.mutekiEffectSkillAssetName, true, false) is { } effect)
                effectSkillObjectList.Add(effect);
        }
    }

    void EffectSkillReSet()
    {
        punishedUntil = 0;
        foreach (var effect in effectSkillObjectList)
            effect.Alive()?.Get<QorSkill2>()?.EndSkill();
        effectSkillObjectList.Clear();
        foreach (var thing in gimmickObjectList)
            thing.Alive()?.LookReady();
    }
}
