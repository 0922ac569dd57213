using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Vantoria.Content.Packing;

/// <summary>Files that are copied unchanged for the server: the protocol's constants and the pages that the client opens.</summary>
internal static partial class FileSteps
{
    public static PackStep Protocol(string contentFolder) => new("protocol",
        inputs => inputs.AddFile("protocol.json"),
        outputs => outputs.World("protocol.json", File.ReadAllText(Path.Combine(contentFolder, "protocol.json"))));

    public static PackStep Pages(string contentFolder) => new("pages",
        inputs =>
        {
            foreach (var page in PagesOf(contentFolder))
                inputs.Add(page.Text);
        },
        outputs =>
        {
            foreach (var (name, text) in PagesOf(contentFolder))
                outputs.World($"pages/{name}", text);
        });

    /// <summary>Pages are written in English and Japanese, sentence by sentence; the other languages come behind each.</summary>
    static IEnumerable<(string Name, string Text)> PagesOf(string contentFolder) =>
        Directory.GetFiles(Path.Combine(contentFolder, "Pages"), "*.html").Order(StringComparer.Ordinal).Select(path => (Path.GetFileName(path),
            Sentence().Replace(File.ReadAllText(path), match => match.Value + string.Concat(Words.Languages[2..].Select(language =>
                match.Groups["before"].Value.Replace("\"ja\"", $"\"{Tongue.Of(language).PageCode}\"")
                + new Words(match.Groups["en"].Value, match.Groups["ja"].Value)
                    .In(language, Path.GetFileName(path)) + match.Groups["after"].Value)))));

    [GeneratedRegex("""(?<=<(?:p|h1|h2|li)>(?<en>[^<\n]+))(?<before>\n<(?:p|li) lang="ja">|<br><span lang="ja">)(?<ja>[^<\n]+)(?<after>(?:</span>)?)""")]
    private static partial Regex Sentence();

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
