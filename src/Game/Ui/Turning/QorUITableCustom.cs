namespace Vantoria.Game.Ui.Turning;

/// <summary>A table that knows where the next treasure of a result lands. For template authors; no template uses it yet.</summary>
public class QorUITableCustom : Table
{
    /// <summary>Further lines are reached by scrolling.</summary>
    public int ShowColLine = 2;

    public int getCount() => Transform.Count;

    /// <summary>Column and line of the treasure that was taken last.</summary>
    public Vector2 getEmptyIndex() => QorUIGridCustom.CellOfLast(Columns, ShowColLine);

    public void setItem(SceneObject obj)
    {
        obj.Transform.SetParent(Transform);
        obj.Transform.LocalScale = Vector3.One;
        Reposition();
    }
}
