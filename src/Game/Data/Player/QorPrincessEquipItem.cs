/*
 * Describes the main and the sub effect of one worn item and turns effect numbers into icon names
 * and value texts for display. The properties hold plain data, and the two IsExistBuff checks tell
 * whether an effect counts. The static methods don't look at an item: they take the raw number of
 * an effect, which is also its place in the matching icon array.
 */
namespace Vantoria.Game.Data.Player;

/// <summary>Effects in battle of one item that a princess wears.</summary>
public class QorPrincessEquipItem
{
    /// <summary>
    /// The place in the array is the number in MainEffectType, so an entry put in the middle would
    /// shift the icons after it. The 16 entries cover 0 to 15; EnemyHPDown and DonutUp lie beyond
    /// them and get an empty name.
    /// </summary>
    static readonly string[] mainIcons =
    [
        "", "ic_heartup_para", "ic_coin_para", "ic_atkall_para", "ic_treasurebox_para", "ic_critical_para", "ic_kaihi_para", "ic_treasurebox05",
        "ic_reramonster_para", "ic_bigcrown_para", "ic_hansha_down", "ic_exboss_up_para", "ic_treasurebox01", "ic_treasurebox02",
        "ic_treasurebox_big06_32", "ic_treasurebox_big07_32",
    ];

    /// <summary>
    /// Indexed by SubEffectType, whose numbers differ from the main ones: GoldBoxUp is 5 here but 4
    /// there.
    /// </summary>
    static readonly string[] subIcons =
    [
        "", "ic_weapon_up_para", "ic_accse_up_para", "ic_dress_up_para", "ic_p_accse_u_para", "ic_treasurebox_para_sub", "ic_coin_para_sub", "",
        "ic_reramonster_para", "ic_bigcrown_para", "ic_hansha_down", "ic_exboss_up_para", "ic_treasurebox01", "ic_treasurebox02",
        "ic_treasurebox_big06_sub", "ic_treasurebox_big07_sub",
    ];

    /// <summary>
    /// Stands for an empty slot: the id is 0 and both types are None, so both checks below are
    /// false.
    /// </summary>
    public QorPrincessEquipItem() { }

    public QorPrincessEquipItem(int itemId, int mainType, int mainValue, int subType, int subValue) =>
        (ItemId, MainType, MainValue, SubType, SubValue) = (itemId, (MainEffectType)mainType, mainValue, (SubEffectType)subType, subValue);

    /// <summary>
    /// These numbers arrive as plain integers and are cast without a check, so renumbering a member
    /// changes the meaning of existing data.
    /// </summary>
    public enum MainEffectType
    {
        None = 0,
        HpUp = 1,
        CoinUp = 2,
        AttackUp = 3,
        GoldBoxUp = 4,
        CriticalUp = 5,
        BlockUp = 6,
        JewelleryBoxUp = 7,
        RareMonsterUp = 8,
        BigCrownUp = 9,
        ReflectDamageReduction = 10,
        IntrusionChanceUp = 11,
        WoodenBoxUp = 12,
        RedBoxUp = 13,
        MaterialBagUp = 14,
        PlatinumBoxUp = 15,
        EnemyHPDown = 16,
        DonutUp = 17,
    }

    /// <summary>Shares names with the main effects, but not their numbers.</summary>
    public enum SubEffectType
    {
        None = 0,
        WeaponExperienceUp = 1,
        AccessoryExperienceUp = 2,
        DressExperienceUp = 3,
        GoodsExperienceUp = 4,
        GoldBoxUp = 5,
        CoinUp = 6,
        /// <summary>
        /// Has an empty icon name, and ValueText gives no text for it either.
        /// </summary>
        Unknown07 = 7,
        RareMonsterUp = 8,
        BigCrownUp = 9,
        ReflectDamageReduction = 10,
        IntrusionChanceUp = 11,
        WoodenBoxUp = 12,
        RedBoxUp = 13,
        MaterialBagUp = 14,
        PlatinumBoxUp = 15,
    }

    public int ItemId { get; set; }

    public MainEffectType MainType { get; set; }

    /// <summary>Strength of the main effect at the item's level.</summary>
    public int MainValue { get; set; }

    public SubEffectType SubType { get; set; }

    public int SubValue { get; set; }

    /// <summary>
    /// A negative value counts as an effect too; only 0 rules it out.
    /// </summary>
    public bool IsExistBuffMain => ItemId > 0 && MainType != MainEffectType.None && MainValue != 0;

    public bool IsExistBuffSub => ItemId > 0 && SubType != SubEffectType.None && SubValue != 0;

    /// <summary>
    /// Numbers outside the array, negative ones included, give an empty name instead of an
    /// exception.
    /// </summary>
    public static string getIconSpriteNameMainEffectType(int type) => type >= 0 && type < mainIcons.Length ? mainIcons[type] : "";

    public static string getIconSpriteNameSubEffectType(int type) => type >= 0 && type < subIcons.Length ? subIcons[type] : "";

    public static string getTextValueSubEffectType(int type, int value) => ValueText(type, value, "G", 4000209);

    /// <summary>The player's own accessory shows its multiplier more exactly.</summary>
    public static string getTextValueSubEffectTypeForMyAccessory(int type, int value) => ValueText(type, value, "N3", 2002357);

    /// <summary>
    /// Types 1 to 4 hold hundredths of a multiplier: 150 is shown as ×1.5 with "G" and as ×1.500
    /// with "N3", followed by the text of the given id. The others show the plain number, so type 5
    /// with 20 gives +20, and type 11 adds a text of its own. Types 0, 7 and those above 15 give an
    /// empty string.
    /// </summary>
    static string ValueText(int type, int value, string multiplierFormat, int multiplierText) => type switch
    {
        >= 1 and <= 4 => $"×{(value / 100f).ToString(multiplierFormat)}{Tables.GetText(multiplierText)}",
        5 or 6 or 8 or 9 or 10 or (>= 12 and <= 15) => $"+{value}",
        11 => $"+{value}{Tables.GetText(4000210)}",
        _ => "",
    };
}
