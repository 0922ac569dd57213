/*
 * Declares the attribute queries of the class, keyed by a job or character id, by a weapon id, or
 * by both. Attributes travel as plain ints, and a few signatures give a string instead. Where a
 * yes/no answer comes with a value, the value leaves through an out parameter.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    /// <summary>
    /// The bool is the return value and the attribute comes out beside it, so a caller that needs
    /// both makes one call; the overload below serves callers that need the yes or no alone.
    /// </summary>
    public bool CanEquipElementWeapons(int jobId, int weaponId, out int attribute) => throw new NotImplementedException();

    public bool CanEquipElementWeapons(int jobId, int weaponId) => throw new NotImplementedException();

    public int GetCharaAttributeID(int id) => throw new NotImplementedException();

    public int GetCharaAttributeIDByJobAndWeapon(int id, int weaponId, bool isNpc) => throw new NotImplementedException();

    public string GetCharaAttribute(int id) => throw new NotImplementedException();

    public string GetCharaAttributeByJobAndWeapon(int id, int weaponId) => throw new NotImplementedException();

    public string GetCharaAttributeIcon(int id) => throw new NotImplementedException();

    public string GetCharaAttributeIconByJobAndWeapon(int id, int weaponId) => throw new NotImplementedException();

    public bool IsNewAttributeType(int attributeType) => throw new NotImplementedException();

    public bool IsNewAttributeMultiType(int attributeType) => throw new NotImplementedException();

    public bool IsNewAttributeTypeAtJob(int id) => throw new NotImplementedException();

    public bool IsNewAttributeTypeAtJobAndWeapon(int id, int weaponId) => throw new NotImplementedException();

    /// <summary>
    /// Both arguments are ints, so the compiler can't catch a swap: the attacking attribute goes
    /// first and the defending one second.
    /// </summary>
    public bool IsGoodNewAttributeTypeAtk(int atk, int def) => throw new NotImplementedException();

    public bool IsElementWeapon(int jobId, int weaponId) => throw new NotImplementedException();

    public bool IsElementWeaponForPlayer(int weaponId) => throw new NotImplementedException();

    /// <summary>
    /// Two values leave through out parameters in a fixed order, attribute and then plusCapMin.
    /// Both are ints, so swapped variables would still compile.
    /// </summary>
    public bool HasSpecialSkillData(int weaponId, out int attribute, out int plusCapMin) => throw new NotImplementedException();

    public int GetElementIconId(int jobId, int attribute) => throw new NotImplementedException();
}
