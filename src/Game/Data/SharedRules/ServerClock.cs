using System.Globalization;

namespace Vantoria.Game.Data.SharedRules;

/// <summary>A clock of the server: the device's, corrected by the last reply.</summary>
internal sealed class ServerClock
{
    /// <summary>How the server writes a moment.</summary>
    const string Stamp = "yyyyMMddHHmmss";

    /// <summary>Seconds that it is ahead of the device.</summary>
    public int Ahead { get; internal set; }

    public DateTime Now => Clock.Local.AddSeconds(Ahead);

    /// <param name="reply">Without a time the device's counts; an unreadable one changes nothing.</param>
    public void Set(string? reply)
    {
        if (string.IsNullOrEmpty(reply))
            Ahead = 0;
        else if (TryRead(reply, out var server))
            // Calendar fields are compared as they are, without time zones.
            Ahead = (int)(QorGenericFunction.Seconds(server) - QorGenericFunction.Seconds(Clock.Local));
    }

    public static bool TryRead(string? text, out DateTime time) => DateTime.TryParseExact(text, Stamp, null, DateTimeStyles.None, out time);
}
