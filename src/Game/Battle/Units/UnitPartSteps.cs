namespace Vantoria.Game.Battle.Units;

/// <summary>Added to each unit with parts. Runs their steps after those of the unit, even when a subclass doesn't call its base.</summary>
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
