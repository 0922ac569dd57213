namespace Vantoria.Content.Motion;

/// <summary>The way one kind of figure moves: all kinds share the clips, with their own speed and stance.</summary>
/// <param name="Pace">Length of a beat: heavy figures are slower, not larger in their movements.</param>
/// <param name="Give">Strength of squashing and hopping.</param>
/// <param name="Reach">Range of the limbs' movements.</param>
/// <param name="Loose">Delay of hair, head and hands.</param>
/// <param name="Back">Height of its clothes on the back, on which a fallen figure lies.</param>
internal sealed record Manner(float Pace = 1, float Give = 1, float Reach = 1, float Loose = 1, float Back = .34f)
{
    public static readonly Manner Common = new();
    public static readonly Manner Small = new(.84f, 1.3f, 1.1f, 1.15f);
    public static readonly Manner Tall = new(1.12f, .75f, .9f, 1.35f);
    public static readonly Manner Broad = new(1.2f, .8f, .85f, .7f);
    public static readonly Manner Round = new(1.08f, 1.35f, .9f);
    public static readonly Manner Boss = new(1.7f, .8f, .3f, 1.5f);

    public Pose Stance { get; init; } = Stances.AtEase;

    public Habit Habit { get; init; }

    public Blow Blow { get; init; }

    public Strike Strike { get; init; }

    /// <summary>Waits in a box, which has a way of waiting of its own.</summary>
    public bool Folds { get; init; }

    public Manner In(Pose stance, Habit habit) => this with { Stance = stance, Habit = habit };
}
