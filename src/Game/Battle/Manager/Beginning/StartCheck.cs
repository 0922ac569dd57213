using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Looks at jobs, levels, equipment and enemies before a battle starts.</summary>
internal static class StartCheck
{
    /// <summary>False for data that was tampered with or is out of date.</summary>
    public static bool IsPartyValid()
    {
        Log.Note("バトルデータチェック開始...");
        if (!IsPlayerValid() || !IsHelperValid())
            return false;
        Log.Note("バトルデータチェック問題なし");
        return true;
    }

    static bool IsPlayerValid() =>
        User.CharaInfo is { } hero
        && Exists(hero.charaJob, hero.charaLevel)
        && hero.charaLevel <= Run.MaxCharaLV
        && IsOwned(hero.weaponItemId)
        && IsOwned(hero.acceItemId)
        && IsOwned(hero.princessItemId)
        && hero.princessAcceItemId.Take(2).All(IsOwned)
        && hero.partyNpcIds.Length >= QorCharacterInfo.PartySize
        && hero.partyNpcIds.Take(QorCharacterInfo.PartySize).All(IsMemberValid);

    static bool IsMemberValid(int job) => job != 0 && User.GetItemInfo(job) is { itemLevel: >= 1 } member && Exists(job, member.itemLevel);

    /// <summary>A battle without a helper has level 0.</summary>
    static bool IsHelperValid() => Run.BattleData.friendInfo is { } helper
        && (helper.charaLevel == 0 || Exists(helper.charaJob, helper.charaLevel) && helper.charaLevel <= Run.MaxCharaLV);

    static bool Exists(int job, int lv)
    {
        var rules = QorGenericFunction.Instance;
        return rules.IsSSSHeroJobID(job) || rules.IsDouwaJobID(job)
            ? Tables.ContainsId("mst_npc_equip_allow_item_categories", job)
            : Tables.ContainsId("levelups", lv) && Tables.ContainsKey("levelups", "add_atk_" + job);
    }

    /// <summary>Nothing equipped is fine too.</summary>
    static bool IsOwned(int item) => item == 0 || User.GetItemNumInfo(item) > 0 && Tables.ContainsId("itemdatas", item);

    /// <summary>Tells developers of enemies that a stage names and that do not exist.</summary>
    public static void ReportMissingEnemies(QorWaveStage? stages)
    {
        if (stages.Alive() is not { } waves)
        {
            Log.Error("ステージデータが読み込まれていません");
            return;
        }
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
    public static IEnumerator TellAndRestart(int text)
    {
        var isRead = false;
        QorPopUpManager.Instance.CreateDialog(DialogType.OK, Close, text, null);
        while (!isRead)
            yield return null;
        QorSceneManager.Instance.GameRestart(deleteBattleResume: true, QorSceneManager.RestartType.Title);

        void Close(CallBackType answer)
        {
            QorPopUpManager.Instance.RemoveDialog();
            isRead = true;
        }
    }
}
