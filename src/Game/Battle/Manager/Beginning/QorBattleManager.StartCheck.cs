/*
 * Checks the player's hero, equipment, party and helper against the master tables and the
 * inventory, and reports problems found before a battle. CheckBattleInitData runs the checks,
 * player first, and stops at the first failure; it shows the player nothing itself.
 * StartBattleInitErrorDialog is a separate routine that shows a message, waits for
 * initErrorDialogClose and restarts the game. ReportMissingEnemies stands apart and needs the
 * waves of the stage to be loaded.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Validates jobs, levels, equipment and enemies before a battle starts.
public partial class QorBattleManager
{
    bool initErrorDialogClose;

    /// <summary>False for data that was tampered with or is out of date.</summary>
    public bool CheckBattleInitData()
    {
        Log.Note("バトルデータチェック開始...");
        if (!checkPlayerCharacter() || !checkHelperCharacter())
            return false;
        Log.Note("バトルデータチェック問題なし");
        return true;
    }

    /// <summary>
    /// The length test comes before the members' test because Take would silently yield fewer
    /// entries from a short array, and All would pass on them.
    /// </summary>
    bool checkPlayerCharacter() =>
        User.CharaInfo is { } hero
        && checkJob(hero.charaJob, hero.charaLevel)
        && hero.charaLevel <= Run.MaxCharaLV
        && checkItemInventory(hero.weaponItemId)
        && checkItemInventory(hero.acceItemId)
        && checkItemInventory(hero.princessItemId)
        && hero.princessAcceItemId.Take(2).All(checkItemInventory)
        && hero.partyNpcIds.Length >= QorCharacterInfo.PartySize
        && hero.partyNpcIds.Take(QorCharacterInfo.PartySize).All(CheckMember);

    /// <summary>
    /// Unlike an equipment slot, a party place can't be empty: job 0 fails. The member's level is
    /// the itemLevel of the owned item with the job's id.
    /// </summary>
    bool CheckMember(int job) => job != 0 && User.GetItemInfo(job) is { itemLevel: >= 1 } member && checkJob(job, member.itemLevel);

    /// <summary>A battle without a helper has level 0.</summary>
    bool checkHelperCharacter() => BattleRecord.friendInfo is { } helper
        && (helper.charaLevel == 0 || checkJob(helper.charaJob, helper.charaLevel) && helper.charaLevel <= Run.MaxCharaLV);

    /// <summary>
    /// Jobs of the two special kinds need only a row in the equipment table; their level isn't
    /// looked at. Others need a row for the level and a column for the job: job 12 at level 30
    /// needs row 30 and column add_atk_12.
    /// </summary>
    bool checkJob(int job, int lv)
    {
        var rules = QorGenericFunction.Instance;
        return rules.IsSSSHeroJobID(job) || rules.IsDouwaJobID(job)
            ? Tables.ContainsId("mst_npc_equip_allow_item_categories", job)
            : Tables.ContainsId("levelups", lv) && Tables.ContainsKey("levelups", "add_atk_" + job);
    }

    /// <summary>Nothing equipped is fine too.</summary>
    bool checkItemInventory(int itemid) => itemid == 0 || User.GetItemNumInfo(itemid) > 0 && Tables.ContainsId("itemdatas", itemid);

    /// <summary>Tells developers of enemies that a stage names and that do not exist.</summary>
    void ReportMissingEnemies()
    {
        if (nowWaveScr.Alive() is not { } waves)
        {
            Log.Error("ステージデータが読み込まれていません");
            return;
        }
        // These lists run in parallel: entry i of each describes the same missing enemy, so
        // whatever fills them must add to all three together.
        List<int> waveIds = [], popIds = [], enemyIds = [];
        var isSubjugation = Run.subjugationData.IsSubjugation();
        foreach (var stage in waves.waveStages)
        {
            if (isSubjugation)
                stage.CheckSubjugationNotEnemyError(waveIds, popIds, enemyIds);
            else
                stage.CheckNotEnemyError(waveIds, popIds, enemyIds);
        }
        if (waveIds.Count == 0)
            return;
        var lines = waveIds.Select((wave, i) => $"Wave:{wave} popID:{popIds[i]} enemyID:{enemyIds[i]}");
        QorPopUpManager.Instance?.CreateDialog(DialogType.OK, _ => QorPopUpManager.Instance?.RemoveDialog(), 20000103, [string.Join('\n', lines)]);
    }

    /// <summary>Tells the player that the battle cannot begin, then starts the game again, without it.</summary>
    internal IEnumerator StartBattleInitErrorDialog(int messageNo)
    {
        // Reset before the dialog opens, or a value left from an earlier dialog would end the wait
        // below before the player has answered.
        initErrorDialogClose = false;
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, initErrorDialogMessage, messageNo, null);
        while (!initErrorDialogClose)
            yield return null;
        QorSceneManager.Instance.GameRestart(deleteBattleResume: true, QorSceneManager.RestartType.Title);
    }

    void initErrorDialogMessage(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        initErrorDialogClose = true;
    }
}
