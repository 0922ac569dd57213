namespace Vantoria.Game.Ui;

/// <summary>Words of a layout that have no place in the tables. Languages that they were not written in read English.</summary>
public sealed class OwnWords : QorTextController
{
    public string English = "", Japanese = "";

    public override void UpdateText() => Label.Alive()?.Text = QorDataTableManager.ReadsJapanese ? Japanese : English;
}
