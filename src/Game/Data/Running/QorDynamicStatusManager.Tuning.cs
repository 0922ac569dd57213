namespace Vantoria.Game.Data.Running;

// Numbers, text ids and names that many screens read. Nothing changes one while the game runs, unless it says so.
public partial class QorDynamicStatusManager
{
    /// <summary>Seconds of a screen fade.</summary>
    public float FadeTime = 0.3f;

    public float FlickCoefficient = 50;
    public float EquipListFlickRatioY = 0.2f;
    public float ClickCheckVal = 0.1f;

    /// <summary>Icon pools may change it.</summary>
    public int CreateIconCount = 5;

    public float ParamChangeWaitTime = 1.5f;
    public float BattleInfoChangeWaitTime = 2;
    public int MaxSkillLevel = 5;
    public int MaxItemLevel = 5;

    /// <summary>Ranks of a stage that have missions: those of the ultimate battle are the last.</summary>
    public int MaxMissionNum = 15;

    public int NPCLvUpperLimit = 5;
    public int MaxCharaLV = 550;
    public int MinNPCNum = 1;

    /// <summary>The highest job id of a member who isn't an evolved form.</summary>
    public int MaxOriginalNPCID = 599;

    /// <summary>Copies that a member can have beyond the first.</summary>
    public int MaxNPCDoubleCount = 11;

    /// <summary>From this number of copies on, the player gets a coin instead of another copy.</summary>
    internal int MostCopiesOfMember => MaxNPCDoubleCount + 1;

    public int MaxPrincessAcceNum = 2;

    /// <summary>The stage rank that is played for a score.</summary>
    public int ScoreBattleRank = 15;

    public int needContinueTicketNum = 1;
    public int NeedEventStageTicketNum = 1;

    /// <summary>The first item id of the upgrade balls.</summary>
    public int StrengtheningBallStartID = 100;

    /// <summary>The highest item column of the drop list table.</summary>
    public int DropItemListMaxNum = 50;

    public int DefaultTitleSize = 100;
    public int DefaultTitleNum = 17;
    public float ModelRotationVal = 4;

    // The title screen sets these five from the texts read at start-up.
    public int battleBaseCriticalRate = 100;
    public int battleBaseBlockRate = 100;
    public float battleCriticalDamageRitu = 2;
    public float battleOverCriticalDamageRitu = 15;
    public float battleSuperCriticalDamageRitu = 20;

    /// <summary>Pages that the review window and the title open.</summary>
    public string GooglePlayURL = "";
    public string iTunesURL = "";
    public string TarvikMobileURL = "";

    // Player levels from which a menu or a help shows.
    public int DrawItemUpGradeLevel = 1;
    public int DrawNPCUpGradeLevel = 1;
    public int DrawSkillUpGradeLevel = 1;
    public int StartSearchLevel = 40;
    public int NPCEquipChangeLevel = 60;
    public int ItemMixedLevel = 30;
    public int ItemMasterControlOKLevel = 30;

    public int MembertextID = 2002095;
    public int AcceTextID = 2200097;
    public int UpgradStoneTextID = 2200100;
    public int MixedBookTextID = 2200102;
    public int UltimateMaterialTextID = 2200104;
    public int PlusOneRecipTextID = 2200106;
    public int TransJobTextID = 2300000;
    public int SlotRedrawTicketTextID = 109900100;
    public int HammerTextID = 2017056;
    public int JobTextID = 2200000;
    public int DresstextID = 2200098;
    public int OsyareTextID = 2200101;
    public int DaiseikouStoneTextID = 2200103;
    public int UpgradeStoneTextID = 2200105;
    public int SupporterMixedTextID = 2200107;
    public int SearchAssistanceItem = 2200253;
    public int NavigatingTicketTextID = 3490000;
    public int DaiseikouKoukaDoressHatenaTextID = 2008526;
    public int MemberPlusOneExplanatoryTextID = 40000000;

    /// <summary>Plates and icons of attributes: the old ones by id, the new ones from <see cref="QorGenericFunction.FirstNewAttribute"/>.</summary>
    public string[] zNames = ["zname_00", "zname_01", "zname_02", "zname_03", "zname_04", "zname_05"];
    public string[] zNewName = ["", "zname_101", "zname_102"];
    public string[] zIcons = ["zicon_m_00", "zicon_m_01", "zicon_m_02", "zicon_m_03", "zicon_m_04"];
    public string[] zNewIcon = ["", "zicon_m_101", "zicon_m_102"];

    /// <summary>Icon names by the ability's index.</summary>
    public string[] SubjugationEnemyAbilitIcon =
    [
        "", "ic_hansha", "ic_inochier", "ic_barrier", "ic_critical_down", "ic_percentDamage_down",
        "ic_atk_up", "ic_def_up", "ic_accum_atk_up", "ic_accum_def_up",
    ];

    /// <summary>Columns of the world map's buff table, by buff type; empty where there is none.</summary>
    public string[] WorldMapEventBuffDataKeyList =
    [
        "", "gold", "jewel", "platinum", "material", "rainbow", "exp", "cost", "crown", "ex_battle", "other",
        "technical_1", "technical_2", "kick_wait", "limit_trans", "Limit_party", "clear_time", "", "element_1", "element_2",
    ];

    /// <summary>Members of past collaborations.</summary>
    public List<int> OldColaboCharaID =
        [.. Enumerable.Range(23, 20), 48, 49, 50, 52, 53, .. Enumerable.Range(55, 7), .. Enumerable.Range(64, 16)];

    /// <summary>Position of each job's model in the strength and status views.</summary>
    public QorAvatarStatusViewData[] avatarStatusViewDatas = [];

    public QorGetSafeArea? GetSafeAreaScr;

    /// <summary>Pixels.</summary>
    public Rect GetSafeArea() => GetSafeAreaScr == null ? new(0, 0, Screen.Width, Screen.Height) : GetSafeAreaScr.GetSafeArea();

    /// <summary>Degrees a frame by which a dragged model turns.</summary>
    public float GetModelRotationVal(float x)
    {
        // Less is a finger that rests.
        if (Math.Abs(x) < 1)
            return 0;
        var degrees = QorOptionSettings.Instance?.GetOptionFrameRate(isBattle: false) == true ? 2 * ModelRotationVal : ModelRotationVal;
        return x < 0 ? -degrees : degrees;
    }

    /// <summary>Null leaves a view as its template has it.</summary>
    public QorAvatarStatusViewData? GetAvatarStatusViewData(int job) => Array.Find(avatarStatusViewDatas, data => data.targetJobID == job);

    public string zName(int id) => OfAttribute(id, zNames, zNewName);

    public string zIcon(int id) => OfAttribute(id, zIcons, zNewIcon);

    static string OfAttribute(int id, string[] names, string[] newNames)
    {
        var newId = id - QorGenericFunction.FirstNewAttribute;
        if (newId < 0)
            return names[id];
        return newId < newNames.Length ? newNames[newId] : names[0];
    }
}
