namespace Vantoria.Game.Data.MasterTables;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorTableData
{
    public string tableTextPath = "Scene/DebugDataTable/";
}
