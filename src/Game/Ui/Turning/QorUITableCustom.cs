namespace Vantoria.Game.Ui.Turning;

/// <summary>A table that knows where the next treasure of a result lands. For template authors; no template uses it yet.</summary>
public partial class QorUITableCustom : Table
{
    /// <summary>Further lines are reached by scrolling.</summary>
    public int ShowColLine = 2;

    public int getCount() => Transform.Count;
}
