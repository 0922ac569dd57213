/*
 * Declares the skill names, waits and progress state for an attack with start, middle and end
 * skills. Names come in pairs, plain and _L, and the start skills are split further by tap or
 * attack, npc and shin.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Rolls in, bounces three times and rolls out.</summary>
[StillToCome]
public partial class Qor651PlayerBattleController : QorEvolvedPlayerBattleController
{
    public string[] tapStartSkillNames = [], tapStartSkillNames_L = [];
    public string[] attackStartSkillNames = [], attackStartSkillNames_L = [];
    public string[] npcTapStartSkillNames = [], npcTapStartSkillNames_L = [];
    public string[] npcAttackStartSkillNames = [], npcAttackStartSkillNames_L = [];
    public float attackSkillWaitTime;
    /// <summary>
    /// Both lists of a pair start empty, so an index valid in one is valid in the other only if
    /// they are filled to equal length.
    /// </summary>
    public string[] attackSkillNames = [], attackSkillNames_L = [];
    public string[] attack2ndSkillNames = [], attack2ndSkillNames_L = [];
    public float attackSkillIntervalWaitTime;
    public float endSkillWaitTime;
    public string endSkillName = "", endSkillName_L = "";
    public string[] shinTapStartSkillNames = [], shinTapStartSkillNames_L = [];
    public string[] shinAttackStartSkillNames = [], shinAttackStartSkillNames_L = [];
    public string[] shinTapSkillNames = [], shinTapSkillNames_L = [];
    public string[] shinAttackSkillNames = [], shinAttackSkillNames_L = [];
    /// <summary>
    /// Starts at 0 with isSkill false.
    /// </summary>
    public int currentSkillIndex;
    public bool isSkill;
    public GiantKillingSystem? giantKillingSystem;
}
