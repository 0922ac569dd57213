namespace Vantoria.Content.Packing;

/// <summary>What the server gets as it is: the protocol's constants and the pages that the client opens.</summary>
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
}
