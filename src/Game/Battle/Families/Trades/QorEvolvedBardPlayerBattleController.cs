/*
 * Holds the settings and state of a unit that moves through several rows of skills. Each
 * UseSkillNames is one row with a name for each skill level, and currentSkillIndex keeps the
 * unit's place.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Several tunes, one after another.</summary>
[StillToCome]
public partial class QorEvolvedBardPlayerBattleController : QorEvolvedPlayerBattleController
{
    public EvolvedBardSkillChangeMode skillChangeMode;
    public int skillIndexMax = 2;
    public int npcSkillIndexMax = 2;
    public UseSkillNames[] bardAllAttackSkillNames = [];
    public UseSkillNames[] bardAllLeftAttackSkillNames = [];
    public UseSkillNames[] npcBardAllAttackSkillNames = [], npcBardAllLeftAttackSkillNames = [];
    public string[] npcTapSkillNames = [];
    /// <summary>
    /// Five slots that are null until filled, unlike the empty arrays above; check a name before
    /// use.
    /// </summary>
    public string[] specialWeaponLargeTapSkillNames = new string[5];
    public string[] specialWeaponLargeAttackSkillNames = new string[5];

    internal int currentSkillIndex;
    internal GiantKillingSystem? giantKillingSystem;

    public enum EvolvedBardSkillChangeMode
    {
        /// <summary>
        /// Value zero, so skillChangeMode starts with it.
        /// </summary>
        Increment = 0,
    }

    /// <summary>By skill level.</summary>
    public class UseSkillNames
    {
        public string[] skillNames = new string[5];
    }
}
