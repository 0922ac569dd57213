/*
 * Fills one wave of a stage, either from the battle's plan or, for a skill preview, from ids set
 * on the places themselves. LoadingStageResource waits for each creation routine before it starts
 * the next: enemies, supporters, treasures, then gimmicks in a single step, then placed assets.
 * Plan and subjugation data come from singletons, so both must be filled before loading starts.
 * The two check methods create nothing: through ReportMissing they compare planned enemies with
 * the places of the wave.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Stage;

// The units of the wave, one after the other.
public partial class QorStage2
{
    /// <param name="recoveryFlag">An interrupted battle is restored: collected items are missing, and random choices are not repeated.</param>
    public IEnumerator LoadingStageResource(bool recoveryFlag, int stageRank)
    {
        yield return StartRoutine(CreateEnemies());
        foreach (var put in myPutSupporters)
        {
            if (put.popEnemyID != 0)
                yield return StartRoutine(put.CreateSupporterAvatar(WaveIndex));
        }
        yield return StartRoutine(CreateTreasures(recoveryFlag));
        InitGimmicks(stageRank);
        foreach (var put in myPutAssetObjects)
        {
            if (put.Object.Active)
                yield return StartRoutine(put.CreateAssetObject());
        }
    }

    /// <summary>
    /// Wave numbers count from 1, the battle data from 0: wave 1 reads index 0.
    /// </summary>
    int WaveIndex => myWaveNumber - 1;

    static QorBattleData2 BattleData => QorDynamicStatusManager.Instance.BattleData;

    static QorSubjugationData Subjugation => QorDynamicStatusManager.Instance.subjugationData;

    IEnumerator CreateEnemies()
    {
        HashSet<int> popIds = [];
        HashSet<EnemyPopInfo2> used = [];
        foreach (var put in myPutEnemys)
        {
            // The first place in array order wins a popID; a later one with the same popID stays
            // empty.
            if (!popIds.Add(put.popID))
                continue;
            var enemyId = BattleData.GetEnemyID(WaveIndex, put.popID);
            // In a subjugation the id from the battle data is dropped and the popID is mapped
            // anew; 0 leaves the place empty.
            if (Subjugation.IsSubjugation())
            {
                enemyId = Subjugation.GetPopIdToSubjugationEnamyID(put.popID);
                // Each one that is planned stands at one place only.
                if (enemyId != 0 && !TakePlanned(enemyId, used))
                    continue;
            }
            if (enemyId != 0)
                yield return StartRoutine(put.CreateEnemyAvatar(WaveIndex, put.popID, enemyId));
        }
    }

    /// <summary>
    /// Looks for an entry with this enemy that no earlier place has claimed, and claims it in the
    /// caller's set. With a single entry for enemy 7, the first place that asks for 7 gets it and
    /// the second is turned away.
    /// </summary>
    bool TakePlanned(int enemyId, HashSet<EnemyPopInfo2> used)
    {
        foreach (var pop in BattleData.GetWaveData(WaveIndex)?.enemyPops ?? [])
        {
            if (pop.enemyID == enemyId && used.Add(pop))
                return true;
        }
        return false;
    }

    IEnumerator CreateTreasures(bool recoveryFlag)
    {
        // Has to run before the loops below, which ask the same data what lies at each index.
        // After a recovery the stored state must stand, so it is not set again.
        if (!recoveryFlag)
        {
            BattleData.SetStageCoin(WaveIndex, myPutCoins.Length);
            BattleData.SetStageTiara(WaveIndex, myPutTiaras.Length);
        }
        for (var i = 0; i < myPutCoins.Length; i++)
        {
            var coin = BattleData.GetStageCoinType(WaveIndex, i);
            if (coin is StageCoin.TypeA or StageCoin.TypeB)
                yield return StartRoutine(myPutCoins[i].CreateCoin(coin, WaveIndex, i));
        }
        for (var i = 0; i < myPutTiaras.Length; i++)
        {
            if (BattleData.GetStageTiaraType(WaveIndex, i) == StageCoin.Tiara)
                yield return StartRoutine(myPutTiaras[i].CreateTiara(WaveIndex, i));
        }
        // Coins and tiaras are already placed here, so this return withholds only the items.
        if (recoveryFlag || QorBattleManager.Instance is { nowRankType: BattleRankType.Ultimate })
            yield break;
        for (var i = 0; i < myPutItems.Length; i++)
            yield return StartRoutine(myPutItems[i].CreateItem(i));
    }

    void InitGimmicks(int stageRank)
    {
        var level = QorDynamicStatusManager.Instance.Hunt.Level;
        for (var i = 0; i < myGimmicks.Length; i++)
        {
            var gimmick = myGimmicks[i];
            if (gimmick == null)
                continue;
            var name = gimmick.myAvatar.Alive()?.GetAvatarName();
            // The fallback name uses the array position, and null entries count: in wave 2 the
            // gimmick after one null is gimmick_2_2. Reordering the array therefore changes names
            // by which snapshots identify gimmicks.
            gimmick.InitGimmick(string.IsNullOrEmpty(name) ? $"gimmick_{myWaveNumber}_{i + 1}" : name, this);

            var id = gimmick.GetSubjugationGimmickId();
            // Strength comes either from the stage rank or from the subjugation tables by id and
            // level, not from both.
            if (id == 0 || !Subjugation.IsSubjugation())
            {
                gimmick.SetRankStatus(stageRank);
                continue;
            }
            var strength = QorDynamicStatusManager.Instance.subjugationGimmickData;
            var hp = strength.GetSubjugationGimmickHp(id, level);
            gimmick.SetGimmickStatus(hp, hp, strength.GetSubjugationGimmickAtk(id, level), strength.GetSubjugationGimmickyDef(id, level));
        }
    }

    /// <summary>The units of a skill preview, which no battle has planned.</summary>
    public IEnumerator LoadingStageResourceSkillPreView(int job, int skilllv, bool npc, int equipItemId)
    {
        for (var i = 0; i < myPutEnemys.Length; i++)
        {
            // The sign picks the kind: -3 creates an NPC with job 3, 5 creates enemy 5, and 0
            // leaves the place empty.
            var id = myPutEnemys[i].directEnemyId;
            if (id < 0)
                yield return StartRoutine(myPutEnemys[i].CreateNpcAvatarSkillPreView(-id, true, i));
            else if (id > 0)
                yield return StartRoutine(myPutEnemys[i].CreateEnemyAvatarSkillPreView(id));
        }
        if (myPutSkillPreViewPlayer != null)
            yield return StartRoutine(myPutSkillPreViewPlayer.PutAvatar(job, skilllv, npc, equipItemId));
        if (myPutSkillPreViewPrincess != null)
            yield return StartRoutine(myPutSkillPreViewPrincess.PutAvatar());
    }

    /// <summary>For developers: adds the planned enemies for which the stage has no place.</summary>
    public bool CheckNotEnemyError(List<int> ErrorWaveID, List<int> ErrorPopID, List<int> ErrorEnemyID) =>
        ReportMissing(popId => BattleData.GetEnemyID(WaveIndex, popId), put => true, ErrorWaveID, ErrorPopID, ErrorEnemyID);

    /// <inheritdoc cref="CheckNotEnemyError"/>
    public bool CheckSubjugationNotEnemyError(List<int> ErrorWaveID, List<int> ErrorPopID, List<int> ErrorEnemyID) =>
        ReportMissing(Subjugation.GetPopIdToSubjugationEnamyID, put => put.enemyAvatarName != "", ErrorWaveID, ErrorPopID, ErrorEnemyID);

    /// <summary>
    /// The three lists grow together, so equal indexes describe the same missing enemy; they are
    /// not cleared first. The subjugation check counts only places whose enemyAvatarName is set, so
    /// it makes sense only after the enemies have been created.
    /// </summary>
    bool ReportMissing(Func<int, int> planned, Predicate<QorPutEnemy2> counts, List<int> waves, List<int> pops, List<int> enemies)
    {
        var found = false;
        for (var popId = 1; popId <= QorBattleData2.MAX_WAVE_POP; popId++)
        {
            var enemyId = planned(popId);
            if (enemyId < 1 || Array.Exists(myPutEnemys, put => put.popID == popId && counts(put)))
                continue;
            waves.Add(myWaveNumber);
            pops.Add(popId);
            enemies.Add(enemyId);
            Log.Error($"配置されないモンスターがいます. wave->{myWaveNumber} popid->{popId} enemyid->{enemyId}");
            found = true;
        }
        return found;
    }
}
