namespace Vantoria.Game.Battle.Families.AllNightInn;

/// <summary>What only some trades see.</summary>
internal static class Sleeves
{
    /// <summary>Somebody in the party knows what to look for.</summary>
    public static bool AreSeenBy(List<Job> jobs) =>
        QorDynamicStatusManager.Instance.Alive()?.BattleData is { } record && jobs.Exists(job => record.CheckJobInBattleParty((int)job) >= 1);
}
