namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Where the player was on the map, for the next start. Each slot has its own.</summary>
static class KeptPlace
{
    public static DRAW_MAP_TYPE Map
    {
        get => (DRAW_MAP_TYPE)Get("wmdmtype");
        set => Set("wmdmtype", (int)value);
    }

    public static int Galaxy => Get("segalid", 1);

    /// <summary>-1 for none.</summary>
    public static int Planet
    {
        get => Get("froldplanetid");
        set => Set("froldplanetid", value);
    }

    /// <summary>The area of the planet that is shown, from 0.</summary>
    public static int PlanetArea
    {
        get => Get("paselarea");
        set => Set("paselarea", value);
    }

    /// <summary>The open rank of the planet's stage before the last battle.</summary>
    public static int OpenRank
    {
        get => Get("frontierOldOpenRank");
        set => Set("frontierOldOpenRank", value);
    }

    static int Get(string key, int missing = 0) => QorCryptPlayerPrefs.Instance.GetInt(key + User.SelectSlot, missing);

    static void Set(string key, int value) => QorCryptPlayerPrefs.Instance.SetInt(key + User.SelectSlot, value);
}
