using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.Skills;
using Vantoria.Content.Sound;
using Vantoria.Content.World;

namespace Vantoria.Content.Tests;

public class SkillTests
{
    /// <summary>A unit waits for all that it names: one wrong name, and its battle never begins.</summary>
    [Fact]
    public void What_units_and_skills_ask_for_is_packed()
    {
        using var run = new HeadlessRun();
        var target = Path.Combine(AppContext.BaseDirectory, "skills");
        PackStep[] steps = [.. CommonSkills.Steps, .. CompanionSkills.Steps, .. FoeSkills.Steps, UnitRoots.PresetStep];
        new Packer(ContentBuild.FindFolder(), target).Run(steps);
        var packed = steps.ToDictionary(step => step.Name, step => Bundle.OpenFile(Path.Combine(target, PatchList.Folder, step.Name + ".csv")));
        var sounds = Repertoire.All().Select(sound => sound.Name).ToHashSet();

        (string Who, string Name)[] asked = [.. packed.Values.SelectMany(bundle => bundle.Names.Select(bundle.Load<Template>)).OfType<Template>()
            .SelectMany(template => template.GetAllBelow<QorAssetBundleCollection>(inactive: true))
            .SelectMany(part => part.useAssetBundleNames, (part, name) => (Who: part.Name, Name: name))
            .Concat(Enemies.All.SelectMany(enemy => FoeSkills.Names(enemy.Model), (enemy, name) => (Who: enemy.Model, Name: name)))];
        Assert.Contains(asked, one => one.Name == CommonSkills.StruckWeak);
        Assert.Empty(asked.Where(one => !IsThere(one.Name)).Distinct());

        bool IsThere(string path) => path.Split(':') is [var bundle, var asset]
            ? packed.TryGetValue(bundle, out var found) && found.Load<Template>(asset) != null
            : sounds.Contains(path);
    }
}
