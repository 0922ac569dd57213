/*
 * Shows one message at a time: DispMessage writes the label and starts Timing, which runs the
 * tween in, waits, runs the tween out and empties the label through EndEvent.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Hud;

/// <summary>A line of text for messages of the battle.</summary>
public class QorFreeLabelGUI : Component
{
    const float ShortestTime = 0.01f;

    public Label? textLabel;
    public Tweener? labelInTween, labelOutTween;
    public Color textColor = Color.White;

    protected override void StartStep() => Init();

    public void Init() => EndEvent();

    public void DispMessage(string text, float time) => DispMessage(text, time, textColor);

    /// <summary>A new message takes the place of the last one, and of its time.</summary>
    public void DispMessage(string text, float time, Color color)
    {
        if (textLabel == null)
            return;
        (textLabel.Text, textLabel.Color, textLabel.Enabled) = (text, color, true);
        // The old timing must end first, or it would empty the label in the middle of the new
        // message.
        StopRoutines();
        StartRoutine(Timing(time));
    }

    void EndEvent()
    {
        if (textLabel != null)
            (textLabel.Text, textLabel.Enabled) = ("", false);
    }

    IEnumerator Timing(float time)
    {
        labelInTween.Alive()?.Restart();
        if (time >= ShortestTime)
            yield return Wait.Seconds(time);
        labelOutTween.Alive()?.Restart();
        // Leaves time for the tween out; a message shorter than ShortestTime skips the wait above
        // and is gone after 0.3 seconds.
        yield return Wait.Seconds(time >= ShortestTime ? 1 : 0.3f);
        EndEvent();
    }
}
