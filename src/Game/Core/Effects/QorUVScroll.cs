/*
 * Adds rate times frame time to an offset after each frame's main step and writes it to the
 * texture slot of the material that was fetched once at creation. Without a renderer the component
 * switches itself off.
 */
namespace Vantoria.Game.Core.Effects;

/// <summary>Lets a picture drift over its surface: clouds, water, light.</summary>
public class QorUVScroll : Component
{
    /// <summary>Pictures a second.</summary>
    public Vector2 uvAnimationRate = new(1, 0);

    public string textureName = "_MainTex";

    internal bool pause;

    Vector2 uvOffset;

    Material? scrolled;
    int texture;

    public void SetPause(bool sw) => pause = sw;

    public bool GetPause() => pause;

    protected override void CreationStep()
    {
        texture = Shader.PropertyId(textureName);
        if (Get<Renderer>() is { } renderer)
            scrolled = renderer.Material;
        else
            Enabled = false;
    }

    protected override void LateStep()
    {
        // The offset is kept during a pause, so the picture goes on from where it stood.
        if (pause)
            return;
        uvOffset += uvAnimationRate * Time.Frame;
        if (scrolled != null)
            scrolled.SetOffset(texture, uvOffset);
    }
}
