using System.Reflection;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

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

    /// <summary>Bundles with skills, or with objects that start them.</summary>
    static IEnumerable<string> Bundles => ((PackStep[])[.. CommonSkills.Steps, .. CompanionSkills.Steps, .. FoeSkills.Steps, GimmickSkills.Step,
        VisitorSkills.Step, StarShower.Step, PlanetRing.Step, UnitRoots.PresetStep,
        .. CreatureSteps.All()]).Select(step => step.Name);

    /// <summary>Bundles with gimmicks and flying objects.</summary>
    static IEnumerable<string> Landscapes => AreaSteps.All().Select(step => step.Name);

    public static List<Problem> Run(TableSet tables, string outFolder)
    {
        var templates = ReadAll(outFolder, [.. Bundles, .. Landscapes]);
        return [.. Check(templates, new PackedNames(Path.Combine(outFolder, PatchList.Folder)).Has),
            .. IdleRules.Find(tables, [.. templates.Select(one => one.Template), TrialHall.Pose])];
    }

    /// <param name="isPacked">Told "bundle:object", or the bundle alone for an object of its name.</param>
    public static IEnumerable<Problem> Check(IEnumerable<(string Bundle, Template Template)> templates, Func<string, bool> isPacked)
    {
        foreach (var (bundle, template) in templates)
        {
            var run = template.GetAllBelow<QorSkill2>(inactive: true).SelectMany(skill => skill.skillElements).ToHashSet();
            foreach (var element in template.GetAllBelow<QorSkillBaseElement2>(inactive: true).Where(element => !run.Contains(element)))
                yield return new(bundle, template.Name, element.GetType().Name, "no skill runs it");
            foreach (var effect in template.GetAllBelow<QorSkillBaseElement2>(inactive: true))
            {
                if (MissingAct(effect) is { } field)
                    yield return new(bundle, template.Name, $"{effect.GetType().Name}.{field}", "without it the effect is seen and does nothing");
            }
            foreach (var part in template.GetAllBelow<QorAssetBundleCollection>(inactive: true))
            {
                foreach (var name in part.useAssetBundleNames.Distinct().Where(name => !isPacked(name)))
                    yield return new(bundle, template.Name, $"{part.GetType().Name}.{FieldOf(part, name)}", $"there is no {name}");
                if (part is not QorPlayerBattleController2 unit)
                    continue;
                foreach (var (field, count, least) in ((string, int, int)[])[(nameof(unit.tapSkillNames), unit.tapSkillNames?.Length ?? 0, Levels),
                    (nameof(unit.normalSkillNames), unit.normalSkillNames.Count, Levels),
                    (nameof(unit.enemySeartchBoxs), unit.enemySeartchBoxs.Length, Searches)])
                {
                    if (count < least)
                        yield return new(bundle, template.Name, $"{unit.GetType().Name}.{field}", $"has {count} entries and needs {least}");
                }
            }
        }
    }

    /// <summary>The field for the skill by which an effect acts: in place of its unit's own act, or at the end of a turn.</summary>
    static string? MissingAct(QorSkillBaseElement2 element) => element switch
    {
        StunningElement { buffAttackSkillName: "" } or QorSkillBuffElement2 { buffAttackSkillName: "", buffType: BuffType.Stun or BuffType.Curse } =>
            nameof(QorSkillBuffElement2.buffAttackSkillName),
        LastingDamageElement { buffTurnEndSkillNameS: "" } => nameof(LastingEffectElement.buffTurnEndSkillNameS),
        QorSkillBuffElement2
        {
            buffTurnEndSkillName: "",
            buffType: BuffType.Burn or BuffType.Explosion or BuffType.IronHeartDamage or BuffType.Regenerator
        } => nameof(QorSkillBuffElement2.buffTurnEndSkillName),
        _ => null,
    };

    static (string Bundle, Template Template)[] ReadAll(string outFolder, IEnumerable<string> bundles)
    {
        // Templates are read with the classes of the game, and with the pictures that it ships.
        BuiltIn.Folder = Path.Combine(outFolder, "program");
        Host.Start(new() { DataFolder = "", GameAssemblies = [typeof(GameAssembly).Assembly] });
        return [.. bundles.Select(name => Path.Combine(outFolder, PatchList.Folder, name + ".csv")).Where(File.Exists).AsParallel()
            .AsOrdered().SelectMany(Read)];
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

    /// <summary>The field with this name; parts of a unit collect those of all their fields.</summary>
    static string FieldOf(Component part, string name) => Array.Find(part.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance),
        field => field.GetValue(part) is var value
            && (value is string text ? text == name : field.Name != nameof(QorAssetBundleCollection.useAssetBundleNames)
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
