/*
 * Declares the skill names, waits and running state that this unit adds to
 * QorEvolvedPlayerBattleController. First strikes and later strikes have separate lists, split
 * again by tap or attack and by npc.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Three verses, each at the next foe, then a refrain.</summary>
[StillToCome]
public partial class Qor615PlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>
    /// The lists start empty, not null: a loop over them does nothing, but a plain index throws.
    /// </summary>
    public string[] tapFirstStrikeSkillNames = [];
    public string[] attackFirstStrikeSkillNames = [];
    public string[] npcTapFirstStrikeSkillNames = [];
    public string[] npcAttackFirstStrikeSkillNames = [];
    public string[] tapStrikeSkillNames = [];
    public string[] attackStrikeSkillNames = [];
    public string[] npcTapStrikeSkillNames = [];
    public string[] npcAttackStrikeSkillNames = [];
    public float strikeSkillWaitTime;
    public float safeJumpSkillWaitTime;
    public string safeJumpSkillName = "";
    /// <summary>
    /// The shin lists have no npc or first-strike counterparts.
    /// </summary>
    public string[] shinTapStrikeSkillNames = [];
    public string[] shinAttackStrikeSkillNames = [];
    public float shinSafeJumpSkillWaitTime;
    public string shinSafeJumpSkillName = "";
    public List<QorBattleController2> skillTargetList = [];

    internal int currentSkillIndex;
    /// <summary>
    /// Null until assigned, so readers must check it.
    /// </summary>
    internal GiantKillingSystem? giantKillingSystem;
    internal int lastTargetID;
}
