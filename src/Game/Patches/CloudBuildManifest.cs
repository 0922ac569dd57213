/*
 * Describes the running build from a JSON text built into the game. Load fetches that text by its
 * fixed name and Parse fills the record from it, matching the JSON names given on the properties.
 * A member absent from the JSON keeps its empty string, so readers must expect blanks.
 */
using System.Globalization;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Vantoria.Game.Patches;

/// <summary>Information of the build service about the running build.</summary>
public record CloudBuildManifest
{
    const string ResourceName = "CloudBuildManifest";

    [JsonPropertyName("scmCommitId")]
    public string ScmCommitId { get; init; } = "";

    [JsonPropertyName("scmBranch")]
    public string ScmBranch { get; init; } = "";

    [JsonPropertyName("buildNumber")]
    public string BuildNumber { get; init; } = "";

    [JsonPropertyName("buildStartTime")]
    public string BuildStartTime { get; init; } = "";

    [JsonPropertyName("projectId")]
    public string ProjectId { get; init; } = "";

    [JsonPropertyName("bundleId")]
    public string BundleId { get; init; } = "";

    [JsonPropertyName("engineVersion")]
    public string EngineVersion { get; init; } = "";

    [JsonPropertyName("xcodeVersion")]
    public string XCodeVersion { get; init; } = "";

    [JsonPropertyName("cloudBuildTargetName")]
    public string CloudBuildTargetName { get; init; } = "";

    /// <summary>Start time of the build, in local time; empty when unknown.</summary>
    public string BuildDate
    {
        get
        {
            // A start time without an offset is read as UTC, and text that can't be parsed gives
            // an empty result instead of an exception.
            if (!DateTimeOffset.TryParse(BuildStartTime, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal, out var start))
                return "";
            // The hour has no leading zero: 00:04:05 UTC in a zone nine hours ahead becomes
            // 9:04:05.
            return TimeZoneInfo.ConvertTime(start, Clock.Zone).ToString("yyyy/MM/dd H:mm:ss", CultureInfo.InvariantCulture);
        }
    }

    /// <summary>Null for a build that the service has not made.</summary>
    public static CloudBuildManifest? Load() => Parse(BuiltIn.Load<TextAsset>(ResourceName)?.Text);

    /// <summary>
    /// Missing or empty text gives null, but malformed JSON throws a JsonException to the caller.
    /// </summary>
    internal static CloudBuildManifest? Parse(string? text) =>
        string.IsNullOrEmpty(text) ? null : JsonSerializer.Deserialize<CloudBuildManifest>(text);
}
