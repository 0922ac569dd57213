/*
 * Draws device and bundle cache figures on the debug panel: while debugFlag is set, DebugPanelStep
 * calls the getters and prints one labelled line for each. The cache figures are read from
 * BundleCache on each pass and converted by Megabytes. The disk, language and time zone getters
 * return constants.
 */
namespace Vantoria.Game.Core.Platforms;

/// <summary>
/// The device information of the other phone system: fixed answers here, and a display of the bundle cache.
/// For template authors; no template uses it yet.
/// </summary>
public class IOSDeviceInfo : Component
{
    public bool debugFlag;

    /// <summary>
    /// Divides by 1024 * 1024; the float divisor keeps fractions, so 1572864 bytes give 1.5.
    /// </summary>
    static float Megabytes(long bytes) => bytes / 1048576f;

    static float GetFreeDiskSpace() => 0;

    static float GetTotalDiskSpace() => 0;

    public static string GetPreferredLanguage() => "";

    public static int GetPreferredLanguageID() => (int)LanguageType.ENG;

    public static int GetTimeZoneSecondsOffset() => 0;

    static float GetCachingSpaceFree() => Megabytes(BundleCache.FreeBytes);

    static float GetCachingMaximumAvailableDiskSpace() => Megabytes(BundleCache.MaximumBytes);

    static float GetCachingSpaceOccupied() => Megabytes(BundleCache.OccupiedBytes);

    protected override void DebugPanelStep()
    {
        if (!debugFlag)
            return;
        string[] lines =
        [
            $"totalDiskSpace = {GetTotalDiskSpace()} Mb",
            $"freeDiskSpaceVal = {GetFreeDiskSpace()} Mb",
            $"Caching MaximumAvailableDiskSpace = {GetCachingMaximumAvailableDiskSpace()} Mb",
            $"Caching SpaceFree = {GetCachingSpaceFree()} Mb",
            $"Caching SpaceOccupied() = {GetCachingSpaceOccupied()} Mb",
            $"timeZone Seconds = {GetTimeZoneSecondsOffset()}",
            $"preferredLanguage = {GetPreferredLanguage()}",
            $"preferredLanguageID = {GetPreferredLanguageID()}",
        ];
        // Rows start 36 apart and are 32 high, so the third begins at 20 + 2 * 36 = 92.
        for (var i = 0; i < lines.Length; i++)
            DebugPanel.Label(20, 20 + i * 36, 600, 32, lines[i]);
    }
}
