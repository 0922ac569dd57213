using System.Buffers;
using System.Security.Cryptography;

namespace Vantoria.Game.Core.Storage;

public partial class QorCryptPlayerPrefs
{
    const int KeyBits = 256, BlockBits = 128;

    /// <summary>The text in standard Base64. The same text under the same password always gives the same.</summary>
    public static string EncryptString(string cryptKeyword, string sourceString, string password)
    {
        using var cipher = Cipher(cryptKeyword, password, out var start);
        // A battle is written at each of its turns, and it is long.
        var plain = ArrayPool<byte>.Shared.Rent(Encoding.UTF8.GetByteCount(sourceString));
        var length = Encoding.UTF8.GetBytes(sourceString, plain);
        var packed = ArrayPool<byte>.Shared.Rent(cipher.GetCiphertextLengthCbc(length));
        var text = Convert.ToBase64String(packed.AsSpan(0, cipher.EncryptCbc(plain.AsSpan(0, length), start, packed)));
        ArrayPool<byte>.Shared.Return(plain);
        ArrayPool<byte>.Shared.Return(packed);
        return text;
    }

    /// <summary>Null for a text that is missing, damaged or encrypted with another keyword.</summary>
    public static string? DecryptString(string cryptKeyword, string? sourceString, string password)
    {
        if (string.IsNullOrEmpty(sourceString))
            return null;
        try
        {
            using var cipher = Cipher(cryptKeyword, password, out var start);
            return Encoding.UTF8.GetString(cipher.DecryptCbc(Convert.FromBase64String(sourceString), start));
        }
        catch (Exception e) when (e is CryptographicException or FormatException)
        {
            return null;
        }
    }

    /// <summary>Fills the key and the first block of the cipher.</summary>
    public static void GenerateKeyFromPassword(string cryptKeyword, string password, int keySize, out byte[] key, int blockSize, out byte[] iv)
    {
        // One iteration, because earlier installations stored their values so. The keyword protects them, not the salt from the entry's name.
        var stream = Rfc2898DeriveBytes.Pbkdf2(
            password, Encoding.UTF8.GetBytes(cryptKeyword), iterations: 1, HashAlgorithmName.SHA1, (keySize + blockSize) / 8);
        key = stream[..(keySize / 8)];
        iv = stream[(keySize / 8)..];
    }

    static Aes Cipher(string keyword, string password, out byte[] start)
    {
        GenerateKeyFromPassword(keyword, password, KeyBits, out var key, BlockBits, out start);
        var cipher = Aes.Create();
        cipher.Key = key;
        return cipher;
    }

    static string? Plain(Dictionary<string, string?> pending, string key)
    {
        if (pending.TryGetValue(key, out var value))
            return value;
        return Preferences.Has(key) ? Preferences.GetString(key) : null;
    }

    static string? Decrypted(Dictionary<string, string?> pending, string keyword, string okey)
    {
        var key = okey + cryptName;
        return pending.TryGetValue(key, out var value) ? value : DecryptString(keyword, Preferences.GetString(key), key);
    }

    static void Encrypt(Dictionary<string, string?> pending, string keyword)
    {
        // A missing value is stored as an empty text, which reads as missing.
        foreach (var (key, value) in pending)
            Preferences.SetString(key, value == null ? "" : EncryptString(keyword, value, key));
        pending.Clear();
    }

    static int ToInt(string? text, int missing) => int.TryParse(text, out var value) ? value : missing;

    static string Join<T>(IEnumerable<T>? values) => string.Join('|', values ?? []);

    static int[]? Ints(string? text, int missing, int size) => Split(text, size, missing, piece => ToInt(piece, missing));

    static string[]? Strings(string? text, string missing, int size) => Split(text, size, missing, piece => piece);

    static T[]? Split<T>(string? text, int size, T missing, Func<string, T> read)
    {
        var values = string.IsNullOrEmpty(text) ? [] : Array.ConvertAll(text.Split('|'), piece => read(piece));
        if (values.Length >= size)
            return values.Length == 0 ? null : values;
        return [.. values, .. Enumerable.Repeat(missing, size - values.Length)];
    }
}
