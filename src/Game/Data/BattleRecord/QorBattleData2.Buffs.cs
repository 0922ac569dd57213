namespace Vantoria.Game.Data.BattleRecord;

// Bonuses of the party in the whole battle, and the uses of its special skills.
public partial class QorBattleData2
{
    /// <summary>The princess or the friend's princess wears something with an effect.</summary>
    bool IsExistPrincessBuff =>
        PlayerPrincessBuff.haveType(QorItemEquipPrincessStatus.PRINCESS_TYPE.DRESS)
        || PlayerPrincessBuff.haveType(QorItemEquipPrincessStatus.PRINCESS_TYPE.ACCSE_1)
        || FriendPrincessBuff.haveType(QorItemEquipPrincessStatus.PRINCESS_TYPE.DRESS);

    public bool CheckPrincessBuff() => IsExistPrincessBuff || NpcBuffs.Count > 0;

    public void AddNpcBuff(QorNpcBuff? npcBuff)
    {
        if (npcBuff is null)
            return;

        var isThere = npcBuff switch
        {
            { IsOverlap: false } => NpcBuffs.Exists(buff => buff.Type == npcBuff.Type),
            { Type: QorNpcBuff.Types.SkillChange } => NpcBuffs.Exists(buff => buff.EquipID == npcBuff.EquipID),
            _ => false,
        };
        if (!isThere)
            NpcBuffs.Add(npcBuff);
    }

    public void AddSpecialStageDressBuffs(QorSpecialStageDressBuff? ssdBuff, bool hideFlg)
    {
        if (ssdBuff is null)
            return;

        if (!hideFlg && (ssdBuff.IsOverlap || !LabelGUISpecialStageDressBuffs.Exists(buff => buff.Type == ssdBuff.Type)))
            LabelGUISpecialStageDressBuffs.Add(ssdBuff);
        SpecialStageDressBuffs.Add(ssdBuff);
    }

    public bool ExistSpecialStageDressBuff(QorSpecialStageDressBuff.Types buffType) =>
        SpecialStageDressBuffs.Exists(buff => buff.Type == buffType);

    /// <summary>Sum of all effects of a kind, including pets. Of the friend's princess only main effects count.</summary>
    public int GetBuffValue(QorPrincessEquipItem.MainEffectType mainType, QorPrincessEquipItem.SubEffectType subType, QorNpcBuff.Types npcType)
    {
        var sum = PlayerPrincessBuff.getMainValue(mainType) + PlayerPrincessBuff.getSubValue(subType) + FriendPrincessBuff.getMainValue(mainType);
        if (mainType != QorPrincessEquipItem.MainEffectType.None)
            sum += QorGenericFunction.Instance.Alive()?.GetSupporterBuffBalue(mainType) ?? 0;
        foreach (var buff in NpcBuffs)
            if (buff.Type == npcType)
                sum += buff.Value;
        return sum;
    }

    public int GetBuffValue(QorPrincessEquipItem.MainEffectType mainType) =>
        GetBuffValue(mainType, QorPrincessEquipItem.SubEffectType.None, QorNpcBuff.Types.None);

    public int GetBuffValue(QorPrincessEquipItem.SubEffectType subType) =>
        GetBuffValue(QorPrincessEquipItem.MainEffectType.None, subType, QorNpcBuff.Types.None);

    /// <summary>Bonus added to each coin. It grows with their price: later coins are worth a hundred times as much as the first.</summary>
    public int GetBuffValueByCoinUp()
    {
        long sum = GetBuffValue(QorPrincessEquipItem.MainEffectType.CoinUp, QorPrincessEquipItem.SubEffectType.CoinUp, QorNpcBuff.Types.CoinUp);
        return (int)(sum * Math.Max(GetWaveData(0)?.stageCoinValue ?? 0, PlainCoin) / PlainCoin);
    }

    public void AddPlayerPrincessOrderSkillCount(int dressId) => CountUse(PlayerPrincessOrderSkillCount, dressId);

    public void AddFriendPrincessOrderSkillCount(int dressId) => CountUse(FriendPrincessOrderSkillCount, dressId);

    public int GetPrincessOrderSkillCount(int dressId) =>
        (Uses(PlayerPrincessOrderSkillCount, dressId) ?? 0) + (Uses(FriendPrincessOrderSkillCount, dressId) ?? 0);

    public void AddPlayerPuchiHermeSkillCount(int jobId) => CountUse(PlayerPuchiHermeSkillCount, jobId);

    /// <summary>-1 for a job that has not used it.</summary>
    public int GetPlayerPuchiHermeSkillCount(int jobId) => Uses(PlayerPuchiHermeSkillCount, jobId) ?? -1;

    // The first one to use the skill has the pair for itself.
    static void CountUse(int[]? pair, int id)
    {
        if (pair is not { Length: 2 })
            return;
        if (pair[0] == 0)
            (pair[0], pair[1]) = (id, 1);
        else if (pair[0] == id)
            pair[1]++;
    }

    static int? Uses(int[]? pair, int id) => pair is { Length: 2 } && pair[0] == id ? pair[1] : null;
}
