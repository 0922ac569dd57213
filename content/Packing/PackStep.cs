namespace Vantoria.Content.Packing;

/// <summary>
/// One thing that the content program makes. It runs again only when its inputs have changed,
/// beside other steps, so it must not depend on what another step writes.
/// </summary>
/// <param name="Name">Unique; names the step in messages.</param>
/// <param name="Inputs">Adds everything that the outputs depend on, code included.</param>
/// <param name="Make">Makes the files. The same inputs must give the same bytes.</param>
internal sealed record PackStep(string Name, Action<Inputs> Inputs, Action<Outputs> Make)
{
    /// <summary>A bundle of pictures that is shipped with the program, whose screens refer to it.</summary>
    /// <param name="files">Code that paints them, below Art.</param>
    public static PackStep Shipped(string name, string[] files, Action<BundleWriter> add, Action<Inputs>? more = null) => new(name, inputs =>
    {
        foreach (var file in files)
            inputs.AddFile($"Art/{file}.cs");
        inputs.AddPainting();
        inputs.AddStoredForms();
        more?.Invoke(inputs);
    }, outputs =>
    {
        var bundle = new BundleWriter(name);
        add(bundle);
        outputs.Write($"program/{name}.bundle", bundle.ToBytes());
    });
}
