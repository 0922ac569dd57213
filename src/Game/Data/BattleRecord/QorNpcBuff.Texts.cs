/*
 * Turns party bonuses into the lines that menus and the start of a battle show. GetGuiTextId picks
 * a text by bonus type, and GetGuiText loads it and fills in a weapon name, a rate or a plain
 * value. LinesOf then merges the finished texts of several bonuses and adds who has them or how
 * many there are. FindExpUpBuff instead searches the running battle's bonuses by the numbering of
 * the princess's equipment. Nothing here changes a bonus, but the texts need the data table
 * manager's instance.
 */
using System.Globalization;

namespace Vantoria.Game.Data.BattleRecord;

// Texts of the bonuses in menus.
public partial class QorNpcBuff
{
    /// <summary>
    /// Appended to the skill's name for SkillChange, which has no entry of its own in GetGuiTextId.
    /// </summary>
    const int SkillWord = 2005030;

    /// <summary>
    /// A type without an entry gives 0. The id cannot be turned back into a type:
    /// VadirolMirai2013HatsuneMiku and YukiMiku2013PlatinumBoxPlusOne share 6001045.
    /// </summary>
    internal static int GetGuiTextId(Types type) => type switch
    {
        Types.CoinUp => 6001000,
        Types.AntiAir => 6001016,
        Types.WeaponExpUp => 6001049,
        Types.AccessoriExpUp => 6001050,
        Types.DressExpUp => 6001051,
        Types.GoodsExpUp => 6001052,
        Types.NonRecovery => 6001001,
        Types.KanzakiWizSTST => 6001002,
        Types.UMadokaSA => 6001003,
        Types.SaverWithExcalibur => 6001004,
        Types.ArcherWithCaladbolg => 6001005,
        Types.Eva1stWithPositronRifle => 6001006,
        Types.Eva0thWithN2Missile => 6001007,
        Types.ATFieldNeutralize => 6001008,
        Types.MahouSyoujo => 6001009,
        Types.DevilZedare => 6001010,
        Types.LancerWithGaeBolg => 6001011,
        Types.MasouSayaka => 6001012,
        Types.MasouKyoko => 6001013,
        Types.MasouMami => 6001014,
        Types.FairyTailDragonSlayer => 6001017,
        Types.LucyWithAquariusKey => 6001018,
        Types.ReliefBow => 6001019,
        Types.SevenSinLizSword => 6001020,
        Types.SevenSinGroundGladius => 6001021,
        Types.SevenSinAttackToRedDemon => 6001022,
        Types.AttackOnTitanErwinTrick => 6001026,
        Types.VadirolMirai2016HatsuneMiku => 6001027,
        Types.Eva2ndWithThunderSpear => 6001028,
        Types.SuicideAttackAwakedEva13th => 6001029,
        Types.SuicideAttackMagiToYorishiro => 6001032,
        Types.MagiAladdinStaff => 6001031,
        Types.MagiAmonSword => 6001030,
        Types.ReZeroRemMorningStar => 6001037,
        Types.SuicideAttackToReZeroEnemy => 6001038,
        Types.ReZeroFavorOfWitch => 6001039,
        Types.SuicideAttackDarknessEnemy => 6001040,
        Types.SevenSinAldan => 6001043,
        Types.SevenSinRhitta => 6001044,
        Types.VadirolMirai2013HatsuneMiku => 6001045,
        Types.JewelPlus => 6001056,
        Types.RagBagPlus => 6002021,
        Types.YukiMiku2019TightenOnPlayerAttrGoo => 6001046,
        Types.YukiMiku2019TightenOnPlayerAttrChoki => 6001047,
        Types.YukiMiku2019TightenOnPlayerAttrPar => 6001048,
        Types.ToZedureEnemy => 6001053,
        Types.YukiMiku2013PlatinumBoxPlusOne => 6001045,
        Types.ToInuCurryEnemy => 6001061,
        Types.ToLilithEnemy => 6001064,
        Types.ThiefDouble => 6002022,
        Types.ForbidShotCountDecrement1 => 6002030,
        Types.DetectiveDropUp => 6002020,
        Types.ThiefPlusOne => 6001066,
        Types.ToDarknessElementEnemy => 6001071,
        Types.POWaitCountDecrement1 => 6002009,
        Types.ToLightingElementEnemy => 6001072,
        Types.MaterialDropUp => 6001073,
        Types.JewelDropUp => 6001074,
        Types.ForcedThiefPlus => 6002023,
        Types.ToDouwaEnemy => 6002024,
        Types.RedRidingHoodProtect => 6002025,
        _ => 0,
    };

    /// <summary>
    /// Includes every type of IsOwnStrength, so adding a type there changes the answer here as
    /// well.
    /// </summary>
    public static bool CheckOverlapType(Types type) => type is Types.CoinUp or Types.AntiAir or Types.SkillChange
        or Types.WeaponExpUp or Types.AccessoriExpUp or Types.DressExpUp or Types.GoodsExpUp
        or Types.VadirolMirai2013HatsuneMiku or Types.YukiMiku2013PlatinumBoxPlusOne
        or Types.JewelPlus or Types.RagBagPlus or Types.MaterialDropUp or Types.JewelDropUp or Types.ForcedThiefPlus
        or Types.ForbidShotCountDecrement1 or Types.POWaitCountDecrement1 || IsOwnStrength(type);

