/*
 * Draws a panel whose buttons call the preference store and whose label shows the result of the
 * last read. Write stores the same sample values through the plain and the encrypted setters, and
 * Read fetches them through the matching getters, so both can be compared in one line.
 */
namespace Vantoria.Game.Core.Trials;

/// <summary>Test scenes: writes values of each kind into the store, reads them again and shows them.</summary>
public class CryptPlayerPrefsTest : Component
{
    const string IntKey = "CryptTestInt", StringKey = "CryptTestString", ArrayKey = "CryptTestIntArray", FixedKey = "FixedCryptTestString";

    /// <summary>
    /// Kept between steps because the label is drawn in each one, but the store is read only on the
    /// button.
    /// </summary>
    string read = "";

    protected override void DebugPanelStep()
    {
        var store = QorCryptPlayerPrefs.Instance;
        if (DebugPanel.Button(20, 20, 200, 48, "Write"))
            Write(store);
        if (DebugPanel.Button(240, 20, 200, 48, "Read"))
            read = Read(store);
        if (DebugPanel.Button(460, 20, 200, 48, "Flash"))
            store.Flash();
        if (DebugPanel.Button(680, 20, 200, 48, "DeleteAll"))
            store.DeleteAll();
        DebugPanel.Label(20, 84, 860, 260, read);
    }

    static void Write(QorCryptPlayerPrefs store)
    {
        int[] numbers = [1, 2, 3, 4];
        store.SetInt(IntKey, 1234);
        store.SetString(StringKey, "abcd");
        store.SetIntArray(ArrayKey, numbers);
        // Uses the same keys as the plain calls above, so Read also shows whether the two kinds
        // disturb each other.
        store.SetIntCrypt(IntKey, 1234);
        store.SetStringCrypt(StringKey, "abcd");
        store.SetIntArrayCrypt(ArrayKey, numbers);
        store.SetStringFixedCrypt(FixedKey, "abcd");
    }

    static string Read(QorCryptPlayerPrefs store) =>
        $"""
        {IntKey}={store.GetInt(IntKey)}, encrypted {store.GetIntCrypt(IntKey)}
        {StringKey}={store.GetString(StringKey)}, encrypted {store.GetStringCrypt(StringKey)}
        {ArrayKey}={Join(store.GetIntArray(ArrayKey, 0, 0))}, encrypted {Join(store.GetIntArrayCrypt(ArrayKey, 0, 0))}
        {FixedKey}={store.GetStringFixedCrypt(FixedKey)}
        """;

    /// <summary>
    /// A missing array is shown as empty text.
    /// </summary>
    static string Join(int[]? numbers) => string.Join(' ', numbers ?? []);
}
