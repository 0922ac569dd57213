namespace Vantoria.Content.Motion;

/// <summary>What a toy does when nothing happens for a while.</summary>
internal enum Habit
{
    LookAbout,
    RingBell,
    Hop,
    Stretch,
    Yawn,
}
