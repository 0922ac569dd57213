namespace Vantoria.Game.Battle.Cameras;

/// <summary>An upright screen is so narrow that it would cut off whoever fills the picture: its camera shows more of the place instead.</summary>
public class WholeWidth : Component, ICameraSteps
{
    /// <summary>Units to each side of the middle that are always seen.</summary>
    public float side = 1;

    float size;

    public void BeforeCull(Camera c)
    {
        size = c.Size;
        c.Size = MathF.Max(size, side / c.Aspect);
    }

    public void AfterRender(Camera c) => c.Size = size;
}
