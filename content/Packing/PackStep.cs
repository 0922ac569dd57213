namespace Vantoria.Content.Packing;

/// <summary>
/// One step of packing. It runs again only when its inputs have changed, in parallel with other steps, so it must not depend on another step's
/// output.
/// </summary>
/// <param name="Name">Unique; names the step in messages.</param>
/// <param name="Inputs">Adds all inputs of the step, including code.</param>
/// <param name="Make">Makes the files. The same inputs must give the same bytes.</param>
internal sealed record PackStep(string Name, Action<Inputs> Inputs, Action<Outputs> Make)
{
    /// <summary>How many times as long as an ordinary step it takes: by it players are told how long the rest will take.</summary>
    public int Cost { get; init; } = 1;

    /// <summary>A bundle of pictures that is shipped with the program, because built-in screens refer to it.</summary>
    /// <param name="files">Source files of the pictures, below Art.</param>
    public static PackStep Shipped(string name, string[] files, Action<BundleWriter> add, Action<Inputs>? more = null) => new(name, inputs =>
    {
        foreach (var file in files)
            inputs.AddFile($"Art/{file}.cs");
        inputs.AddPainting();
        inputs.AddStoredForms();
        more?.Invoke(inputs);
    }, outputs => outputs.Shipped(name, add));
}
