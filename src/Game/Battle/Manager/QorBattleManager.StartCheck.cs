namespace Vantoria.Game.Battle.Manager;

// Nobody fights with a job, a level or equipment that there is not.
public partial class QorBattleManager
{
    /// <summary>False for data that was tampered with or is out of date.</summary>
    public bool CheckBattleInitData()
    {
        Log.Write("バトルデータチェック開始...");
        if (!checkPlayerCharacter() || !checkHelperCharacter())
            return false;
        Log.Write("バトルデータチェック問題なし");
        return true;
    }

    internal bool checkPlayerCharacter() =>
        Player.CharaInfo is { } hero
        && checkJob(hero.charaJob, hero.charaLevel)
        && hero.charaLevel <= Run.MaxCharaLV
        && checkItemInventory(hero.weaponItemId)
        && checkItemInventory(hero.acceItemId)
        && checkItemInventory(hero.princessItemId)
        && hero.princessAcceItemId.Take(2).All(checkItemInventory)
        && hero.partyNpcIds.Length >= QorCharacterInfo.PartySize
        && hero.partyNpcIds.Take(QorCharacterInfo.PartySize).All(CheckMember);

    bool CheckMember(int job) => job != 0 && Player.GetItemInfo(job) is { itemLevel: >= 1 } member && checkJob(job, member.itemLevel);

    /// <summary>Nobody may come along too: then there is no level.</summary>
    internal bool checkHelperCharacter() => BattleRecord.friendInfo is { } helper
        && (helper.charaLevel == 0 || checkJob(helper.charaJob, helper.charaLevel) && helper.charaLevel <= Run.MaxCharaLV);

    internal bool checkJob(int job, int lv)
    {
        var rules = QorGenericFunction.Instance;
        return rules.IsSSSHeroJobID(job) || rules.IsDouwaJobID(job)
            ? Tables.ContainsId("mst_npc_equip_allow_item_categories", job)
            : Tables.ContainsId("levelups", lv) && Tables.ContainsKey("levelups", "add_atk_" + job);
    }

    /// <summary>Nothing equipped is fine too.</summary>
    internal bool checkItemInventory(int itemid) => itemid == 0 || Player.GetItemNumInfo(itemid) > 0 && Tables.ContainsId(Items, itemid);
}
