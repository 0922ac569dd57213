/*
 * Calculates attack, defence and hit points from level, equipment and bonuses, and writes them
 * into a QorCharacterInfo or returns them. PlainStatus supplies the base; the deck methods add
 * master bonuses and the pet to it. Level and item ids must be set in the record beforehand, since
 * they are the input, while its old status values are overwritten. Stages that fix the deck scale
 * the bonuses by level, and for a helper these bonuses are first worked out from the total that
 * the server sent.
 */
namespace Vantoria.Game.Data.Player.Updates;

// Attack, defence and hit points of the player's own character and of helpers.
public partial class QorUserDataUpdate
{
    public void SetPlayerDeckCharacterStatus(QorCharacterInfo cinfo) => SetPlayerDeckCharacterStatus(cinfo, cinfo.supporterItemId);

    public void SetPlayerDeckCharacterStatus(QorCharacterInfo cinfo, int _supID)
    {
        // The player is calculated as job 0, whatever charaJob holds; SetOtherCharacterStatus
        // passes the record's own job.
        var (atk, def, hp) = PlainStatus(cinfo, 0);
        var bonus = AllMasterBonuses();
        // Assigns instead of adding, so repeated calls on the same record do not pile up bonuses.
        // The pet's share is added only after this.
        cinfo.charaAtk = atk + bonus.Atk;
        cinfo.charaDef = def;
        cinfo.charaHp = hp + bonus.Hp;
        if (_supID == 0)
            return;
        var level = GetItemLevel(_supID);
        cinfo.charaAtk += Rules.GetSupporterPlusParam(_supID, level, true, true);
        cinfo.charaHp += Rules.GetSupporterPlusParam(_supID, level, false, true);
    }

    /// <summary>Calculates the player's status on stages that fix the deck: bonuses count by the record's level over the player's.</summary>
    public void SetPlayerFixedDeckCharacterStatus(QorCharacterInfo cinfo, int _supID)
    {
        var (atk, def, hp) = PlainStatus(cinfo, 0);
        var bonus = AllMasterBonuses();
        if (_supID != 0)
        {
            var level = GetItemLevel(_supID);
            // The pet's level values count in full, while its evolution bonus joins the master
            // bonuses and is scaled with them below.
            atk += Rules.GetSupporterLvParam(_supID, level, true);
            hp += Rules.GetSupporterLvParam(_supID, level, false);
            bonus.Atk += GetTotalEvolutionSupporterBonus(true);
            bonus.Hp += GetTotalEvolutionSupporterBonus(false);
        }
        // With the player at level 100 and the record at level 50, a bonus of 300 counts as 150.
        cinfo.charaAtk = atk + ScaleToLevel(bonus.Atk, Character.charaLevel, cinfo.charaLevel);
        cinfo.charaDef = def;
        cinfo.charaHp = hp + ScaleToLevel(bonus.Hp, Character.charaLevel, cinfo.charaLevel);
    }

    public QorCharacterInfo SetPlayerFixedDeckCharacterStatus(int lv, int weaponItemId, int acceItemId, int _supID)
    {
        var info = new QorCharacterInfo { charaLevel = lv, weaponItemId = weaponItemId, acceItemId = acceItemId };
        SetPlayerFixedDeckCharacterStatus(info, _supID);
        return info;
    }

    public void SavePlayerCharacterStatus()
    {
        // This is the player's own record, so the values are changed in place, and without master
        // bonuses or pet.
        var info = Character;
        (info.charaAtk, info.charaDef, info.charaHp) = PlainStatus(info, 0);
    }

    public void SetOtherCharacterStatus(QorCharacterInfo cinfo) =>
        (cinfo.charaAtk, cinfo.charaDef, cinfo.charaHp) = PlainStatus(cinfo, cinfo.charaJob);

