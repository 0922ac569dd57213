namespace Vantoria.Game.Data.SharedRules;

// Every job has an attribute. A member with many copies can take a weapon that gives it one of the new attributes, light and dark.
public partial class QorGenericFunction
{
    internal const string NewAttributes = "newattributesettingdata";

    const string ElementWeapons = "mst_special_skill_datas";

    /// <summary>Lower ids are those of the old attributes.</summary>
    internal const int FirstNewAttribute = 100;

    /// <summary>Columns that name the attributes against which a new one is strong.</summary>
    internal const int NewAttributeColumns = 32;

    static readonly NumberedColumns targetColumns = new("targetattribute");

    /// <summary>Whether a member has enough copies for an element weapon, and the attribute that it then has.</summary>
    public bool CanEquipElementWeapons(int jobId, int weaponId, out int attribute)
    {
        attribute = 0;
        if (!IsCharaPlusOver11(jobId) || Tables.GetTableData(ElementWeapons) is not { } weapons)
            return false;
        var plus = PlusOf(jobId);
        for (var row = 0; row < weapons.dataCount; row++)
        {
            if (weapons.GetIntFromIndex(row, "job_id") != jobId || weapons.GetIntFromIndex(row, "item_weapon_id") != weaponId)
                continue;
            var needed = weapons.GetIntFromIndex(row, "plus_cap_min");
            if (needed <= 0 || plus < needed)
                continue;
            attribute = weapons.GetIntFromIndex(row, "attribute");
            return true;
        }
        return false;
    }

    public bool CanEquipElementWeapons(int jobId, int weaponId) => CanEquipElementWeapons(jobId, weaponId, out _);

    public int GetCharaAttributeID(int id) => Tables.GetIntFromLabel(AllowedItems, id, "attribute");

    public int GetCharaAttributeIDByJobAndWeapon(int id, int weaponId, bool isNpc)
    {
        if (!TryValue(AllowedItems, id, "attribute", out var own))
            return 0;
        return isNpc && CanEquipElementWeapons(id, weaponId, out var attribute) ? attribute : own;
    }

    public string GetCharaAttribute(int id) => Run.zName(GetCharaAttributeID(id));

    public string GetCharaAttributeIcon(int id) => Run.zIcon(GetCharaAttributeID(ShownJob(id)));

    public string GetCharaAttributeIconByJobAndWeapon(int id, int weaponId) =>
        Run.zIcon(GetCharaAttributeIDByJobAndWeapon(ShownJob(id), weaponId, isNpc: true));

    public bool IsNewAttributeType(int attributeType) => Tables.ContainsIntData(NewAttributes, "id", attributeType) >= 0;

    public bool IsNewAttributeMultiType(int attributeType) =>
        !IsNewAttributeType(attributeType) && Tables.GetIntFromLabel(NewAttributes, attributeType, "previous_boss_stage_id") == 1;

    public bool IsNewAttributeTypeAtJob(int id) => TryValue(AllowedItems, id, "attribute", out var own) && IsNewAttributeType(own);

    public bool IsNewAttributeTypeAtJobAndWeapon(int id, int weaponId) =>
        TryValue(AllowedItems, id, "attribute", out _) && CanEquipElementWeapons(id, weaponId);

    /// <summary>Whether an attack is strong because of a new attribute.</summary>
    public bool IsGoodNewAttributeTypeAtk(int atk, int def)
    {
        if (atk <= FirstNewAttribute)
            return false;
        if (def <= FirstNewAttribute)
            return true;
        if (Tables.GetTableData(NewAttributes) is not { } attributes)
            return false;
        for (var i = 1; i <= NewAttributeColumns; i++)
            if (attributes.GetIntFromId(def, targetColumns[i]) == atk)
                return true;
        return false;
    }

    public bool IsElementWeapon(int jobId, int weaponId) => FindElementWeapon(weaponId, jobId);

    public bool HasSpecialSkillData(int weaponId, out int attribute, out int plusCapMin)
    {
        attribute = plusCapMin = 0;
        var row = weaponId < 0 ? -1 : Tables.ContainsIntData(ElementWeapons, "item_weapon_id", weaponId);
        if (row < 0)
            return false;
        var weapons = Tables.GetTableData(ElementWeapons)!;
        (attribute, plusCapMin) = (weapons.GetIntFromIndex(row, "attribute"), weapons.GetIntFromIndex(row, "plus_cap_min"));
        return true;
    }

    /// <summary>The icon of a job in the colours of an attribute.</summary>
    public int GetElementIconId(int jobId, int attribute) => NumbersInText.Parse($"11{jobId:D3}{attribute}");

    // The icons of these evolved jobs stand with another job.
    static int ShownJob(int id) =>
        id is >= EvolvedLater and <= 9999 && !IsHeroOrDouwa(id) ? id - QorDataTableManager.EVOLVE_HERO_NPC_CATEGORY_DIFF : id;

    static bool FindElementWeapon(int weapon, int? job)
    {
        if (Tables.GetTableData(ElementWeapons) is not { } weapons)
            return false;
        for (var row = 0; row < weapons.dataCount; row++)
            if (weapons.GetIntFromIndex(row, "item_weapon_id") == weapon && weapons.GetIntFromIndex(row, "attribute") >= FirstNewAttribute
                && (job == null || weapons.GetIntFromIndex(row, "job_id") == job))
                return true;
        return false;
    }
}
