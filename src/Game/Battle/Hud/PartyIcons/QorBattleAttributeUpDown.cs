/*
 * Lights one of the marks beside an enemy while the player pulls a unit. Init ties the mark to its
 * target and must run first, since FrameStep does nothing until isReady is set. From then on each
 * frame asks RelationOf for the outcome and hands it to Show, which switches the objects in
 * relationObjects. The static methods hold the plain three-way rule that RelationOf falls back on.
 */
namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>Shows beside an enemy how the aimed unit's attribute fares against it.</summary>
public partial class QorBattleAttributeUpDown : Component
{
    /// <summary>Marks, indexed by <see cref="RelationType"/>.</summary>
    public SceneObject?[] relationObjects = [];

    /// <summary>
    /// Both are copied from the target once in Init, whereas RelationOf reads the shooter's
    /// attributes afresh at each call.
    /// </summary>
    AttributeType myAttribute;
    int myNewAttribute;
    QorBattleController2? targetBC;
    bool isReady;

    public enum RelationType
    {
        /// <summary>
        /// Matches no index in relationObjects, so Show turns all marks off.
        /// </summary>
        None = -1,
        Up = 0,
        Down = 1,
        Equal = 2,
        Multi = 3,
    }

    protected override void FrameStep()
    {
        if (!isReady)
            return;
        // Without a battle, a unit in Pull mode or a living target the result is None, which hides
        // the mark again as soon as the pull ends.
        Show(QorBattleManager.Instance.Alive() is { } battle && battle.nowShotPlayer.Alive() is { nowMode: CharaMode.Pull } shooter
            && targetBC.Alive() is { } target ? RelationOf(battle, shooter, target) : RelationType.None);
    }

    /// <summary>Initialises the mark; only enemies have one.</summary>
    public void Init(QorBattleController2? target, Vector3 viewPos)
    {
        if (target == null)
            return;
        targetBC = target;
        isReady = target.myUnitType == UnitType.Enemy;
        Object.SetActive(isReady);
        if (!isReady)
            return;
        Transform.LocalPosition = viewPos;
        (myAttribute, myNewAttribute) = (target.attributeType, target.GetAtkNewAttribute());
        Show(RelationType.None);
    }

    public void Show(RelationType relation)
    {
        for (var i = 0; i < relationObjects.Length; i++)
            relationObjects[i].Alive()?.SetActive(i == (int)relation);
    }

    /// <summary>The attribute that this one beats.</summary>
    public static AttributeType GetGoodAttribute(AttributeType attribute) => attribute switch
    {
        AttributeType.Goo => AttributeType.Choki,
        AttributeType.Choki => AttributeType.Par,
        AttributeType.Par => AttributeType.Goo,
        _ => AttributeType.None,
    };

    public static AttributeType GetBadAttribute(AttributeType attribute) => attribute switch
    {
        AttributeType.Goo => AttributeType.Par,
        AttributeType.Choki => AttributeType.Goo,
        AttributeType.Par => AttributeType.Choki,
        _ => AttributeType.None,
    };

    /// <summary>
    /// Goo against Choki gives Up, because Goo beats Choki; Goo against Par gives Down. Multi is
    /// tested first and so wins even against a target without attribute.
    /// </summary>
    public static RelationType GetRelationType(AttributeType shot, AttributeType target) =>
        shot == AttributeType.Multi ? RelationType.Multi
        : shot == target || target == AttributeType.None ? RelationType.Equal
        : target == GetGoodAttribute(shot) ? RelationType.Up
        : target == GetBadAttribute(shot) ? RelationType.Down
        : RelationType.None;

    /// <summary>
    /// The first rule that applies decides, so the order matters: special units and breaks come
    /// before the general comparison. A target with both breaks, for example, gives Up to a shooter
    /// whose new attribute is 0, although the second break alone would give Equal.
    /// </summary>
    internal RelationType RelationOf(QorBattleManager battle, QorPlayerBattleController2 shooter, QorBattleController2 target)
    {
        var own = shooter.GetAtkNewAttribute();
        if (shooter.StrikesAllColoursAlike && !battle.IsNewAttributeBattle())
            return RelationType.Equal;
        if (target.GetBuff(BuffType.AttributeBreak) != null && own == 0)
            return RelationType.Up;
        if (target.GetBuff(BuffType.NewAttributeBreak) != null)
            return own != 0 ? RelationType.Up : RelationType.Equal;
        if (shooter.IsChangeTargetAttributeUpDown(target, out var relation))
            return relation;
        if (battle.IsNewAttributeBattle())
        {
            var rules = QorGenericFunction.Instance;
            return rules.IsGoodNewAttributeTypeAtk(own, myNewAttribute) ? RelationType.Up
                : rules.IsGoodNewAttributeTypeAtk(myNewAttribute, own) ? RelationType.Down
                : own == myNewAttribute ? RelationType.Equal : RelationType.None;
        }
        // A new attribute against an enemy without one counts as even here; otherwise the
        // three-way rule compares the older attributes.
        return own != 0 && myNewAttribute == 0 ? RelationType.Equal : GetRelationType(shooter.attributeType, myAttribute);
    }
}