    /// <summary>A helper's attack and hit points at the level that the chosen stage allows, which is returned.</summary>
    public int GetFriendFixedDeckParamater(out int _atk, out int _hp, JsonTable FriendData)
    {
        const int Lowest = 10;
        int job = FriendData.Int("job_id"), ownLevel = FriendData.Int("level"), weapon = FriendData.Int("weapon_id");
        var level = HelperLevel(ownLevel);

        // A job that neither check recognises is calculated like the player's character, where
        // only the weapon decides between the two level sums.
        if (!Tables.IsCollaborationCharacterByNpcEquipItemCategories(job) && !Tables.IsMusuMemberJobIDCheck(job))
            job = Rules.CheckTransmigrationItem(weapon) ? LevelSums.Transmigrated : 0;
        var own = LevelStatus(job, ownLevel);
        var allowed = LevelStatus(job, level);

        // The server sends the total. The part that comes neither from levels nor from equipment is bonuses, which count in the ratio of the allowed
        // level.
        var atkEquipment = GetItemPower(weapon, FriendData.Int("weapon_level"));
        // With friend code -1 the accessory is not split off, so whatever it gave stays in the
        // rest that is scaled.
        var hpEquipment = QorDynamicStatusManager.Instance.SelectFriendCode == -1
            ? 0
            : GetItemPower(FriendData.Int("acce_id"), FriendData.Int("acce_level"));
        var supporter = FriendData.Int("chara_sup");
        if (supporter != 0)
        {
            atkEquipment += Rules.GetSupporterLvParam(supporter, FriendData.Int("chara_sup_lv"), true);
            hpEquipment += Rules.GetSupporterLvParam(supporter, FriendData.Int("chara_sup_lv"), false);
        }
        // Suppose the total is 800, levels give 500 at the own level 100 and 250 at the allowed
        // level 50, and equipment gives 100. The rest is 800 - 500 - 100 = 200, scaled to 100, so
        // the result is 250 + 100 + 100 = 450. Results under 10 are raised to 10.
        _atk = Math.Max(Lowest, allowed.Atk + atkEquipment + Bonuses(FriendData.Int("atk") - own.Atk - atkEquipment));
        _hp = Math.Max(Lowest, allowed.Hp + hpEquipment + Bonuses(FriendData.Int("hp") - own.Hp - hpEquipment));
        return level;

        // If the parts calculated here reach or exceed the sent total, the bonus is 0 and never
        // lowers the result.
        int Bonuses(int rest) => rest < 1 ? 0 : ScaleToLevel(rest, ownLevel, level);
    }

    static int HelperLevel(int own)
    {
        var stage = QorDynamicStatusManager.Instance.SelectStageID;
        // Without the table, or for a stage that is not in it, the helper counts as level 1.
        if (Tables.GetTableData("mst_fixed_deck_stage_datas") is not { } stages || !stages.ContainsId(stage))
            return 1;
        return Rules.GetLevelByFixedDeckStageType((FixedDeckStageLevelType)stages.GetIntFromId(stage, "type"),
            stages.GetIntFromId(stage, "help_lv"), own);
    }

    /// <summary>Levels, weapon and accessory; for a member also its own bonuses.</summary>
    (int Atk, int Def, int Hp) PlainStatus(QorCharacterInfo info, int job)
    {
        GetCharacterBaseStatus(job, info.charaLevel, out var atk, out var def, out var hp, Rules.CheckTransmigrationItem(info.weaponItemId));
        // The weapon raises only attack and the accessory only hit points; defence comes from the
        // level alone.
        return (atk + GetItemPower(info.weaponItemId), def, hp + GetItemPower(info.acceItemId));
    }

    /// <summary>The player profits from all mastered weapons, not only those of the present job.</summary>
    (int Atk, int Hp) AllMasterBonuses()
    {
        var (atk, hp) = (0, 0);
        var count = GetAllMasterItemList().Count;
        for (var i = 0; i < count; i++)
        {
            var category = masterItemList.GetKeyAtIndex(i);
            var bonus = masterBonuses[category];
            var isPrincess = category is (int)ItemCategory.PRINCESS or (int)ItemCategory.PRINCESS_ACCSE_HAND;
            // Weapons add only attack and accessories only hit points, while the two princess
            // categories add both. A bonus of 5 attack and 20 hit points thus counts in full for a
            // princess category, but only with its 20 for accessories.
            if (isPrincess || Rules.WeaponCategoryCheck(category))
                atk += bonus.Atk;
            if (isPrincess || category == (int)ItemCategory.ACCSE)
                hp += bonus.Hp;
        }
        return (atk, hp);
    }
}
