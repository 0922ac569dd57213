/*
 * Hands on loot, score attack marks, frontier achievements, mission results and server requests to
 * the objects that do the work: Drops, ScoreAttack, Frontier, StageMissions, Plan and Report. The
 * members that return IEnumerator give back a routine, which the caller has to run. Some calls
 * read the manager's state at that very moment, such as nowShotPlayer or drawStageClearTimeFlag,
 * so those fields must be set beforehand.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// What is found and done in a battle, and what the server is told, under the names by which units, skills and screens speak of it.
public partial class QorBattleManager
{
    /// <summary>Prefabs, indexed by <see cref="DropItemType"/>.</summary>
    public SceneObject?[] dropItemPrefabs = [];

    /// <param name="assailant">Gets the stolen items.</param>
    public void NotifyDropItem(int popid, int coinValue, List<QorDropItem> dropItems, QorBattleController2? assailant, bool isPopUp) =>
        Drops.Open(popid, coinValue, dropItems, assailant, isPopUp);

    /// <summary>
    /// The cast doesn't check the number: a result without a named slot type reaches Drops as it
    /// is.
    /// </summary>
    public void NotifyGambleSlotItem(int result, int num, Vector3 pos) => Drops.OpenWon((GamblerSlotType)result, num, pos);

    public void NotifyAddCoin(int num, int value, Vector3 pos) => Drops.Throw(DropItemType.Coin, num, pos, value);

    /// <summary>Boxes that the battle's record already has: they are only seen.</summary>
    public void NotifyWonBox(DropItemType box, int num, Vector3 pos) => Drops.Throw(box, num, pos, 0);

    public void NotifyRare10DressDropItem(Vector3 pos) => Drops.OpenDream(pos);

    /// <summary>
    /// A type outside the table gives an empty text instead of an exception or null: with three
    /// paths, the type numbered 3 finds nothing.
    /// </summary>
    public string GetStageItemAssetPath(StageItem type) => stageItemAssetPaths.ElementAtOrDefault((int)type) ?? "";

    public SceneObject? SpawnStageItem(Vector3 pos, StageItem itemType, string itemAssetName) => Drops.PutItem(pos, itemType, itemAssetName);

    public QorSummonBattleController2? SpawnStageSummon(Vector3 pos, string summonAssetPath) => Drops.PutSummon(pos, summonAssetPath);

    public bool IsScoreAttackBattle() => ScoreAttack.IsPlayed;

    public bool IsScoreAttackActivityBattle() => ScoreAttack.Counts;

    public void ScoreAttackInitializeTapSkillParallelKillCount() => ScoreAttack.BeginShot();

    public void ScoreAttackIncrementTapSkillParallelKillCount() => ScoreAttack.CountTapSkillKill();

    public void ScoreAttackJudgeTapSkillParallelKill() => ScoreAttack.EndShot();

    public void ScoreAttackJudgeTapSkillAllKill(int battleTurn) => ScoreAttack.EndWave(battleTurn);

    public void ScoreAttackJudgeNoDamageStageClear(QorBattleController2 unit) => ScoreAttack.NoteDamage(unit);

    /// <summary>
    /// Takes the unit from nowShotPlayer, so it must be called while that field still holds the
    /// unit of the shot in question.
    /// </summary>
    public void ScoreAttackJudgeNoUsePlayerAndFriendCharacter() => ScoreAttack.NoteShotOf(nowShotPlayer);

    public int[] GetFrontierAchieveFlagList() => Frontier.Flags;

    public void SetFrontierAchieveFlag(int idx, bool f) => Frontier.Set(idx, f);

    public void AddFrontierAchieve(int id) => Frontier.Note(id);

    public void RemoveFrontierAchive(int id) => Frontier.Unnote(id);

    /// <summary>
    /// More than a query: it also hides a label of the stage's GUI. Without that GUI the three
    /// results are still filled.
    /// </summary>
    internal void checkMissionClear(out int zuboCount, out int zuboMission, out int coinPercent)
    {
        StageMissions.Rate(BattleRecord, out zuboCount, out zuboMission, out coinPercent);
        // The window of the cleared stage tells it.
        battleStageGUI.Alive()?.ShowDamgeStockLabel(false);
    }

    public IEnumerator SendBattlePlanning(SceneObject? testTarget = null, string? testMessage = null) => Plan.Ask(testTarget, testMessage);

    public IEnumerator SendBattleRecovery() => Plan.AskForStored();

    internal bool LeaveTrial() => Plan.LeaveTrial();

    public bool IsBattleDataDownload() => BattleRecord.IsSuccess();

    public IEnumerator SendBattleResult() => Report.SendResult();

    /// <summary>
    /// Uses this battle's own report, whereas SendBattleAbort2 works from the stored data that it
    /// is given.
    /// </summary>
    internal IEnumerator SendBattleAbort() => Report.SendAbort();

    /// <summary>Gives up a stored battle.</summary>
    public IEnumerator SendBattleAbort2(BattleAbortData abort) => BattleReport.SendAbort(abort);

    internal void StartQuestAchievement() => QuestNews.Tell(drawStageClearTimeFlag);
}
