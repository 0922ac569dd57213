namespace Vantoria.Game.Battle.Units.Effects;

// Names and descriptions for menus.
public partial class QorLeaderSkillData
{
    const string Table = "leader_skill_datas";

    /// <summary>Up to this type a skill raises either attack or hit points, above both.</summary>
    const int LastSingleType = 5;

    static readonly NumberedColumns dataColumns = new("data");

    public int GetSkillNameID(int itemWeaponId) => Cell(itemWeaponId, "name_text_id");

    public string GetSkillNameText(int itemWeaponId) => GetSkillNameID(itemWeaponId) is > 0 and var name ? Tables.GetText(name) : "";

    public int GetSkillInfoID(int itemWeaponId) => Cell(itemWeaponId, "info_text_id");

    public string GetSkillInfoText(int itemWeaponId) => GetSkillInfoText(itemWeaponId, -1);

    public string GetSkillInfoText(int itemWeaponId, int level)
    {
        if (GetSkillTextData(itemWeaponId, level) is not { InfoTextId: > 0 } data)
            return "";
        var text = Tables.GetText(data.InfoTextId);
        for (var i = 0; i < data.InfoParam.Count; i++)
            text = text.Replace($"%p{i}", data.InfoParam[i].ToString());
        return text;
    }

    QorLeaderSkillTextData? GetSkillTextData(int itemWeaponId) => GetSkillTextData(itemWeaponId, -1);

    /// <summary>Level -1 is that of the player's item.</summary>
    QorLeaderSkillTextData? GetSkillTextData(int itemWeaponId, int level)
    {
        if (Tables.ContainsIntData(Table, "item_weapon_id", itemWeaponId) < 0)
            return null;
        if (level == -1)
            level = QorUserStatusManager.Instance.GetItemInfo(itemWeaponId)?.itemLevel ?? 0;
        // The amounts for levels 0 to 5 begin in the second column; those for hit points follow them.
        List<float> percents = [Cell(itemWeaponId, dataColumns[level + 2]) / 100f];
        if (Cell(itemWeaponId, "type") > LastSingleType)
            percents.Add(Cell(itemWeaponId, dataColumns[level + 8]) / 100f);
        return new(GetSkillNameID(itemWeaponId), GetSkillInfoID(itemWeaponId), percents);
    }

    /// <summary>Entry for the list of the party's bonuses; null for an item without a skill.</summary>
    public QorBattleBuffInfo? GetBattleBuffInfo(int itemWeaponId) =>
        GetSkillInfoText(itemWeaponId) is { Length: > 0 } info
            ? new(QorBattleBuffInfoMenu.BUFFTYPE.LEADER_SKILL, itemWeaponId, info, false, "") : null;

    static int Cell(int weapon, string column) =>
        Tables.ContainsIntData(Table, "item_weapon_id", weapon) is >= 0 and var row ? Tables.GetTableData(Table)!.GetIntFromIndex(row, column) : 0;
}
