namespace Vantoria.Content.Motion;

/// <summary>How one kind of toy moves: the same clips, taken at its own pace and in its own stance.</summary>
/// <param name="Pace">Length of a beat: weight shows in time, not in size.</param>
/// <param name="Give">How much it squashes and hops.</param>
/// <param name="Reach">How far limbs go.</param>
/// <param name="Loose">How much hair, head and hands drag behind.</param>
/// <param name="Back">How high it lies on what it wears there.</param>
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
