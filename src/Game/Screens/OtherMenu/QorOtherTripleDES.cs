/*
 * Turns texts into upper-case hex digits and back with Triple DES in CBC mode, under the key that
 * QorSecurityManager holds. The caller passes the IV: eight ASCII characters, one cipher block,
 * and the same ones for decoding as for encoding. Both directions log a text of fewer than two
 * characters and return it unchanged.
 */
using System.Security.Cryptography;

namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Enciphers the codes and login ids that move an account to another installation.</summary>
public static class QorOtherTripleDES
{
    public const string ivChars = "0123456789abcdefghijklmnopqrstuvwxyzABCDEFGHIJKLMNOPQRSTUVWXYZ";

    /// <summary>An initialisation vector, new for each text.</summary>
    public static string GenerateIV(int length) => RandomNumberGenerator.GetString(ivChars, length);

    public static string TripleDesEncode(string Data, string iv)
    {
        if (!ErrorCheck(Data))
            return Data;
        using var cipher = Cipher();
        // Zero bytes fill the last block of eight: 10 characters become 16 bytes and thus 32 hex
        // digits, while 8 characters need no filling.
        return ByteArrayToString(cipher.EncryptCbc(Encoding.ASCII.GetBytes(Data), Encoding.ASCII.GetBytes(iv), PaddingMode.Zeros));
    }

    public static string TripleDesDecode(string Data, string iv)
    {
        if (!ErrorCheck(Data))
            return Data;
        using var cipher = Cipher();
        // Nothing strips the padding during decryption, so the text passed on may still end in
        // zero characters.
        return QorOtherAPI.ExtractsStringOfLoginId(
            Encoding.ASCII.GetString(cipher.DecryptCbc(StringToByteArray(Data), Encoding.ASCII.GetBytes(iv), PaddingMode.None)));
    }

    /// <summary>Whether a text is long enough to be a code.</summary>
    public static bool ErrorCheck(string Data)
    {
        if (Data.Length >= 2)
            return true;
        QorLogManager.Instance.Alive()?.LogError("QorOtherTripleDES:Error Length Wrong");
        return false;
    }

    static string ByteArrayToString(byte[] bytes) => Convert.ToHexString(bytes);

    static byte[] StringToByteArray(string hex) => Convert.FromHexString(hex);

    static TripleDES Cipher()
    {
        var cipher = TripleDES.Create();
        // One byte per character, so the key needs 16 or 24 characters; the setter throws on other
        // lengths.
        cipher.Key = Encoding.ASCII.GetBytes(QorSecurityManager.Instance.TakeOverKey);
        return cipher;
    }
}
