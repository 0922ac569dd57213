using System.Collections;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// Naptime Cat: Dodges everything and strikes back while it is awake. It yawns, sleeps for a while, and may turn over in its sleep before it wakes.
/// </summary>
public class QorCheshireCatEnemyBattleController : QorEnemyBattleController2
{
    const float ChanceToWake = 0.5f;

    /// <summary>Seconds for which it looks at whoever it scratches.</summary>
    const float ScratchTime = 0.9f;

    /// <summary>Status by the level of the stage, from the first on; without an entry the first one counts.</summary>
    public List<StatusRankData> m_StatusRankDatas = [];

    /// <summary>Clips for standing and lying, and the skills that begin each state.</summary>
    public string awakeAnimetionMotionName = "", sleepingAnimetionMotionName = "";
    public string awakeMotionSkillName = "", sleepingMotionSkillName = "", akubiMotionSkillName = "", signSleepingMotionSkillName = "";

    /// <summary>Skill with which the cat answers a hit, if the attacker is of these kinds.</summary>
    public string revengeSkillName = "";
    public UnitType[] targetType = [UnitType.None];

    /// <summary>Members with one of these jobs are spared while they only stand there.</summary>
    public int[] disabledRevengeJobIds = [];

    // It changes by itself, but not because the battle was interrupted.
    [Passing]
    [Lasts("catState", Late = true)]
    internal MotionState currentState;

    /// <summary>Seconds that are left of it.</summary>
    [Lasts("catTime", Late = true)]
    float stateTime;

    [Passing]
    int revengeTargetId;

    public enum MotionState
    {
        None = 0,
        Sleeping = 1,

        /// <summary>Yawns.</summary>
        Akubi = 2,
        Awake = 3,

        /// <summary>Turns over.</summary>
        SignSleeping = 4,
    }

    StatusRankData Times => m_StatusRankDatas.ElementAtOrDefault((QorDynamicStatusManager.Instance.Alive()?.SelectStageLV ?? 1) - 1)
        ?? m_StatusRankDatas.FirstOrDefault() ?? StatusRankData.Usual;

    protected override void EnableStep()
    {
        base.EnableStep();
        StartRoutine(Live());
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (currentState != MotionState.Awake)
            return null;
        GoRevengeSkill(hit.TopAssailantBc.Alive());
        NotifyBlock(NotifyBlockType.Dodge, hit.Hitpos);
        return QorDamageData.Refused(NotifyBlockType.Dodge);
    }

    /// <summary>Aims the bullets of a revenge skill at the attacker that triggered it.</summary>
    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (UnitOf(bulletID) is QorExBulletBattleController bullet)
            bullet.SetEnemyTargetData(revengeTargetId != 0 ? revengeTargetId : targetId);
        revengeTargetId = 0;
    }

    void GoRevengeSkill(QorBattleController2? targetBC)
    {
        if (revengeSkillName == "" || targetBC == null || targetBC == this || Array.IndexOf(targetType, targetBC.myUnitType) < 0
            || (targetBC.nowMode == CharaMode.Standby && Array.IndexOf(disabledRevengeJobIds, targetBC.charaJob) >= 0) || IsNeverAnswered(targetBC))
        {
            return;
        }
        revengeTargetId = targetBC.GetID();
        SetEnemyTargetData(revengeTargetId);
        FixedTargetLeftRightTransform(targetPos);
        SetDirLock(ScratchTime);
        // A main skill: the battle waits until it is over.
        GoDirectSkill(revengeSkillName, true, false);
    }

    /// <summary>Begins once it has come in; a battle that is taken up again goes on where it was.</summary>
    IEnumerator Live()
    {
        currentState = MotionState.None;
        while (!IsBattle() || IsSkillInterval())
            yield return null;
        if (currentState == MotionState.None)
            GoOn();
        for (var shown = MotionState.None; true; GoOn())
        {
            if (shown != currentState)
                Show(shown = currentState);
            while (stateTime > 0 && IsRunning())
            {
                yield return null;
                // Pauses with the battle.
                if (QorBattleManager.Instance.Alive()?.sceneTimeStopFlag != true)
                    stateTime -= Time.Frame;
            }
            // Nothing more while it is down.
            while (!IsRunning())
                yield return null;
        }
    }

    void GoOn() => (currentState, stateTime) = currentState switch
    {
        MotionState.None or MotionState.SignSleeping => (MotionState.Awake, Times.awakeTime),
        MotionState.Awake => (MotionState.Akubi, Times.akubiMotionTime),
        MotionState.Sleeping when Rand.Range(0f, 1f) < ChanceToWake => (MotionState.SignSleeping, Times.signSleepingMotionTime),
        _ => (MotionState.Sleeping, Rand.Range(Times.minSleepTime, Times.maxSleepTime)),
    };

    void Show(MotionState state)
    {
        var (skill, clip) = state switch
        {
            MotionState.Awake => (awakeMotionSkillName, awakeAnimetionMotionName),
            MotionState.Sleeping => (sleepingMotionSkillName, sleepingAnimetionMotionName),
            MotionState.Akubi => (akubiMotionSkillName, null),
            _ => (signSleepingMotionSkillName, null),
        };
        if (clip != null)
            GetAvatar()?.SetBaseAnimation(clip);
        GoDirectSkill(skill, false, false);
    }

    /// <summary>Seconds.</summary>
    public record StatusRankData
    {
        public static readonly StatusRankData Usual = new();

        public float awakeTime = 5, minSleepTime = 5, maxSleepTime = 10, akubiMotionTime = 2.5f, signSleepingMotionTime = 1.5f;
    }
}
