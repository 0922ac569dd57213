using Vantoria.Server.Players;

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

    const string Single = "single";

    public static readonly Disturbance[] All =
    [
        new("answer", "the program dies when the server has done it, and the game does not know yet") { EndsBy = End.Dies, Answer = LoseAnswer },
        new("nextday", "the same, and the player comes back on the next day") { EndsBy = End.Dies, Answer = LoseAnswer, Away = 24 },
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
        new("outdated", "the server no longer has what the room shows, and the player tries once more")
        {
            Answer = (evening, _) => evening.Refuse(ErrorCode.e_CheetItem),
        },
        new("refused", "the server says no, and the player tries once more")
        {
            Answer = (evening, _) => evening.Refuse(ErrorCode.e_CampaignEndError),
        },
        new("busy", "the server asks to try again, and the player does")
        {
            Answer = (evening, _) => evening.Refuse(ErrorCode.e_ServerBusy),
        },
        new("newyear", "the day, the month and its sales end while the room is open")
        {
            // From Christmas Eve to New Year's Eve.
            Starts = 7 * 24,
            Passes = 7.1,
            Answer = (evening, call) => evening.Forward(call),
        },
        new("full", "the player already has as much as he can have")
        {
            Has = player =>
            {
                player.Wallet.White = player.Wallet.Navigation = 99_999;
                foreach (var (id, thing) in player.Things)
                    thing.Count = id < 10_000 ? Player.MostCopiesOfMember : 9999;
            },
        },
        new(Single, "the player has one of each thing, or just what he needs for it")
        {
            Has = player =>
            {
                foreach (var thing in player.Things.Values)
                    thing.Count = Math.Min(thing.Count, 1);
            },
        },
    ];

    public End EndsBy { get; init; }

    /// <summary>Hours after the usual evening, also for the player with whom this one is compared.</summary>
    public double Starts { get; init; }

    /// <summary>Hours that pass in the open room before the deed. Who is not disturbed goes, and comes again afterwards.</summary>
    public double Passes { get; init; }

    /// <summary>Hours until he comes back, beyond the usual time; also for the player with whom he is compared.</summary>
    public double Away { get; init; }

    /// <summary>What his record has, also that of the player with whom he is compared.</summary>
    public Action<Player>? Has { get; init; }

    /// <summary>It changes nothing for this deed, or can't happen to it.</summary>
    public bool Spares(Deed deed) => deed.IsAtDoor && (Passes > 0 || Name is "outdated" or "refused")
        // What hangs there is his on the next day, disturbed or not.
        || deed.IsKept && (EndsBy == End.Stays || Away > 0)
        || (deed.First != null || deed.IsOfDay) && Passes > 0
        || deed.Action == "" && Answer != null && EndsBy != End.Dies
        || deed.TakesMany && Name == Single;

    /// <summary>Answers the deed's request in place of the server; null lets it go out.</summary>
    public Func<Evening, WebCall, WebReply?>? Answer { get; init; }

    /// <summary>Whom the player is compared with.</summary>
    public Disturbance Calm => None with { Starts = Starts, Passes = Passes, Away = Away, Has = Has };

    static WebReply LoseAnswer(Evening evening, WebCall call)
    {
        evening.Forward(call);
        evening.DieIn(0);
        return new() { Frames = int.MaxValue };
    }
}
