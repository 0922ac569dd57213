using System.Buffers.Binary;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Vantoria.Content.Packing;

/// <summary>Tells the client which bundles there are, and with which version.</summary>
internal static class PatchList
{
    public const string Folder = "patch/android";

    sealed record Version(int Number, string Hash, long Size = 0);

    public static void Write(string outFolder, IEnumerable<string> files)
    {
        var folder = Path.Combine(outFolder, Folder);
        Directory.CreateDirectory(folder);
        var versionsPath = Path.Combine(folder, "versions.json");
        var before = File.Exists(versionsPath) ? JsonSerializer.Deserialize<Dictionary<string, Version>>(File.ReadAllText(versionsPath))! : [];

        var after = new SortedDictionary<string, Version>(StringComparer.Ordinal);
        foreach (var file in files.Where(file => file.StartsWith(Folder + "/", StringComparison.Ordinal)))
        {
            var content = File.ReadAllBytes(Path.Combine(outFolder, file));
            after[Path.GetFileName(file)] = Next(before.GetValueOrDefault(Path.GetFileName(file)),
                SHA256.HashData(content)) with { Size = content.Length };
        }

        // LF alone: a carriage return would become part of an entry's last field.
        // Sizes stand in entries of their own, which clients pass over that don't know them.
        var list = string.Concat(after.Select(bundle => $"{bundle.Key}:{bundle.Value.Number}:N\n{bundle.Key}:{bundle.Value.Size}\n"))
            + "MajorVersion:1:0\n";
        Replace(versionsPath, JsonSerializer.Serialize(after));
        Replace(Path.Combine(folder, "version_info.txt"), list);
        Replace(Path.Combine(folder, "version_hash.txt"), Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(list))));
    }

    // A list that is the same stays untouched: games that are open read it again and again.
    static void Replace(string file, string text)
    {
        if (!File.Exists(file) || File.ReadAllText(file) != text)
            Outputs.Replace(file, Encoding.UTF8.GetBytes(text));
    }

    static Version Next(Version? old, byte[] hash)
    {
        var text = Convert.ToHexStringLower(hash);
        if (old?.Hash == text)
            return old;

        // Clients cache bundles by version. If the first number were always 1, a client would use a bundle that it has cached before the out folder
        // was cleared; so the number is calculated from the contents.
        return new Version(old == null ? 1 + (int)(BinaryPrimitives.ReadUInt32LittleEndian(hash) % 1_000_000_000) : old.Number + 1, text);
    }
}
