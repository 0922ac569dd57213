namespace Vantoria.Game.Battle.Hud;

/// <summary>Announces a wave.</summary>
public partial class QorWaveLabelGUI : Component
{
    public QorSubWaveLabelGUI? subWaveLabel;

    internal bool isViewing;
}
