using Vantoria.Content.Art;
using Vantoria.Content.Packing;
using Vantoria.Content.Sound;

namespace Vantoria.Content.Shipped;

/// <summary>
/// Fonts, pictures and sounds of the first screens, in shipped bundles of their own: they are not made anew with every change of the program.
/// </summary>
internal static class FirstAssets
{
    /// <summary>The title plays before anything is downloaded.</summary>
    static readonly string[] sounds = ["P_BGM_Title", ButtonSounds.Yes, ButtonSounds.No, LogoScene.Ringing];

    /// <summary>Sounds for the sound manager.</summary>
    public static AudioClip[] Presets => Array.ConvertAll(sounds[..^1], Sound);

    /// <summary>The longest first.</summary>
    public static IEnumerable<PackStep> Steps(string contentFolder) =>
    [
        new("FirstSounds", inputs =>
        {
            foreach (var sounding in Repertoire.All().Where(sounding => sounds.Contains(sounding.Name)))
                SoundSteps.AddInputs(inputs, sounding);
        }, outputs => outputs.Shipped("FirstSounds", bundle =>
        {
            foreach (var clip in sounds.AsParallel().AsOrdered().Select(Repertoire.Clip))
                bundle.Add(clip);
        })),
        PackStep.Shipped("FirstPictures",
            ["UiAssets", "UiSprites", "ResultSprites", "SpriteSheet", "LogoArt", "Letters", "Backs", "PaintedAtlas"], bundle =>
            {
                UiAssets.AddWidgets(bundle);
                LogoArt.AddTo(bundle, contentFolder);
                Backs.AddTo(bundle);
            }, inputs => inputs.AddFile(LogoArt.Font)),
        new("Fonts", inputs =>
        {
            inputs.AddFiles("Fonts", "*.*");
            inputs.AddStoredForms();
        }, outputs => outputs.Shipped("Fonts", bundle => UiAssets.AddFonts(bundle, contentFolder))),
    ];

    /// <summary>For the writers of other bundles: these assets stay out.</summary>
    public static bool Holds(EngineObject asset) =>
        asset is Font or Face || asset is Atlas { Name: "ui" } || asset is AudioClip && sounds.Contains(asset.Name);

    /// <summary>Refers to one of the sounds; silent itself.</summary>
    public static AudioClip Sound(string name)
    {
        var clip = AudioClip.FromBytes(QoaFile.Pack(new float[1], Mixing.Rate, out _))!;
        clip.Name = name;
        return clip;
    }
}
