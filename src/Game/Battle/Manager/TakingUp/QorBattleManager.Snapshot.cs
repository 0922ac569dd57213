namespace Vantoria.Game.Battle.Manager;

// Keeps the battle for the case that the program ends.
public partial class QorBattleManager
{
    /// <summary>Seconds without a blow or a new effect after which a snapshot is worth taking again.</summary>
    const float Calm = 0.5f;

    /// <summary>0: not since the last snapshot.</summary>
    float changedAt;

    /// <summary>The snapshot knows all that has happened.</summary>
    internal bool IsKept => changedAt == 0;

    /// <summary>A unit has been hurt, healed, or has other effects now, or a coin is gone.</summary>
    internal void NoteChange() => changedAt = Time.Now;

    /// <summary>The last blows of a turn may land when the next one has begun already, and is kept.</summary>
    internal void KeepLateBlows()
    {
        if (changedAt > 0 && Time.Now > changedAt + Calm)
            ResumeSnapshot(false, true);
    }

    /// <param name="battleResult">The result is shown already, so units are not stored.</param>
    /// <param name="saving">False: only the values in memory change, not the stored snapshot.</param>
    public void ResumeSnapshot(bool battleResult, bool saving)
    {
        // Don't overwrite a snapshot while it is being restored.
        if (QorBattleResume.Instance.Alive() is not { } store || store.IsResumeProcess())
            return;
        store.Init();
        changedAt = 0;
        var state = battleResult ? BattleState.Result : battleState;
        if (state is BattleState.None or BattleState.LoseToWorld or BattleState.ResumeRecovery)
            return;

        if (ModeOf(state) is { } mode)
            store.AddResumeMode(mode);
        store.AddBattleManagerData(this);
        AddStart(store, nowWaveIndex);
        if (drawStageClearTimeFlag)
            store.SetStageClearTime(Run.SelectStageClearTime);
        store.SetMeasurementClearTimeStage(drawStageClearTimeFlag);
        if (!battleResult)
            AddUnits(store);

        store.SettingFinish();
        if (store.savingForSnapshot && saving && CheckForceTutorialFinish())
            store.Save(User.SelectSlot);
    }

    /// <summary>The server takes the battle's price: it must not be lost with the server's answer, nor while the battle is loaded.</summary>
    internal void KeepPlan(QorBattleResume.ResumeMode mode = QorBattleResume.ResumeMode.BattlePlanned)
    {
        if (QorBattleResume.Instance.Alive() is not { } store || !CheckForceTutorialFinish())
            return;
        store.Init();
        store.AddResumeMode(mode);
        AddStart(store, wave: 0);
        store.SettingFinish();
        store.Save(User.SelectSlot);
    }

    /// <summary>Stores the player's data and possessions.</summary>
    void AddStart(QorBattleResume store, int wave)
    {
        store.AddUserInfo(User.getLoginID(), User.AppVersion);
        store.AddStageInfo(Run.SelectStageID, Run.SelectStageLV, wave, Run.SelectBattleType, Run.SelectFriendCode, Run.SelectFriendFlag);
        store.AddRedTicketCount(User.getTicket(true));
        store.AddEventStageisSecond(EventStageisSecond);
        store.AddGoldCount(User.Gold);
        store.AddGoldHammerCount(User.GoldHammerNum);
        store.AddIronHammerCount(User.IronHammerCanUseCount);
        store.AddEventIronHammerCount(User.EventIronHammerCanUseCount);
        store.AddDynamicStatusManagerData();
        var party = User.CharaInfo?.partyNpcIds ?? [];
        store.AddDeckMemberInfo(User.GetJobID(), Member(0), Member(1), Member(2), Member(3));

        int Member(int place) => party.ElementAtOrDefault(place);
    }

    /// <summary>The mode in which a battle resumes; null for states that can't be resumed.</summary>
    static QorBattleResume.ResumeMode? ModeOf(BattleState state) => state switch
    {
        BattleState.Init or BattleState.Enter or BattleState.Restart => QorBattleResume.ResumeMode.BattleEnter,
        BattleState.Battle => QorBattleResume.ResumeMode.BattleRunning,
        BattleState.WinWait or BattleState.Win or BattleState.WinGUI or BattleState.MvpBounus => QorBattleResume.ResumeMode.BattleWin,
        BattleState.Lose or BattleState.Continue => QorBattleResume.ResumeMode.BattleLoseWindow,
        BattleState.Result => QorBattleResume.ResumeMode.ResultExp,
        BattleState.NextWave => QorBattleResume.ResumeMode.BattleWaveEnter,
        BattleState.SelectExWave => QorBattleResume.ResumeMode.BattleExBossWindow,
        BattleState.SelectPayWave => QorBattleResume.ResumeMode.BattlePayWaveWindow,
        _ => null,
    };

    void AddUnits(QorBattleResume store)
    {
        store.AddStageData(nowWaveScr);
        foreach (var entry in playerUnits)
        {
            if (entry.Alive() is not QorPlayerBattleController2 unit)
                continue;
            store.AddPlayerData(unit.Name, unit);
            if (unit.GetTransformPlayerBattleController() is { } other)
                store.AddPlayerData(other.Name, other);
            if (unit.GetMyPet() is { } pet)
                store.AddPetData(pet.Name, pet);
        }
        foreach (var enemy in enemyUnits)
        {
            if (enemy.Alive() != null)
                store.AddEnemyData(enemy.Name, enemy);
        }
        foreach (var supporter in supporterUnits)
        {
            if (supporter.Alive() != null)
                store.AddSupporterData(supporter.Name, supporter);
        }
        foreach (var gimmick in gimmickUnits)
        {
            // Gimmicks that a skill has spawned don't exist when the stage is loaded again.
            if (gimmick.Alive() is not null and not QorGimmickBattleController3 { m_IsSpawnedGimmick: true })
                store.AddGimmickData(gimmick.Name, gimmick);
        }
        AddThings(store);
        store.SetBool("LastPrincessOrder", PrincessOrders.WasLast);
    }

    void AddThings(QorBattleResume store)
    {
        int summons = 0, items = 0, hearts = 0;
        foreach (var entry in summonUnits)
        {
            if (entry.Alive() is QorSummonBattleController2 summon && summon.IsRunning() && !string.IsNullOrEmpty(summon.myAssetPath))
                store.AddSummonData(summons++, summon);
        }
        foreach (var entry in itemUnits)
        {
            if (entry.Alive() is QorItemBattleController2 { isHit: false } item && item.IsRunning())
                store.AddItemData(items++, item, playerUnits);
        }
        // Hearts have no list of their own, so they are searched for in the pool.
        foreach (var manager in QorSkillPoolManager.Instance.Alive()?.id2sm.Values.ToArray() ?? [])
        {
            if (manager.Alive()?.myBattleController.Alive() is QorItemBattleController2 { isHit: false, myUnitType: UnitType.Item } heart
                && heart.IsRunning() && heart.IsDeadDropItem())
            {
                store.AddDeadDropItemData(DeadDropKey, hearts++, heart);
            }
        }
        store.SetInt("StageSummonCount", summons);
        store.SetInt("StageItemCount", items);
        store.SetInt("DeadDropCount", hearts);
    }
}
