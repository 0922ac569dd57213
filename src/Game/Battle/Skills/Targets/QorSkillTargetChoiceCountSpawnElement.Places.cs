/*
 * Works out where a child appears, which point it is aimed at and how it is turned. A run calls
 * BeginNodes before its search, and BeginNodesAgain after a new search or when the draws start
 * over. ChoiceNodeIndex then fixes a node for each child while targets are drawn, but FindPlace
 * reads the transforms only when the child is made, so a delayed child uses the places of that
 * moment. FindPlace settles the aim first, then the position and last the rotation, since each can
 * depend on the one before.
 */
namespace Vantoria.Game.Battle.Skills.Targets;

// Position, target and rotation of a child. All of it lies in the battle's plane.
public partial class QorSkillTargetChoiceCountSpawnElement
{
    public SpawnPositionMode m_SpawnPositionMode;

    /// <summary>Fixed offset of the child's place, and the farthest to either side by chance.</summary>
    public SpawnAllOffsetMode m_SpawnOffsetMode;
    public SpawnOffsetPositionData m_SpawnOffsetPositions = new(), m_SpawnRandomOffsetPositions = new();

    /// <summary>Parts of the owner's model.</summary>
    public string[] m_SpawnNodeNames = [];
    public QorIndexSelector m_SpawnNodeSelector = new();
    /// <summary>
    /// With three names, SpawnAssetIndex gives node 0 to a child without a target, node 1 to a
    /// target drawn once and node 2 to one drawn twice or more.
    /// </summary>
    public SpawnNodeCountMode m_SpawnNodeCountMode;

    /// <summary>The nearest weak point, where there is one.</summary>
    public bool isWeakPoint;

    /// <summary>Enemies whose weak points are no targets.</summary>
    public List<int> m_InvalidWeakPointEnemyIDList = [];

    /// <summary>The same for the child's target.</summary>
    public SpawnAllOffsetMode m_SpawnTargetOffsetMode;
    public SpawnOffsetPositionData m_SpawnTargetOffsetPositions = new(), m_SpawnTargetRandomOffsetPositions = new();

    /// <summary>Where a child without a target is aimed, seen from the element.</summary>
    public SpawnAllOffsetMode m_SpawnTargetSukaOffsetMode;
    public Vector3 m_SpawnTargetSukaOffsetPosition;

    public SpawnDirectionMode m_SpawnDirectionMode = SpawnDirectionMode.LookTarget;

    /// <summary>Index of the node in use, kept for the whole run.</summary>
    int m_SpawnNodeIndex;

    public enum SpawnPositionMode
    {
        SkillCenter = 0,
        SearchCenter = 1,
        Target = 2,
        /// <summary>
        /// Without a living owner, this mode and the next two fall back to the element's place and
        /// leave no origin to trace.
        /// </summary>
        ParentCharacterCenter = 3,
        ParentCharacterTargetPoint = 4,
        Node = 5,
    }

    /// <summary>The object that rotates an offset; horizontal modes only look left or right.</summary>
    public enum SpawnAllOffsetMode
    {
        /// <summary>
        /// No fixed offset at all, even where positions are set; the random one still applies.
        /// </summary>
        None = 0,
        SkillDirection = 1,
        SkillDirectionHorizontal = 2,
        TargetDirection = 3,
        TargetDirectionHorizontal = 4,
        ParentCharacterDirection = 5,
        ParentCharacterDirectionHorizontal = 6,
        NodeDirection = 7,
        NodeDirectionHorizontal = 8,
    }

    /// <summary>Rule for advancing to the next node of the model.</summary>
    public enum SpawnNodeCountMode
    {
        RunCount = 0,
        SpawnCount = 1,
        SpawnCountInitializeEveryRechoice = 2,

        /// <summary>Selects the node by how often the target was drawn.</summary>
        SpawnAssetIndex = 3,
    }

    public enum SpawnDirectionMode
    {
        SkillDirection = 0,
        SkillDirectionHorizontal = 1,
        LookTarget = 2,
        LookTargetHorizontal = 3,
        TargetDirection = 4,
        TargetDirectionHorizontal = 5,
        ParentCharacterDirection = 6,
        ParentCharacterDirectionHorizontal = 7,
        NodeDirection = 8,
        NodeDirectionHorizontal = 9,
    }

