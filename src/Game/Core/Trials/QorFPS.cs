namespace Vantoria.Game.Core.Trials;

/// <summary>Shows the frame rate on its label. For template authors; no template uses it yet.</summary>
public class QorFPS : Component
{
    /// <summary>Sets the game's frame rate; 0 leaves it.</summary>
    public int targetFps;

    /// <summary>Seconds over which the shown number is the mean.</summary>
    public float updateInterval = 0.5f;

    Label? label;
    float since;

    /// <summary>With the one at whose end the time began.</summary>
    int pictures;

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
        label.Color = new(1, 0.92156863f, 0.015686275f);
    }

    protected override void FrameStep()
    {
        // The frames of a battle are always equally long: only what is seen tells how fast the machine is.
        if (label == null || !Picture.IsOnScreen)
            return;
        if (pictures++ == 0)
        {
            since = Time.RealNow;
            return;
        }
        var passed = Time.RealNow - since;
        if (passed < updateInterval)
            return;
        label.Text = ((pictures - 1) / passed).ToString("f2");
        (since, pictures) = (Time.RealNow, 1);
    }
}
