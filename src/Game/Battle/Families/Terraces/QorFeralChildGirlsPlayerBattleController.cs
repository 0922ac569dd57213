/*
 * Moves the first collider of the model to the target point while the unit strikes, and back to
 * its place on the body otherwise.
 */
namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Bur: Clings to the place where it lands. Its colliders follow the model.</summary>
public class QorFeralChildGirlsPlayerBattleController : QorGirlsPlayerBattleController
{
    Transform? bodyColliderTransform;
    Vector3 colliderBasePosition;

    public override void NortifyLoaded()
    {
        base.NortifyLoaded();
        bodyColliderTransform = GetAvatar()?.myColliders.FirstOrDefault(body => body != null)?.Transform;
        // Kept from loading, because FrameStep overwrites the position later and needs this one to
        // return to.
        colliderBasePosition = bodyColliderTransform.Alive()?.LocalPosition ?? Vector3.Zero;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (bodyColliderTransform == null)
            return;
        // World position with X forced to 0, so a target at X 3 puts it at 0.
        if (nowMode.IsStriking())
            bodyColliderTransform.Position = GetTargetPoint() with { X = 0 };
        else
            bodyColliderTransform.LocalPosition = colliderBasePosition;
    }
}
