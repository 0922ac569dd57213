namespace Vantoria.Game.Ui.Turning;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorUITableCustom
{
    /// <summary>Column and line of the treasure that was taken last.</summary>
    public Vector2 getEmptyIndex() => QorUIGridCustom.CellOfLast(Columns, ShowColLine);

    public void setItem(SceneObject obj)
    {
        obj.Transform.SetParent(Transform);
        obj.Transform.LocalScale = Vector3.One;
        Reposition();
    }
}
