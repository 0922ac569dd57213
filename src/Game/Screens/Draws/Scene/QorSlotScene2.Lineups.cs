using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Screens.Draws.Scene;

// Possible results of a bell, and their chances.
public partial class QorSlotScene2
{
    /// <summary>Groups of a line-up: companions, evolution weapons, recipes, all the rest.</summary>
    const int Companions = 0, Growth = 1, Recipes = 2, Others = 3, Groups = 4;

    /// <summary>Members of a row: the thing, four chances, and whether it is new.</summary>
    const int RowLength = 6;

    const string NothingKnown = "-1";

    public void DrawSlotLineup(int _slotid)
    {
        if (IsIdle)
            GetLineup(_slotid, () => ShowLineup(_slotid));
    }

    /// <summary>Asks for a line-up, unless the one that is known still holds. The caller continues in any case, also after an error.</summary>
    void GetLineup(int _slotid, Action? endAction) => StartRoutine(AskForLineup(this, _slotid, endAction));

    /// <inheritdoc cref="GetLineup"/>
    internal static IEnumerator AskForLineup(RoomScreen room, int slotId, Action? endAction)
    {
        var answer = room.Ask(told => QorNetWorkAPI.Instance.SlotLineup(KnownHash(slotId), slotId, told));
        yield return answer;
        if (answer.IsGranted)
            TakeLineup(slotId, ConvertSlotLineupData);
        endAction?.Invoke();
    }

    /// <summary>Requests the line-ups of the first result and of the following ones.</summary>
    IEnumerator SendSlotRedrawLineup(int slotId)
    {
        var answer = Ask(told => QorNetWorkAPI.Instance.SlotRedrawLineup(KnownHash(slotId), slotId, told));
        yield return answer;
        if (answer.IsGranted)
            TakeLineup(slotId, ConvertSlotRedawLineupData);
    }

    public void DrawRedrawSlotLineup(int _slotid) => StartRoutine(ShowRedrawLineup(_slotid));

    /// <summary>Opens the preview of a bell's featured items.</summary>
    public void DrawItemPreView(int[] FeaturedProductItemID)
    {
        if (ItemPreViewScr == null)
            ItemPreViewScr = QorSlotScene2ItemPreView.Open(ItemPreviewPrafab, Object,
                QorSlotScene2ItemPreView.SCENE_TYPE.SLOT, FeaturedProductItemID);
    }

    void ShowLineup(int slotId)
    {
        if (Run.SlotLineupInfo.TryGetValue(slotId, out var things))
            SlotLineupInfo.DrawSlotLineupInfo(things, Run.SlotLineupInfoCategoryProbability[slotId], FrameManager.Alive()?.IsNewGoldSlot() == true);
    }

    IEnumerator ShowRedrawLineup(int slotId)
    {
        // The request at the door may have been refused.
        if (!Run.SlotRedrawLineupInfo.ContainsKey(slotId))
            yield return StartRoutine(SendSlotRedrawLineup(slotId));
        if (Run.SlotRedrawLineupInfo.ContainsKey(slotId))
            SlotRedrawLineupInfoList.DrawSlotRedrawLineupInfoAll(slotId, FrameManager.Alive()?.IsNewGoldSlot() == true);
    }

    static string KnownHash(int slotId) => Run.SlotLineupInfoHash.GetValueOrDefault(slotId, NothingKnown);

    /// <summary>A reply without rows means that the known line-up is up to date.</summary>
    static void TakeLineup(int slotId, Action<int> convert)
    {
        if (Run.TempSlotLineupInfo != null)
            convert(slotId);
        if (Run.TempSlotLineupInfoHash is { } hash)
            Run.SlotLineupInfoHash[slotId] = hash;
    }

    static void ConvertSlotLineupData(int slotId)
    {
        List<SlotLineupData> things = [.. Run.TempSlotLineupInfo!.OfType<string>().SelectMany(row => ReadRows(row.Split(',')).Take(1))];
        Run.SlotLineupInfo[slotId] = things;
        Run.SlotLineupInfoCategoryProbability[slotId] = CheckCategoryProbability(things);
    }

    static void ConvertSlotRedawLineupData(int slotId)
    {
        List<List<SlotLineupData>> rolls =
            [.. Run.TempSlotLineupInfo!.OfType<string>().Select(rows => ReadRows(Rules.DecriptAndRemoveKey(rows).Split(',')).ToList())];
        Run.SlotRedrawLineupInfo[slotId] = rolls;
        Run.SlotRedrawLineupInfoCategoryProbability[slotId] = [.. rolls.Select(CheckCategoryProbability)];
    }

    /// <summary>Converts hundredths of a percent; 0 for an invalid number.</summary>
    static float ConvertProbability(string _pro) =>
        int.TryParse(_pro, NumberStyles.Integer, CultureInfo.InvariantCulture, out var chance)
            ? (float)Math.Round((double)(chance / 100f), 2, MidpointRounding.AwayFromZero) : 0;

    /// <summary>The chances of each group together.</summary>
    static List<SlotLineupData> CheckCategoryProbability(List<SlotLineupData> things)
    {
        List<SlotLineupData> sums = [.. Enumerable.Range(0, Groups).Select(_ => new SlotLineupData())];
        foreach (var thing in things)
        {
            var sum = sums[GroupOf(thing.Category)];
            sum.Normal += thing.Normal;
            sum.Retry += thing.Retry;
            sum.Normal11 += thing.Normal11;
            sum.Retry11 += thing.Retry11;
        }
        return sums;
    }

    static int GroupOf(int category) =>
        Rules.MemberTransmigrationCategoryCheck(category) || Rules.PlayerTransmigrationCategoryCheck(category) ? Growth
        : category == 0 ? Companions
        : Rules.PlayerTransmigrationRecipeIDCheck(category) ? Recipes
        : Others;

    /// <summary>A row may end early.</summary>
    static IEnumerable<SlotLineupData> ReadRows(string[] members)
    {
        for (var start = 0; start < members.Length; start += RowLength)
        {
            if (!int.TryParse(members[start], NumberStyles.Integer, CultureInfo.InvariantCulture, out var item) || item <= 0)
                continue;
            yield return new()
            {
                ItemID = item,
                Normal = ConvertProbability(Member(start + 1)),
                Retry = ConvertProbability(Member(start + 2)),
                Normal11 = ConvertProbability(Member(start + 3)),
                Retry11 = ConvertProbability(Member(start + 4)),
                NewFlag = int.TryParse(Member(start + 5), NumberStyles.Integer, CultureInfo.InvariantCulture, out var flag) ? flag : 0,
                Category = User.GetItemCategory(item),
                Rare = User.GetItemRank(item),
            };
        }

        string Member(int i) => i < members.Length ? members[i] : "";
    }
}
