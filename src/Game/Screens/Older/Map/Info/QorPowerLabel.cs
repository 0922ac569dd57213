namespace Vantoria.Game.Screens.Older.Map.Info;

/// <summary>One temporary bonus of a stage.</summary>
public class QorPowerLabel : Component
{
    public Label PowerLabel;
}
