using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Data.SharedRules;

/// <summary>Some accessories of the princess bring the world map their own music, for as long as she wears them and it lasts.</summary>
public partial class QorSpecialItemBGMManager : Component
{
    const string Table = "special_item_bgm_datas";
    const string NoDate = "none";
    const int None = -1, MostTracks = 5;
    const float Volume = 0.5f, ChangeTime = 1;

    /// <summary>Special items that the princess wore at the last two checks.</summary>
    internal int EquipSpecialItemID = None, OldEquipSpecialItemID = None;

    internal readonly List<string> bgmIDList = [];
    internal int NowBGMIndex;

    /// <summary>The track is being started again.</summary>
    internal bool nowChange;

    readonly List<int> SpecialItemIDList = [];

    string DefaultBGM = "";

    /// <summary>A track plays, and the next one follows when it ends.</summary>
    bool isBGM;

    static QorSpecialItemBGMManager? instance;

    /// <summary>Raised when a track has begun.</summary>
    public static event Action? startBGMEvent;

    public static QorSpecialItemBGMManager Instance => Objects.Only(ref instance);

    static QorSoundManager2 Sounds => QorSoundManager2.Instance;

    protected override void FrameStep()
    {
        if (!isBGM || nowChange || Sounds.CheckPlayBGM())
            return;
        isBGM = false;
        NowBGMIndex = (NowBGMIndex + 1) % bgmIDList.Count;
        Sounds.StopBgm(0);
        PlayTrack();
    }

    protected override void DestructionStep()
    {
        StopAllBGMCoroutine();
        startBGMEvent = null;
    }

    /// <summary>Initializes the list of special items; call it once the tables are loaded.</summary>
    public void InitData()
    {
        SpecialItemIDList.Clear();
        EquipSpecialItemID = OldEquipSpecialItemID = None;
        if (Tables.GetTableData(Table) is not { } items)
            return;
        for (var row = 0; row < items.GetDataCount(); row++)
            if (items.GetIntFromIndex(row, "id") is > 0 and var id)
                SpecialItemIDList.Add(id);
    }

    public void StartScpecialItemBGM(string defaultBGM, bool force) => StartScpecialItemBGM(defaultBGM, force, null);

    /// <param name="force">Restarts the music, even if nothing has changed.</param>
    /// <param name="itemID">Equipment to use instead of the present one; null for the present one.</param>
    public void StartScpecialItemBGM(string defaultBGM, bool force, int[]? itemID)
    {
        DefaultBGM = defaultBGM;
        if (!CheckEquipSpecialBGMItem(itemID))
        {
            if (force || OldEquipSpecialItemID != None)
                StartDefaultBGM();
            return;
        }
        if (EquipSpecialItemID == OldEquipSpecialItemID && !force)
            return;

        isBGM = false;
        ChooseTracks(EquipSpecialItemID);
        if (bgmIDList.Count == 0)
        {
            StartDefaultBGM();
            return;
        }
        StopRoutine(nameof(StartAllBGM));
        StartRoutine(nameof(StartAllBGM), ChangeTime);
    }

    /// <summary>Whether a worn item has its own music; stores it and the one found before.</summary>
    public bool CheckEquipSpecialBGMItem(int[]? itemID)
    {
        OldEquipSpecialItemID = EquipSpecialItemID;
        EquipSpecialItemID = Find(itemID);
        return EquipSpecialItemID != None;
    }

    public bool CheckEquipSpecialBGMItem(int iid) => SpecialItemIDList.Contains(iid);

    public bool CheckOnlyEquipSpecialBGMItem(int[]? itemID) => Find(itemID) != None;

    public bool CheckEquipSpecialBGMItemFlag(int[]? itemID) => Find(itemID) != None;

    void StartDefaultBGM()
    {
        StopAllBGMCoroutine();
        Sounds.PlayAssetBgm(DefaultBGM, Volume);
    }

    /// <summary>Texts with the names of the tracks of an item, in their order.</summary>
    internal static int[] NamesOf(int item) => [.. Lasting(item).Select(k => Tables.GetIntFromLabel(Table, item, "bgm_name_" + k))];

    /// <summary>Stops pending music changes, before a screen starts its own music.</summary>
    public void StopAllBGMCoroutine()
    {
        isBGM = nowChange = false;
        StopRoutine(nameof(StartAllBGM));
        StopRoutine(nameof(StartBGM));
        StopRoutine(nameof(ReStart));
    }

    /// <summary>The track from its beginning.</summary>
    public void ReStartBGM()
    {
        StopRoutine(nameof(ReStart));
        if (bgmIDList.Count > 0)
            StartRoutine(nameof(ReStart));
    }

    /// <summary>The next request of the world map begins anew.</summary>
    public void ResetEquipSpecialItemID() => EquipSpecialItemID = None;

    public int GetNowBGMIndex() => NowBGMIndex;

    IEnumerator StartAllBGM(float delay)
    {
        NowBGMIndex = Rand.Aside.Range(0, bgmIDList.Count);
        Sounds.StopBgm(delay);
        yield return Wait.Seconds(delay);
        PlayTrack();
    }

    IEnumerator StartBGM()
    {
        var track = Sounds.PlayAssetBgm(bgmIDList[NowBGMIndex], Volume);
        // The track before may still be heard.
        while (Sounds.MainBgmID != track || !Sounds.CheckPlayBGM())
            yield return null;
        if (bgmIDList.Count > 1 && Sounds.getAudioSource(track) is { } source)
            source.Loop = false;
        isBGM = true;
        startBGMEvent?.Invoke();
    }

    IEnumerator ReStart()
    {
        nowChange = true;
        Sounds.StopBgm(ChangeTime);
        yield return Wait.Seconds(ChangeTime);
        isBGM = false;
        PlayTrack();
        while (!isBGM)
            yield return null;
        nowChange = false;
    }

    void PlayTrack()
    {
        StopRoutine(nameof(StartBGM));
        StartRoutine(nameof(StartBGM));
    }

    void ChooseTracks(int item)
    {
        bgmIDList.Clear();
        foreach (var k in Lasting(item))
            if (Tables.GetStringFromLabel(Table, item, "bgm_" + k) is { } track)
                bgmIDList.Add(track);
    }

    static IEnumerable<int> Lasting(int item) => Enumerable.Range(1, MostTracks)
        .Where(k => Tables.GetStringFromLabel(Table, item, "end_date_" + k) is { } end and not NoDate && CheckEndDate(end));

    /// <summary>Year, month, day, hour and minute in twelve digits. An invalid date counts as past.</summary>
    static bool CheckEndDate(string end) =>
        DateTime.TryParseExact(end, "yyyyMMddHHmm", CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)
        && Rules.GetNowClientTime() <= date;

    int Find(int[]? items)
    {
        items ??= User is { CharaInfo: { } character } ? character.princessAcceItemId : [];
        foreach (var item in items.AsSpan(0, Math.Min(2, items.Length)))
            if (SpecialItemIDList.Contains(item))
                return item;
        return None;
    }
}
