using System.Text;
using System.Text.Json;

namespace Vantoria.Content.Packing;

/// <summary>Files that are copied unchanged for the server: the protocol's constants and the pages that the client opens.</summary>
internal static class FileSteps
{
    public static PackStep Protocol(string contentFolder) => new("protocol",
        inputs => inputs.AddFile("protocol.json"),
        outputs => outputs.World("protocol.json", File.ReadAllText(Path.Combine(contentFolder, "protocol.json"))));

    public static PackStep Pages(string contentFolder) => new("pages",
        inputs => inputs.AddFiles("Pages", "*.html"),
        outputs =>
        {
            foreach (var path in Directory.GetFiles(Path.Combine(contentFolder, "Pages"), "*.html"))
                outputs.World($"pages/{Path.GetFileName(path)}", File.ReadAllText(path));
        });

    /// <summary>
    /// The list of servers beside the patch folders. The client reads it with the key of the last reply, and before the
    /// first reply that is empty.
    /// </summary>
    public static PackStep Addresses(string contentFolder) => new("addresses",
        inputs => inputs.AddFile("protocol.json"),
        outputs =>
        {
            using var protocol = JsonDocument.Parse(File.ReadAllText(Path.Combine(contentFolder, "protocol.json")));
            string Constant(string name) => protocol.RootElement.GetProperty(name).GetString()!;
            var plain = Encoding.UTF8.GetBytes(Constant("ServerURL"));
            var once = Mix(plain, "", Constant("PAN_JOB_DEC"));
            outputs.Write("patch/GameServer/GameServerURL.txt",
                Encoding.ASCII.GetBytes(Convert.ToBase64String(Mix(once, Constant("TITLE_REC"), Constant("PAD_KEY_ADD")))));
        });

    /// <summary>Where the key has ended, the first letter of the rest is used.</summary>
    static byte[] Mix(byte[] text, string key, string rest) =>
        [.. text.Select((letter, i) => (byte)(letter ^ (i < key.Length ? key[i] : rest[0])))];
}