    /// <summary>What makes only its bearer stronger: others may have it, too, and nobody would know whom it means without their names.</summary>
    static bool IsOwnStrength(Types type) => type is Types.ATFieldNeutralize or Types.MahouSyoujo or Types.FairyTailDragonSlayer
        or Types.SevenSinAttackToRedDemon or Types.SuicideAttackAwakedEva13th or Types.SuicideAttackMagiToYorishiro
        or Types.SuicideAttackToReZeroEnemy or Types.ReZeroFavorOfWitch or Types.ToZedureEnemy or Types.ToInuCurryEnemy or Types.ToLilithEnemy
        or Types.ToDarknessElementEnemy or Types.ToLightingElementEnemy or Types.ToDouwaEnemy;

    /// <summary>120 percent read "1.2".</summary>
    static string GetExpUpBuffText(int value) => CalcExpUpBuffRate(value).ToString("#.##", CultureInfo.InvariantCulture);

    /// <summary>
    /// The float divisor keeps the fraction: 125 gives 1.25, where an integer division would give
    /// 1.
    /// </summary>
    static float CalcExpUpBuffRate(int value) => value / 100f;

    /// <summary>The corresponding bonus of the princess's equipment; 0 for any other.</summary>
    internal static int BuffTypeToPrincessSubPowType(Types type) =>
        type is >= Types.WeaponExpUp and <= Types.GoodsExpUp ? type - Types.WeaponExpUp + 1 : 0;

    /// <summary>The experience bonuses of one kind in this battle; null without any.</summary>
    /// <param name="st">The kind as the princess's things count it.</param>
    public static List<QorNpcBuff>? FindExpUpBuff(int st) =>
        QorDynamicStatusManager.Instance.BattleData.NpcBuffs.FindAll(buff => BuffTypeToPrincessSubPowType(buff.Type) == st) is { Count: > 0 } found
            ? found : null;

    /// <summary>
    /// Lines for the start of a battle. Bonuses on the same experience share a line, as each of them names the whole rate; equal bonuses of several
    /// members share one with their number, or with their names.
    /// </summary>
    internal static List<string?> LinesOf(List<QorNpcBuff> buffs)
    {
        // Experience bonuses are keyed by type, so only the first of each type stays; any other
        // bonus is its own key and stays to be counted. This must come before the grouping, or two
        // WeaponExpUp bonuses with the same text would read "(×2)" although the line already names
        // the whole rate. Two WeaponExpUp and two equal CoinUp bonuses thus give two lines, the
        // second ending in "(×2)". Bonuses with a null or empty text collapse into one such entry
        // without a suffix.
        return
        [
            .. buffs.DistinctBy(buff => BuffTypeToPrincessSubPowType(buff.Type) > 0 ? (object)buff.Type : buff)
                .GroupBy(buff => buff.GuiText)
                .Select(same => string.IsNullOrEmpty(same.Key) ? same.Key : same.Key + WhoseOf([.. same])),
        ];

        // The first bonus decides for the whole group. Names appear even for a single bearer, and
        // a name borne twice is listed once; other types get a number only from two bonuses on.
        static string WhoseOf(QorNpcBuff[] same) =>
            IsOwnStrength(same[0].Type) ? QorDataTableManager.InBrackets(string.Join(QorDataTableManager.Comma, same.Select(NameOf).Distinct()))
                : same.Length > 1 ? $" (×{same.Length})" : "";
    }

    /// <summary>
    /// The bonus's own name goes first; the item table is asked by job only when that name is null
    /// or empty.
    /// </summary>
    static string NameOf(QorNpcBuff buff) =>
        string.IsNullOrEmpty(buff.charaName) ? QorDataTableManager.Instance.GetItemNameFromID(buff.JobID) : buff.charaName;

    string GetEquipWeaponName() => QorDataTableManager.Instance.GetItemNameFromID(EquipID);

    /// <summary>
    /// Text id and value come from the caller, while the type, job and equipment are those of this
    /// bonus. SkillChange uses neither argument.
    /// </summary>
    public string GetGuiText(int textId, int value)
    {
        // Handled before the lookup, since its line is built from the skill's name and not from
        // textId. Here EquipID goes to GetSkillName together with the job; for AntiAir it is
        // looked up as an item. The bracketed tags enclose the whole line and must stay paired.
        if (Type == Types.SkillChange)
            return $"[a6ddff]{QorGenericFunction.Instance.GetSkillName(JobID, EquipID)}{QorDataTableManager.Instance.GetText(SkillWord)}[-]";

        // A template whose placeholder the switch below fills in.
        var text = QorDataTableManager.Instance.GetText(textId);
        // Without a weapon name the AntiAir text stays as it is, "%n" included. Experience types
        // show a rate, so 120 becomes "1.2", while the remaining types pass the value on
        // unchanged. The range relies on the enum order from WeaponExpUp to GoodsExpUp, as
        // BuffTypeToPrincessSubPowType does.
        return Type switch
        {
            Types.AntiAir => GetEquipWeaponName() is { Length: > 0 } weapon ? text.Put("%n", weapon) : text,
            >= Types.WeaponExpUp and <= Types.GoodsExpUp => text.Replace("%d", GetExpUpBuffText(value)),
            _ => WithValue(text, value),
        };
    }

    /// <summary>
    /// Leaves the filling to EffectText, which QorDeckEffectData uses too, so a change to the
    /// placeholders there affects both kinds of text.
    /// </summary>
    internal static string WithValue(string text, int value) => EffectText.With(text, value);
}
