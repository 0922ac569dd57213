/*
 * Stores values through QorCryptPlayerPrefs and reads them again in later runs of the game. Each
 * call of Play is one such run: it starts on the same temporary folder, with the given keywords,
 * and ends before the next begins. A value first lives in the store's memory and reaches
 * Preferences and the file with Flash, or when the game is paused.
 */
namespace Vantoria.Game.Tests;

public sealed class StoredValueTests : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("stored").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Each_kind_of_value_comes_back_in_the_next_run()
    {
        Play(store =>
        {
            store.SetIntCrypt("slot", 5);
            store.SetStringFixedCrypt("id", "鐘");
            store.SetStringCrypt("secret", null);
            // The same name as the encrypted value above; the two stay apart because encrypted
            // ones get the suffix _c.
            store.SetInt("slot", 7);
            Assert.Equal((5, 7, "鐘", "none"), Read(store));
            Assert.False(Preferences.Has("slot_c"));

            store.Flash();
            Assert.Equal((5, 7, "鐘", "none"), Read(store));
            // Values that earlier installations have stored under these keywords.
            Assert.Equal("Xgv078m9jhwG6lXEE8buzg==", Preferences.GetString("slot_c"));
        });
        Play(store => Assert.Equal((5, 7, "鐘", "none"), Read(store)));
        // With other keywords the encrypted values give their defaults, while the plain 7 is still
        // read.
        Play(store => Assert.Equal((-1, 7, "-", "none"), Read(store)), cryptKey: "anotherkeywordaltogether", fixedKey: "anotherkeywordaltogether");

        static (int, int, string, string) Read(QorCryptPlayerPrefs store) =>
            (store.GetIntCrypt("slot", -1), store.GetInt("slot"), store.GetStringFixedCrypt("id", "-"), store.GetStringCrypt("secret", "none"));
    }

    /// <summary>
    /// A short list is filled with the default up to the size, and a longer one is not cut. An
    /// empty list with size 0 comes back as null.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1, 2, 3 }, 5, new[] { 1, 2, 3, -1, -1 })]
    [InlineData(new[] { 1, 2, 3 }, 2, new[] { 1, 2, 3 })]
    [InlineData(new int[0], 2, new[] { -1, -1 })]
    [InlineData(new int[0], 0, null)]
    public void Lists_are_filled_up(int[] stored, int size, int[]? read) => Play(store =>
    {
        store.SetIntArray("list", stored);
        store.SetIntArrayCrypt("list", stored);
        store.Flash();
        Assert.Equal(read, store.GetIntArray("list", -1, size));
        Assert.Equal(read, store.GetIntArrayCrypt("list", -1, size));
    });

    /// <summary>The last writing was cut off: the state before it is there, whole.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.5)]
    [InlineData(0.99)]
    public void A_torn_file_costs_only_the_last_state(double part)
    {
        Play(store => Save(store, 1));
        Play(store => Save(store, 2));
        var file = Path.Combine(folder, "preferences.json");
        // The block closes the file before the next run opens it.
        using (var torn = File.Open(file, FileMode.Open))
            torn.SetLength((long)(torn.Length * part));

        // Both values must come from state 1; a mix of the two states would also be a failure.
        Play(store => Assert.Equal((1, 1), (store.GetInt("coins"), store.GetIntCrypt("items"))));

        static void Save(QorCryptPlayerPrefs store, int state)
        {
            store.SetInt("coins", state);
            store.SetIntCrypt("items", state);
            store.Flash();
        }
    }

    [Fact]
    public void A_game_that_is_put_aside_stores_its_values()
    {
        using var run = new HeadlessRun();
        var store = run.Make<QorCryptPlayerPrefs>();
        store.SetInt("coins", 3);
        // No Flash here: the pause alone has to write the value.
        run.Pause(true);
        Assert.Equal(3, Preferences.GetInt("coins"));
    }

    void Play(Action<QorCryptPlayerPrefs> play, string cryptKey = "abcdefghijklmnopqrstuvwx", string fixedKey = "abcdefghijklmnopqrstuvwy")
    {
        using var run = new HeadlessRun(new() { DataFolder = folder });
        play(run.Make<QorCryptPlayerPrefs>(store => (store.cryptKey, store.fixedKey) = (cryptKey, fixedKey)));
    }
}
