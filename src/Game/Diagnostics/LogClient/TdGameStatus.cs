using System.Globalization;

namespace Vantoria.Game.Diagnostics.LogClient;

/// <summary>State of the game for a report. It may be read before the managers exist.</summary>
public class TdGameStatus
{
    /// <summary>The same for all players: reports tell of faults, not of players.</summary>
    public const long UserId = 999999999;

    /// <summary>Its number by the place in the lists of known servers.</summary>
    static readonly int[] environments = [0, 1, 2, 4, 3, 5];

    public static TdGameStatus Instance { get; } = new();

    /// <summary>In seconds since 1970, as <see cref="LocalTime"/>.</summary>
    public long ServerTime => LocalTime + (QorGenericFunction.Instance.Alive()?.ServerTime.Ahead ?? 0);

    public long LocalTime => Clock.Unix;

    public string SceneName => QorSceneManager.Instance.Alive()?.NowScene.ToString() ?? Scenes.ActiveName;

    public string AppVer => Player?.ViewAppVersion ?? App.Version;

    public string BuildDate => App.Version;

    public string ServerVersion => Player?.AppVersion ?? App.Version;

    public string FriendCode => Player?.GetFriendCode().ToString(CultureInfo.InvariantCulture) ?? "xxxxxxxxx";

    /// <summary>−1 for a server that the game doesn't know.</summary>
    public int Environment
    {
        get
        {
            if (QorNetWorkVariable.Instance.Alive() is not { } network)
                return -1;
            for (var i = 0; i < environments.Length; i++)
                if (network.ServerURL == network.serverUrlDefine.ElementAtOrDefault(i)
                    || network.ServerURL == network.serverUrlDefineHTTPS.ElementAtOrDefault(i))
                    return environments[i];
            return -1;
        }
    }

    static QorUserStatusManager? Player => QorUserStatusManager.Instance.Alive();
}
