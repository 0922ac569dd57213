namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>An enemy.</summary>
public partial class QorEnemyBattleController2 : QorBattleController2
{
    /// <summary>Seconds for which it keeps its direction after it has entered or attacked.</summary>
    const float FirstLook = 2;

    const float ShortestSearchInterval = 0.1f, LongestSearchInterval = 0.12f;

    /// <summary>Comes in by itself, with a long gauge, and can't be thrown out.</summary>
    public bool bossEnemy;

    /// <summary>Colour of the particles that fly off when it is hit.</summary>
    public Color woolColor = Color.White;

    /// <summary>Index of the enemy in its wave's plan.</summary>
    internal int popID;

    /// <summary>Its id in the table of enemies.</summary>
    internal int popEnemyID;

    QorFairyBarrierData? FairyBarrierData { get; set; }

    /// <summary>No blow carries it away from its place. Elsewhere what is asked of the player could no longer be done.</summary>
    internal virtual bool HoldsOn => false;

    /// <summary>The last of the wave, or the only one.</summary>
    protected bool IsAlone()
    {
        foreach (var other in QorBattleManager.Instance.enemyUnits)
        {
            if (other != null && other != this && !other.IsDead())
                return false;
        }
        return true;
    }

    public void SetPopID(int id) => popID = id;

    public int GetPopID() => popID;

    protected override void CreationStep()
    {
        base.CreationStep();
        isSpeedLimit = true;
        SetUpSpring();
        OffsetDropCount = 0;
        FairyBarrierData = Object.Get<QorFairyBarrierData>();
    }

    protected override void StartStep()
    {
        base.StartStep();
        revengeSystem = GetRevengeSystem();
        // Others have fought with it already.
        if (QorBattleManager.Instance.Alive()?.battleMode == QorBattleManager.BattleMode.Game && State is { } state
            && (state.IsChaseTreasureShipBattle() || state.IsDamageTrialStage()))
        {
            UpdatePrivateRaidData();
        }
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        UpdateEnemyMove();
        UpdatePerch();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([REFLECT_SKILL_NAME_S, REFLECT_SKILL_NAME_M, REFLECT_SKILL_NAME_L]);
        if (Object.Get<QorRevengeSystemComponent>() is { } revenge)
            abnames.AddRange([revenge.GetAssetBundleNames(), revenge.GetCriticalSkillAssetBundleNames()]);
    }

    public override void ResetData()
    {
        base.ResetData();
        (nowDropCount, struckAt) = (0, -1);
        nowMode = CharaMode.Standby;
        if (bossEnemy)
            disableOutCheck = true;
        StopBody();
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        var names = leftNormalSkillNames.Count > 0 && !CheckRightDirection() ? leftNormalSkillNames : normalSkillNames;
        if (index >= 0 && index < names.Count)
            goSkill(names[index], isMain, false);
    }

    public override void GoDeadSkill() => React(deadSkillName);

    public override void battleChangeMode(CharaMode oldmode)
    {
        if (nowMode == CharaMode.Standby)
            SetDirLock(FirstLook);
        else if (nowMode == CharaMode.SecondSkill && isTargetPos)
            // Most attacks lead ahead, and companions also land behind it.
            FixedTargetLeftRightTransform(targetPos);
        else if (nowMode is CharaMode.Dead or CharaMode.DeadOut && mySpringJoint.Alive() is { } joint)
            joint.Spring = 0;
        if (nowMode == CharaMode.SecondSkill || !IsRunning())
            EndWarning();
        if (IsDead())
            FairyBarrierData.Alive()?.RemoveFairyBarrier();
        OnChangedCharaMode.Raise(oldmode);
    }

    /// <summary>Removes the enemy from the stage for good. Its items are dropped.</summary>
    public override void SetOutMode(bool deadHeart)
    {
        var (oldMode, left) = (nowMode, (long)hpPower);
        hpPower = 0;
        GetReviveController()?.SetZeroRevivalCount();
        // Before its effects end: one of them tells what a thief has pulled out of it.
        checkItemDrop(this, Vector3.Zero, true, false);
        SetNowMode(CharaMode.Out);
        Object.SetActive(false);

        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        State?.BattleData?.SetQuestDeadFlag(battle.nowWaveIndex, popID);
        LeaveTotal(battle, left, left);
        battle.NotifyOutOfField(this, oldMode, false);
    }

    /// <summary>The wave goes on without its hit points.</summary>
    /// <param name="damage">What of them the player has struck off.</param>
    void LeaveTotal(QorBattleManager battle, long left, long damage)
    {
        State?.BattleData?.SubTotalHp(battle.nowWaveIndex, damage, left);
        battle.battleStageGUI.Alive()?.AddHp(-left);
    }

    public override void updateEnemySearch()
    {
        if (Time.Now < nextUpdateEnemySearchTime)
            return;
        nextUpdateEnemySearchTime = Time.Now + Rand.Aside.Range(ShortestSearchInterval, LongestSearchInterval);
        if (nowMode is CharaMode.None or CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait or CharaMode.HitSkill)
            isTargetPos = false;
        else if (nowMode == CharaMode.Standby)
            isTargetPos = searchTargetPoint(false, UnitType.Player, out targetPos, out targetR, out targetDist, out targetId);
    }

    public override AttributeType GetAtkAttribute() =>
        QorBattleManager.Instance.Alive()?.IsUltimateBattle() == true ? base.GetAtkAttribute() : AttributeType.None;

    public override int GetAtkNewAttribute() => QorBattleManager.Instance.Alive() is not { } battle || battle.IsUltimateBattle()
        || battle.IsNewAttributeBattle()
        ? newAttributeType : battle.NewAttributeTypeNone;

    public override float GetUltimateAttackPower(AttributeType attr, QorBattleController2? targetBc, AttributeType targetAttr) =>
        State?.BattleData?.ultimateInfo.GetAttributeAttackPower(false, attr == AttributeType.None ? attributeType : attr, targetAttr,
            targetBc.Alive()?.GetBuff(BuffType.AttributeBreak) != null) ?? 1;

    /// <summary>Darkness lasts until something takes it away.</summary>
    public override void DecrementAllSkillBuff() => Effects.End(static buff => buff.buffType != BuffType.Darkness && buff.CheckEndTurn());

    public virtual QorBattleHpGUI.HpType GetHpType() => bossEnemy ? QorBattleHpGUI.HpType.Boss : QorBattleHpGUI.HpType.Enemy;

    /// <summary>Hit point share, including the remaining lives of enemies that have several.</summary>
    public virtual float GetHpPercentIncludedRevivalEnemy() => GetReviveController()?.GetHpPercentIncludedRevival(this) ?? GetHpPercent();

    /// <summary>The unit stands on the stage of a skill preview, for the first time and before each repetition.</summary>
    public virtual void NotifySetupPreView() { }

    public virtual void NotifyReSetupPreView() { }

    static QorDynamicStatusManager? State => QorDynamicStatusManager.Instance.Alive();

    void StopBody()
    {
        if (GetRigidbody() is { IsKinematic: false } body)
            body.Stop();
    }
}
