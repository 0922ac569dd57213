namespace Vantoria.Game.Data.MasterTables;

/// <summary>Which table holds the texts of a range of ids.</summary>
public class TextDataEntry
{
    public string textTableName;

    /// <summary>First and last id.</summary>
    public int andOverId, andUnderId;
}
