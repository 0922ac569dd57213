using System.Reflection;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.Preview.Trials;

namespace Vantoria.Content.Skills;

/// <summary>
/// Reads the packed units and skills as a battle would: for a skill that isn't there it waits in vain, and without an attack for its level a unit
/// stands idle.
/// </summary>
internal static class SkillCheck
{
    const int Levels = 5;

    /// <summary>A search box for the tap and for each level.</summary>
    const int Searches = Levels + 1;

    /// <summary>Of everything that starts skills or is one.</summary>
    static IEnumerable<string> Bundles => ((PackStep[])[.. CommonSkills.Steps, .. CompanionSkills.Steps, .. FoeSkills.Steps, GimmickSkills.Step, VisitorSkills.Step, StarShower.Step, PlanetRing.Step, UnitRoots.PresetStep,
        .. CreatureSteps.All()]).Select(step => step.Name);

    /// <summary>Gimmicks and what flies about stand in the landscapes.</summary>
    static IEnumerable<string> Landscapes => AreaSteps.All().Select(step => step.Name);

    public static List<Problem> Run(string outFolder)
    {
        var templates = ReadAll(outFolder, [.. Bundles, .. Landscapes]);
        return [.. Check(templates, new PackedNames(Path.Combine(outFolder, PatchList.Folder)).Has), .. FindIdleUnits(templates.Select(one => one.Template)),
            .. FindIdleElements(templates.Select(one => one.Template))];
    }

    /// <summary>Classes of units that nobody plays. Those on which others stand count with these.</summary>
    public static IEnumerable<Problem> FindIdleUnits(IEnumerable<Template> templates)
    {
        var played = templates.SelectMany(template => template.GetAllBelow<QorBattleController2>(inactive: true)).Select(unit => unit.GetType()).ToHashSet();
        return typeof(QorBattleController2).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(QorBattleController2)) && !played.Any(type.IsAssignableFrom))
            .OrderBy(type => type.Name).Select(type => new Problem("Classes of units", type.Name, "use", "no unit is one"));
    }

    /// <summary>Kinds of elements that no skill has. Those on which others stand count with these.</summary>
    public static IEnumerable<Problem> FindIdleElements(IEnumerable<Template> templates)
    {
        var used = templates.Append(TrialHall.Pose).SelectMany(template => template.GetAllBelow<QorSkillBaseElement2>(inactive: true)).Select(element => element.GetType()).ToHashSet();
        return typeof(QorSkillBaseElement2).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(QorSkillBaseElement2)) && !used.Any(type.IsAssignableFrom))
            .OrderBy(type => type.Name).Select(type => new Problem("Elements of skills", type.Name, "use", "no skill has it"));
    }

    /// <summary>Kinds of elements that no skill has, and classes that no unit is. Those on which others stand count with these.</summary>
    public static int ListUnused(string outFolder)
    {
        (string Bundle, Template Template)[] templates = [.. ReadAll(outFolder, [.. Bundles, .. Landscapes]), ("", TrialHall.Pose)];
        List<QorSkillBaseElement2>("kinds of elements are in a packed skill");
        List<QorBattleController2>("classes are those of a packed unit");
        return 0;

        void List<T>(string use) where T : Component
        {
            var used = templates.SelectMany(one => one.Template.GetAllBelow<T>(inactive: true)).Select(part => part.GetType()).ToHashSet();
            Type[] all = [.. typeof(T).Assembly.GetTypes().Where(type => !type.IsAbstract && type.IsSubclassOf(typeof(T)))];
            var unused = all.Where(type => !used.Any(one => one == type || one.IsSubclassOf(type))).ToArray();
            foreach (var kind in unused.GroupBy(type => type.Namespace!.Split('.')[^1]).OrderBy(kind => kind.Key))
                Console.WriteLine($"{kind.Key}: {string.Join(' ', kind.Select(type => type.Name).Order())}");
            Console.WriteLine($"{all.Length - unused.Length} of {all.Length} {use}.");
        }
    }

    /// <param name="isPacked">Told "bundle:object", or the bundle alone for an object of its name.</param>
    public static IEnumerable<Problem> Check(IEnumerable<(string Bundle, Template Template)> templates, Func<string, bool> isPacked)
    {
        foreach (var (bundle, template) in templates)
        {
            var run = template.GetAllBelow<QorSkill2>(inactive: true).SelectMany(skill => skill.skillElements).ToHashSet();
            foreach (var element in template.GetAllBelow<QorSkillBaseElement2>(inactive: true).Where(element => !run.Contains(element)))
                yield return new(bundle, template.Name, element.GetType().Name, "no skill runs it");
            foreach (var part in template.GetAllBelow<QorAssetBundleCollection>(inactive: true))
            {
                foreach (var name in part.useAssetBundleNames.Distinct().Where(name => !isPacked(name)))
                    yield return new(bundle, template.Name, $"{part.GetType().Name}.{FieldOf(part, name)}", $"there is no {name}");
                if (part is not QorPlayerBattleController2 unit)
                    continue;
                foreach (var (field, count, least) in ((string, int, int)[])[(nameof(unit.tapSkillNames), unit.tapSkillNames?.Length ?? 0, Levels),
                    (nameof(unit.normalSkillNames), unit.normalSkillNames.Count, Levels), (nameof(unit.enemySeartchBoxs), unit.enemySeartchBoxs.Length, Searches)])
                {
                    if (count < least)
                        yield return new(bundle, template.Name, $"{unit.GetType().Name}.{field}", $"has {count} entries and needs {least}");
                }
            }
        }
    }

    static (string Bundle, Template Template)[] ReadAll(string outFolder, IEnumerable<string> bundles)
    {
        // Templates are read with the classes of the game, and with the pictures that it ships.
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        Host.Start(new() { DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        return [.. bundles.Select(name => Path.Combine(outFolder, PatchList.Folder, name + ".csv")).Where(File.Exists).AsParallel().AsOrdered().SelectMany(Read)];
    }

    static IEnumerable<(string, Template)> Read(string path)
    {
        var bundle = Bundle.OpenFile(path);
        foreach (var name in bundle.Names)
        {
            if (bundle.Load<Template>(name) is { } template)
                yield return (Path.GetFileNameWithoutExtension(path), template);
        }
    }

    /// <summary>Where the name was given; parts collect those of all their fields.</summary>
    static string FieldOf(Component part, string name) => Array.Find(part.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance),
        field => field.GetValue(part) is var value && (value is string text ? text == name : field.Name != nameof(QorAssetBundleCollection.useAssetBundleNames)
            && value is IEnumerable<string> list && list.Contains(name)))?.Name ?? "its parts";

    sealed class PackedNames(string folder)
    {
        readonly Dictionary<string, HashSet<string>> bundles = [];

        public bool Has(string path)
        {
            var (bundle, name) = path.Split(':') is [var first, var second] ? (first, second) : (path, path);
            if (!bundles.TryGetValue(bundle, out var names))
            {
                var file = Path.Combine(folder, bundle + ".csv");
                bundles.Add(bundle, names = File.Exists(file) ? [.. Bundle.OpenFile(file).Names] : []);
            }
            return names.Contains(name);
        }
    }
}
