namespace Vantoria.Game.Core.Platforms;

/// <summary>Push messages: hands the device's token on, and shows what arrives while the game runs.</summary>
public static class QorFCMManager
{
    const string Topic = "vantoria";

    /// <summary>Hears the next new token, once.</summary>
    public static Action<string>? OnTokenReceivedAction { get; set; }

    /// <summary>Set by the caller that has begun the set-up, which is done once in a run.</summary>
    public static bool finishFcmInit { get; set; }

    static string Token { get; set; } = "";

    public static string GetToken() => Token;

    public static void Initialize() => Device.Push.Prepare(state =>
    {
        if (state != PushState.Available)
        {
            QorLogManager.Instance?.Log($"QorFCMManager: Could not resolve all Firebase dependencies: {state}");
            return;
        }
        Device.Push.MessageReceived += OnMessageReceived;
        Device.Push.TokenReceived += OnTokenReceived;
        Device.Push.Subscribe(Topic);
    });

    public static void Destroy()
    {
        Device.Push.MessageReceived -= OnMessageReceived;
        Device.Push.TokenReceived -= OnTokenReceived;
    }

    static void OnTokenReceived(string token)
    {
        if (string.IsNullOrEmpty(token))
        {
            QorLogManager.Instance?.Log("fcmOnTokenReceived: Token is null");
            return;
        }
        if (token == Token)
            return;
        Token = token;
        var hears = OnTokenReceivedAction;
        OnTokenReceivedAction = null;
        hears?.Invoke(token);
    }

    /// <summary>The system itself has shown the one from which the game was opened.</summary>
    static void OnMessageReceived(PushMessage message)
    {
        if (message.Error == "" && !message.OpenedGame && !string.IsNullOrEmpty(message.Title + message.Text))
            QorNotificationManager.SetLocalNotification(0, message.Title ?? "", message.Text ?? "");
    }
}
