namespace Vantoria.Game.Ui.Frame;

/// <summary>
/// On the area beside a window, whose taps close it. The second of two quick clicks was meant for what has opened the window, so the area takes
/// it and tells nobody.
/// </summary>
public class BesideWindow : Component
{
    /// <summary>Many click twice.</summary>
    const float SecondClick = 0.6f;

    /// <summary>A window may open slowly, and the second click still waits behind its first pictures.</summary>
    const float LongestFrame = 0.1f;

    Collider? area;
    bool wasTouchable;

    /// <summary>Seconds until the window hears of taps.</summary>
    float deaf;

    bool IsTouchable => area.Alive() is { Enabled: true };

    /// <summary>Also for the next window before the same area.</summary>
    public void Open()
    {
        deaf = SecondClick;
        LetHear(false);
    }

    protected override void CreationStep() => area = Get<Collider>();

    protected override void EnableStep()
    {
        if (wasTouchable = IsTouchable)
            Open();
    }

    protected override void FrameStep()
    {
        // Some windows stay active, and only their areas are switched on.
        if (IsTouchable != wasTouchable && (wasTouchable = !wasTouchable))
            Open();
        if (deaf > 0 && (deaf -= Math.Min(Time.RealFrame, LongestFrame)) <= 0)
            LetHear(true);
    }

    void LetHear(bool on)
    {
        foreach (var message in GetAll<ButtonMessage>())
            message.Enabled = on;
    }
}
