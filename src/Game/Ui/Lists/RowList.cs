namespace Vantoria.Game.Ui.Lists;

/// <summary>Rows below each other. They come from the pool of their kind, or from a template of the screen, and have buttons of their own.</summary>
public class RowList : ListWindow<Component>
{
    /// <summary>For rows without a pool.</summary>
    public Template? RowTemplate;

    /// <summary>The pool takes a row back.</summary>
    internal Action<SceneObject>? Recycle;

    readonly Stack<SceneObject> spare = [];

    /// <summary>A row of the screen's own, used before or new.</summary>
    internal T Take<T>() where T : Component
    {
        var row = spare.Count > 0 ? spare.Pop() : Instantiate(RowTemplate!, List);
        row.SetActive(true);
        return row.Get<T>()!;
    }

    protected override void GiveBack(Component row)
    {
        if (row == null)
            return;
        if (Recycle != null)
        {
            Recycle(row.Object);
            return;
        }
        row.Object.SetActive(false);
        spare.Push(row.Object);
    }
}
