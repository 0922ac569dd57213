namespace Vantoria.Game.Screens.Older.Map.Info;

/// <summary>One thing of which a stage gives more.</summary>
public class QorPowerLabel : Component
{
    public Label PowerLabel;
}
