using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Vantoria.Engine;

/// <summary>Contents of a bundle: manifest.json in its archive.</summary>
sealed class BundleManifest
{
    public const string FileName = "manifest.json";
    public const int Version = 1;

    static readonly JsonSerializerOptions form = new() { PropertyNamingPolicy = JsonNamingPolicy.CamelCase, RespectNullableAnnotations = true };

    public int Format { get; set; }

    public string Name { get; set; } = "";

    public List<Entry> Assets { get; set; } = [];

    public static BundleManifest Parse(ReadOnlySpan<byte> json)
    {
        var manifest = JsonSerializer.Deserialize<BundleManifest>(json, form) ?? throw new InvalidDataException("the manifest is empty");
        return manifest.Format == Version ? manifest : throw new InvalidDataException($"format {manifest.Format} is unknown");
    }

    public byte[] ToJson() => JsonSerializer.SerializeToUtf8Bytes(this, form);

    /// <summary>An asset; its main file is the first.</summary>
    internal sealed class Entry
    {
        public string Name { get; set; } = "";

        public string Kind { get; set; } = "";

        public string[] Files { get; set; } = [];

        public SortedDictionary<string, string> Options { get; set; } = new(StringComparer.Ordinal);

        public string Hash { get; set; } = "";

        /// <summary>Equal for assets that are the same in every respect: these are shared in memory.</summary>
        public string HashOf(IReadOnlyList<byte[]> contents)
        {
            using var hash = IncrementalHash.CreateHash(HashAlgorithmName.SHA256);
            Add(Encoding.UTF8.GetBytes(string.Join('\n', [Kind, Name, .. Options.Select(o => o.Key + "=" + o.Value)])));
            for (var i = 0; i < Files.Length; i++)
            {
                Add(Encoding.UTF8.GetBytes(Files[i]));
                Add(contents[i]);
            }
            return Convert.ToHexStringLower(hash.GetHashAndReset());

            // With the lengths, so that no two different lists of files read alike.
            void Add(byte[] part)
            {
                hash.AppendData(BitConverter.GetBytes(part.LongLength));
                hash.AppendData(part);
            }
        }
    }
}
