namespace Vantoria.Engine.Ui.Lists;

/// <summary>On each row's collider: forwards its drags to the panel.</summary>
public sealed class DragContents : Component
{
    /// <summary>Null: the nearest above.</summary>
    public DraggablePanel? Panel;

    /// <summary>The one that has to be let go, also when this row is switched off under the finger.</summary>
    DraggablePanel? held;

    protected internal override void DisableStep() => Release();

    void OnPress(bool down)
    {
        Release();
        if (!down || !Enabled)
            return;
        held = Find();
        held?.Press(true);
    }

    void OnDrag(Vector2 pixels) => held.Alive()?.Drag(pixels);

    void OnScroll(float steps)
    {
        if (Enabled)
            Find()?.Scroll(steps);
    }

    DraggablePanel? Find()
    {
        var panel = Panel is null ? GetAbove<DraggablePanel>() : Panel.Alive();
        return panel is { Running: true } ? panel : null;
    }

    void Release()
    {
        held.Alive()?.Press(false);
        held = null;
    }
}
