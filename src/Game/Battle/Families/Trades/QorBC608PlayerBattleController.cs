/*
 * Holds the settings and running state of a unit that dashes to a target, strikes and may counter
 * blows. Public fields are the settings, internal ones the state of this one unit. Skill names
 * from its own weapon come first, through the choice inherited from
 * QorEvolvedPlayerBattleController.
 */
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Slides into the crowd and answers blows.</summary>
[StillToCome]
public partial class QorBC608PlayerBattleController : QorEvolvedPlayerBattleController
{
    public string startAttackSkill = "";
    public float startAttackMoveTime = 0.5f;
    public float moveEndWaitTime = 0.1f;
    /// <summary>
    /// Starts as SML, because that member has the value zero; renumbering the enum would change
    /// this default.
    /// </summary>
    public MoveOffsetType offsetType;
    public float offsetLength = 5;
    public EaseType attackMoveEaseType = EaseType.easeInSine;
    /// <summary>
    /// Each entry keeps a model size and its offset together, so the two cannot fall out of step.
    /// </summary>
    public AttackMoveParam[] customModelSizes = [];
    public string endAttackSkill = "";
    public bool disableGravity = true;
    public string[] npcTapSkillNames = [];
    public string[] npcNormalSkillNames = [];
    public bool m_OnlyStandbyMode = true;
    public List<BuffType> m_CannotUseCounterByBuffTypes = [];
    public float m_CounterRate = 100;
    public List<QorBattleHpGUI.RareType> m_CounterByRareTypes = [];
    public List<UnitType> m_TargetUnitTypes = [];
    public string[] playerCounterSkillNames = [];
    public string[] npcCounterSkillNames = [];
    public QorITweenSystem m_ITweenSystem = new();

    internal bool adjustAsPowerUpScale;
    internal bool m_IgnoreSweetsShield;
    internal bool waitSkillInterval;
    internal int counterTargetId;
    internal GiantKillingSystem? giantKillingSystem;

    /// <summary>Where a dash ends beside its target.</summary>
    public enum MoveOffsetType
    {
        SML = 0,
        Custom = 1,
    }

    public class AttackMoveParam
    {
        /// <summary>Of the target's model.</summary>
        public float size;

        public Vector3 offset;
    }
}
