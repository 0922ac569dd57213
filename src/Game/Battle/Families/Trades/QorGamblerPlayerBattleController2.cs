/*
 * Holds the settings and state of a unit whose attack depends on a slot result, with one skill
 * name for each named outcome and internal fields for the current draw.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Three reels decide what rains down.</summary>
[StillToCome]
public partial class QorGamblerPlayerBattleController2 : QorGirlsPlayerBattleController
{
    public string slotSkillName = "";
    public string skillNameRoyalBox = "", skillNamePrincessMiracle = "", skillNameWeponFever = "", skillNameDressFever = "",
        skillNameAcceFever = "", skillNameGoodsFever = "", skillNameGoldenTime = "", skillNameOhMyGod = "";
    public bool slotSkillPreview;
    public bool debugSlotResult;
    /// <summary>
    /// Five zeros until set, so the defaults name no drop count.
    /// </summary>
    public int[] slotDropNum = new int[5];
    public int specialRate = 2;

    internal int slotResult;
    internal bool isPM;
    internal bool isOver;
    internal int realDropNum;
    internal bool enableEvent;
}
