using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Screens.Title;

namespace Vantoria.Game.Tests;

/// <summary>A run with the player's state and the services that it asks, on small tables.</summary>
sealed class PlayerRun : IDisposable
{
    readonly HeadlessRun run;

    /// <param name="folder">Where stored values stay for the next run; none for a device without any.</param>
    public PlayerRun(string folder = "")
    {
        run = new(new HostOptions { DataFolder = folder });
        run.Make<QorCryptPlayerPrefs>(store => (store.cryptKey, store.fixedKey) = (new('a', 24), new('b', 24)));
        Tables = run.Make<QorDataTableManager>(tables => tables.noAwakeLoading = true);
        State = run.Make<QorDynamicStatusManager>();
        Rules = run.Make<QorGenericFunction>();
        Battle = run.MakeBattle();
        run.Make<QorOptionSettings>();
        Player = run.Make<QorUserStatusManager>();
        Player.Init();
    }

    public QorUserStatusManager Player { get; }

    public QorDynamicStatusManager State { get; }

    public QorGenericFunction Rules { get; }

    public QorBattleManager Battle { get; }

    public QorDataTableManager Tables { get; }

    /// <summary>A master table; the first column of its first row is the key.</summary>
    public void Table(string name, string rows)
    {
        var key = ((JsonList)QorJsonDecoder.JsonDecode(rows)!).Tables().First().Keys.First();
        Tables.LoadTextTable(name, key, new TextAsset(Encoding.UTF8.GetBytes(rows)));
    }

    /// <summary>Loads a player as the login screen does.</summary>
    public QorUserStatusManager Enter(int slot)
    {
        Player.ClearAllData();
        Player.SelectSlot = slot;
        Player.LoadUserData();
        return Player;
    }

    public void Dispose() => run.Dispose();
}
