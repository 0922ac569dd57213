namespace Vantoria.Game.Screens.Casino.Reels;

/// <summary>Plays the server's planned results one after the other. Each is stored and paid for before it is shown.</summary>
internal sealed class ReelGame
{
    const string Miss = "999";

    /// <summary>A report is due after so many spins, or so many seconds after the results were planned.</summary>
    const int SpinsOfReport = 40, SecondsOfReport = 600;

    readonly ILookup<string, (int Left, int Middle, int Right)> stops;

    public ReelGame()
    {
        var rows = Tables.GetTableData("mst_casino_slot_reel_stop")!;
        stops = Enumerable.Range(0, rows.dataCount).ToLookup(row => rows.GetStringFromIndex(row, "result") ?? "",
            row => (rows.GetIntFromIndex(row, "r1"), rows.GetIntFromIndex(row, "r2"), rows.GetIntFromIndex(row, "r3")));
    }

    public ReelStrips Strips { get; } = ReelStrips.Load();

    /// <summary>When the results were planned. Longer ago than the player has been here: he has not played yet.</summary>
    public DateTime PlannedAt { get; set; }

    /// <summary>Something was reported since the player came.</summary>
    public bool HasReported { get; set; }

    /// <summary>Winning lines, and lines that wait for the last drum; a bit for each line.</summary>
    public int Hits => Strips.Hits(Slot.reelStopIndex[0], Slot.reelStopIndex[1], Slot.reelStopIndex[2]);

    public int Reaches => Strips.Reaches(Slot.reelStopIndex[0], Slot.reelStopIndex[1]);

    public static bool HasMedals => User.CasinoMedal >= Casino.betMedal;

    public static bool HasStamina => Casino.stamina >= Casino.slotCP;

    public static bool CanPlay => Casino.betMedal > 0 && HasMedals && HasStamina;

    public bool IsOld => (Rules.GetOffsetNowClientTime() - PlannedAt).TotalSeconds >= SecondsOfReport;

    /// <summary>Free spins are played to their end first.</summary>
    public bool IsReportDue =>
        !HasReported || Casino.executionCount >= Math.Min(SpinsOfReport, Slot.listSlotResult.Count) || IsOld || Slot.isSendStaminaMax || Slot.isEnemyDead;

    static QorCasinoInfo Casino => Run.casinoInfo;

    static QorCasinoSlotData Slot => Casino.casinoSlotData;

    /// <returns>False when the planned results are used up: then nothing is paid and nothing read.</returns>
    public bool Decide()
    {
        if (Casino.executionCount >= Slot.listSlotResult.Count)
        {
            Log.Error($"The planned spins are used up: {Casino.executionCount} of {Slot.listSlotResult.Count}");
            return false;
        }
        if (!Slot.IsFreeGame())
            Pay();
        Slot.listBetNumber.Add(Casino.betMedal);
        var planned = Slot.listSlotResult[Casino.executionCount++];
        Slot.strResult = planned[..3];
        ChooseStops(Slot.strResult);
        Slot.isFreeGameStart = int.TryParse(planned.AsSpan(3), out var free) && free > 0;
        if (Slot.isFreeGameStart)
            Slot.freeGameCount = free;
        Count();
        return true;
    }

    static void Pay()
    {
        User.SetCasinoMedal(Casino.GetAddCasinoMedal(-Casino.betMedal));
        Slot.isSendStaminaMax = Casino.IsMaxStamina();
        Casino.stamina -= Casino.slotCP;
    }

    void ChooseStops(string result)
    {
        (int Left, int Middle, int Right)[] places = [.. stops[result]];
        if (result != Miss && places.Length == 0)
            Log.Error($"No place of the drums shows {result}");
        var (left, middle, right) = places.Length > 0 ? places[Rand.Aside.Range(0, places.Length)] : Strips.Miss();
        (Slot.reelStopIndex[0], Slot.reelStopIndex[1], Slot.reelStopIndex[2]) = (left, middle, right);
    }

    /// <summary>Counts the medals won, and the guest's patience.</summary>
    static void Count()
    {
        var (won, damage) = (0, 0);
        foreach (var digit in Slot.strResult)
        {
            won += Casino.betMedal * Tables.GetIntFromLabel("mst_casino_slot_odds", digit - '0', "odds");
            damage += Casino.betMedal * Tables.GetIntFromLabel("mst_casino_slot_odds", digit - '0', "damage");
        }
        Slot.addMedal = won;
        Slot.enemyTotalDamage += damage;
        Slot.enemyAddDamage = Slot.IsFreeGame() ? Slot.enemyAddDamage + damage : damage;
        Slot.isEnemyDead = !Slot.IsNextFreeGame() && Slot.IsEnemyDead(Slot.enemyAddDamage);
    }
}
