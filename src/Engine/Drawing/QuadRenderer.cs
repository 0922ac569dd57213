namespace Vantoria.Engine.Drawing;

/// <summary>Draws quads that it places anew for each picture: particles, lines, trails.</summary>
public abstract class QuadRenderer : Renderer
{
    /// <summary>Writes its quads, in the world. Called after the cameras' steps, just before drawing.</summary>
    internal abstract void Fill(QuadList quads, in View view);

    internal override void Collect(DrawList list)
    {
        if (SharedMaterial is { } material)
            list.Add(this, material);
    }
}
