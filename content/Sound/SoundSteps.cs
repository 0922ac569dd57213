using Vantoria.Content.Packing;

namespace Vantoria.Content.Sound;

/// <summary>Each sound as a bundle of its own: the game loads the one that it plays.</summary>
internal static class SoundSteps
{
    public static IEnumerable<PackStep> All() => Repertoire.All().Select(sounding => new PackStep($"sound {sounding.Name}",
        inputs => AddInputs(inputs, sounding), outputs => outputs.Bundle(sounding.ToClip())));

    /// <summary>The shared files and its own, so that a change to a tune renders only that tune again.</summary>
    public static void AddInputs(Inputs inputs, Sounding sounding)
    {
        foreach (var folder in (ReadOnlySpan<string>)["Synth", "Instruments", "Score"])
            inputs.AddFiles($"Sound/{folder}", "*.cs");
        inputs.AddFile("Sound/Effects/Effect.cs");
        inputs.AddFiles($"Sound/{Path.GetDirectoryName(sounding.Source)}", Path.GetFileName(sounding.Source));
        inputs.AddFile("../src/Engine/Sound/QoaFile.cs");
        inputs.AddFile("../src/Engine/Bundles/BundleWriter.cs");
    }
}
