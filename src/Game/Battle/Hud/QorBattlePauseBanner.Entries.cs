/*
 * Fills BuffList with the bonuses that the pause menu lists. Init gives back the old rows, calls
 * CreateBuffListData and then makes one row for each entry, so the order of adding here is the
 * order on the screen. Most helpers end in Add, which has GetParamText turn an id and a value into
 * text from the data tables; stage dresses, leader skills and members bring entries or texts of
 * their own. BuffList is the only state that changes here.
 */
using static Vantoria.Game.Battle.Hud.PartyIcons.QorBattleBuffInfoMenu;
using Slot = Vantoria.Game.Data.Player.QorItemEquipPrincessStatus.PRINCESS_TYPE;

namespace Vantoria.Game.Battle.Hud;

// The entries: those of the player first, then of the friend, then of the members.
public partial class QorBattlePauseBanner
{
    const string Dresses = "mst_princess_datas";
    /// <summary>
    /// Put before the description of the first and of the second dream, so that the two rows of one
    /// dress can be told apart.
    /// </summary>
    const int FirstDreamText = 2090128, SecondDreamText = 2090129;

    public void CreateBuffListData()
    {
        // Init runs again whenever the members' bonuses change; without this the old entries would
        // be listed twice.
        BuffList.Clear();
        AddPlayer(Run.BattleData.PlayerPrincessBuff, QorUserStatusManager.Instance.Alive()?.GetPlayerCharacterInfo());
        foreach (var buff in Run.BattleData.SpecialStageDressBuffs)
        {
            // Dresses of the extra wave type get no row.
            if (buff.Type != QorSpecialStageDressBuff.Types.TipsExtraWave)
                BuffList.Add(new(BUFFTYPE.SPECIALSTAGEDRESS, buff.ItemID, buff.GuiText ?? "", false, ""));
        }
        AddFriend(Run.BattleData.FriendPrincessBuff);
        AddMembers();
        // With no bonus at all, one NONE entry still gives the menu a row.
        if (BuffList.Count == 0)
            BuffList.Add(new(BUFFTYPE.NONE, 0, "", false, ""));
    }

    /// <param name="val">The strength, or the level of a companion.</param>
    static string GetParamText(int id, int val, BUFFTYPE type) => type switch
    {
        BUFFTYPE.DRESS_MAIN or BUFFTYPE.GOODS or BUFFTYPE.FRIEND_DRESS => TextOf(Dresses, "param_text", id, val),
        BUFFTYPE.DRESS_SUB => TextOf(Dresses, "sub_param_text", id, Tables.GetIntFromLabel(Dresses, id, "sub_pow_param")),
        BUFFTYPE.DRESS_MAIN2 or BUFFTYPE.FRIEND_DRESS2 => TextOf("mst_expower_itemdatas", "param2_text", id, val),
        BUFFTYPE.MYACCE_MAIN or BUFFTYPE.FRIEND_MYACCE_MAIN => TextOf("mst_accessory_datas", "param_text", id, val),
        BUFFTYPE.MINE_SUPPORTER or BUFFTYPE.FRIEND_SUPPORTER => Rules.GetSupporterSkillName(id, val, needEf: true),
        BUFFTYPE.PRINCESS_SKILL or BUFFTYPE.FRIEND_PRINCESS_SKILL => Rules.GetPrincessSkillTold(id),
        BUFFTYPE.PRINCESS_DREAM_LV1 or BUFFTYPE.FRIEND_PRINCESS_DREAM_LV1 => Tables.GetText(FirstDreamText) + Rules.GetPrincessDreamTold(id, 1),
        BUFFTYPE.PRINCESS_DREAM_LV2 or BUFFTYPE.FRIEND_PRINCESS_DREAM_LV2 => Tables.GetText(SecondDreamText) + Rules.GetPrincessDreamTold(id, 2),
        _ => "",
    };

    /// <summary>
    /// Looks up twice: the column holds the id of a text, not the text itself, and WithValue then
    /// receives that text with the value.
    /// </summary>
    static string TextOf(string table, string column, int id, int value) =>
        QorNpcBuff.WithValue(Tables.GetText(Tables.GetIntFromLabel(table, id, column)), value);

