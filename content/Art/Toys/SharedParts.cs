using System.Security.Cryptography;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Motion;
using Vantoria.Content.Packing;
using Vantoria.Content.Skills;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Toys;

/// <summary>
/// Clips, faces and particle textures shared by many companions. They are shipped with the program, so that each companion's bundle only has its
/// shape. Names of clips and faces begin with a hash of their content: equal ones are stored once.
/// </summary>
internal static class SharedParts
{
    public const string Name = "Toys";

    static IEnumerable<Trade> Wearers => Units.All.Select(unit => unit.Look).OfType<Trade>();

    public static PackStep Step => new(Name, inputs =>
    {
        foreach (var trade in Wearers)
            inputs.Add($"{trade.Manner}{trade.Face}");
        inputs.AddFiles("Motion", "*.cs");
        foreach (var file in (string[])["Art/FacePainter.cs", "Skills/BattleEffects.cs", "Skills/Blows.cs", "Skills/Endings.cs"])
            inputs.AddFile(file);
        inputs.AddStoredForms();
    }, outputs =>
    {
        var bundle = new BundleWriter(Name);
        foreach (var clip in Wearers.Select(trade => trade.Manner).Distinct().SelectMany(Clips).DistinctBy(clip => clip.Name))
            bundle.Add(clip);
        foreach (var face in Wearers.Select(trade => trade.Face).Distinct().SelectMany(Faces))
            bundle.Add(face);
        foreach (var picture in BattleEffects.CommonPictures)
            bundle.Add(picture);
        outputs.Write($"program/{Name}.bundle", bundle.ToBytes());
    });

    /// <summary>For the writers of other bundles: these assets stay out.</summary>
    public static bool Holds(EngineObject asset) => asset is Clip or Texture && asset.Name.Contains('/');

    public static Clip[] Clips(Manner manner)
    {
        var clips = ClipMaker.ForToy(manner);
        foreach (var clip in clips)
        {
            var text = new StringBuilder();
            foreach (var track in clip.Tracks)
            {
                text.Append(track.Path).Append(track.Target);
                foreach (var curve in track.Curves)
                    foreach (var key in curve.Keys)
                        text.Append(key);
            }
            clip.Name = $"{Key(text.Append(clip.Length).ToString())}/{clip.Name}";
        }
        return clips;
    }

    public static Texture[] Faces(FaceLook look)
    {
        var faces = ToyParts.Faces(look);
        foreach (var face in faces)
            face.Name = $"{Key(look.ToString())}/{face.Name}";
        return faces;
    }

    static string Key(string content) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(content)))[..10];
}
