using System.Text.Json;

namespace Vantoria.Bench.SceneCore;

/// <summary>A battle reads some fifty templates before it begins.</summary>
sealed class TemplateReading() : RunBenchmark("Reading a template of 200 components", 3)
{
    byte[] file = [];

    public override void Prepare()
    {
        base.Prepare();
        using var stream = new MemoryStream();
        TemplateFile.Write(SampleTree.Template(), stream, _ => "");
        file = stream.ToArray();
    }

    public override void Round() => TemplateFile.Read(new MemoryStream(file), (_, _) => null);

    public override void PlainRound() => JsonDocument.Parse(file).Dispose();
}
