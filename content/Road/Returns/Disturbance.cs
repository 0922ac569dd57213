namespace Vantoria.Content.Road.Returns;

/// <summary>What happens to a player while he is in a room. A new kind needs an entry in <see cref="All"/> and nothing else.</summary>
/// <param name="Name">One word, for the command.</param>
/// <param name="Help">What happens, for the help.</param>
internal sealed record Disturbance(string Name, string Help)
{
    public enum End
    {
        /// <summary>The player sees everything, closes the game properly and comes back.</summary>
        Closes,

        /// <summary>The program dies, and is started again.</summary>
        Dies,

        /// <summary>The game goes on: he leaves the room and enters it once more.</summary>
        Stays,
    }

    /// <summary>Whom others are compared with.</summary>
    public static readonly Disturbance None = new("none", "nothing: the player sees everything, closes the game and comes back");

    public static readonly Disturbance[] All =
    [
        new("answer", "the program dies when the server has done it, and the game does not know yet")
        {
            EndsBy = End.Dies,
            Answer = (evening, call) =>
            {
                evening.Forward(call);
                evening.DieIn(0);
                return new() { Frames = int.MaxValue };
            },
        },
        new("show", "the program dies in the middle of what the room shows then")
        {
            EndsBy = End.Dies,
            Answer = (evening, call) =>
            {
                evening.DieIn(evening.UsualShow / 2);
                return evening.Forward(call);
            },
        },
        new("slow", "the server's answer takes twenty seconds")
        {
            Answer = (evening, call) =>
            {
                var reply = evening.Forward(call);
                reply.Frames = (int)(20 / Time.RealFrame);
                return reply;
            },
        },
        new("again", "the player leaves the room and comes back to it on the same evening") { EndsBy = End.Stays },
    ];

    public End EndsBy { get; init; }

    /// <summary>Before the deed, in the open room: the clock or the player's bag may change.</summary>
    public Action<Evening>? InRoom { get; init; }

    /// <summary>Answers the deed's request in place of the server; null lets it go out.</summary>
    public Func<Evening, WebCall, WebReply?>? Answer { get; init; }
}
