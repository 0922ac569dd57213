/*
 * Holds one battle bonus together with its source and the text that describes it to the player.
 * The constructors that take a type go through Describe, which derives the text number, the text
 * and the overlap rule from that type. The one that takes a text number fills only the source and
 * the display data. The setters are plain, so a later change to Type or Value leaves GuiText and
 * IsOverlap as they were.
 */
namespace Vantoria.Game.Data.BattleRecord;

/// <summary>A bonus for the whole battle that a member of the party brings.</summary>
public partial class QorNpcBuff
{
    /// <summary>
    /// Leaves Type at None, the numbers at 0 and the texts null; GuiText has to be set by hand
    /// then.
    /// </summary>
    public QorNpcBuff() { }

    public QorNpcBuff(Types type, int value) : this(type, value, 0, 0) { }

    /// <summary>
    /// The type of the last argument picks the overload: with a bool the job goes to JobID, with an
    /// int it is a weapon's number and the job goes to OwnerJobID.
    /// </summary>
    public QorNpcBuff(Types type, int value, int jobId, bool charaNpcFlag) : this(type, value) => (JobID, this.charaNpcFlag) = (jobId, charaNpcFlag);

    /// <summary>Buff from a weapon that the job wears.</summary>
    public QorNpcBuff(Types type, int value, int jobID, int equipID)
    {
        (OwnerJobID, EquipID) = (jobID, equipID);
        Describe(type, value);
    }

    /// <summary>
    /// The two numbers are job and weapon, not value and job: (type, 5, 7) gives JobID 5, EquipID 7
    /// and Value 0.
    /// </summary>
    public QorNpcBuff(Types type, int jobID, int equipID)
    {
        (JobID, EquipID) = (jobID, equipID);
        Describe(type, 0);
    }

    /// <summary>Entry that only shows a line in the list of buffs.</summary>
    public QorNpcBuff(int guiTextId, int jobId, bool charaNpcFlag, string? charaName)
    {
        (GuiTextId, JobID, OwnerJobID) = (guiTextId, jobId, jobId);
        (this.charaNpcFlag, this.charaName) = (charaNpcFlag, charaName);
        // Comes after the job and the name are stored, so that they are in place when the text is
        // built. Describe is not called, so Type stays None and IsOverlap false.
        GuiText = GetGuiText(guiTextId, 0);
    }

    /// <summary>
    /// The numbers are explicit and have gaps: 1 and 9 to 98 name no type. A new entry needs a free
    /// number, or it becomes an alias of another one.
    /// </summary>
    public enum Types
    {
        None = 0,
        CoinUp = 2,
        AntiAir = 3,
        SkillChange = 4,
        WeaponExpUp = 5,
        AccessoriExpUp = 6,
        DressExpUp = 7,
        GoodsExpUp = 8,
        NonRecovery = 99,
        KanzakiWizSTST = 100,
        UMadokaSA = 101,
        SaverWithExcalibur = 102,
        ArcherWithCaladbolg = 103,
        Eva1stWithPositronRifle = 104,
        Eva0thWithN2Missile = 105,
        ATFieldNeutralize = 106,
        MahouSyoujo = 107,
        DevilZedare = 108,
        LancerWithGaeBolg = 109,
        MasouSayaka = 110,
        MasouKyoko = 111,
        MasouMami = 112,
        FairyTailDragonSlayer = 113,
        LucyWithAquariusKey = 114,
        ReliefBow = 115,
        SevenSinLizSword = 116,
        SevenSinGroundGladius = 117,
        SevenSinAttackToRedDemon = 118,
        AttackOnTitanErwinTrick = 119,
        VadirolMirai2016HatsuneMiku = 120,
        Eva2ndWithThunderSpear = 121,
        SuicideAttackAwakedEva13th = 122,
        SuicideAttackMagiToYorishiro = 123,
        MagiAladdinStaff = 124,
        MagiAmonSword = 125,
        ReZeroRemMorningStar = 126,
        SuicideAttackToReZeroEnemy = 127,
        ReZeroFavorOfWitch = 128,
        SuicideAttackDarknessEnemy = 129,
        SevenSinAldan = 130,
        SevenSinRhitta = 131,
        VadirolMirai2013HatsuneMiku = 132,
        JewelPlus = 133,
        RagBagPlus = 134,
        YukiMiku2019TightenOnPlayerAttrGoo = 135,
        YukiMiku2019TightenOnPlayerAttrChoki = 136,
        YukiMiku2019TightenOnPlayerAttrPar = 137,
        ToZedureEnemy = 138,
        YukiMiku2013PlatinumBoxPlusOne = 139,
        ToInuCurryEnemy = 140,
        ToLilithEnemy = 141,
        ThiefDouble = 142,
        ForbidShotCountDecrement1 = 143,
        DetectiveDropUp = 144,
        ThiefPlusOne = 145,
        ToDarknessElementEnemy = 146,
        POWaitCountDecrement1 = 147,
        ToLightingElementEnemy = 148,
        MaterialDropUp = 149,
        JewelDropUp = 150,
        ForcedThiefPlus = 151,
        ToDouwaEnemy = 152,
        RedRidingHoodProtect = 153,
    }

    public Types Type { get; set; }

    /// <summary>Mostly percent.</summary>
    public int Value { get; set; }

    public int GuiTextId { get; set; }

    public string? GuiText { get; set; }

    /// <summary>Several of this type may be in force.</summary>
    public bool IsOverlap { get; set; }

    /// <summary>
    /// Stays 0 for a weapon's buff built with a value, which fills OwnerJobID instead.
    /// </summary>
    public int JobID { get; set; }

    public bool charaNpcFlag { get; set; }

    public string? charaName { get; set; }

    /// <summary>Job that wears the weapon with the bonus.</summary>
    public int OwnerJobID { get; set; }

    public int EquipID { get; set; }

    /// <summary>The buff comes from the friend's unit.</summary>
    public bool charaHelperFlag { get; set; }

    /// <summary>The source must be set before, because the text may contain its name.</summary>
    void Describe(Types type, int value)
    {
        (Type, Value, GuiTextId, IsOverlap) = (type, value, GetGuiTextId(type), CheckOverlapType(type));
        // Needs a statement of its own: the tuple above evaluates its whole right side before it
        // assigns, so GuiTextId is new only from here on.
        GuiText = GetGuiText(GuiTextId, value);
    }
}
