namespace Vantoria.Game.Screens.StageSelect;

/// <summary>How long the chosen stage stays, if it is one that is open only while it is played.</summary>
public class StageCountDown : Component
{
    public MapBase sManager;
    public QorUpdateLimitTime updateLimitTime;

    /// <summary>The stage's sign on the map; it goes when the stage does.</summary>
    QorTimeLimit? TimeLimitSrc;

    /// <summary>-1 before anything is shown.</summary>
    int secondsLeft, secondsShown = -1;

    /// <summary>Called again for each newly chosen stage.</summary>
    public void Show(int stage)
    {
        (TimeLimitSrc, secondsShown) = (sManager.GetSelectStageTimeLimitSrc(), -1);
        Object.SetActive(Rules.GetBattleType(stage) == BattleType.PlayTimeLimit);
    }

    protected override void FrameStep()
    {
        if (TimeLimitSrc != null)
            secondsLeft = Math.Max(TimeLimitSrc.NowRemainingTime * 60, 0);
        if (secondsLeft == secondsShown)
            return;
        updateLimitTime.SetLimitTime(secondsLeft, TimeLimitSrc.Alive()?.LimitLabel.Text ?? StageTime.LeftInWords(secondsLeft / 60));
        secondsShown = secondsLeft;
    }
}
