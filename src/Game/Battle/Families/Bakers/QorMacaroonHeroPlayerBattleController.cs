using System.Collections;

namespace Vantoria.Game.Battle.Families.Bakers;

/// <summary>
/// Honeydew: The more the party strikes, the more honey flows; her next blow is as strong as that, and then the pot is empty. She dodges blows by
/// moving away.
/// </summary>
public partial class QorMacaroonHeroPlayerBattleController : QorHeroPlayerBattleController, QorIBuffCountUpdater
{
    const float SteepestGround = 0.866f, IconTime = 1, IconFade = 0.1f;

    const string LevelKey = "nowMacaroonSystem";

    /// <summary>Modes in which the honey may rise; others wait for one of these.</summary>
    static readonly CharaMode[] calm = [CharaMode.ShotWait, CharaMode.Standby, CharaMode.FrontBackStep, CharaMode.RouletteWait, CharaMode.PreViewSet];

    /// <summary>How far the honey has risen, from an empty pot to a full one.</summary>
    public List<MacaroonSystem> macaroonSystems = [];

    /// <summary>Opens an attack by tap, and the seconds after it.</summary>
    public string macaroonFirstAttack = "";
    public float skillWaitTime;

    public string endAuraSkillName = "";

    /// <summary>Where the search for another place begins, and how much chance adds to it.</summary>
    public Vector3 escapeStartOffsetPos = new(0, 5, -5);
    public float escapeRandomOffsetZ, escapeRandomOffsetY;

    /// <summary>How far it looks to one side and then to the other, and how deep.</summary>
    public float escapeFirstSearchZ = -15, escapeSecondSearchZ = 10, escapeSearchLengthY = 15;

    /// <summary>Seconds after an escape in which nothing harms her, and before the next one.</summary>
    public float teleportMutekiTime = 0.1f, teleportIntervalTime = 1;

    public string beforeTeleportSkillName = "", afterTeleportSkillName = "";

    [Lasts(Late = true)]
    internal int atkBuffCount;

    internal MacaroonSystem? nowMacaroonSystem;

    MacaroonSystem? next;
    SceneObject? aura;
    float basePower, mutekiTime, teleportCoolTime;

    bool IsEscaping { get; set; }

    public override void GoTapSkill(int index) => Strike(index, isTap: true);

    public override void GoNormalSkill(int index, bool isMain) => Strike(index, Battle?.battleMode == QorBattleManager.BattleMode.Preview);

    public override void GoWinSkill()
    {
        // Friends who wave in the middle of a wave do it with the same skill.
        if (nowMode == CharaMode.Win)
            ResetAura();
        base.GoWinSkill();
    }

