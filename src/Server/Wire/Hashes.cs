using System.Security.Cryptography;
using System.Text;

namespace Vantoria.Server.Wire;

/// <summary>Short names of lists: the client sends the one that it holds and gets the list only when it is another.</summary>
internal static class Hashes
{
    public static string Of(IEnumerable<string> lines) =>
        Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(string.Join('\n', lines))), 0, 8);
}
