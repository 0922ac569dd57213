using System.Collections;

namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Steeple Ringing: Rings, is over the middle of all foes, and strikes from there. The light in it goes out when it falls.</summary>
public partial class QorEvaAwaked1stPlayerBattleController : QorEvaPlayerBattleController
{
    /// <summary>Landing after her skill.</summary>
    public SafeJump Home = new();

    QorEvaAwaked1stPlayerBodyData? Place => GetAvatar()?.GetAvatarBody().Alive()?.Object.Get<QorEvaAwaked1stPlayerBodyData>().Alive();

    public override void SetOutMode(bool deadHeart)
    {
        base.SetOutMode(deadHeart);
        StopSkill();
    }

    protected override IEnumerator Strike(int index, bool isTap)
    {
        if (isTap && Place?.EnableInitializeRigidbodyStartTapSkill == true)
            Attack.StandStill();
        yield return CutIn(isTap);
        yield return Attack.WaitTime(Place?.WaitTimeStartMoveToPosition ?? 0);
        Attack.LeavePlane(takeGravity: true, takeCollider: true);
        Transform.Position = GetMoveToPosition();
        GoUsualSkill(index, isTap);
        yield return Home.Leave(this);
    }

    Vector3 GetMoveToPosition()
    {
        if (Battle is not { } battle || battle.CheckAliveEnemyCount() == 0)
            return Transform.Position;
        battle.calcAllEnemyBoundingBox();
        var place = (battle.allEnemyBounds.Center + (Place?.MoveToOffsetPosition ?? Vector3.Zero)) with { X = 0 };
        if (Place?.UpperLimitHeight is > 0 and var highest)
            place.Y = MathF.Min(place.Y, (battle.princessUnit.Alive()?.Transform.Position.Y ?? 0) + highest);
        // From a board above them she would not come down.
        var middle = battle.allEnemyBounds.Center with { X = 0 };
        if (PhysicsWorld.RayCast(middle, Vector3.UnitY, out var board, place.Y + colliderHeight - middle.Y, 1 << (int)Layer.Default))
            place.Y = board.Point.Y - colliderHeight;
        return place;
    }
}
