/*
 * Paints a portrait for each entry of Hunts.Wanted and bundles the portraits as an icon atlas.
 * Step names the inputs and the work; Paint sets up the wanted foe, stands its followers beside it
 * and frames the group in a square. A face is entered by its place in the list, counted from 1,
 * and again under the stage id of a hunt whose boss it shows.
 */
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Portraits of hunted enemies, as drawn on paper.</summary>
internal static class WantedIcons
{
    public const string Name = "P_SubjugationIconAtlas";

    /// <summary>Pixels.</summary>
    const int Side = 176;

    public static PackStep Step => new(Name, inputs =>
    {
        foreach (var folder in (ReadOnlySpan<string>)["Pictures", "Creatures", "Figures", "Clothing", "Modelling"])
            inputs.AddFiles("Art/" + folder, "*.cs");
        inputs.AddFile("Art/FacePainter.cs");
        inputs.AddFile("World/Hunts.cs");
        inputs.AddPainting();
        inputs.AddStoredForms();
    }, outputs =>
    {
        // AsOrdered keeps the faces in step with Hunts.Wanted. The numbering and the lookup by
        // boss both rely on equal indices; a boss that isn't in Wanted gives index -1 and an
        // exception.
        Canvas[] faces = [.. Hunts.Wanted.AsParallel().AsOrdered().Select(Paint)];
        outputs.Bundle(IconAtlas.Make(Name,
        [
            .. faces.Select((face, i) => (NameOf(i + 1), face)),
            // On the board a hunt is shown by the typical enemy of its place.
            .. Hunts.All.Select(hunt => (NameOf(hunt.Stage.Id), faces[Array.FindIndex([.. Hunts.Wanted], foe => foe.Who == hunt.Stage.Boss)])),
        ], isSmall: true));
    });

    static string NameOf(int id) => $"icon_{id:D5}";

    static Canvas Paint(FoeDef wanted)
    {
        var foe = wanted.Who;
        var toy = foe.Voice == null ? Portrait.Creature(Hush.Of(foe.Model)) : Companion(Trades.Of(foe.Voice));
        // Those who come with it stand at its feet, nearer to whoever looks.
        var (left, right) = (toy.Low.X, toy.High.X);
        foreach (var (i, other) in wanted.With.Index())
        {
            var kind = Hush.Of(other.Who.Model);
            // Height is set against the group, not the follower's own size: a group 2 high and a
            // kind 4 high give 2 * .52 / 4 = .26.
            var scale = (toy.High.Y - toy.Low.Y) * .52f / kind.Height;
            Portrait.Creature(kind, Portrait.Placed(i == 0 ? right : left, toy.Low.Y, scale, depth: -2), toy);
        }
        var size = Math.Max(toy.High.X - toy.Low.X, toy.High.Y - toy.Low.Y) * 1.06f;
        // Centres the square on the bounds: (0, 0) to (2, 4) gives size 4.24 and corner (-1.12,
        // -.12).
        var corner = (toy.Low + toy.High - new Vector2(size)) / 2;
        return toy.Draw(corner, corner + new Vector2(size), Side, Side, line: 2.2f);
    }

    static ToyPicture Companion(Trade trade) =>
        new ToyPicture().Add(Hushed.Body(trade), Figure.Make(trade).Skeleton.Pose(("Head", 0, 0, 4)), Portrait.Placed(), Hushed.Face(trade));
}
