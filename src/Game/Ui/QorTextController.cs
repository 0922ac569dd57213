namespace Vantoria.Game.Ui;

/// <summary>Writes a text of the table on a label.</summary>
public class QorTextController : Component
{
    /// <summary>0 leaves the label as it was designed.</summary>
    public int TextID;

    public Label? Label;

    /// <summary>After a change of the language.</summary>
    public virtual void UpdateText()
    {
        if (TextID > 0 && Label != null && QorDataTableManager.Instance is { } tables)
            Label.Text = tables.GetText(TextID);
    }

    protected override void CreationStep() => UpdateText();
}
