namespace Vantoria.Game.Core.Platforms;

/// <summary>Asks the player for permissions of the device. Answers are heard while the first screens are shown.</summary>
public class QorPermissionManager : Component
{
    /// <summary>The system sends its answers to an object of exactly this name.</summary>
    const string ResourcesPath = "QorPermissionManager";

    static SceneObject? ReceiveMessageObject;

    public enum PermissionStatus
    {
        Granted = 0,
        Denied = 1,
        PermanentlyDenied = 2,
    }

    public enum PermissionType
    {
        ACCEPT_HANDOVER = 0,
        ACCESS_COARSE_LOCATION = 1,
        ACCESS_FINE_LOCATION = 2,
        ADD_VOICEMAIL = 3,
        ANSWER_PHONE_CALLS = 4,
        BODY_SENSORS = 5,
        CALL_PHONE = 6,
        CAMERA = 7,
        GET_ACCOUNTS = 8,
        PROCESS_OUTGOING_CALLS = 9,
        READ_CALENDAR = 10,
        READ_CALL_LOG = 11,
        READ_CONTACTS = 12,
        READ_EXTERNAL_STORAGE = 13,
        READ_PHONE_NUMBERS = 14,
        READ_PHONE_STATE = 15,
        READ_SMS = 16,
        RECEIVE_MMS = 17,
        RECEIVE_SMS = 18,
        RECEIVE_WAP_PUSH = 19,
        RECORD_AUDIO = 20,
        SEND_SMS = 21,
        USE_SIP = 22,
        WRITE_CALENDAR = 23,
        WRITE_CALL_LOG = 24,
        WRITE_CONTACTS = 25,
        WRITE_EXTERNAL_STORAGE = 26,
    }

    /// <summary>Without a template: the first screen would wait for it until all others are read.</summary>
    public static void Enable()
    {
        ReceiveMessageObject = new SceneObject(ResourcesPath);
        ReceiveMessageObject.Add<QorPermissionManager>();
    }

    public static void Disable()
    {
        Objects.Destroy(ReceiveMessageObject);
        ReceiveMessageObject = null;
    }

    static string getPermissionString(PermissionType permission) => $"android.permission.{permission}";

    static bool checkSelfPermission(PermissionType permission) => Device.Permissions.Has(getPermissionString(permission));

    /// <summary>Permissions that the player has not granted yet.</summary>
    static string[] getNonePermissions(PermissionType[] permissions) =>
        [.. permissions.Where(permission => !checkSelfPermission(permission)).Select(getPermissionString)];

    /// <summary>Answers at once when all are granted.</summary>
    public static void requestPermissions(PermissionType[] permissions, Action<PermissionStatus> action)
    {
        var missing = getNonePermissions(permissions);
        if (missing.Length == 0)
            action(PermissionStatus.Granted);
        else
            Device.Permissions.Request(missing, answer => Hear(() => action((PermissionStatus)answer)));
    }

    /// <summary>A window of the device; the label of the pressed button comes back.</summary>
    public static void opneDialog(string title, string message, bool isCancelable, Action<string> action) =>
        Device.Alerts.Show(title, message, "OK", isCancelable ? "Cancel" : null, label => Hear(() => action(label)));

    /// <summary>The device's own page with the permissions of the game.</summary>
    public static void openSettings() => Device.Permissions.OpenSettings();

    // The screen that asked may be gone: a late answer must not reach it.
    static void Hear(Action answer)
    {
        if (ReceiveMessageObject != null)
            answer();
    }
}
