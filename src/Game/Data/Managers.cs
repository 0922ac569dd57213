namespace Vantoria.Game.Data;

/// <summary>The managers that most of the game asks. Their short names hold in every file.</summary>
public static class Managers
{
    /// <summary>State of this run that is not saved: the player's place, and the server's last replies.</summary>
    public static QorDynamicStatusManager Run => QorDynamicStatusManager.Instance;

    /// <summary>The player's items and progress.</summary>
    public static QorUserStatusManager User => QorUserStatusManager.Instance;

    /// <summary>Master tables and texts.</summary>
    public static QorDataTableManager Tables => QorDataTableManager.Instance;

    public static QorGenericFunction Rules => QorGenericFunction.Instance;
}
