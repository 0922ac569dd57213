namespace Vantoria.Game.Battle.Units.Princess;

// It hovers behind its master's shoulder, wherever the master is thrown.
public partial class QorPetBattleController
{
    /// <summary>Share of the way to its place that it flies in each frame.</summary>
    const float FlightShare = 0.05f;

    /// <summary>From the master; behind means behind the way in which the master looks.</summary>
    public Vector3 offsetStandPos = new(0, 1, -2), offsetWinPos = new(0, 3, 0);

    /// <summary>So near to its place it rests.</summary>
    public float standDistance = 0.25f;

    internal bool dontFollow;

    QorPlayerBattleController2? Master => GetParentBattleController() as QorPlayerBattleController2;

    /// <summary>Where it belongs now.</summary>
    public Vector3 GetStandPosition()
    {
        if (Master is not { } master)
            return Transform.Position;
        var offset = master.nowMode == CharaMode.Win ? offsetWinPos : offsetStandPos;
        return master.Transform.Position + (master.CheckRightDirection() ? offset : offset with { Z = -offset.Z });
    }

    public void UpdatePosition(Vector3 newPos) => Transform.Position = newPos;

    protected override void CreationStep()
    {
        base.CreationStep();
        disableOutCheck = true;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        // Nothing slows it, and it never leaves the battle.
        (isSpeedLimit, disableOutCheck) = (false, true);
        if (!dontFollow && !IsInHitStop())
            FollowMaster();
    }

    void FollowMaster()
    {
        if (Master is not { } master || !IsRunning() || nowMode == CharaMode.SecondSkill)
            return;
        var place = GetStandPosition();
        if (((place - Transform.Position) with { X = 0 }).Length() <= standDistance)
            SetDir(master.Transform.Forward);
        else
            UpdatePosition(Maths.Lerp(Transform.Position, place, FlightShare) with { X = offsetStandPos.X });
    }
}
