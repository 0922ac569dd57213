/*
 * Keeps the ticket offers of a battle and the number of tickets chosen, and carries both through a
 * snapshot. ParseData fills the offers and clears the choice, SetUseTicket stores a choice
 * unchecked, and isUse tells whether it matches an offer. Resume writes the offers as two parallel
 * arrays, which Recovery joins again.
 */
namespace Vantoria.Game.Data.BattleRecord;

/// <summary>The tickets that a player may spend on more drops from one battle.</summary>
public class QorBattleDropIncreaseData
{
    const string keyUseTicket = "bdinc_nt";
    const string keySettingUseTicket = "bdinc_ut";
    const string keySettingRate = "bdinc_rt";

    public int useTicket;

    public List<IncreaseSettingData>? settingDatas;

    /// <summary>Factor for a number of tickets.</summary>
    public class IncreaseSettingData
    {
        public int useTicket;
        public int rate;
    }

    /// <summary>Reads the offers of the plan; without a list there are none.</summary>
    public void ParseData(JsonList? dataList)
    {
        settingDatas = null;
        useTicket = 0;
        if (dataList is null)
            return;

        settingDatas = [];
        foreach (var entry in dataList)
        {
            // An entry must give exactly two whole numbers: "2,3" means 2 tickets for rate 3.
            // Others, such as "2" or "2,3,4", are skipped.
            if (ScrambledText.Plain(entry as string).Split(',') is [var tickets, var rate]
                && int.TryParse(tickets, out var t) && int.TryParse(rate, out var r))
            {
                settingDatas.Add(new() { useTicket = t, rate = r });
            }
        }
    }

    public void SetUseTicket(int t) => useTicket = t;

    public IncreaseSettingData? GetSetting(int t) => settingDatas?.Find(setting => setting.useTicket == t);

    public IncreaseSettingData? GetUseTicketData() => GetSetting(useTicket);

    public bool isUse() => useTicket > 0 && GetUseTicketData() is not null;

    public void Resume(JsonTable? ht)
    {
        if (ht is null)
            return;

        var s = new SnapshotPass(ht, Writes: true);
        var hasOffers = settingDatas is { Count: > 0 };
        // -1 marks a battle without offers. It goes through a local, so useTicket itself doesn't
        // change.
        var tickets = hasOffers ? useTicket : -1;
        s.Int(keyUseTicket, ref tickets);
        if (!hasOffers)
            return;
        int[]? counts = [.. settingDatas!.Select(setting => setting.useTicket)];
        int[]? rates = [.. settingDatas!.Select(setting => setting.rate)];
        s.Ints(keySettingUseTicket, ref counts);
        s.Ints(keySettingRate, ref rates);
    }

    public void Recovery(JsonTable? ht)
    {
        if (ht?.ContainsKey(keyUseTicket) != true)
            return;

        var s = new SnapshotPass(ht, Writes: false);
        s.Int(keyUseTicket, ref useTicket);
        if (useTicket < 0)
        {
            // The mark for no offers becomes 0 again, and settingDatas stays as it was.
            useTicket = 0;
            return;
        }

        int[]? counts = null;
        int[]? rates = null;
        s.Ints(keySettingUseTicket, ref counts);
        s.Ints(keySettingRate, ref rates);
        settingDatas = null;
        // Zip would silently cut to the shorter array, so unequal or missing arrays drop offers
        // and choice together. Counts 1, 3 and rates 2, 5 give the offers 1 for 2 and 3 for 5.
        if (counts is null || counts.Length != rates?.Length)
            useTicket = 0;
        else
            settingDatas = [.. counts.Zip(rates, (t, r) => new IncreaseSettingData { useTicket = t, rate = r })];
    }
}
