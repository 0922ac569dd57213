using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Makes a unit jump to safe ground when its skills end in mid-air or among enemies.</summary>
public class SafeJump : UnitPart
{
    const int Ground = 1 << (int)Layer.Default | 1 << (int)Layer.WallWithoutBullet;

    /// <summary>The cosine of 30°.</summary>
    const float SteepestGround = 0.866f;

    /// <summary>Half of the free space that the unit needs.</summary>
    const float Room = 0.5f;

    const float Knees = 0.3f;

    /// <summary>Height of all units that are not in the party, above their feet.</summary>
    const float UsualHeight = 1;

    /// <summary>The unit stays where it is if there is ground within this depth.</summary>
    public float safeLandDepth = 100;

    /// <summary>Above a foe there is no ground: the unit would stay on its head.</summary>
    public bool leavesHeads;

    /// <summary>Skills of the jump and of the landing.</summary>
    public string safeJumpSkillName = "", safeJumpEndSkillName = "";

    public float safeJumpWait = 0.2f, safeJumpTime = 1, safeJumpHeight = 5;
    public EaseType safeJumpEase = EaseType.easeInOutQuad;

    /// <summary>Search for ground: start from the unit, greatest height, and distance to both sides.</summary>
    public Vector3 landingSearchPos = new(0, 20, 5);
    public float landingSearchHeight = 100;
    public Vector2 landingSearchWidth = new(10, -10);

    /// <summary>The last step of an attack: waits until its blow was seen, and jumps if it has to.</summary>
    /// <param name="isOnFoe">It has come down on somebody, and goes in any case: without another place to where its attack began.</param>
    internal IEnumerator Leave(QorBattleController2 unit, bool isOnFoe = false)
    {
        yield return unit.Attack.WaitBlow();
        if (!isOnFoe && IsSafe(unit))
            yield break;
        if (!Search(unit, out var place))
        {
            if (!isOnFoe)
                yield break;
            place = unit.Attack.Start;
        }
        // Others may act meanwhile.
        unit.Attack.IsAwaited = false;
        unit.GetSkillManager()?.EndSkill();
        unit.goSkill(safeJumpSkillName, true, false);
        yield return unit.Attack.WaitTime(safeJumpWait);
        unit.Attack.Mover.Move(unit.Transform.Position, place, safeJumpTime, safeJumpEase);
        unit.Attack.Mover.Arc(safeJumpHeight, safeJumpTime, safeJumpEase);
        yield return unit.Attack.WaitMove();
        unit.goSkill(safeJumpEndSkillName, true, false);
    }

    /// <summary>Nothing is in the way, and there is ground below.</summary>
    internal bool IsSafe(QorBattleController2 unit)
    {
        var (place, size) = (unit.Transform.Position,
            unit is QorPlayerBattleController2 player && player.CheckPowerUpSweets() ? player.GetPowerUpScale() : 1);
        return QorBattleManager.Instance.Alive()?.ContainsScreen(place) == true
            && !PhysicsWorld.CheckSphere((place + new Vector3(0, HeightOf(unit) * size, 0)) with { X = 0 }, Room * size,
                unit.GetHitLayerMask(false, true, true, true) | 1 << (int)Layer.Default, TriggerHits.Ignore)
            // Whoever stands has his feet a little below the ground.
            && PhysicsWorld.RayCast(place with { X = 0 } + new Vector3(0, Knees, 0), -Vector3.UnitY, out var ground,
                unit.Transform.LocalScale.X * safeLandDepth + Knees, Ground)
            && !(leavesHeads && IsFoeWithin(ground.Distance - Knees));

        bool IsFoeWithin(float depth) => PhysicsWorld.SphereCast(place with { X = 0 } + new Vector3(0, Room * size, 0), Room * size, -Vector3.UnitY,
            out _, depth, unit.GetHitLayerMask(hitFriend: false, hitEnemy: true, hitGimmick: false, includeWeakPoint: false), TriggerHits.Ignore);
    }

    bool Search(QorBattleController2 unit, out Vector3 place)
    {
        place = default;
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return false;
        var from = landingSearchPos;
        // Above the picture there is no need to look even higher.
        if (!battle.ContainsScreen(unit.Transform.Position) && unit.Transform.Position.Y > 0)
            from.Y = 0;
        return battle.CalcLandingPosition(unit.GetSkillManager(), HeightOf(unit), from, landingSearchWidth.X, landingSearchWidth.Y, hitOther: true,
            landingSearchHeight, out place, retry: true, clamp: true, SteepestGround, checkScreenArea: true);
    }

    static float HeightOf(QorBattleController2 unit) => unit is QorPlayerBattleController2 player ? player.colliderHeight : UsualHeight;
}
