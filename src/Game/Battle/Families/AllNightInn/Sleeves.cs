namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>Renderers that are visible only when certain trades are in the party.</summary>
internal static class Sleeves
{
    /// <summary>A companion in the party makes them visible.</summary>
    public static bool AreSeenBy(List<Job> jobs) =>
        QorDynamicStatusManager.Instance.Alive()?.BattleData is { } record && jobs.Exists(job => record.CheckJobInBattleParty((int)job) >= 1);
}
