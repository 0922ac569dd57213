namespace Vantoria.Content.Motion;

/// <summary>Idle animation of a figure after a while.</summary>
internal enum Habit
{
    LookAbout,
    RingBell,
    Hop,
    Stretch,
    Yawn,

    /// <summary>Rocks from heel to toe.</summary>
    Rock,

    /// <summary>Aside and back in tiny steps.</summary>
    Shuffle,

    /// <summary>Beats its arms as if they were wings.</summary>
    Flutter,

    /// <summary>Moves in steps, like the hand of a clock.</summary>
    Tick,
    CurlUp,

    /// <summary>Rubs its thing until it shines.</summary>
    Polish,

    /// <summary>On its fingers, and once more.</summary>
    Count,
    Sniff,
    Sway,

    /// <summary>Ducks, and looks out on both sides.</summary>
    Peek,

    /// <summary>Shakes the water off.</summary>
    Drip,
    FanSelf,
    Bow,

    /// <summary>Turns notch by notch, and whirrs back.</summary>
    WindUp,

    /// <summary>Shows its back, too.</summary>
    Twirl,
}
