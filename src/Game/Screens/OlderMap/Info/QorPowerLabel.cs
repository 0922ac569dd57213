namespace Vantoria.Game.Screens.OlderMap.Info;

/// <summary>One thing of which a stage gives more.</summary>
public class QorPowerLabel : Component
{
    public Label PowerLabel;
}
