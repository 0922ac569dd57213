/*
 * Connects templates to the asset system: Read parses the JSON for TemplateFile, and Write gathers
 * its output in memory and hands over the bytes.
 */
using System.Text.Json;

namespace Vantoria.Engine;

sealed class TemplateKind() : AssetKind<Template>("template", ".json")
{
    protected override Template Read(AssetSource from)
    {
        using var document = JsonDocument.Parse(from.Data);
        return TemplateFile.Read(document, from.Look, from.Announce);
    }

    protected override void Write(Template asset, AssetTarget to)
    {
        using var file = new MemoryStream();
        TemplateFile.Write(asset, file, to.PathOf);
        to.Data = file.ToArray();
    }
}
