using System.IO.Compression;
using System.Text.Json;

namespace Vantoria.Bench.GameData;

/// <summary>The title waits for more than a hundred tables.</summary>
sealed class TableLoading() : RunBenchmark("Loading a table of 20,000 rows", 50)
{
    byte[] file = [];
    Bundle? bundle;

    public override void Prepare()
    {
        base.Prepare();
        var writer = new BundleWriter("P_big");
        writer.Add(BigTable.Template());
        file = writer.ToBytes();
    }

    public override void Round()
    {
        bundle = Bundle.Open(file);
        bundle.Load<Template>("P_big")!.Get<QorTableData>()!.Init();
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
