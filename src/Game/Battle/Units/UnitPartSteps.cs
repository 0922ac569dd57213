namespace Vantoria.Game.Battle.Units;

/// <summary>Comes to each unit that has parts, and steps them after the unit, whatever its class does in its own steps.</summary>
sealed class UnitPartSteps : Component
{
    internal UnitPart[] Parts = [];

    protected override void FrameStep()
    {
        foreach (var part in Parts)
            part.FrameStep();
    }

    protected override void LateStep()
    {
        foreach (var part in Parts)
            part.LateStep();
    }

    protected override void DisableStep()
    {
        foreach (var part in Parts)
            part.DisableStep();
    }
}
