namespace Vantoria.Game.Data.BattleRecord;

/// <summary>Boxes that a game of chance gives during a battle. The server has planned their contents.</summary>
public abstract class WonBoxData
{
    /// <summary>Content of a box.</summary>
    public class DropItemData(DropItemType type, int itemId)
    {
        public DropItemType Type { get; set; } = type;

        public int ItemId { get; set; } = itemId;
    }

    public void Resume(JsonTable? ht)
    {
        if (ht is not null)
            Exchange(new(ht, Writes: true));
    }

    /// <summary>Restores only the number of boxes; their contents come with the recovery plan.</summary>
    public void Recovery(JsonTable? ht)
    {
        if (ht is not null)
            Exchange(new(ht, Writes: false));
    }

    private protected abstract void Exchange(SnapshotPass s);

    protected static void SetDropItemDatas(List<DropItemData> list, string? text)
    {
        list.Clear();
        foreach (var (type, item) in ScrambledText.Drops(text))
            list.Add(new(type, item));
    }

    /// <summary>More boxes than contents begin again with the first.</summary>
    protected static IEnumerable<DropItemData> Contents(List<DropItemData> planned, int count)
    {
        for (var i = 0; i < count && planned.Count > 0; i++)
            yield return planned[i % planned.Count];
    }

    protected static void ShowBoxes(QorBattleStageGUI? gui, DropItemType type, int count)
    {
        for (var i = 0; i < count; i++)
            gui.Alive()?.AddBox(type);
    }
}
