using System.Diagnostics;
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Hud;
using Vantoria.Content.Packing;
using Vantoria.Content.Screens;
using Vantoria.Content.Shipped;
using Vantoria.Content.Skills;
using Vantoria.Content.Sound;
using Vantoria.Content.World;
using Vantoria.Server;

namespace Vantoria.Content;

/// <param name="Problems">Mistakes in the data.</param>
/// <param name="Made">Names of the steps that ran.</param>
/// <param name="Waiting">Bundles that rows name and that no step makes yet.</param>
internal sealed record Built(IReadOnlyList<Problem> Problems, IReadOnlyCollection<string> Made, int Steps, IReadOnlyCollection<string> Waiting);

/// <summary>Makes the out folder: tables for the server, bundles and the patch list for the client.</summary>
internal static class ContentBuild
{
    /// <summary>Packs the working copy's world and tells how it went. Returns the program's exit code.</summary>
    /// <inheritdoc cref="Run"/>
    public static int Pack(bool isBehindGame = false)
    {
        var watch = Stopwatch.StartNew();
        var folder = FindFolder();
        var built = Run(folder, Path.Combine(folder, "..", "out"), isBehindGame);

        foreach (var problem in built.Problems)
            Console.Error.WriteLine(problem);
        if (built.Waiting.Count > 0)
            Console.WriteLine($"Missing assets that rows name: {string.Join(' ', built.Waiting)}");
        Translation.Tell();
        Console.WriteLine($"{built.Made.Count} of {built.Steps} steps in {watch.Elapsed.TotalSeconds:0.0} s; mistakes: {built.Problems.Count}.");
        return built.Problems.Count > 0 ? 1 : 0;
    }

    /// <summary>Asks for all texts of the world and writes the files of the translations anew.</summary>
    public static int RenewTranslations()
    {
        var world = WorldData.Load(FindFolder());
        // Pictures with words name them among their inputs; those of templates are asked for while these are made.
        foreach (var step in Opening(world).Concat(Shipped(world)).Concat(Steps(world)))
        {
            using var inputs = new Inputs(world.Folder);
            step.Inputs(inputs);
        }
        var aside = Directory.CreateTempSubdirectory();
        BuiltInStep.Make(world.Tables, world.Folder).Make(new Outputs(aside.FullName));
        aside.Delete(recursive: true);
        Translation.Renew();
        return 0;
    }

    /// <summary>Packs the world, and lists the steps that would give something else if they were made anew: each of them lacks an input.</summary>
    /// <param name="names">Only steps whose names begin so; none for all.</param>
    public static int FindForgetful(string[] names)
    {
        var folder = FindFolder();
        if (Pack() is not 0 and var fault)
            return fault;
        var found = FindForgetful(folder, step => names.Length == 0 || Array.Exists(names, name => step.Name.StartsWith(name, StringComparison.Ordinal)));
        foreach (var step in found)
            Console.WriteLine($"{step} gives something else when it is made anew: its inputs lack something.");
        return found.Count > 0 ? 1 : 0;
    }

    /// <inheritdoc cref="Packer.FindForgetful"/>
    public static IReadOnlyCollection<string> FindForgetful(string contentFolder, Predicate<PackStep> which)
    {
        var world = WorldData.Load(contentFolder);
        return new Packer(contentFolder, Path.Combine(contentFolder, "..", "out"))
            .FindForgetful([.. Opening(world).Concat(Shipped(world)).Concat(Steps(world)).Where(step => which(step))]);
    }

    /// <param name="isBehindGame">The game opens as soon as the shipped bundles are there, and comes before the rest of the packing.</param>
    public static Built Run(string contentFolder, string outFolder, bool isBehindGame = false)
    {
        var world = WorldData.Load(contentFolder);
        if (world.Problems.Count > 0)
            return new Built(world.Problems, [], 0, []);

        Directory.CreateDirectory(outFolder);
        using var sign = new PackingSign(outFolder);
        PackStep[] opening = [.. Opening(world)], shipped = [.. Shipped(world)], steps = [.. Steps(world)];
        // Later the game must not open with the old pictures of what is being made anew.
        if (Packer.HasPacked(outFolder))
            (opening, shipped) = ([.. opening, .. shipped], []);
        steps = [.. shipped, .. steps];
        var made = new Packer(contentFolder, outFolder, SharedSteps.OfThisMachine)
            .Run(steps, opening, sign.Tell, isBehindGame ? Precedence.Yield : null);
        var waiting = new SortedSet<string>(StringComparer.Ordinal);
        var built = new Built([.. AssetCheck.Run(world.Tables, outFolder, waiting), .. SkillCheck.Run(world.Tables, outFolder)], made,
            opening.Length + steps.Length, waiting);
        if (built.Problems.Count == 0)
            sign.Remove();
        return built;
    }

    /// <summary>What the program needs to open on its title, while the others are packed.</summary>
    static IEnumerable<PackStep> Opening(WorldData world) =>
    [
        TitleArt.Step(world.Folder),
        BuiltInStep.Make(world.Tables, world.Folder),
        .. FirstAssets.Steps(world.Folder),
        LoftShapes.Step,
        ProgramIcon.Step,
    ];

    /// <summary>The other assets that are shipped with the program. Built-in screens may refer to atlases in them, but to nothing else.</summary>
    static IEnumerable<PackStep> Shipped(WorldData world) =>
    [
        .. Each(60, SharedParts.Step, RoomArt.Step, HudArt.Step(world.Folder)),
        .. Each(15, MedalArt.Step, MapThings.Step, RevealArt.Step),
        .. SkillSigns.Steps,
    ];

    /// <summary>All other steps, the longest first. A new kind of content adds its steps here.</summary>
    static IEnumerable<PackStep> Steps(WorldData world) =>
    [
        .. Each(220, EventIsle.Step),
        .. Each(100, AreaSteps.All()),
        .. Each(95, PlanetRing.Step, MapArt.Step),
        .. Each(235, BoatIcons.Step),
        .. Each(20, TipPictures.Steps),
        .. Each(140, StoryScreen.Steps),
        .. Each(35, PreviewSteps.Step),
        .. Each(3, SoundSteps.All()),
        .. Each(9, HelpPictures.Steps),
        .. Each(30, IconSteps.All()),
        .. TableSteps.All(world.Tables),
        .. TableBundles.All(world.Tables),
        UnitRoots.PresetStep,
        .. UnitSteps.All(),
        ThingSteps.Step,
        .. CreatureSteps.All(),
        HelpBanners.Step,
        .. TitleBanners.Steps,
        WantedIcons.Step,
        FileSteps.Protocol(world.Folder),
        FileSteps.Addresses(world.Folder),
        FileSteps.Pages(world.Folder),
        StarShower.Step,
        .. CommonSkills.Steps,
        .. CompanionSkills.Steps,
        .. FoeSkills.Steps,
        GimmickSkills.Step,
        VisitorSkills.Step,
        Cards.Step,
    ];

    static IEnumerable<PackStep> Each(int cost, params IEnumerable<PackStep> steps) => steps.Select(step => step with { Cost = cost });

    /// <summary>The content folder of the working copy from which the program was built.</summary>
    public static string FindFolder()
    {
        for (var folder = new DirectoryInfo(AppContext.BaseDirectory); folder != null; folder = folder.Parent)
        {
            if (File.Exists(Path.Combine(folder.FullName, "content", "schema.csv")))
                return Path.Combine(folder.FullName, "content");
        }
        throw new DirectoryNotFoundException("No content folder above " + AppContext.BaseDirectory);
    }
}
