namespace Vantoria.Game.Data.SharedRules;

// Supporters: the pets of the player's character. A table holds a row for each of their levels.
public partial class QorGenericFunction
{
    const string SupporterLevels = "supporter_data";

    /// <summary>What dresses tell of a bonus on coins.</summary>
    const int CoinText = 1600000002;

    public bool SupporterCategoryCheckforID(int id) => SupporterCategoryCheck(User.GetItemCategory(id));

    public int GetSupporterMaxLevel(int rank) => rank switch
    {
        0 => 40,
        1 => 80,
        _ => 99,
    };

    /// <summary>The attack or the hit points that a supporter gives at a level.</summary>
    public int GetSupporterLvParam(int _id, int _lv, bool _isAtk)
    {
        if (Tables.GetTableData(SupporterLevels) is not { } levels)
            return 0;
        var sum = 0;
        for (var level = 1; level <= _lv; level++)
            sum += levels.GetIntFromId(Tables.GetSupporterDataID(_id, level), _isAtk ? "add_atk" : "add_hp");
        return sum;
    }

    public int GetSupporterPlusParam(int _id, int _lv, bool _isAtk, bool _isEvolutionBonus) =>
        GetSupporterLvParam(_id, _lv, _isAtk) + (_isEvolutionBonus ? User.GetTotalEvolutionSupporterBonus(_isAtk) : 0);

    public string GetSupporterType(int _id)
    {
        var row = Tables.GetSupporterDataID(_id);
        return Tables.ContainsId(SupporterLevels, row) ? Tables.GetText(Tables.GetIntFromLabel(SupporterLevels, row, "type_text_id")) : "";
    }

    public int GetSupporterSkillLevel(int _id, int _lv)
    {
        var row = Tables.GetSupporterDataID(_id, _lv);
        return _id > 0 && _lv > 0 && Tables.ContainsId(SupporterLevels, row) ? Tables.GetIntFromLabel(SupporterLevels, row, "skilllv") : 1;
    }

    public string GetSupporterSkillIcon(int ID, int lv)
    {
        var row = Tables.GetSupporterDataID(ID, lv);
        return Tables.ContainsId(SupporterLevels, row) ? $"pskill_{Tables.GetIntFromLabel(SupporterLevels, row, "skill_icon_id"):D6}" : "";
    }

    /// <summary>Whether its skill raises an effect that princesses have too.</summary>
    public bool CheckSupporterHaveEffectSkill(int supID) => EffectOf(supID) != 0;

    /// <summary>Name of a supporter's skill; with <paramref name="needEf"/> it tells how strong the effect is.</summary>
    public string GetSupporterSkillName(int supID, int supLV, bool needEf = false)
    {
        if (Tables.GetTableData(SupporterLevels) == null)
            return "";
        var name = Tables.GetText(SupporterValue(supID, supLV, "skill_name_id"));
        if (!needEf || !CheckSupporterHaveEffectSkill(supID))
            return name;
        if (!TryPower(supID, supLV, out var power))
            return "";
        return name.Contains('%') ? EffectText.With(name, power) : GetSupporterSkillNameWithEffect(supID, supLV);
    }

    public string GetSupporterSkillEffect(int supID, int supLV)
    {
        var effect = EffectOf(supID);
        if (effect == 0 || !TryPower(supID, supLV, out var power))
            return "";
        return EffectText.With((QorPrincessEquipItem.MainEffectType)effect switch
        {
            QorPrincessEquipItem.MainEffectType.IntrusionChanceUp => "%d%",
            QorPrincessEquipItem.MainEffectType.CriticalUp or QorPrincessEquipItem.MainEffectType.BlockUp => "+%c%",
            QorPrincessEquipItem.MainEffectType.ReflectDamageReduction => "-%c%",
            // In words that each language has for it.
            QorPrincessEquipItem.MainEffectType.CoinUp when Tables.GetText(CoinText) is var text && text.IndexOf('+') is >= 0 and var gain => text[gain..],
            _ => "+%d",
        }, power);
    }

    /// <summary>Name of a pet's skill followed by its effect, for labels that show both.</summary>
    public string GetSupporterSkillNameWithEffect(int supID, int supLV)
    {
        string name = GetSupporterSkillName(supID, supLV), effect = GetSupporterSkillEffect(supID, supLV);
        return effect == "" ? name : name + QorDataTableManager.Blank + effect;
    }

    public string GetSupporterSkillNameWithSkillLevel(int supID, int supLV, bool needLV = false)
    {
        var name = GetSupporterSkillName(supID, supLV);
        // Effects have no level, except those of two supporters.
        var showsLevel = needLV && (!CheckSupporterHaveEffectSkill(supID) || supID is 2603024 or 2603025);
        return showsLevel ? $"{name} {TextWith(2000001, SupporterValue(supID, supLV, "skilllv"))}" : name;
    }

    /// <summary>Amount by which the player's supporter and that of the chosen friend raise an effect.</summary>
    public int GetSupporterBuffBalue(QorPrincessEquipItem.MainEffectType mainType)
    {
        int total = 0, own = User.GetSupporterItemId(), friend = Run.SelectFrinedSupporter;
        if (Raises(own) && User.GetItemInfo(own) is { } supporter)
            total += PowerAt(own, supporter.itemLevel);
        if (Raises(friend))
            total += PowerAt(friend, Run.SelectFrinedSupporterLV);
        return total;

        bool Raises(int id) => EffectOf(id) is not 0 and var effect && effect == (int)mainType;
        int PowerAt(int id, int level) => User.GetItemPower(id, GetSupporterSkillLevel(id, level));
    }

    /// <summary>How far beside its place a supporter stands on a screen.</summary>
    public float GetSupporterPositionDiff(SCENE_TYPE _type, SceneObject avatar)
    {
        if (avatar.Get<QorPetBattleController>() is not { } pet)
            return 0;
        return _type switch
        {
            SCENE_TYPE.WORLD_MAP => pet.WorldMapDiff,
            SCENE_TYPE.PET_CHANGE => pet.EquipDiff,
            SCENE_TYPE.PET_VIEW => pet.PetViewDiff,
            _ => 0,
        };
    }

    internal static int EffectOf(int supporter) => Tables.GetIntFromLabel("mst_supporter_effect_datas", supporter, "effect_type");

    static int SupporterValue(int id, int level, string column) =>
        Tables.GetIntFromLabel(SupporterLevels, Tables.GetSupporterDataID(id, level), column);

    static bool TryPower(int supporter, int level, out int power)
    {
        var skill = SupporterValue(supporter, level, "skilllv");
        power = skill is >= 1 and <= 5 ? User.GetItemPower(supporter, skill) : 0;
        return skill is >= 1 and <= 5;
    }

    /// <summary>A text that holds a place for a number.</summary>
    static string TextWith(int id, int number) => Tables.GetText(id).Replace("%d", number.ToString());
}
