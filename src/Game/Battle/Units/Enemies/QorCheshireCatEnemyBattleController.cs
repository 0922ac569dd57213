using System.Collections;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// Naptime Cat: Dodges everything and strikes back while it is awake. It yawns, sleeps for a while, and may turn over in its sleep before it wakes.
/// </summary>
public class QorCheshireCatEnemyBattleController : QorEnemyBattleController2
{
    const float ChanceToWake = 0.5f;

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

    internal MotionState currentState;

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

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(new[] { revengeSkillName, sleepingMotionSkillName, awakeMotionSkillName, akubiMotionSkillName, signSleepingMotionSkillName }
            .Where(name => name != ""));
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
            || (targetBC.nowMode == CharaMode.Standby && Array.IndexOf(disabledRevengeJobIds, targetBC.charaJob) >= 0))
        {
            return;
        }
        revengeTargetId = targetBC.GetID();
        SetEnemyTargetData(revengeTargetId);
        // A main skill: the battle waits until it is over.
        GoDirectSkill(revengeSkillName, true, false);
    }

    /// <summary>Begins once it has come in, or when its battle is taken up again.</summary>
    IEnumerator Live()
    {
        currentState = MotionState.None;
        while (!IsBattle() || IsSkillInterval())
            yield return null;
        while (true)
        {
            yield return Be(MotionState.Awake, Times.awakeTime, awakeMotionSkillName, awakeAnimetionMotionName);
            yield return Be(MotionState.Akubi, Times.akubiMotionTime, akubiMotionSkillName);
            yield return Be(MotionState.Sleeping, SleepTime, sleepingMotionSkillName, sleepingAnimetionMotionName);
            while (Rand.Range(0f, 1f) >= ChanceToWake)
                yield return Be(MotionState.Sleeping, SleepTime);
            yield return Be(MotionState.SignSleeping, Times.signSleepingMotionTime, signSleepingMotionSkillName);
        }
    }

    float SleepTime => Rand.Range(Times.minSleepTime, Times.maxSleepTime);

    /// <param name="seconds">Pauses with the battle.</param>
    IEnumerator Be(MotionState state, float seconds, string skill = "", string? clip = null)
    {
        if (!IsRunning())
            yield break;
        currentState = state;
        if (clip != null)
            GetAvatar()?.SetBaseAnimation(clip);
        GoDirectSkill(skill, false, false);
        while (seconds > 0 && IsRunning())
        {
            yield return null;
            if (QorBattleManager.Instance.Alive()?.sceneTimeStopFlag != true)
                seconds -= Time.Frame;
        }
        // Nothing more while it is down.
        while (!IsRunning())
            yield return null;
    }

    /// <summary>Seconds.</summary>
    public record StatusRankData
    {
        public static readonly StatusRankData Usual = new();

        public float awakeTime = 5, minSleepTime = 5, maxSleepTime = 10, akubiMotionTime = 2.5f, signSleepingMotionTime = 1.5f;
    }
}
