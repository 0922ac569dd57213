using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;
using ResumeMode = Vantoria.Game.Battle.Manager.QorBattleResume.ResumeMode;

namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// Keeps the battle, for the case that the program ends: its plan before it begins, then all of it when a turn opens, with each new wave, after victory
/// and defeat, and again when late blows have landed.
/// </summary>
internal sealed class BattleKeeper(QorBattleManager battle)
{
    /// <summary>The hearts of the fallen in the snapshot.</summary>
    public const string HeartKey = "DeadDropItem";

    /// <summary>Seconds without a blow or a new effect after which a snapshot is worth taking again.</summary>
    const float Calm = 0.5f;

    /// <summary>0: not since the last snapshot.</summary>
    float changedAt;

    readonly BattleField field = battle.Field;

    /// <summary>The snapshot knows all that has happened.</summary>
    public bool IsKept => changedAt == 0;

    /// <summary>A unit has been hurt, healed, or has other effects now, a coin is gone, or the player has chosen another companion.</summary>
    public void NoteChange() => changedAt = Time.Now;

    /// <summary>The last blows of a turn may land when the next one has begun already, and is kept.</summary>
    public void KeepLateBlows()
    {
        if (changedAt > 0 && Time.Now > changedAt + Calm)
            Keep();
    }

    /// <param name="isResult">The result is shown already, so units are not stored.</param>
    /// <param name="isSaved">False: only the values in memory change, not the stored snapshot.</param>
    public void Keep(bool isResult = false, bool isSaved = true)
    {
        // Don't overwrite a snapshot while it is being restored.
        if (QorBattleResume.Instance.Alive() is not { } store || store.IsResumeProcess())
            return;
        store.Init();
        changedAt = 0;
        var state = isResult ? BattleState.Result : battle.battleState;
        if (state is BattleState.None or BattleState.LoseToWorld or BattleState.ResumeRecovery)
            return;

        if (ModeOf(state) is { } mode)
            store.AddResumeMode(mode);
        store.AddBattleManagerData(battle);
        AddStart(store, battle.nowWaveIndex);
        if (battle.drawStageClearTimeFlag)
            store.SetStageClearTime(Run.SelectStageClearTime);
        store.SetMeasurementClearTimeStage(battle.drawStageClearTimeFlag);
        if (!isResult)
            AddUnits(store);

        store.SettingFinish();
        if (store.savingForSnapshot && isSaved && battle.CheckForceTutorialFinish())
            store.Save(User.SelectSlot);
    }

    /// <summary>The server takes the battle's price: it must not be lost with the server's answer, nor while the battle is loaded.</summary>
    public void KeepPlan(ResumeMode mode = ResumeMode.BattlePlanned)
    {
        if (QorBattleResume.Instance.Alive() is not { } store || !battle.CheckForceTutorialFinish())
            return;
        store.Init();
        store.AddResumeMode(mode);
        AddStart(store, wave: 0);
        store.SettingFinish();
        store.Save(User.SelectSlot);
    }

    /// <summary>There is no battle to be taken up.</summary>
    public static void Forget()
    {
        if (QorBattleResume.Instance.Alive() is not { } store)
            return;
        store.Init();
        store.Delete(User.SelectSlot);
    }

    /// <summary>The server knows how the battle ended: it can't be taken up again.</summary>
    public static void End()
    {
        Forget();
        Run.InterruptedBattle = InterruptedBattle.None;
    }

    /// <summary>Stores what the battle began with: stage, party, and the player's possessions.</summary>
    void AddStart(QorBattleResume store, int wave)
    {
        store.AddUserInfo(User.getLoginID(), User.AppVersion);
        store.AddStageInfo(Run.SelectStageID, Run.SelectStageLV, wave, Run.SelectBattleType, Run.SelectFriendCode, Run.SelectFriendFlag);
        store.AddRedTicketCount(User.getTicket(true));
        store.AddEventStageisSecond(battle.EventStageisSecond);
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
    static ResumeMode? ModeOf(BattleState state) => state switch
    {
        BattleState.Init or BattleState.Enter or BattleState.Restart => ResumeMode.BattleEnter,
        BattleState.Battle => ResumeMode.BattleRunning,
        BattleState.WinWait or BattleState.Win or BattleState.WinGUI or BattleState.MvpBounus => ResumeMode.BattleWin,
        BattleState.Lose or BattleState.Continue => ResumeMode.BattleLoseWindow,
        BattleState.Result => ResumeMode.ResultExp,
        BattleState.NextWave => ResumeMode.BattleWaveEnter,
        BattleState.SelectExWave => ResumeMode.BattleExBossWindow,
        BattleState.SelectPayWave => ResumeMode.BattlePayWaveWindow,
        _ => null,
    };

    void AddUnits(QorBattleResume store)
    {
        store.AddStageData(field.Waves);
        foreach (var entry in field.Party)
        {
            if (entry.Alive() is not QorPlayerBattleController2 unit)
                continue;
            store.AddPlayerData(unit.Name, unit);
            if (unit.GetTransformPlayerBattleController() is { } other)
                store.AddPlayerData(other.Name, other);
            if (unit.GetMyPet() is { } pet)
                store.AddPetData(pet.Name, pet);
        }
        foreach (var enemy in field.Enemies)
        {
            if (enemy.Alive() != null)
                store.AddEnemyData(enemy.Name, enemy);
        }
        foreach (var supporter in field.Supporters)
        {
            if (supporter.Alive() != null)
                store.AddSupporterData(supporter.Name, supporter);
        }
        foreach (var gimmick in field.Gimmicks)
        {
            // Gimmicks that a skill has spawned don't exist when the stage is loaded again.
            if (gimmick.Alive() is not null and not QorGimmickBattleController3 { m_IsSpawnedGimmick: true })
                store.AddGimmickData(gimmick.Name, gimmick);
        }
        AddThings(store);
        store.SetBool("LastPrincessOrder", battle.PrincessOrders.WasLast);
        store.SetString("Chosen", battle.ShotOrder.GetChosen()?.Name);
    }

    void AddThings(QorBattleResume store)
    {
        int summons = 0, items = 0, hearts = 0;
        foreach (var entry in field.Summons)
        {
            if (entry.Alive() is QorSummonBattleController2 summon && summon.IsRunning() && !string.IsNullOrEmpty(summon.myAssetPath))
                store.AddSummonData(summons++, summon);
        }
        foreach (var entry in field.Items)
        {
            if (entry.Alive() is QorItemBattleController2 { isHit: false } item && item.IsRunning())
                store.AddItemData(items++, item, field.Party);
        }
        // Hearts have no list of their own, so they are searched for in the pool.
        foreach (var manager in QorSkillPoolManager.Instance.Alive()?.id2sm.Values.ToArray() ?? [])
        {
            if (manager.Alive()?.myBattleController.Alive() is QorItemBattleController2 { isHit: false, myUnitType: UnitType.Item } heart
                && heart.IsRunning() && heart.IsDeadDropItem())
            {
                store.AddDeadDropItemData(HeartKey, hearts++, heart);
            }
        }
        store.SetInt("StageSummonCount", summons);
        store.SetInt("StageItemCount", items);
        store.SetInt("DeadDropCount", hearts);
    }
}
