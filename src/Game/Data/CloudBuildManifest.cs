using System.Globalization;
using System.Text.Json;

namespace Vantoria.Game.Data;

/// <summary>What the build service tells about the build that runs.</summary>
public record CloudBuildManifest
{
    const string ResourceName = "CloudBuildManifest";

    static readonly JsonSerializerOptions asWritten = new() { PropertyNameCaseInsensitive = true };

    public string ScmCommitId { get; init; } = "";

    public string ScmBranch { get; init; } = "";

    public string BuildNumber { get; init; } = "";

    public string BuildStartTime { get; init; } = "";

    public string ProjectId { get; init; } = "";

    public string BundleId { get; init; } = "";

    public string EngineVersion { get; init; } = "";

    public string XCodeVersion { get; init; } = "";

    public string CloudBuildTargetName { get; init; } = "";

    /// <summary>When the build began, in local time; empty when unknown.</summary>
    public string BuildDate
    {
        get
        {
            if (!DateTimeOffset.TryParse(BuildStartTime, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var start))
                return "";
            return TimeZoneInfo.ConvertTime(start, Clock.Zone).ToString("yyyy/MM/dd H:mm:ss", CultureInfo.InvariantCulture);
        }
    }

    /// <summary>Null for a build that the service has not made.</summary>
    public static CloudBuildManifest? Load() => Parse(BuiltIn.Load<TextAsset>(ResourceName)?.Text);

    internal static CloudBuildManifest? Parse(string? text) =>
        string.IsNullOrEmpty(text) ? null : JsonSerializer.Deserialize<CloudBuildManifest>(text, asWritten);
}
