namespace Vantoria.Game.Ui.Frame;

/// <summary>
/// On the area beside a window, whose taps close it. The second of two quick clicks was meant for what has opened the window, so the area takes
/// it and tells nobody.
/// </summary>
public class BesideWindow : Component
{
    Collider? area;
    bool wasTouchable;

    SecondClick secondClick;

    bool IsTouchable => area.Alive() is { Enabled: true };

    /// <summary>Also for the next window before the same area.</summary>
    public void Open()
    {
        secondClick.Expect();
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
        if (secondClick.Pass())
            LetHear(true);
    }

    void LetHear(bool on)
    {
        foreach (var message in GetAll<ButtonMessage>())
            message.Enabled = on;
    }
}
