using System.IO.Compression;
using System.Text.Json;

namespace Vantoria.Bench.SceneCore;

/// <summary>A battle reads some fifty templates before it begins.</summary>
sealed class TemplateReading() : RunBenchmark("Reading a template of 200 components", 3)
{
    const string Name = "SampleTree";

    byte[] file = [];
    Bundle? bundle;

    public override void Prepare()
    {
        base.Prepare();
        var writer = new BundleWriter(Name);
        writer.Add(SampleTree.Template());
        file = writer.ToBytes();
    }

    public override void Round()
    {
        bundle = Bundle.Open(file);
        if (bundle.Load<Template>(Name) == null)
            throw new InvalidDataException("The template was not read");
    }

    // Unloaded with its assets, or the next bundle would share the template that is still in memory.
    public override void TidyUp() => bundle!.Unload(true);

    public override void PlainRound()
    {
        using var archive = new ZipArchive(new MemoryStream(file));
        foreach (var entry in archive.Entries)
        {
            using var stream = entry.Open();
            JsonDocument.Parse(stream).Dispose();
        }
    }
}
