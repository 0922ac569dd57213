using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>How a puppet gets down from wherever its act has taken it: in an arc, onto ground that carries it, looking back at the foes.</summary>
public class PuppetLanding
{
    /// <summary>The cosine of 30°.</summary>
    const float SteepestGround = 0.866f;

    const float TurnTime = 0.3f;

    public string landingSkillName = "";

    /// <summary>Where it begins to look for ground, how far from there to both sides, and how deep.</summary>
    public Vector3 landingSearchPos = new(0, 5, -7);
    public Vector2 landingSearchWidth = new(-7, 3);
    public float landingSearchHeight = 20;

    public float landingMoveTime = 0.5f;
    public EaseType landingMoveEaseType;

    /// <summary>Of the arc, and how much higher it is for each unit that the puppet comes down.</summary>
    public float landingHeight = 2, landingAddHeightBy1m = 0.333f;
    public float landingHeightTime = 0.5f;

    /// <param name="lift">By which the search begins higher.</param>
    /// <returns>False when there is no ground; it comes down all the same.</returns>
    internal bool Begin(QorVadiroPlayerBattleController puppet, float lift)
    {
        if (puppet.GetSkillManager() is not { } skills || QorBattleManager.Instance.Alive() is not { } battle)
            return false;
        var from = puppet.Transform.Position;
        var isFound = battle.CalcLandingPosition(skills, puppet.colliderHeight, landingSearchPos + new Vector3(0, lift, 0), landingSearchWidth.X,
            landingSearchWidth.Y, hitOther: true, landingSearchHeight, out var place, retry: true, clamp: false, SteepestGround, checkScreenArea: true);
        if (isFound)
            place.Y -= skills.GetModelScale() * (puppet.colliderHeight - puppet.OriginHeight);
        var height = landingHeight + landingAddHeightBy1m * MathF.Max(from.Y - place.Y, 0);
        puppet.startMoveWithHeight(from, place, landingMoveTime, landingMoveEaseType, skills.skillScaleSize * height, landingHeightTime);
        puppet.startRotation(puppet.Transform, place.Z >= from.Z ? -Vector3.UnitZ : Vector3.UnitZ, TurnTime, EaseType.easeOutQuad);
        return isFound;
    }
}
