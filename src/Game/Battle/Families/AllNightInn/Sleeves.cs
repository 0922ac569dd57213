namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>What only some trades see.</summary>
internal static class Sleeves
{
    /// <summary>A companion in the party makes them visible.</summary>
    public static bool AreSeenBy(List<Job> jobs) =>
        QorDynamicStatusManager.Instance.Alive()?.BattleData is { } record && jobs.Exists(job => record.CheckJobInBattleParty((int)job) >= 1);
}
