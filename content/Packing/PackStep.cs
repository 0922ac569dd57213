namespace Vantoria.Content.Packing;

/// <summary>
/// One thing that the content program makes. It runs again only when its inputs have changed,
/// beside other steps, so it must not depend on what another step writes.
/// </summary>
/// <param name="Name">Unique; names the step in messages.</param>
/// <param name="Inputs">Adds everything that the outputs depend on, code included.</param>
/// <param name="Make">Makes the files. The same inputs must give the same bytes.</param>
internal sealed record PackStep(string Name, Action<Inputs> Inputs, Action<Outputs> Make);
