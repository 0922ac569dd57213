namespace Vantoria.Game.Ui;

/// <summary>Words of a layout that have no place in the tables.</summary>
public sealed class OwnWords : QorTextController
{
    /// <summary>In the order of <see cref="LanguageType"/>.</summary>
    public string[] Words = [];

    public override void UpdateText() => Label.Alive()?.Text = QorDataTableManager.Tongue.Choose(Words);
}
