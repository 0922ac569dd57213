using System.Collections;

namespace Vantoria.Game.Battle.Hud;

/// <summary>Announcements and the hand that shows how to pull.</summary>
public partial class QorBattleSystemGUI : QorBattleGUIBase
{
    public QorWaveLabelGUI? waveGUI;

    /// <summary>Tells what strengthens the party.</summary>
    public IEnumerator StartBuffEvent() => throw new NotImplementedException();

    public void DispFreeMessage(string msg, float time, Color col) => throw new NotImplementedException();
}
