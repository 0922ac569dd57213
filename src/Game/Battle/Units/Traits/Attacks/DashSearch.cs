using RareType = Vantoria.Game.Battle.Hud.Life.QorBattleHpGUI.RareType;

namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Selects the target of a dash, the point to aim at, and the distance from it at which the dash ends.</summary>
public class DashSearch
{
    public QorSearchTargetTriangle2 m_SearchTargetTriangle = new();

    /// <summary>Order of the targets; also decides between weak points.</summary>
    public QorSearchTargetTriangle.TargetSelectMode m_TargetSelectMode;

    /// <summary>Index in the list of found targets; the last one when there are fewer.</summary>
    public int m_TargetSelectNumber;

    /// <summary>These kinds come first, if any is there.</summary>
    public PriorityMode m_TargetPriorityMode;
    public List<RareType> m_TargetRareType = [];

    public bool m_AimWeakPoint;

    /// <summary>Compares weak points by their distance along the stage only.</summary>
    public bool m_IsHorizontalWeakSearch;

    /// <summary>Offset from the target, by its size: z is beyond it.</summary>
    public List<Vector3> m_Offset = [];

    /// <summary>Sizes of targets from which the next offset counts. Empty: small, middle and large.</summary>
    public float[] m_CustomModelSizes = [];

    public enum PriorityMode
    {
        None = 0,
        RareType = 1,
    }

    /// <summary>Id of the target; 0 when there is none.</summary>
    /// <param name="been">Targets that this attack has struck: all others precede them, also those behind the unit.</param>
    internal int GetTargetID(QorPlayerBattleController2 unit, List<int> been)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return 0;
        var stage = battle.GetBoundsStageOut();
        var found = m_SearchTargetTriangle.Search(unit, m_TargetSelectMode)
            .FindAll(hit => stage == null || !battle.CheckStageOut(stage, hit.BattleController.GetTargetPoint()));
        if (m_TargetPriorityMode == PriorityMode.RareType
            && found.FindAll(hit => m_TargetRareType.Contains((RareType)hit.BattleController.rare)) is { Count: > 0 } preferred)
            found = preferred;
        return found.Count == 0 ? 0 : found.OrderBy(hit => been.LastIndexOf(hit.BattleController.GetID()))
            .ThenBy(hit => !IsAhead(unit, hit.BattleController.GetTargetPoint()))
            .ElementAt(Math.Clamp(m_TargetSelectNumber, 0, found.Count - 1)).BattleController.GetID();
    }

    /// <summary>Node that a skill follows, and its position.</summary>
    /// <param name="hidingKinds">Kinds of enemies that are aimed at by their centre instead of a weak point.</param>
    internal (Transform Node, Vector3 Point) Aim(QorPlayerBattleController2 unit, QorBattleController2 target, ICollection<int> hidingKinds) =>
        m_AimWeakPoint && target is QorEnemyBattleController2 enemy && !hidingKinds.Contains(enemy.popEnemyID)
            && BestWeakPoint(unit, target) is { } weak
            ? (weak.Transform, weak.GetPosition()) : (target.GetTargetTransform(), target.GetTargetPoint());

    internal Vector3 GetOffset(QorBattleController2 target)
    {
        if (m_Offset.Count == 0)
            return Vector3.Zero;
        if (m_CustomModelSizes.Length == 0)
            return m_Offset.ElementAtOrDefault(target.GetModelSizeType());
        var size = target.GetAvatar()?.GetModelSize() ?? 1;
        return m_Offset[Math.Min(m_CustomModelSizes.Count(from => size > from), m_Offset.Count - 1)];
    }

    internal static bool IsAhead(QorBattleController2 unit, Vector3 point) => Ahead(unit, point) >= 0;

    static float Ahead(QorBattleController2 unit, Vector3 point) => (point.Z - unit.Transform.Position.Z) * (unit.Transform.Forward.Z >= 0 ? 1 : -1);

    /// <summary>Weak points with higher damage are preferred.</summary>
    QorAvatarWeakPoint? BestWeakPoint(QorBattleController2 unit, QorBattleController2 target)
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return null;
        var stage = battle.GetBoundsStageOut();
        var side = m_TargetSelectMode == QorSearchTargetTriangle.TargetSelectMode.FarToNear ? -1 : 1;
        return (target.GetAvatar()?.GetWeakPointList() ?? [])
            .Where(point => point != null && IsAhead(unit, point.GetPosition())
                && (stage == null || !battle.CheckStageOut(stage, point.GetPosition())))
            .MinBy(point => (point.pointType != PointType.WeakDamagePoint, side * Far(point.GetPosition())));

        float Far(Vector3 point) => m_IsHorizontalWeakSearch ? Ahead(unit, point) : (point - unit.Transform.Position with { X = point.X }).Length();
    }
}
