namespace Vantoria.Content.Packing;

/// <summary>
/// A cache of packed outputs that clones of the project on this machine share, because most steps take longer to run than to copy. Only used when
/// VANTORIA_PACKED names a folder.
/// </summary>
internal sealed class SharedSteps(string? folder)
{
    public static SharedSteps OfThisMachine => new(Environment.GetEnvironmentVariable("VANTORIA_PACKED"));

    /// <summary>False before the first packing.</summary>
    public bool Take(string step, string inputs, Outputs outputs)
    {
        if (Place(step, inputs) is not { } place || !Directory.Exists(place))
            return false;
        foreach (var file in Directory.EnumerateFiles(place, "*", SearchOption.AllDirectories))
            outputs.Write(Path.GetRelativePath(place, file).Replace('\\', '/'), File.ReadAllBytes(file));
        return true;
    }

    public void Give(string step, string inputs, string outFolder, IEnumerable<string> files)
    {
        if (Place(step, inputs) is not { } place || Directory.Exists(place))
            return;
        var part = new Outputs($"{place}.{Environment.ProcessId}");
        foreach (var file in files)
            part.Write(file, File.ReadAllBytes(Path.Combine(outFolder, file)));
        try
        {
            Directory.Move($"{place}.{Environment.ProcessId}", place);
        }
        catch (IOException)
        {
            // Another process was faster, or the step makes nothing.
        }
    }

    string? Place(string step, string inputs) => string.IsNullOrEmpty(folder) ? null : Path.Combine(folder, $"{step}-{inputs[..16]}");
}
