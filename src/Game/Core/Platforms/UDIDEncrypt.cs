namespace Vantoria.Game.Core.Platforms;

/// <summary>Writes a device id as letters and digits. It is an encoding, not encryption: don't use it for secrets.</summary>
public class UDIDEncrypt : Component
{
    const int Letters = 52;

    // Result for a text that isn't a pair.
    const byte NoPair = 33;

    /// <summary>Key for both encoding and decoding.</summary>
    public string CryptSecretKey = "";

    static UDIDEncrypt? instance;

    /// <summary>Two letters for each byte.</summary>
    public static string vospiraEncrypt(string rawdataStr)
    {
        var text = new StringBuilder();
        foreach (var b in Mix(Encoding.UTF8.GetBytes(rawdataStr)))
            text.Append(GetEncryptChar(b));
        return text.ToString();
    }

    public static string vospiraDecrypt(string encryptDataStr)
    {
        var bytes = new byte[encryptDataStr.Length / 2];
        for (var i = 0; i < bytes.Length; i++)
            bytes[i] = GetDecryptByte(encryptDataStr.Substring(i * 2, 2));
        return Encoding.UTF8.GetString(Mix(bytes));
    }

    /// <summary>A letter, of which there are 52, and how often these were counted through.</summary>
    public static string GetEncryptChar(byte byteData)
    {
        var letter = byteData % Letters;
        return $"{(char)(letter < 26 ? 'A' + letter : 'a' + letter - 26)}{byteData / Letters}";
    }

    static byte GetDecryptByte(string byteStr)
    {
        if (byteStr.Length != 2)
            return NoPair;
        var letter = byteStr[0] < 'a' ? byteStr[0] - 'A' : byteStr[0] - 'a' + 26;
        return unchecked((byte)(letter + int.Parse(byteStr.AsSpan(1)) * Letters));
    }

    /// <summary>Cut or filled up to the length.</summary>
    public static string GetStringByLength(string strVal, int length, char addChar) =>
        strVal.Length > length ? strVal[..length] : strVal.PadRight(length, addChar);

    /// <summary>Test scenes: logs the pairs of all bytes, the way back, and a sample.</summary>
    public static void testGetEncryptChar()
    {
        const string sample = "asdflasdf;123123;23424;basdf1232;sa2345;234asdfa";
        StringBuilder pairs = new(), bytes = new();
        for (var b = 0; b <= byte.MaxValue; b++)
        {
            var pair = GetEncryptChar((byte)b);
            pairs.Append($"{pair}={b}\r\n");
            bytes.Append($"{GetDecryptByte(pair)}={pair}\r\n");
        }
        Log.Write(pairs.ToString());
        Log.Write(bytes.ToString());

        var scrambled = vospiraEncrypt(sample);
        Log.Write(sample);
        Log.Write(scrambled);
        Log.Write(vospiraDecrypt(scrambled));
    }

    // The same step hides and shows.
    static byte[] Mix(byte[] bytes)
    {
        var key = Encoding.UTF8.GetBytes(Objects.Only(ref instance)?.CryptSecretKey ?? "");
        for (var i = 0; i < bytes.Length && key.Length > 0; i++)
            bytes[i] ^= key[i % key.Length];
        return bytes;
    }
}