    public override void SetStatus(int setLevel, float setHp, float setAtk, float setDef, float partsHp1, float partsHp2,
        float partsHp3, int reflectValue)
    {
        base.SetStatus(setLevel, setHp, setAtk, setDef, partsHp1, partsHp2, partsHp3, reflectValue);
        basePower = atkPower;
    }

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        if (!addDamageData.ReflectDamage)
        {
            if (CanEscape())
                Escape();
            if (Time.Now < mutekiTime)
            {
                Battle?.ShowBlock(addDamageData.Hitpos, isMissed: true);
                return QorDamageData.Refused(NotifyBlockType.BattleController);
            }
        }
        return base.AddDamage(addDamageData);
    }

    /// <summary>A party member has struck a foe.</summary>
    public override bool NotifyDamageTriggerBuff(QorAddDamageData addDamage, QorBattleController2? bt)
    {
        if (nowMode.IsBeaten())
            return false;
        if (macaroonSystems is [.., var full] && atkBuffCount < full.triggerCount && !addDamage.ReflectDamage
            && addDamage.TopAssailantBc.Alive() is { myUnitType: UnitType.Player or UnitType.Npc or UnitType.Pet })
        {
            atkBuffCount++;
            if (macaroonSystems.Find(level => level.triggerCount == atkBuffCount) is { } reached)
                SetAuraSkill(reached);
        }
        return true;
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        if (nowMode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut)
            ResetAura();
        base.battleChangeMode(oldmode);
        Rise();
    }

    /// <summary>Each wave begins with a full pot; one that is taken up again goes on with what was in it.</summary>
    public override IEnumerator NotifyBattleStart(int battleTurn, bool continueFlag, float delayTime)
    {
        if ((battleTurn == 1 || continueFlag) && nowMode is CharaMode.RouletteWait or CharaMode.ShotWait && IsRunning())
            FillPot();
        return base.NotifyBattleStart(battleTurn, continueFlag, delayTime);
    }

    public override IEnumerator NotifyBattleInitialize()
    {
        yield return base.NotifyBattleInitialize();
        (nowMacaroonSystem, next, atkPower) = (null, null, basePower);
        GiveBuff(BuffType.DamageTrigger);
    }

    public override void NotifyBattleRetry()
    {
        FillPot();
        base.NotifyBattleRetry();
    }

    public override void NotifyBattleContinue(bool powerUpFlag)
    {
        FillPot();
        base.NotifyBattleContinue(powerUpFlag);
    }

    public override void RestartSkillPreView()
    {
        base.RestartSkillPreView();
        FillPot();
    }

    public override void Resume(string key)
    {
        base.Resume(key);
        QorBattleResume.Instance.Alive()?.SetInt(key + LevelKey, nowMacaroonSystem == null ? -1 : macaroonSystems.IndexOf(nowMacaroonSystem));
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        if (macaroonSystems.ElementAtOrDefault(QorBattleResume.Instance.Alive()?.GetInt(key + LevelKey) ?? -1) is { } level)
            SetAuraSkill(level);
    }

    public void UpdateBuffCount(QorBattleHpGUI gui) => gui.hpAnimation.Alive()?.ShowMacaroonIcon(IsStrong, nowMacaroonSystem?.atkBuffRate ?? 1);

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, [.. macaroonSystems.Select(level => level.auraSkillName)],
            [.. macaroonSystems.SelectMany(level => level.secondSkillNames)], [macaroonFirstAttack]);
    }

    bool IsStrong => nowMacaroonSystem is { atkBuffRate: not 1 };

    /// <summary>The pot is empty.</summary>
    void ResetAura()
    {
        if (aura != null)
            goSkill(endAuraSkillName, false, false);
        EndAura();
        (atkBuffCount, atkPower) = (0, basePower);
        if (macaroonSystems.MinBy(level => level.triggerCount) is { } empty)
            SetAuraSkill(empty);
    }

    void FillPot()
    {
        if (!IsRunning() || macaroonSystems.Count == 0)
            return;
        EndAura();
        atkBuffCount = macaroonSystems.Max(level => level.triggerCount);
        SetAuraSkill(macaroonSystems[^1]);
    }

    void SetAuraSkill(MacaroonSystem level)
    {
        next = level;
        Rise();
    }

    /// <summary>Applies the honey's new level once she stands still.</summary>
    void Rise()
    {
        if (next is not { } level || Array.IndexOf(calm, nowMode) < 0)
            return;
        (nowMacaroonSystem, next, atkPower) = (level, null, basePower * level.atkBuffRate);
        if (Battle?.GetBattleHpGUI(GetID()).Alive() is { } gauge)
        {
            gauge.ReInit(this);
            gauge.Show(IsStrong, IsStrong ? IconTime : IconFade);
        }
        if (string.IsNullOrEmpty(level.auraSkillName))
            return;
        EndAura();
        aura = goSkill(level.auraSkillName, false, false);
    }

    void EndAura()
    {
        aura.Alive()?.Get<QorSkill2>()?.EndSkill();
        aura = null;
    }

    void Strike(int index, bool isTap)
    {
        if (IsRunning() && Battle?.CheckStageOut(Transform.Position) != true)
            Attack.Play(Pour(index, isTap));
    }

    IEnumerator Pour(int index, bool isTap)
    {
        Attack.SetGravity(false);
        if (isTap && goSkill(macaroonFirstAttack, true, false) != null)
        {
            yield return WaitSkill();
            yield return Attack.WaitTime(skillWaitTime);
        }
        if (IsDecided || nowMacaroonSystem is not { } level || ByLevel(level.secondSkillNames, index) is not { Length: > 0 } skill)
            yield break;
        goSkill(skill, true, false);
        yield return WaitSkill();
        if (level == macaroonSystems[^1])
            ResetAura();
    }

    IEnumerator WaitSkill()
    {
        while (GetSkillManager()?.IsSkillInterval() == true)
            yield return null;
    }

    bool CanEscape() => nowMode is CharaMode.Shot or CharaMode.Standby or CharaMode.FrontBackStep && IsRunning() && !IsEscaping
        && Time.Now >= teleportCoolTime && IsBuff(EffectGroups.Bonds) == BuffType.None && !IsEnabledSweetsShield()
        && Battle?.IsInvalidatedDamageByAutoNPC(this) != true;

    void Escape()
    {
        (teleportCoolTime, mutekiTime) = (Time.Now + teleportIntervalTime, Time.Now + teleportMutekiTime);
        Attack.Play(Teleport(), isAwaited: false);
    }

    IEnumerator Teleport()
    {
        IsEscaping = true;
        LockTapSkill();
        try
        {
            var start = escapeStartOffsetPos + new Vector3(0, 0, Rand.Range(-escapeRandomOffsetZ, escapeRandomOffsetZ));
            if (Battle?.CalcLandingPosition(GetSkillManager(), colliderHeight, start, escapeFirstSearchZ, escapeSecondSearchZ,
                hitOther: true, escapeSearchLengthY,
                out var place, retry: true, clamp: false, SteepestGround, checkScreenArea: true) != true)
            {
                yield break;
            }
            Attack.SetCollider(false);
            Attack.StandStill();
            goSkill(beforeTeleportSkillName, true, false);
            yield return WaitSkill();
            // The picture of a skill stands still, and she would be outside.
            if (!Battle.IsSkillPreView())
                Transform.Position = place + new Vector3(0, Rand.Range(0, escapeRandomOffsetY), 0);
            SetDirMode(DirMode.TargetEnemy, true);
            goSkill(afterTeleportSkillName, true, false);
            yield return WaitSkill();
        }
        finally
        {
            UnLockTapSkill();
            IsEscaping = false;
        }
    }

    public class MacaroonSystem
    {
        /// <summary>Blows of the party that it takes.</summary>
        public int triggerCount;

        public float atkBuffRate = 1;

        /// <summary>Seen as long as the honey stands so high.</summary>
        public string auraSkillName = "";

        /// <summary>By skill level: her second strike at this level of honey.</summary>
        public string[] secondSkillNames = [];
    }
}
