using Vantoria.Content;
using Vantoria.Content.Preview;

namespace Vantoria.Bench.Models;

/// <summary>Two dressed companions of the sample world; their equipment stays loaded.</summary>
abstract class PackedParty(string what, double mark) : RunBenchmark(what, mark)
{
    protected static readonly string[][] Sets = [Party.Bundles("Tam", "Tam", "Tam"), Party.Bundles("Wren", "Wren", "Wren")];

    Party party = null!;

    protected List<QorAvatar> Members => party.Members;

    public override void Prepare()
    {
        base.Prepare();
        // The companions' skills need both managers.
        Run.Make<QorSkillPoolManager>();
        Run.Make<QorBattleManager>();
        party = new Party(PackedWorld.Folder);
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
