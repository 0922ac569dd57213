namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A lever: hits turn it on and off, and others with it.</summary>
public class QorFrontierSwitchGimmickBattleController : FrontierCounter
{
    const int OneMoreText = 4000355;

    /// <summary>The switch can be destroyed, too.</summary>
    public bool isBreakeSwitch;

    /// <summary>Otherwise only others turn it.</summary>
    public bool isDamageSwitching = true;

    /// <summary>State of the switch in which it attacks, and in which it shows itself when it comes in.</summary>
    public NormalSkillUseType normalSkillUseType, enterSkillUseMode;

    public ExecGimmickData[] targetBCList = [];

    /// <summary>Always as it is.</summary>
    public QorFrontierSwitchGimmickBattleController[] syncSwitchList = [];

    /// <summary>Played when it is turned; instant ones when it only has to look so.</summary>
    public string OnSkillName = "", OnInstantSkillName = "", OffSkillName = "", OffInstantSkillName = "";
    public string OnMainSkillName = "", OnMainInstantSkillName = "", OffMainSkillName = "", OffMainInstantSkillName = "";

    public bool isOnStart;

    /// <summary>Hits that turn it; below 0 none do.</summary>
    public int OnHitCount = 1, OffHitCount = 1;

    /// <summary>Seconds after which it can be turned again.</summary>
    public float switchInterval = 1;

    /// <summary>Number of times it can be switched before it breaks; 0 or less for no limit.</summary>
    public int switchCountMax = -1;

    [Lasts("fr_switch_on")]
    internal bool switchOn;

    [Lasts("fr_switch_cnt")]
    int hitCount;
    [Lasts("fr_switch_limit")]
    int switchCount;

    float lockTime;
    [Passing]
    bool isRecovery;

    public enum NormalSkillUseType
    {
        All = 0,
        OnOnly = 1,
        OffOnly = 2,
    }

    public bool IsOn => switchOn;

    internal override bool TakesBlows => isDamageSwitching || isBreakeSwitch;

    protected override void FrameStep()
    {
        base.FrameStep();
        if (lockTime > 0 && !IsInHitStop())
            lockTime -= Time.Frame;
    }

    public override void InitGimmick(string gname, QorStage2 stage)
    {
        base.InitGimmick(gname, stage);
        switchOn = isOnStart;
    }

    public override void SetDisplay(bool sw, bool linkcollider)
    {
        base.SetDisplay(sw, linkcollider);
        if (sw)
            OnSwitch(isRecovery ? switchOn : isOnStart, true, true);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (Allows(normalSkillUseType))
            base.GoNormalSkill(index, isMain);
    }

    public override void GoEnterSkill()
    {
        if (Allows(enterSkillUseMode))
            base.GoEnterSkill();
    }

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower)
    {
        if (isDamageSwitching && Math.Max(alldamage, attributeDamage) > 0 && Counts(addDamageData.TopAssailantBc.Alive()))
        {
            hitCount++;
            if (CheckHitCount() && lockTime <= 0)
                Turn();
            else if (hitCount + 1 == NeededHits)
                QorBattleManager.Instance.Hints.TellOnce(OneMoreText);
        }
        if (!isBreakeSwitch)
            alldamage = attributeDamage = modifiedHpPower = 0;
        return base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
            addDamageData, modifiedHpPower);
    }

    int NeededHits => switchOn ? OffHitCount : OnHitCount;

    bool CheckHitCount() => NeededHits is >= 0 and var needed && hitCount >= needed;

    /// <param name="instant">Changes only the look, without notifying linked gimmicks.</param>
    public virtual void OnSwitch(bool on, bool useSkill, bool instant)
    {
        switchOn = on;
        if (!useSkill || !Object.Active || !IsRunning())
            return;
        var (skill, mainSkill) = (on, instant) switch
        {
            (true, true) => (OnInstantSkillName, OnMainInstantSkillName),
            (true, false) => (OnSkillName, OnMainSkillName),
            (false, true) => (OffInstantSkillName, OffMainInstantSkillName),
            (false, false) => (OffSkillName, OffMainSkillName),
        };
        GoDirectSkill(skill, false, false);
        GoDirectSkill(mainSkill, true, false);
        if (instant)
            return;
        foreach (var entry in targetBCList)
        {
            if (entry.target.Alive() is { Object.Active: true } target)
                target.GoDirectSkillFromOtherBC(on ? entry.onUseSkillIndex : entry.offUseSkillIndex, entry.isMain);
        }
    }

    public override void AfterRecoverySkillUse()
    {
        foreach (var entry in targetBCList)
            entry.target.Alive()?.GoDirectSkillFromOtherBC(switchOn ? entry.onInstantSkillIndex : entry.offInstantSkillIndex, false);
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        isRecovery = true;
    }

    public override void LateRecovery(string key)
    {
        base.LateRecovery(key);
        OnSwitch(switchOn, true, true);
    }

    void Turn()
    {
        (hitCount, lockTime) = (0, switchInterval);
        OnSwitch(!switchOn, true, false);
        foreach (var other in syncSwitchList)
        {
            if (other.Alive() is { Object.Active: true })
                other.OnSwitch(switchOn, true, false);
        }
        if (switchCountMax > 0)
            Tell(switchCountMax - ++switchCount);
    }

    bool Allows(NormalSkillUseType use) => use == NormalSkillUseType.All || (use == NormalSkillUseType.OnOnly) == switchOn;

    /// <summary>A gimmick and the indices of the skills that the switch starts on it; below 0 for none.</summary>
    public record ExecGimmickData
    {
        public QorFrontierGimmickBattleController? target;
        public int onUseSkillIndex, offUseSkillIndex;

        /// <summary>Skills for a resumed battle.</summary>
        public int onInstantSkillIndex, offInstantSkillIndex;
        public bool isMain = true;
    }
}
