namespace Vantoria.Game.Core.Platforms;

/// <summary>Creates a device id from a phone's hardware data. Empty on a desktop, which has none.</summary>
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
