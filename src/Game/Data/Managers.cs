namespace Vantoria.Game.Data;

/// <summary>The managers that most of the game asks. Their short names hold in every file.</summary>
public static class Managers
{
    /// <summary>What is known until the game ends: where the player is, what the server has said.</summary>
    public static QorDynamicStatusManager Run => QorDynamicStatusManager.Instance;

    /// <summary>What the player owns and has reached.</summary>
    public static QorUserStatusManager User => QorUserStatusManager.Instance;

    /// <summary>What the studio has written: tables and texts.</summary>
    public static QorDataTableManager Tables => QorDataTableManager.Instance;

    public static QorGenericFunction Rules => QorGenericFunction.Instance;
}
