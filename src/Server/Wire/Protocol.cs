using System.Globalization;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Vantoria.Server.Wire;

/// <summary>
/// Checksums and scrambled values, with constants that the client also knows. They are no secrets: they detect damaged texts, but don't prove who
/// wrote them.
/// </summary>
internal sealed class Protocol
{
    const string KeyLetters = "0123456789abcdefghijklmnopqrstuvwxyz";
    const string VectorLetters = KeyLetters + "ABCDEFGHIJKLMNOPQRSTUVWXYZ";

    static readonly JsonSerializerOptions form = new() { RespectNullableAnnotations = true };

    // The names of the file, which the client's settings carry as well.
    public uint DEF_ENTER_SOLT { get; init; }
    public uint PPP_ZEN_VAL { get; init; }
    public uint CENTER_OWN { get; init; }
    public string TITLE_REC { get; init; } = "";
    public string PAD_KEY_ADD { get; init; } = "";
    public string PAN_JOB_DEC { get; init; } = "";
    public string DELATE_MAX_LEN { get; init; } = "";
    public string TakeOverKey { get; init; } = "";

    /// <summary>Under which the client knows this server, wherever it runs.</summary>
    public string ServerURL { get; init; } = "";

    /// <exception cref="InvalidDataException">The file is damaged.</exception>
    public static Protocol Read(string file)
    {
        try
        {
            if (JsonSerializer.Deserialize<Protocol>(File.ReadAllBytes(file), form) is { TITLE_REC: not "", PAD_KEY_ADD: not "", PAN_JOB_DEC: not "",
                TakeOverKey.Length: 16 or 24 } protocol)
                return protocol;
        }
        catch (JsonException)
        {
            // Told below.
        }
        throw new InvalidDataException($"{file} is damaged: pack the world again.");
    }

    public static string NewKey() => RandomNumberGenerator.GetString(KeyLetters, 8);

    public string Sign(string text) =>
        Sign(text, (uint)RandomNumberGenerator.GetInt32(0x10000), (uint)RandomNumberGenerator.GetInt32(0x10000));

    public string Sign(string text, uint a, uint b)
    {
        var f = Mixed(text, b >> 4, a % 256);
        var word = (b >> 4 & 15) << 28 | (a & 15) << 24 | (f & 0xFFFF) << 8 | (a >> 4 & 15) << 4 | b & 15;
        return word.ToString("X8") + (f >> 16 & 255);
    }

    public bool Fits(string text, string checksum)
    {
        if (checksum.Length is < 9 or > 11
            || !uint.TryParse(checksum.AsSpan(0, 8), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var word)
            || !uint.TryParse(checksum.AsSpan(8), NumberStyles.None, CultureInfo.InvariantCulture, out var high))
            return false;
        var random = (word >> 4 & 15) << 4 | word >> 24 & 15;
        return (Mixed(text, word >> 28, random) & 0xFFFFFF) == (word >> 8 & 0xFFFF) + high * 0x10000;
    }

    /// <summary>
    /// A value for the client under the reply's own key. It goes without the pad that the client writes around its values: most
    /// readers remove it, a few don't.
    /// </summary>
    public string Scramble(string value, string key) =>
        Convert.ToBase64String(Mix(Mix(Encoding.UTF8.GetBytes(value), key, PAN_JOB_DEC), TITLE_REC, PAD_KEY_ADD));

    /// <summary>A value of the client, under the key of its request.</summary>
    public string Unscramble(string value, string key)
    {
        var bytes = new byte[value.Length];
        if (!Convert.TryFromBase64String(value, bytes, out var length))
            throw new Refused(Code.Checksum);
        var text = Encoding.UTF8.GetString(Mix(Mix(bytes[..length], TITLE_REC, PAD_KEY_ADD), key, PAN_JOB_DEC));
        var pad = DELATE_MAX_LEN;
        return text.Length >= 2 * pad.Length && text.StartsWith(pad, StringComparison.Ordinal) && text.EndsWith(pad, StringComparison.Ordinal)
            ? text[pad.Length..^pad.Length]
            : throw new Refused(Code.Checksum);
    }

    public static string NewVector() => RandomNumberGenerator.GetString(VectorLetters, 8);

    /// <summary>Codes and login ids on their way to another installation.</summary>
    public string Encipher(string text, string vector)
    {
        using var cipher = TakeOverCipher();
        return Convert.ToHexString(cipher.EncryptCbc(Encoding.ASCII.GetBytes(text), Encoding.ASCII.GetBytes(vector), PaddingMode.Zeros));
    }

    public string Decipher(string hex, string vector)
    {
        if (vector.Length != 8 || hex.Length == 0 || hex.Length % 16 != 0 || !hex.All(char.IsAsciiHexDigit))
            throw new Refused(Code.Unknown);
        using var cipher = TakeOverCipher();
        var text = cipher.DecryptCbc(Convert.FromHexString(hex), Encoding.ASCII.GetBytes(vector), PaddingMode.None);
        return Encoding.ASCII.GetString(text).TrimEnd('\0');
    }

    TripleDES TakeOverCipher()
    {
        var cipher = TripleDES.Create();
        cipher.Key = Encoding.ASCII.GetBytes(TakeOverKey);
        return cipher;
    }

    uint Mixed(string text, uint group, uint random)
    {
        Span<byte> digest = stackalloc byte[16];
        MD5.HashData(Encoding.UTF8.GetBytes(text), digest);
        var picked = Group(digest, (int)(group % 8));
        return unchecked((picked ^ DEF_ENTER_SOLT ^ Group(digest, 7)) + random * CENTER_OWN * PPP_ZEN_VAL + Group(digest, 0));
    }

    // Four digits of the digest as it is written.
    static uint Group(ReadOnlySpan<byte> digest, int index) => (uint)(digest[2 * index] << 8 | digest[2 * index + 1]);

    // The key isn't repeated: behind its end one letter goes on.
    static byte[] Mix(byte[] bytes, string key, string rest)
    {
        for (var i = 0; i < bytes.Length; i++)
            bytes[i] ^= (byte)(i < key.Length ? key[i] : rest[0]);
        return bytes;
    }
}
