namespace Vantoria.Game.Data.MasterTables;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorDataTableManager
{
    public const int EVOLVE_SKILL_ID_BASE = 60000;
    public const int EVOLVE_NPC_WEAPON_ID_BASE = 8000000;
    public const int EVOLVE_HERO_WEAPON_CATEGORY_BASE = 600;

    public bool InitLoadDataTableManager() => true;
}
