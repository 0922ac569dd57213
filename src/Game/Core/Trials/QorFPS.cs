namespace Vantoria.Game.Core.Trials;

/// <summary>Shows the frame rate on its label. For template authors; no template uses it yet.</summary>
public class QorFPS : Component
{
    /// <summary>Sets the game's frame rate; 0 leaves it.</summary>
    public int targetFps;

    /// <summary>Seconds over which the shown number is the mean.</summary>
    public float updateInterval = 0.5f;

    Label? label;
    float accum, timeleft;
    int frames;

    protected override void CreationStep()
    {
        if (targetFps > 0)
            App.TargetFrameRate = targetFps;
    }

    protected override void StartStep()
    {
        label = Get<Label>();
        if (label == null)
        {
            Enabled = false;
            return;
        }
        timeleft = updateInterval;
        label.Color = new(1, 0.92156863f, 0.015686275f);
    }

    protected override void FrameStep()
    {
        // No rate can be told while the game's clock stands.
        if (label == null || Time.Frame <= 0)
            return;
        timeleft -= Time.Frame;
        accum += Time.Scale / Time.Frame;
        frames++;
        if (timeleft > 0)
            return;
        label.Text = (accum / frames).ToString("f2");
        (accum, frames, timeleft) = (0, 0, updateInterval);
    }
}
