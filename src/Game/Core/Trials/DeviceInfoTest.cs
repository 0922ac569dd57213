/*
 * Draws a panel that shows the language and time zone offset reported by AndroidDeviceInfo, which
 * is asked only when the update button is used.
 */
namespace Vantoria.Game.Core.Trials;

/// <summary>Test scenes: shows the device's information.</summary>
public class DeviceInfoTest : Component
{
    /// <summary>
    /// Hold the last answers between steps; a change on the device shows only after another update,
    /// and Reset clears just these copies.
    /// </summary>
    string sysLanguage = "";
    int sysLanguageID, sysTimeOffset;

    protected override void DebugPanelStep()
    {
        if (DebugPanel.Button(20, 20, 300, 48, "Update DeviceInfo"))
        {
            sysLanguage = AndroidDeviceInfo.GetPreferredLanguage();
            sysLanguageID = AndroidDeviceInfo.GetPreferredLanguageID();
            sysTimeOffset = AndroidDeviceInfo.GetTimeZoneSecondsOffset();
        }
        if (DebugPanel.Button(340, 20, 300, 48, "Reset"))
            (sysLanguage, sysLanguageID, sysTimeOffset) = ("", 0, 0);

        DebugPanel.Label(20, 84, 620, 32, $"sysLanguage={sysLanguage}");
        DebugPanel.Label(20, 120, 620, 32, $"sysLanguageID ={sysLanguageID}");
        DebugPanel.Label(20, 156, 620, 32, $"sysTime Offset={sysTimeOffset}");
    }
}
