using System.Security.Cryptography;

namespace Vantoria.Game.Net;

/// <summary>The session with the game server, and the actions that wait to be sent.</summary>
public partial class QorNetWorkVariable : Component
{
    /// <summary>Address below which the server's actions lie, with a slash at its end.</summary>
    public string ServerURL = "http://127.0.0.1:8620/api/";

    /// <summary>
    /// The server that the game has started on this machine, and the key by which it knows its owner: it gives him his records back when the
    /// device has lost their login ids. No other server hears the key.
    /// </summary>
    public (string Url, string OwnerKey) OwnServer { get; set; }

    /// <summary>No other machine plays here.</summary>
    internal bool IsOwnServer => OwnServer.Url == ServerURL;

    /// <summary>The server that the game is connected to.</summary>
    public StagingType ST;

    /// <summary>Banners are being fetched beside the queue: meanwhile no wait circle covers the title.</summary>
    internal bool isGetBanner;

    /// <summary>The first waiting action is being sent, or waits for the player's answer or for a login.</summary>
    internal bool NowConnect;

    internal string SessionKey = "";

    /// <summary>Result of the last finished action.</summary>
    internal ErrorCode ErrorCode;

    /// <summary>Why the last attempt failed; the server is told with the next one.</summary>
    internal string LastErrorMsg = "";

    /// <summary>The server gives a new one with each reply and takes a request only with the last.</summary>
    internal int ott;

    internal string Version = "";

    /// <summary>Key of the request queued last, under which its values are scrambled.</summary>
    internal string c_cKey = "";

    /// <summary>Key of the last reply.</summary>
    internal string s_cKey = "";

    /// <summary>Suppresses the dialog for a limited ranking that is still being counted; set before the request, and over with it.</summary>
    internal bool NonDrawErrorDialog;

    /// <summary>Requests in the order in which they are sent; the first is on its way.</summary>
    internal readonly List<PendingRequest> Pending = [];

    private protected static bool isRoomAsking;

    static QorNetWorkManager? instance;

    /// <summary>The production server, and the staging servers.</summary>
    public enum StagingType
    {
        SALE = 0,
        ST1 = 1,
        ST2 = 2,
        ST4 = 3,
        ST3 = 4,
        ST5 = 5,
    }

    public static QorNetWorkManager Instance => Objects.Only(ref instance);

    /// <summary>
    /// For a room or a window that can be left: what the server refuses it because prices, offers or possessions have changed is no reason to
    /// begin the game anew.
    /// </summary>
    internal static void ForRoom(Action ask)
    {
        isRoomAsking = true;
        try
        {
            ask();
        }
        finally
        {
            isRoomAsking = false;
        }
    }

    /// <summary>
    /// The same for what depends on prices, offers or possessions: when they aren't the server's any more, they are asked for anew before the answer is
    /// told, and the next try knows them.
    /// </summary>
    internal static void ForRoom(Action<NetWorkCallBack> ask, NetWorkCallBack answered) => ForRoom(() => ask(code =>
    {
        // What the player owns comes with the one, prices and sales with the other.
        if (QorNetWorkManager.IsOutdated(code))
            Instance.GetStartGameData(_ => Instance.WorldMap(_ => answered(code)));
        else
            answered(code);
    }));

    /// <summary>Makes the key of the next request; the server takes a key that comes twice for a repeated request.</summary>
    public string GeneratePassword(int length = 8) =>
        c_cKey = RandomNumberGenerator.GetString("0123456789abcdefghijklmnopqrstuvwxyz", length);
}
