namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Comes out from under the party's ground when it celebrates, and bears those for whom that is too short.</summary>
public sealed class Gangway : Component
{
    /// <summary>Units per second.</summary>
    const float Speed = 6;

    /// <summary>Way from where it is hidden to where it lies.</summary>
    public float length;

    float hidden;

    protected override void CreationStep()
    {
        base.CreationStep();
        hidden = Transform.LocalPosition.Z;
    }

    protected override void FrameStep()
    {
        var at = Transform.LocalPosition;
        var goal = QorBattleManager.Instance.Alive()?.princessUnit.Alive()?.nowMode == CharaMode.Win ? hidden + length : hidden;
        if (at.Z != goal)
            Transform.LocalPosition = at with { Z = at.Z < goal ? MathF.Min(at.Z + Speed * Time.Frame, goal) : goal };
    }
}
