namespace Vantoria.Game.Core.Storage;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorCryptPlayerPrefs
{
    /// <inheritdoc cref="GetIntArray"/>
    public string[]? GetStringArrayCrypt(string okey, string defaultValue, int defaultSize) =>
        Strings(Decrypted(key2strC, cryptKey, okey), defaultValue, defaultSize);

    public bool HasKeyFixedCrypt(string okey) => key2strF.ContainsKey(okey + cryptName) || Preferences.Has(okey + cryptName);

    public void DeleteKeyFixedCrypt(string okey)
    {
        key2strF.Remove(okey + cryptName);
        Preferences.Delete(okey + cryptName);
    }

    public string GetCryptKey() => cryptKey;

    public string GetCryptFixedKey() => fixedKey;
}
