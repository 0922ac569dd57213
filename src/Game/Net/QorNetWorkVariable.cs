using System.Security.Cryptography;

namespace Vantoria.Game.Net;

/// <summary>The session with the game server.</summary>
public partial class QorNetWorkVariable : Component
{
    /// <summary>Key of the request queued last, under which its values are scrambled.</summary>
    internal string c_cKey = "";

    /// <summary>Key of the last reply.</summary>
    internal string s_cKey = "";

    /// <summary>Address below which the server's actions lie, with a slash at its end.</summary>
    public string ServerURL = "http://127.0.0.1:8620/api/";

    static QorNetWorkManager? instance;

    public static QorNetWorkManager Instance => Objects.Only(ref instance);

    /// <summary>Makes the key of the next request; the server takes a key that comes twice for a repeated request.</summary>
    public string GeneratePassword(int length = 8) =>
        c_cKey = RandomNumberGenerator.GetString("0123456789abcdefghijklmnopqrstuvwxyz", length);
}
