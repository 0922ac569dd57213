namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Leaves and the like at the upper edge of a place: a screen that shows more of the sky takes them up with it.</summary>
public sealed class HangsFromAbove : Component
{
    /// <summary>Height that is drawn beyond the picture's upper edge.</summary>
    const float Beyond = 0.3f;

    /// <summary>The picture's upper edge at its usual height.</summary>
    public float top;

    protected override void LateStep()
    {
        if (Camera.Watching(Object.Layer) is not { } eye)
            return;
        var height = MathF.Max(eye.Transform.Position.Y + eye.Size + Beyond - top, 0);
        if (Transform.LocalPosition.Y != height)
            Transform.LocalPosition = Transform.LocalPosition with { Y = height };
    }
}
