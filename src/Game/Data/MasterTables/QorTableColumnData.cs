namespace Vantoria.Game.Data.MasterTables;

/// <summary>One column of a master table. Only the array of its own type holds cells, one for each row.</summary>
public class QorTableColumnData
{
    public string columnName;
    public int columnType;
    public int[] intDatas;
    public float[] floatDatas;
    public string[] stringDatas;
}
