namespace Vantoria.Game.Core.Platforms;

/// <summary>The device's advertising id, which the server is told with the save slots.</summary>
public static class AIDManager
{
    public static bool Ready => Device.AdvertisingId.Ready;

    /// <summary>1 when the player allows no tracking.</summary>
    public static int EnableLimit => Device.AdvertisingId.Limited;

    /// <summary>Empty until it is ready.</summary>
    public static string AID => Device.AdvertisingId.Value ?? "";

    /// <summary>Asks the device for it.</summary>
    public static void Start() => Device.AdvertisingId.Fetch();
}
