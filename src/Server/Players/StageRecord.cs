namespace Vantoria.Server.Players;

/// <summary>The player's progress in one stage.</summary>
internal sealed class StageRecord
{
    /// <summary>The marks of a rank whose three missions are done.</summary>
    public const int AllMissions = 0b111;

    /// <summary>The mark of the first one, which asks for nothing but the win.</summary>
    public const int Win = 1;

    public const int Ranks = 15;

    public bool Cleared { get; set; }
    public int OpenRank { get; set; }
    public int BestScore { get; set; }

    /// <summary>Three marks for each rank, as bits.</summary>
    public int[] Missions { get; set; } = new int[Ranks];
    public int Plays { get; set; }

    /// <summary>Of a hunt: the player's level there, 0 before the first; the highest of a beaten enemy; and the wins.</summary>
    public int HuntLevel { get; set; }
    public int BestHunt { get; set; }
    public int HuntWins { get; set; }

    /// <summary>Wins on the last day with any; that day is counted from year 1.</summary>
    public int PlaysOfDay { get; set; }

    public int PlayedDay { get; set; }

    /// <summary>A journey to the west leads back into a day that the stage has already seen, and brings no new one.</summary>
    public int PlaysOn(DateTime day) => HasSeen(day) ? PlaysOfDay : 0;

    public void Play(DateTime now)
    {
        Plays++;
        (PlaysOfDay, PlayedDay) = (PlaysOn(now) + 1, HasSeen(now) ? PlayedDay : Number(now));
    }

    /// <summary>The clock of the server was ahead: on the next day the stage is new again.</summary>
    public void SetBack(DateTime now) => PlayedDay = Math.Min(PlayedDay, Number(now));

    bool HasSeen(DateTime day) => PlayedDay - Number(day) is >= 0 and <= Player.MostDaysApart;

    static int Number(DateTime day) => (int)(day.Ticks / TimeSpan.TicksPerDay);

    /// <summary>Highest damage in a damage trial.</summary>
    public long BestDamage { get; set; }
}
