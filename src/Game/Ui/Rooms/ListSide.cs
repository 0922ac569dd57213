namespace Vantoria.Game.Ui.Rooms;

/// <summary>Beside a list: it is only seen while there is more than the window shows.</summary>
public class ListSide : Component
{
    public ScrollBar Bar;
    public DraggablePanel List;

    /// <summary>Heard from the screen when it was turned: the window is laid out anew in the same frame.</summary>
    public void ChangeScreenRotationStretch() => CallLater(nameof(Measure), 0);

    /// <summary>Updates the scroll bars; call it also after rows were added or removed.</summary>
    public void Measure() => List.UpdateBars();

    protected override void StartStep() => CallLater(nameof(Measure), 0);

    protected override void FrameStep() => Bar.Alpha = Bar.BarSize < 1 ? 1 : 0;
}
