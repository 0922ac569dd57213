namespace Vantoria.Game.Ui.Turning;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorUIGridCustom
{
    /// <summary>Column and line of the treasure that was taken last.</summary>
    public Vector2 getEmptyIndex() => CellOfLast(MaxPerLine, ShowColLine);

    public void setItem(SceneObject obj, Vector3 scl)
    {
        obj.Transform.SetParent(Transform);
        obj.Transform.LocalScale = scl;
        Reposition();
    }
}