    /// <summary>
    /// Has to run before Search, because a finished search changes the answer of
    /// CheckCompleteSearch. While that is false, such as after Recycle, the node selector starts
    /// over; later runs go on from where it stopped.
    /// </summary>
    void BeginNodes()
    {
        if (m_SpawnPositionMode != SpawnPositionMode.Node)
            return;
        if (!m_SkillTargetSelector.CheckCompleteSearch())
            m_SpawnNodeSelector.Init(m_SpawnNodeNames.Length);
        if (m_SpawnNodeCountMode == SpawnNodeCountMode.RunCount)
            m_SpawnNodeIndex = m_SpawnNodeSelector.ChoiceIndex();
    }

    void BeginNodesAgain()
    {
        if (m_SpawnPositionMode == SpawnPositionMode.Node && m_SpawnNodeCountMode == SpawnNodeCountMode.SpawnCountInitializeEveryRechoice)
            m_SpawnNodeSelector.Init(m_SpawnNodeNames.Length);
    }

    /// <param name="count">Number of times that this target was drawn; 0 without a target.</param>
    int ChoiceNodeIndex(int count) => m_SpawnPositionMode != SpawnPositionMode.Node ? 0 : m_SpawnNodeCountMode switch
    {
        SpawnNodeCountMode.RunCount => m_SpawnNodeIndex,
        SpawnNodeCountMode.SpawnAssetIndex => Math.Min(count, Math.Max(m_SpawnNodeNames.Length - 1, 0)),
        _ => m_SpawnNodeSelector.ChoiceIndex(),
    };

    /// <summary>
    /// A target that is gone by the time of a delayed spawn comes in as null: its child keeps the
    /// asset drawn for it, but is placed and aimed like one without a target.
    /// </summary>
    Place FindPlace(QorBattleController2? target, int nodeIndex)
    {
        var center = Transform.Position;
        var owner = parentBattleController.Alive();
        // Null for an index beyond the names, a missing owner or a node that isn't found; in Node
        // mode the child then starts at the element.
        var node = m_SpawnPositionMode == SpawnPositionMode.Node && m_SpawnNodeNames.ElementAtOrDefault(nodeIndex) is { } name
            ? owner.Alive()?.myAvatar.Alive()?.GetNode(name) : null;

        var (aim, targetNode) = AimAt(target);
        aim += GetOffset(m_SpawnTargetOffsetMode, m_SpawnTargetOffsetPositions.SelectPosition(target), target, node)
            + GetRandomOffset(m_SpawnTargetRandomOffsetPositions.SelectPosition(target));
        if (target == null)
            aim += GetOffset(m_SpawnTargetSukaOffsetMode, m_SpawnTargetSukaOffsetPosition, null, node);

        var (position, origin) = m_SpawnPositionMode switch
        {
            SpawnPositionMode.SkillCenter => (center, Transform),
            SpawnPositionMode.SearchCenter => (SearchCenter, Transform),
            SpawnPositionMode.Target => (aim, targetNode),
            SpawnPositionMode.ParentCharacterCenter when owner != null => (owner.Transform.Position, owner.Transform),
            SpawnPositionMode.ParentCharacterTargetPoint when owner != null => (owner.GetTargetPoint(), owner.GetTargetTransform()),
            _ when node != null => (node.Position, node),
            _ => (center, null),
        };
        position += GetOffset(m_SpawnOffsetMode, m_SpawnOffsetPositions.SelectPosition(target), target, node)
            + GetRandomOffset(m_SpawnRandomOffsetPositions.SelectPosition(target));
        (position.X, aim.X) = (0, 0);
        // X is cleared before the subtraction, so that a target or node beside the plane doesn't
        // turn the child out of it.
        return new(position, TurnTo(aim - position, target, node), origin, aim, targetNode);
    }

    (Vector3 Aim, Transform? Node) AimAt(QorBattleController2? target)
    {
        if (target == null)
            return (Transform.Position, null);
        // The list holds back enemies only; other kinds of targets keep their weak points. The
        // nearest one is measured from the element, not from the child's place.
        if (isWeakPoint && !(target is QorEnemyBattleController2 enemy && m_InvalidWeakPointEnemyIDList.Contains(enemy.popEnemyID))
            && target.GetAvatar().Alive()?.GetNearWeakPoint(Transform.Position) is { } weak)
        {
            return (weak.GetPosition(), weak.Transform);
        }
        return (target.GetTargetPoint(), target.GetTargetTransform());
    }

