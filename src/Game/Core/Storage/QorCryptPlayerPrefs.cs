namespace Vantoria.Game.Core.Storage;

/// <summary>
/// Options, marks of the save slots and interrupted games, stored on the device as plain or encrypted texts. New values stay in memory until
/// <see cref="Flash"/>.
/// </summary>
public partial class QorCryptPlayerPrefs : Component
{
    const string cryptName = "_c";

    /// <summary>Keywords of 24 letters and digits. A value can only be read with the keyword that it was stored with.</summary>
    public string fixedKey = "", cryptKey = "";

    readonly Dictionary<string, string?> key2strC = [], key2strF = [], key2str = [];

    static QorCryptPlayerPrefs? instance;

    /// <summary>Null while the game does not run, as in the content program.</summary>
    public static QorCryptPlayerPrefs Instance => App.IsPlaying ? Objects.Only(ref instance) : null!;

    protected override void CreationStep() => instance = this;

    protected override void PauseStep(bool paused)
    {
        if (paused)
            Flash();
    }

    protected override void QuitStep() => Flash();

    /// <summary>After a return to the title another instance reads the stored values.</summary>
    protected override void DestructionStep() => Flash();

    public void SetInt(string key, int value) => key2str[key] = value.ToString();

    public int GetInt(string okey, int defaultValue = 0) => ToInt(Plain(key2str, okey), defaultValue);

    public void SetString(string key, string? value) => key2str[key] = value;

    public string GetString(string okey, string defaultValue = "") => Plain(key2str, okey) ?? defaultValue;

    public void SetIntArray(string key, IReadOnlyList<int>? values) => key2str[key] = Join(values);

    /// <summary>At least as many values as <paramref name="defaultSize"/> says; null for none.</summary>
    public int[]? GetIntArray(string okey, int defaultValue, int defaultSize) => Ints(Plain(key2str, okey), defaultValue, defaultSize);

    public void SetStringArray(string key, IReadOnlyList<string>? values) => key2str[key] = Join(values);

    /// <inheritdoc cref="GetIntArray"/>
    public string[]? GetStringArray(string okey, string defaultValue, int defaultSize) => Strings(Plain(key2str, okey), defaultValue, defaultSize);

    public void SetIntCrypt(string key, int value) => key2strC[key + cryptName] = value.ToString();

    public int GetIntCrypt(string okey, int defaultValue = 0) => ToInt(Decrypted(key2strC, cryptKey, okey), defaultValue);

    public void SetStringCrypt(string key, string? value) => key2strC[key + cryptName] = value;

    public string GetStringCrypt(string okey, string defaultValue = "") => Decrypted(key2strC, cryptKey, okey) ?? defaultValue;

    public void SetIntArrayCrypt(string key, IReadOnlyList<int>? values) => key2strC[key + cryptName] = Join(values);

    /// <inheritdoc cref="GetIntArray"/>
    public int[]? GetIntArrayCrypt(string okey, int defaultValue, int defaultSize) =>
        Ints(Decrypted(key2strC, cryptKey, okey), defaultValue, defaultSize);

    public void SetStringArrayCrypt(string key, IReadOnlyList<string>? values) => key2strC[key + cryptName] = Join(values);

    public void SetStringFixedCrypt(string key, string? value) => key2strF[key + cryptName] = value;

    public string GetStringFixedCrypt(string okey, string defaultValue = "") => Decrypted(key2strF, fixedKey, okey) ?? defaultValue;

    public bool HasKey(string okey) => key2str.ContainsKey(okey) || Preferences.Has(okey);

    public bool HasKeyCrypt(string okey) => key2strC.ContainsKey(okey + cryptName) || Preferences.Has(okey + cryptName);

    public void DeleteKey(string okey)
    {
        key2str.Remove(okey);
        Preferences.Delete(okey);
    }

    public void DeleteKeyCrypt(string okey)
    {
        key2strC.Remove(okey + cryptName);
        Preferences.Delete(okey + cryptName);
    }

    /// <summary>Deletes all preferences, also those stored by other code.</summary>
    public void DeleteAll()
    {
        key2str.Clear();
        key2strC.Clear();
        key2strF.Clear();
        Preferences.DeleteAll();
    }

    /// <summary>Everything written since the last time reaches the device together.</summary>
    public void Flash()
    {
        foreach (var (key, value) in key2str)
            Preferences.SetString(key, value ?? "");
        key2str.Clear();
        // A name written both ways keeps the value under the fixed keyword.
        Encrypt(key2strC, cryptKey);
        Encrypt(key2strF, fixedKey);
        Preferences.Save();
    }

    /// <summary>Changes nothing: stored values could no longer be read.</summary>
    public void SetCryptKey(string newkey) { }
}
