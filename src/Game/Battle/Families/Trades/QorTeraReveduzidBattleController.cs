/*
 * Declares the settings and running state of a player unit that turns a part of itself to strike,
 * on top of what its flight base class brings. Public fields carry starting values for the swing,
 * its effects and the counter; internal ones begin unset.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Swings a part of itself in the colour that the foe likes least.</summary>
[StillToCome]
public partial class QorTeraReveduzidBattleController : QorZedureFlightPlayerBattleController
{
    public string attackNodeName = "";
    public string HexagonNodeName = "";
    public bool useTargetPoint = true;
    public float attackRotationAngle = 60;
    public float attackRotationTime = 0.5f;
    public float attackNodeRotationStartWait = 0.7f;
    public float attackRotationOffsetAngle = 180;
    public Vector2 offsetPositionHPGUI;
    public float scaleUpRate = 1;
    public string normalAttackEffectName = "";
    public string powerUpAttackEffectName = "";
    public AttributeType baseAttackAttribute;
    /// <summary>
    /// Four sets of skill names, goo, choki, par and none, each with a left twin, and the same
    /// again for counters. They start empty, not null: a loop over them does nothing, but an index
    /// needs a length check or ElementAtOrDefault.
    /// </summary>
    public string[] gooAttackSkillNames = [], chokiAttackSkillNames = [], parAttackSkillNames = [], noneAttackSkillNames = [];
    public string[] leftGooAttackSkillNames = [], leftChokiAttackSkillNames = [], leftParAttackSkillNames = [], leftNoneAttackSkillNames = [];
    public string[] gooCounterSkillNames = [], chokiCounterSkillnames = [], parCounterSkillNames = [], noneCounterSkillNames = [];
    public string[] leftGooCunterSkillNames = [], leftChokiCounterSkillNames = [], leftParCounterSkillNames = [], leftNoneCounterSkillNames = [];
    public bool isCounterAttackLookEnemy = true;
    public float counterStartWaitTime = 0.1f;
    public bool m_OnlyStandbyMode = true;
    public List<BuffType> m_CannotUseCounterByBuffTypes = [];
    public float m_CounterRate = 100;
    public List<QorBattleHpGUI.RareType> m_CannotUseCounterByRareTypes = [];
    public List<UnitType> m_TargetUnitTypes = [];

    /// <summary>
    /// Null until something assigns them, so check before use. hexagonInitPosition starts at zero,
    /// which does not tell whether a position was stored.
    /// </summary>
    internal SceneObject? attackNode;
    internal Transform? hexagonTransform, hexagonParentTransform;
    internal Vector3 hexagonInitPosition;
    internal bool isHexagonTransformMoved;
    internal bool m_IgnoreSweetsShield;
    internal int currentTargetId;
    internal bool isPartsAttackRotation;
    internal bool isWaitStartCounterAttack;
}
