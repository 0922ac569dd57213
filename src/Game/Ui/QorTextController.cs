namespace Vantoria.Game.Ui;

/// <summary>Writes a text of the table on a label.</summary>
public class QorTextController : Component
{
    /// <summary>0 leaves the label as it was designed.</summary>
    public int TextID;

    public Label? Label;

    /// <summary>Updates the text after a change of language.</summary>
    public virtual void UpdateText()
    {
        // Before the tables are there the label stays as it was designed.
        if (TextID > 0 && Label != null && Tables?.GetText(TextID) is { Length: > 0 } text)
            Label.Text = text;
    }

    protected override void CreationStep() => UpdateText();
}
