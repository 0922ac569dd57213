namespace Vantoria.Game.Data.MasterTables;

/// <summary>Maps a range of text ids to a table.</summary>
public class TextDataEntry
{
    public string textTableName;

    /// <summary>First and last id.</summary>
    public int andOverId, andUnderId;
}
