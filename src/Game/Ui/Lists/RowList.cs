namespace Vantoria.Game.Ui.Lists;

/// <summary>Rows below each other. They come from the pool of their kind, or from a template of the screen, and have buttons of their own.</summary>
public class RowList : ListWindow<Component>
{
    /// <summary>Template for rows without a pool.</summary>
    public Template? RowTemplate;

    /// <summary>The pool takes a row back.</summary>
    internal Action<SceneObject>? Recycle;

    /// <summary>Unused rows by type.</summary>
    readonly Dictionary<Type, Stack<SceneObject>> spare = [];

    /// <summary>Takes a pooled row, or creates one.</summary>
    /// <param name="template">For lists with several kinds of rows.</param>
    internal T Take<T>(Template? template = null) where T : Component
    {
        var row = spare.TryGetValue(typeof(T), out var rows) && rows.Count > 0 ? rows.Pop()
            : Instantiate(template == null ? RowTemplate! : template, List);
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
        if (!spare.TryGetValue(row.GetType(), out var rows))
            spare[row.GetType()] = rows = [];
        rows.Push(row.Object);
    }
}