    Quaternion TurnTo(Vector3 way, QorBattleController2? target, Transform? node)
    {
        var own = Transform.Rotation;
        // Aim and position coincide in Target mode without a further offset. A way of zero length
        // has no direction, so the element's rotation is used, as it is when the target, owner or
        // node is missing.
        var rotation = m_SpawnDirectionMode switch
        {
            SpawnDirectionMode.LookTarget or SpawnDirectionMode.LookTargetHorizontal => way.LengthSquared() > 1e-10f ? Maths.Look(way) : own,
            SpawnDirectionMode.TargetDirection or SpawnDirectionMode.TargetDirectionHorizontal => target.Alive()?.Transform.Rotation ?? own,
            SpawnDirectionMode.ParentCharacterDirection or SpawnDirectionMode.ParentCharacterDirectionHorizontal =>
                parentBattleController.Alive()?.Transform.Rotation ?? own,
            SpawnDirectionMode.NodeDirection or SpawnDirectionMode.NodeDirectionHorizontal => node.Alive()?.Rotation ?? own,
            _ => own,
        };
        // Each direction is followed by its horizontal one.
        if ((int)m_SpawnDirectionMode % 2 == 0)
            return rotation;
        // Only the sign of the forward Z is kept: a way of (0, 5, -3) becomes a half turn to the
        // left, and a Z of exactly 0 counts as right.
        return Vector3.Transform(Vector3.UnitZ, rotation).Z >= 0 ? Quaternion.Identity : Maths.AngleAxis(180, Vector3.UnitY);
    }

    Vector3 GetOffset(SpawnAllOffsetMode mode, Vector3 offset, QorBattleController2? target, Transform? node)
    {
        var turned = mode switch
        {
            SpawnAllOffsetMode.SkillDirection or SpawnAllOffsetMode.SkillDirectionHorizontal => Transform,
            SpawnAllOffsetMode.TargetDirection or SpawnAllOffsetMode.TargetDirectionHorizontal => target.Alive()?.Transform,
            SpawnAllOffsetMode.ParentCharacterDirection or SpawnAllOffsetMode.ParentCharacterDirectionHorizontal =>
                parentBattleController.Alive()?.Transform,
            SpawnAllOffsetMode.NodeDirection or SpawnAllOffsetMode.NodeDirectionHorizontal => node,
            _ => null,
        };
        if (turned == null)
            return Vector3.Zero;
        // None shifts the numbers, so here odd modes are full directions and even ones horizontal,
        // the reverse of TurnTo. In a horizontal mode, (0, 1, 2) at scale 2 becomes (0, 2, -4) for
        // an object that faces left.
        return (int)mode % 2 == 1 ? turned.DirectionToWorld(offset * Scale) : Mirrored(offset, turned.Forward.Z >= 0);
    }

    Vector3 Mirrored(Vector3 offset, bool isRight) => (isRight ? offset : offset with { Z = -offset.Z }) * Scale;

    /// <summary>
    /// Unlike a fixed offset it is neither scaled nor turned, and an X in the reach is ignored.
    /// </summary>
    static Vector3 GetRandomOffset(Vector3 reach) => reach == Vector3.Zero ? reach
        : new(0, Rand.Range(-reach.Y, reach.Y), Rand.Range(-reach.Z, reach.Z));

    /// <summary>
    /// Origin is what a traced shot stays with, null where the place belongs to no object. Aim
    /// includes the target offsets; TargetNode is the bare transform without them.
    /// </summary>
    readonly record struct Place(Vector3 Position, Quaternion Rotation, Transform? Origin, Vector3 Aim, Transform? TargetNode);

    /// <summary>An offset, or one for each size of target.</summary>
    public record SpawnOffsetPositionData
    {
        public Vector3[] positions = [Vector3.Zero];
        public OffsetPositionSelectMode selectMode;

        /// <summary>Largest model for each of <see cref="positions"/>; without them there is one for small, middle and large ones.</summary>
        public float[] customModelSizes = [];

        public enum OffsetPositionSelectMode
        {
            None = 0,
            ModelSizeSML = 1,
        }

        public Vector3 SelectPosition(QorBattleController2? target)
        {
            if (positions.Length == 0 || (selectMode == OffsetPositionSelectMode.ModelSizeSML && target == null))
                return Vector3.Zero;
            if (selectMode == OffsetPositionSelectMode.None)
                return positions[0];
            // Only ModelSizeSML comes this far, and only with a target, so it can't be null. A
            // target without an avatar counts as size 1.
            var size = target!.GetAvatar().Alive()?.GetModelSize() ?? 1;
            // The number of limits below the size is the index: limits 1 and 2 give 0 for size 1,
            // 1 for size 1.5 and 2 for size 3, cut to the last position. Without limits, a size
            // type that has no position gives zero.
            return customModelSizes.Length > 0 ? positions[Math.Min(customModelSizes.Count(limit => limit < size), positions.Length - 1)]
                : positions.ElementAtOrDefault(target.GetModelSizeType());
        }
    }
}
