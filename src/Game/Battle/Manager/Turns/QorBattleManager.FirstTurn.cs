using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// A wave's first turn: the party is healed, its effects show, and the enemies are weakened.
public partial class QorBattleManager
{
    const float HealDelay = 1;

    /// <summary>Seconds until the hit points show the deck's effect.</summary>
    const float DeckHealTime = 2.2f;

    const float BuffEventDelay = 0.5f;

    /// <summary>Told when a thief joins in, and when one gets away with the loot.</summary>
    const int ThiefText = 4000343, EscapeText = 4000344;

    /// <summary>Seconds for which the first shot waits for the healing.</summary>
    float healTime;

    internal bool IsWaveSignSeen => battleSystemGUI.Alive()?.waveGUI.Alive()?.IsSeen == true;

    IEnumerator BeginWave()
    {
        if (nowWaveScr.Alive() is { } wave)
            yield return wave.StartBattle(nowWaveIndex);
        pauseMenuWaitFlag = false;
        battleStageGUI.Alive()?.ShowWindow(true);
        if (IsForcedFinishStage)
        {
            ReCreateNPCBuffList(false);
            DispFreeMessageToaruEndymionStage();
            yield return Wait.Seconds(StageMessageTime);
        }
        // The sign of any other wave passes below the party, who can be aimed meanwhile.
        while (IsBattleWaveType(BattleWaveType.HatsuneMiku) && IsWaveSignSeen)
            yield return null;
        if (IsBattleWaveType(BattleWaveType.HatsuneMiku))
            battleSystemGUI.Alive()?.waveGUI.Alive()?.subWaveLabel.Alive()?.ShowLabel(true);
        if (!firstWaveEndFlag)
        {
            StartRoutine(startPrincessBuffEvent(BuffEventDelay));
            if (totalContinueCount < 1)
                QorPrincessVoiceManager.Instance.Alive()?.PlayBattleStartVoice(1, 1);
        }

        healTime = 0;
        if (continueFlag || battleTurn == 1 && IsExWaveBattle() && !IsWithoutHealing())
        {
            StartRoutine(startAllPlayerHealing(HealDelay));
            healTime = IsExistDeckEffect(QorDeckEffectData.EffectTypes.HP) ? DeckHealTime : 0;
        }
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive() is not QorPlayerBattleController2 player)
                continue;
            StartRoutine(player.NotifyBattleStart(battleTurn, continueFlag, healTime));
            player.waitForSkillFinish = false;
            player.DeleteFeature(UnitFeature.OneMoreAttack);
        }
        if (!continueFlag && battleTurn == 1 && !resumeRecoveryTurn)
            WeakenEnemies();
        if (battleTurn == 1 && supporterUnits.Count > 0 && IsBattleWaveType(BattleWaveType.Lupin))
            Hints.Tell(ThiefText);
        battleStageGUI.Alive()?.SetKickCount(BattleRecord.GetTotalShotCount(true));
        Tutorial.startTutorialWaveStart();
    }

    /// <summary>Stages that set attributes or forbid to return take the healing before the extra wave away.</summary>
    bool IsWithoutHealing() =>
        IsExistInPartySatanOrPuchiHerme() && (HasAttributes || IsNoneResurrectionBattle())
        || IsAttributeBattle() && !m_ForcedAttributeBattleData.IsForcedAttributeResurrectionBattle();

    /// <summary>The princesses' clothes reduce the hit points of all enemies, but never to 0.</summary>
    void WeakenEnemies()
    {
        var share = Share(BattleRecord.PlayerPrincessBuff) + Share(BattleRecord.FriendPrincessBuff);
        if (share <= 0)
            return;
        for (var i = 0; i < enemyUnits.Count; i++)
        {
            if (enemyUnits[i].Alive() is not { } enemy)
                continue;
            // Hundredths of a percent.
            var cut = MathF.Floor(share / 100f / 100 * enemy.GetMaxHp());
            if (cut < 0 || enemy.hpPower - cut <= 0)
                continue;
            enemy.hpPower -= cut;
            // Nobody has struck: in a damage trial that would be a record before the first kick.
            BattleRecord.SubTotalHp(nowWaveIndex, 0, (long)cut);
            battleStageGUI.Alive()?.AddHp(-(long)cut);
        }

        static int Share(QorPrincessEquipItems worn) =>
            worn.getMainType() == QorPrincessEquipItem.MainEffectType.EnemyHPDown
                ? worn.getMainValue(QorPrincessEquipItem.MainEffectType.EnemyHPDown) : 0;
    }
}
