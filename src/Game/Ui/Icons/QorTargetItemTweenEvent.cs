namespace Vantoria.Game.Ui.Icons;

/// <summary>Lets the mark of collected items hop now and then, so that the player finds it among many icons.</summary>
public class QorTargetItemTweenEvent : Component
{
    /// <summary>Seconds from one time to the next.</summary>
    const float NEXT_PLAY_TIME = 4;

    public Sprite TargetIcon;
    public ScaleTween TargetIconTweenScale;

    float nextPlayTime;

    public void StartEvent()
    {
        if (!TargetIcon.Enabled)
            return;
        // Not at once: a new icon is noticed anyway.
        var isFirst = nextPlayTime == 0;
        nextPlayTime = Time.Now + NEXT_PLAY_TIME;
        if (!isFirst)
            TargetIconTweenScale.Restart();
    }

    public void StopEvent()
    {
        nextPlayTime = 0;
        TargetIconTweenScale.Enabled = false;
        TargetIconTweenScale.Sample(1, finished: true);
    }

    protected override void FrameStep()
    {
        if (TargetIcon.Enabled && Time.Now >= nextPlayTime)
            StartEvent();
    }
}
