using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Brings a unit back down after its attack: in an arc, onto solid ground, facing its enemies.</summary>
public class ArcLanding : UnitPart
{
    /// <summary>The cosine of 30°.</summary>
    const float SteepestGround = 0.866f;

    const float TurnTime = 0.3f;

    public string landingSkillName = "";

    /// <summary>Search for ground: start from the unit, distance from there to both sides, and depth.</summary>
    public Vector3 landingSearchPos;
    public Vector2 landingSearchWidth;
    public float landingSearchHeight;

    public float landingMoveTime;
    public EaseType landingMoveEaseType;

    /// <summary>Height of the arc, and its increase for each unit of height that the unit comes down.</summary>
    public float landingHeight = 2, landingAddHeightBy1m = 0.333f;
    public float landingHeightTime;

    /// <param name="home">Position before the attack. Enemies land there; a companion lands as near to it as its search reaches.</param>
    /// <param name="lift">Additional height at which the search begins.</param>
    /// <returns>False without ground; the unit comes down nevertheless.</returns>
    internal bool Begin(QorBattleController2 unit, Vector3 home, float lift = 0)
    {
        var (from, place) = (unit.Transform.Position, home);
        // The search begins behind its back.
        unit.FixedTargetLeftRightTransform(2 * from - home);
        var isFound = unit is not QorPlayerBattleController2 player || Search(player, lift, out place);
        var height = landingHeight + landingAddHeightBy1m * MathF.Max(from.Y - place.Y, 0);
        unit.Attack.Mover.Move(from, place, landingMoveTime, landingMoveEaseType);
        unit.Attack.Mover.SineArc((unit.GetSkillManager()?.skillScaleSize ?? 1) * height, landingHeightTime);
        unit.Attack.Mover.Turn(unit.Transform.Rotation, Maths.Look(place.Z >= from.Z ? -Vector3.UnitZ : Vector3.UnitZ),
            TurnTime, EaseType.easeOutQuad);
        return isFound;
    }

    bool Search(QorPlayerBattleController2 unit, float lift, out Vector3 place)
    {
        place = unit.Transform.Position;
        if (unit.GetSkillManager() is not { } skills || QorBattleManager.Instance.Alive() is not { } battle)
            return false;
        var isFound = battle.CalcLandingPosition(skills, unit.colliderHeight, landingSearchPos + new Vector3(0, lift, 0), landingSearchWidth.X,
            landingSearchWidth.Y, hitOther: true, landingSearchHeight, out place, retry: true, clamp: false, SteepestGround, checkScreenArea: true);
        if (isFound)
            place.Y -= skills.GetModelScale() * (unit.colliderHeight - unit.OriginHeight);
        return isFound;
    }
}
