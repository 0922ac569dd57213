using System.Collections;

namespace Vantoria.Game.Battle.Hud;

/// <summary>Announcements and the hand that shows how to pull.</summary>
public partial class QorBattleSystemGUI : QorBattleGUIBase
{
    public QorWaveLabelGUI? waveGUI;

    /// <summary>Tells what strengthens the party.</summary>
    public IEnumerator StartBuffEvent() => throw new NotImplementedException();

    public void DispFreeMessage(string msg, float time, Color col) => throw new NotImplementedException();

    public Label? EnemyPopErrorLabel;

    public void Init() => throw new NotImplementedException();

    /// <param name="waveNo">From 1.</param>
    public void StartWaveEvent(QorStage2.WavePopupType popType, int waveNo, float delay) => throw new NotImplementedException();

    public void StartExWaveText(QorStage2.WavePopupType popType, int waveNo, float delay) => throw new NotImplementedException();

    public void StartExBossLevelText(int myLv, int bossLv) => throw new NotImplementedException();

    /// <summary>A hand shows how to pull (1) or to tap (2).</summary>
    /// <param name="offset">From the target, without one on the screen.</param>
    /// <param name="animeVec">The way of the pull.</param>
    public void StartTutorial(int animeType, Transform? target, Vector3 offset, Vector3 animeVec) => throw new NotImplementedException();

    /// <summary>Takes away the hand that shows how to pull.</summary>
    public void StopTutorial() => throw new NotImplementedException();
}
