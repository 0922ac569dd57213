namespace Vantoria.Game.Ui;

/// <summary>Words of a layout that have no place in the tables.</summary>
public class OwnWords : QorTextController
{
    /// <summary>In the order of <see cref="LanguageType"/>.</summary>
    public string[] Words = [];

    protected virtual Tongue Tongue => QorDataTableManager.Tongue;

    public override void UpdateText() => Label.Alive()?.Text = Tongue.Choose(Words);
}
