/*
 * Counts the seconds of a battle in physics steps and writes them on a label as minutes, seconds
 * and hundredths. StartStep registers the clock with the battle manager; StartMeasurement,
 * StopMeasurement and ReStartMeasurement switch StartMeasurementFlag, without which PhysicsStep
 * does nothing. Each counted step also copies TimeCount to the dynamic status manager. Show writes
 * digits and Say writes a text at wordSize, a size that stays until ResetTimeLabelSize is called.
 */
namespace Vantoria.Game.Battle.Hud;

/// <summary>The time until the stage is cleared.</summary>
public partial class QorBattleStageCrearTimeGUI : QorBattleGUIBase
{
    const int NoTimeText = 2005027, LongestTimeText = 2005028;

    public Label? TimeLabel;

    /// <summary>Seconds; the clock stops there.</summary>
    public float MaxTimeCount = 600;

    /// <summary>Size of the digits, and of a text in their place.</summary>
    public float digitSize, wordSize;

    bool StartMeasurementFlag;

    /// <summary>This battle isn't timed.</summary>
    bool DisabledClearTimeFlag;

    float TimeCount;

    /// <summary>
    /// Hundredths now on the label; -1 while it holds a text or nothing yet, so that the next Show
    /// writes in any case.
    /// </summary>
    int shownHundredths = -1;

    protected override void StartStep()
    {
        QorBattleManager.Instance.Alive()?.battleStageCrearTimeGUI = this;
        (StartMeasurementFlag, DisabledClearTimeFlag) = (false, false);
        ResetTimeLabelSize();
        Show(0);
    }

    /// <summary>Uses the fixed physics step, which does not depend on the frame rate.</summary>
    protected override void PhysicsStep()
    {
        // Without a live battle manager the pause checks fall away and the clock runs.
        if (!StartMeasurementFlag || QorBattleManager.Instance.Alive() is { } battle && (battle.IsSceneTimeStop() || battle.PauseMenu.IsPaused))
            return;
        TimeCount = Math.Min(TimeCount + Time.PhysicsFrame, MaxTimeCount);
        QorDynamicStatusManager.Instance.Alive()?.SelectStageClearTime = TimeCount;
        if (TimeCount < MaxTimeCount)
        {
            Show(TimeCount);
            return;
        }
        StartMeasurementFlag = false;
        Say(LongestTimeText);
    }

    protected override void DestructionStep()
    {
        // Another clock may have registered since; its entry has to stay.
        if (QorBattleManager.Instance.Alive() is { } battle && battle.battleStageCrearTimeGUI == this)
            battle.battleStageCrearTimeGUI = null;
    }

    public void StartMeasurement()
    {
        TimeCount = 0;
        if (DisabledClearTimeFlag)
            return;
        Show(0);
        StartMeasurementFlag = true;
    }

    public void StopMeasurement() => StartMeasurementFlag = false;

    public void ReStartMeasurement() => StartMeasurementFlag = true;

    public void DisabledClearTime()
    {
        (TimeCount, StartMeasurementFlag, DisabledClearTimeFlag) = (0, false, true);
        Say(NoTimeText);
    }

    /// <summary>Restores the time of a resumed battle.</summary>
    public void ResumeStageClearTime()
    {
        // StartMeasurement would set this time back to 0, so the count goes on with
        // ReStartMeasurement. The label follows at the first counted step.
        TimeCount = QorBattleResume.Instance.Alive()?.GetStageClearTime() ?? 0;
        (StartMeasurementFlag, DisabledClearTimeFlag) = (false, false);
        QorDynamicStatusManager.Instance.Alive()?.SelectStageClearTime = TimeCount;
    }

    public void ResetTimeLabelSize() => Resize(digitSize);

    public void ClearDisabledClearTimeFlag() => DisabledClearTimeFlag = false;

    public float GetTimeCount() => TimeCount;

    public float GetMaxTimeCount() => MaxTimeCount;

    public bool GetDisabledClearTimeFlag() => DisabledClearTimeFlag;

    void Show(float time)
    {
        // Cut, not rounded: 75.5 seconds give 7550, of which 7550 / 6000 = 1, 7550 / 100 % 60 = 15
        // and 7550 % 100 = 50 make 01:15:50.
        var hundredths = (int)(time * 100);
        if (hundredths == shownHundredths || TimeLabel == null)
            return;
        shownHundredths = hundredths;
        TimeLabel.Text = $"{hundredths / 6000:00}:{hundredths / 100 % 60:00}:{hundredths % 100:00}";
    }

    void Say(int text)
    {
        shownHundredths = -1;
        TimeLabel.Alive()?.Text = QorDataTableManager.Instance.Alive()?.GetText(text) ?? "";
        Resize(wordSize);
    }

    void Resize(float size) => TimeLabel.Alive()?.Transform.LocalScale = new(size, size, 1);
}