    void AddPlayer(QorPrincessEquipItems worn, QorCharacterInfo? player)
    {
        // The weapon comes before the princess. Without a player both ids are 0, and an id for
        // which no leader skill is found adds nothing.
        foreach (var item in (ReadOnlySpan<int>)[player?.weaponItemId ?? 0, player?.princessItemId ?? 0])
        {
            if (Run.LeaderSkill.GetBattleBuffInfo(item) is { } skill)
                BuffList.Add(skill);
        }
        var dress = worn.getData(Slot.DRESS);
        AddWorn(BUFFTYPE.DRESS_MAIN, dress);
        AddWorn(BUFFTYPE.DRESS_MAIN2, worn.getData(Slot.DRESS_2));
        // No value is passed, because GetParamText reads the strength of a sub bonus from the
        // table itself.
        if (dress.IsExistBuffSub)
            Add(BUFFTYPE.DRESS_SUB, dress.ItemId);
        // Skill and dreams follow the dress in the first slot; the second dress adds only its main
        // bonus.
        AddSkills(dress.ItemId, BUFFTYPE.PRINCESS_SKILL, BUFFTYPE.PRINCESS_DREAM_LV1, BUFFTYPE.PRINCESS_DREAM_LV2);
        AddWorn(BUFFTYPE.GOODS, worn.getData(Slot.ACCSE_1));
        AddWorn(BUFFTYPE.MYACCE_MAIN, worn.getData(Slot.MYACCSE));
        var pet = player?.supporterItemId ?? 0;
        AddSupporter(BUFFTYPE.MINE_SUPPORTER, pet, User.GetItemLevel(pet));
    }

    void AddFriend(QorPrincessEquipItems worn)
    {
        var (dress, second) = (worn.getData(Slot.DRESS), worn.getData(Slot.DRESS_2));
        // The friend's dresses are chosen by a MainValue above 0, while the accessory below goes
        // through AddWorn and its IsExistBuffMain.
        if (dress.MainValue > 0)
            Add(BUFFTYPE.FRIEND_DRESS, dress.ItemId, dress.MainValue);
        if (second.MainValue > 0)
            Add(BUFFTYPE.FRIEND_DRESS2, second.ItemId, second.MainValue);
        AddSkills(dress.ItemId, BUFFTYPE.FRIEND_PRINCESS_SKILL, BUFFTYPE.FRIEND_PRINCESS_DREAM_LV1, BUFFTYPE.FRIEND_PRINCESS_DREAM_LV2);
        // The friend's companion and its level come from the choice kept in Run, not from the worn
        // items.
        AddSupporter(BUFFTYPE.FRIEND_SUPPORTER, Run.SelectFrinedSupporter, Run.SelectFrinedSupporterLV);
        AddWorn(BUFFTYPE.FRIEND_MYACCE_MAIN, worn.getData(Slot.MYACCSE));
    }

    void AddMembers()
    {
        var best = 0f;
        foreach (var buff in Run.BattleData.PauseNpcBuffs)
        {
            var text = buff.GuiText ?? "";
            // Of a member's damage reductions against strong enemies, only the best counts. Coins and things that he finds are told besides.
            if (buff.Type == QorNpcBuff.Types.None && QorBattleManager.Instance.Alive() is { } battle
                && battle.IsDeckPowerfulEnemyDamageReductionbyJobId(buff.JobID)
                && battle.GetDeckPowerfulEnemyDamageReductionbyJobId(buff.JobID) is var rate && rate >= best)
            {
                best = rate;
                // Only an entry with the same job and the same text is replaced. A tie passes the
                // test above: with best at 0.2 and a rate of 0.2, the earlier entry goes and this
                // one is added at the end.
                var weaker = BuffList.FindLastIndex(entry => entry.BuffType == BUFFTYPE.NPC && entry.ID == buff.JobID && entry.Text == text);
                if (weaker >= 0)
                    BuffList.RemoveAt(weaker);
            }
            BuffList.Add(new(BUFFTYPE.NPC, buff.JobID, text, buff.charaNpcFlag, buff.charaName ?? ""));
        }
    }

    void AddWorn(BUFFTYPE type, QorPrincessEquipItem worn)
    {
        if (worn.IsExistBuffMain)
            Add(type, worn.ItemId, worn.MainValue);
    }

    /// <summary>
    /// Both dream levels are listed together, whatever level has been reached in the battle.
    /// </summary>
    void AddSkills(int dress, BUFFTYPE skill, BUFFTYPE firstDream, BUFFTYPE secondDream)
    {
        if (Rules.HasOrder(dress))
            Add(skill, dress);
        if (!Rules.HasDream(dress))
            return;
        Add(firstDream, dress);
        Add(secondDream, dress);
    }

    void AddSupporter(BUFFTYPE type, int supporter, int level)
    {
        if (Rules.CheckSupporterHaveEffectSkill(supporter))
            Add(type, supporter, level);
    }

    /// <summary>
    /// The value itself is not kept in the entry, only the text made with it, so a changed value
    /// needs the list to be built again.
    /// </summary>
    void Add(BUFFTYPE type, int id, int value = 0) => BuffList.Add(new(type, id, GetParamText(id, value, type), false, ""));
}
