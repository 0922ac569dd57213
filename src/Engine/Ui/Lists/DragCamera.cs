namespace Vantoria.Engine.Ui.Lists;

/// <summary>On each row's collider: forwards its messages to the camera.</summary>
public sealed class DragCamera : Component
{
    public DraggableCamera? Camera;

    /// <summary>The one that has to be let go, also when this row is switched off under the finger.</summary>
    DraggableCamera? held;

    protected internal override void DisableStep() => Release();

    void OnPress(bool down)
    {
        Release();
        if (!down || !Enabled)
            return;
        held = Camera.Alive();
        held?.Press(true);
    }

    void OnDrag(Vector2 pixels) => held.Alive()?.Drag(pixels);

    void OnScroll(float steps)
    {
        if (Enabled)
            Camera.Alive()?.Scroll(steps);
    }

    void Release()
    {
        held.Alive()?.Press(false);
        held = null;
    }
}
