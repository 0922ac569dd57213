using Vantoria.Content;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.Preview;

namespace Vantoria.Bench.Models;

/// <summary>Two companions of the sample world, dressed; what they wear stays loaded.</summary>
abstract class PackedParty(string what, double mark) : RunBenchmark(what, mark)
{
    protected static readonly string[][] Sets = [Party.Bundles("Tam", "Tam", "Tam"), Party.Bundles("Wren", "Wren", "Wren")];

    Party party = null!;

    protected List<QorAvatar> Members => party.Members;

    public override void Prepare()
    {
        base.Prepare();
        var folder = Path.Combine(AppContext.BaseDirectory, "party");
        new Packer(ContentBuild.FindFolder(), folder).Run(
            [UnitRoots.PresetStep, .. UnitSteps.All().Where(step => Array.Exists(Sets, set => Array.IndexOf(set, step.Name) >= 0))]);
        party = new Party(folder);
        party.Add("Tam");
        party.Add("Wren");
        AddMember();
    }

    protected void AddMember()
    {
        party.Add("Tam");
        party.WaitUntilDressed();
    }
}
