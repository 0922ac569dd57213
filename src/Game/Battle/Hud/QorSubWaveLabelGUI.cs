namespace Vantoria.Game.Battle.Hud;

/// <summary>The line of a song below the wave's name.</summary>
public partial class QorSubWaveLabelGUI : Component
{
    public void ShowLabel(bool enable) => throw new NotImplementedException();
}
