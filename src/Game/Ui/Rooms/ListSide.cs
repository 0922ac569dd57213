namespace Vantoria.Game.Ui.Rooms;

/// <summary>Beside a list: measures for its bar what the window shows of it.</summary>
public class ListSide : Component
{
    public DraggablePanel List;

    /// <summary>Heard from the screen when it was turned: the window is laid out anew in the same frame.</summary>
    public void ChangeScreenRotationStretch() => CallLater(nameof(Measure), 0);

    /// <summary>Updates the scroll bars; call it also after rows were added or removed.</summary>
    public void Measure() => List.UpdateBars();

    protected override void StartStep() => CallLater(nameof(Measure), 0);
}
