namespace Vantoria.Game.Core.Platforms;

/// <summary>Makes a device id out of what a phone tells about itself. A desktop tells nothing: there it is empty.</summary>
public static class AndroidOpenUDID
{
    static string GetPhoneDeviceID() => "";

    static string GetWifiMacAddress() => "";

    static string GetOpenUDIDOld() => "";

    public static string GetOpenUDID() => Choose(GetPhoneDeviceID(), GetWifiMacAddress(), GetOpenUDIDOld());

    /// <summary>The first that is known; the last one is random already and stays as it is.</summary>
    internal static string Choose(string phone, string network, string random) =>
        phone != "" ? UDIDEncrypt.vospiraEncrypt("00" + phone)
        : network != "" ? UDIDEncrypt.vospiraEncrypt(network)
        : random;
}
