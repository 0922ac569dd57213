namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Trolley: While she strikes she can only be hit where she is seen, however far her body has left her place.</summary>
public partial class QorMimiPlayerBattleController : QorReZeroPlayerBattleContoroller
{
    CapsuleCollider? body;
    Vector3 bodyPlace;

    protected override void StartStep()
    {
        base.StartStep();
        body = FirstCapsule;
        if (body != null)
            bodyPlace = body.Transform.LocalPosition;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (body.Alive() is not { } capsule)
            return;
        if (nowMode.IsStriking())
            capsule.Transform.Position = (GetTargetPoint() - capsule.Center * Transform.LocalScale.Y) with { X = 0 };
        else if (capsule.Transform.LocalPosition != bodyPlace)
            capsule.Transform.LocalPosition = bodyPlace;
    }
}
