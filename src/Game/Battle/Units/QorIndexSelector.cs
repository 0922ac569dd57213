namespace Vantoria.Game.Battle.Units;

/// <summary>Hands out the indices of a list.</summary>
public class QorIndexSelector
{
    public SelectMode selectMode;

    // -1 until the first selection.
    internal int selectIndex = -1;

    int selectNum;
    int[]? selectList;

    int oldSelectIndex;

    public enum SelectMode
    {
        Loop = 0,

        /// <summary>The last one again and again.</summary>
        Clamp = 1,
        Random1 = 2,

        /// <summary>Each one once before any comes again.</summary>
        Random2 = 3,
    }

    /// <summary>The dealt order with the place reached, for a battle that is taken up again. Empty before the first choice.</summary>
    internal string State
    {
        get => selectList == null ? "" : string.Join(',', selectList.Prepend(selectIndex));
        set
        {
            if (OrderIn(value, selectNum) is not var (place, order))
                return;
            (selectIndex, selectList) = (place, order);
            oldSelectIndex = order[place];
        }
    }

    /// <summary>The place reached and the order from a snapshot; null when they don't fit so many indices.</summary>
    internal static (int Place, int[] Order)? OrderIn(string? state, int count)
    {
        int[] numbers = [.. (state ?? "").Split(',').Select(number => int.TryParse(number, out var index) ? index : -1)];
        return numbers.Length == count + 1 && numbers[1..].Order().SequenceEqual(Enumerable.Range(0, count)) && numbers[0] >= 0 && numbers[0] < count
            ? (numbers[0], numbers[1..]) : null;
    }

    public void Init(int num) => (selectList, selectNum, selectIndex, oldSelectIndex) = (null, num, -1, 0);

    public int ChoiceIndex()
    {
        if (selectNum < 2)
            return 0;
        selectList ??= sortSelectList();
        switch (selectMode)
        {
            case SelectMode.Clamp:
                selectIndex = Math.Min(selectIndex + 1, selectNum - 1);
                break;
            case SelectMode.Random1:
                selectIndex = Rand.Range(0, selectNum);
                break;
            default:
                if (++selectIndex < selectNum)
                    break;
                selectIndex = 0;
                if (selectMode == SelectMode.Random2)
                    selectList = sortSelectList();
                break;
        }
        return oldSelectIndex = selectList[selectIndex];
    }

    int[] sortSelectList()
    {
        int[] list = [.. Enumerable.Range(0, selectNum)];
        if (selectMode != SelectMode.Random2)
            return list;
        for (var i = 0; i < list.Length; i++)
        {
            var j = Rand.Range(0, list.Length);
            (list[i], list[j]) = (list[j], list[i]);
        }
        // No index comes twice in a row.
        if (list[0] == oldSelectIndex)
            (list[0], list[^1]) = (list[^1], list[0]);
        return list;
    }
}
