/*
 * Photographs rows of figures from packed bundles and saves them as party.png and warden.png. Run
 * starts the host, lets Draw and DrawWarden each fill the same Party in turn, and calls Leave once
 * a picture is written. Both place figures with Spot, wait until they are dressed and end in
 * Photograph, whose view is matched to the spacing of Spot. Draw also relies on the order of
 * party.Members: first the dressed companions, then one for each entry of looks.
 */
using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;
using static Vantoria.Game.Figures.QorAvatar;

namespace Vantoria.Content.Preview.Pictures;

/// <summary>Draws eight companions that are dressed differently, and below them one in every look that the game gives a model.</summary>
internal static class PartyPicture
{
    /// <summary>
    /// The view is two rows high, 6.8 units, and at 1280 by 640 therefore 13.6 wide; divided among
    /// eight places, that makes Apart 1.7.
    /// </summary>
    const int Width = 1280, Height = 640;

    /// <summary>Units.</summary>
    const float RowHeight = 3.4f, Apart = RowHeight * 2 * Width / Height / 8;

    /// <summary>Companions whose clothes and tools the figures have.</summary>
    static readonly (string Body, string Clothes, string Tool, bool AsPlayer)[] dressed =
    [
        ("Tam", "Tam", "Tam", false), ("Tam", "Tam", "Tam", true), ("Brisa", "Wren", "Brisa", false), ("Odo", "Odo", "Ember", false),
        ("Pell", "Pell", "Pell", true), ("Wren", "Brisa", "Wren", true), ("Ember", "Ember", "Odo", false), ("Wren", "Ember", "Pell", false),
    ];

    /// <summary>
    /// One entry for each place in the lower row, applied to a Brisa. Draw runs them after
    /// StandStill, which would otherwise set the changed faces back to the default.
    /// </summary>
    static readonly Action<QorAvatar>[] looks =
    [
        one => one.ChangeFace(LooksType.Hurt, 0),
        one => one.ChangeFace(LooksType.Joy, 0),
        one => one.SetColor("hot", new(1, .55f, .45f), 0),
        one => one.ChangeCostume("dark"),
        one => one.SetAlphaAnimation(.4f, 0, false),
        one => one.SetEdgeColor("chosen", new(1, .8f, .1f), 0),
        one => one.SetScale(1.2f, .5f, 1),
        one => one.SetScale(.7f),
    ];

    /// <summary>Bundles that must be packed.</summary>
    public static IEnumerable<string> Bundles =>
    [
        Party.Presets, .. Party.Bundles("Brisa", "Brisa", "Brisa"),
        .. dressed.SelectMany(one => Party.Bundles(one.Body, one.Clothes, one.Tool, one.AsPlayer)),
    ];

    public static int Run(string outFolder)
    {
        Host.Start(new() { Window = true, Width = 640, Height = 360, DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        try
        {
            Directory.CreateDirectory(Path.Combine(outFolder, "look"));
            var party = new Party(outFolder);
            foreach (var (name, draw) in (ReadOnlySpan<(string, Func<Party, Picture>)>)[("party", Draw), ("warden", DrawWarden)])
            {
                var path = Path.Combine(outFolder, "look", name + ".png");
                File.WriteAllBytes(path, draw(party).ToPng());
                Console.WriteLine(path);
                party.Leave();
            }
        }
        finally
        {
            Host.Stop();
        }
        return 0;
    }

    public static Picture Draw(Party party)
    {
        for (var i = 0; i < dressed.Length; i++)
        {
            var (body, clothes, tool, asPlayer) = dressed[i];
            Party.Dress(party.Add(body, Spot(i, row: 0)), body, clothes, tool, asPlayer);
        }
        for (var i = 0; i < looks.Length; i++)
            party.Add("Brisa", Spot(i, row: 1));
        party.WaitUntilDressed();

        foreach (var member in party.Members)
            StandStill(member);
        // The dressed companions were added first, so the lower row starts at index
        // dressed.Length: with eight of them, looks[0] changes Members[8].
        for (var i = 0; i < looks.Length; i++)
            looks[i](party.Members[dressed.Length + i]);
        // Costumes take their time.
        for (var end = Time.Now + 1; Time.Now < end;)
            Host.StepFrame();
        return Photograph();
    }

    /// <summary>The bell-warden in all her dresses, each with two accessories, and some injured companions.</summary>
    static Picture DrawWarden(Party party)
    {
        int[] dresses = [.. Dresses.All.Where(dress => dress.IsDress).Select(dress => dress.Id)];
        int[] goods = [.. Dresses.All.Where(dress => dress.IsGoods).Select(dress => dress.Id)];
        // Eight dresses fill the upper row and the ninth starts the lower one. Accessories go
        // round: with five of them, the fourth dress wears numbers 3 and 1. The two differ unless
        // there are just one or three accessories, and there must be at least one.
        for (var i = 0; i < dresses.Length; i++)
            party.AddWarden(dresses[i], [goods[i % goods.Length], goods[(i + 3) % goods.Length]], Spot(i % 8, i / 8));
        party.WaitUntilDressed();
        string[] creatures = [Enemies.All[0].Model, Enemies.All[4].Model, CreatureSteps.PetName(Pets.All[0].Id),
            CreatureSteps.PetName(Pets.All[3].Id)];
        // The creatures take places 4 to 7 of the lower row, so up to twelve dresses fit without
        // sharing a place.
        for (var i = 0; i < creatures.Length; i++)
        {
            party.AddCreature(creatures[i], Spot(4 + i, 1));
            // Expects AddCreature to put the new member at the end of Members.
            party.Members[^1].ChangeFace(LooksType.Hurt, 0);
        }
        return Photograph();
    }

    /// <summary>
    /// Place 0 lies at z = -5.61 and place 7 at 6.29, both inside the view, which reaches 6.8 to
    /// each side. Rows other than 0 share the ground height.
    /// </summary>
    static Vector3 Spot(int place, int row) => new(0, row == 0 ? RowHeight : 0, (place - 3.3f) * Apart);

    /// <summary>The same picture each time: eyes open, a moment of standing about.</summary>
    static void StandStill(QorAvatar member)
    {
        member.StopBlink();
        member.ChangeFace(LooksType.Default);
        // Half a second into the idle animation, with speed 0, so the pose holds through the
        // frames that Draw still steps for the costumes.
        var idle = member.GetAnimation()!["idle"]!;
        (idle.Time, idle.Speed) = (.5f, 0);
    }

    /// <summary>A picture from the direction of a battle's camera: from the side, facing right.</summary>
    static Picture Photograph()
    {
        // The camera looks along the x axis, so z runs across the picture and x doesn't shift a
        // figure in it. Size is half the visible height, here one row; the height of .92 rows
        // leaves a strip of about .27 units below the feet of the lower row.
        var target = new RenderTexture(Width, Height);
        new SceneObject("Camera").At(50, RowHeight * .92f, 0).Turned(0, 270, 0)
            .With<Camera>(camera =>
            {
                camera.Orthographic = true;
                camera.Size = RowHeight;
                camera.Clear = ClearMode.Color;
                camera.Background = Kit.Rgb(0xE8CFA4);
                camera.Target = target;
            });
        Host.StepFrame();
        Host.StepFrame();
        return Picture.FromTexture(target);
    }
}
