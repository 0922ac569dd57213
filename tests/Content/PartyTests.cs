using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.Preview;
using Vantoria.Engine.Tests.Drawing;

namespace Vantoria.Content.Tests;

public class PartyTests
{
    [Fact]
    public void A_party_in_all_its_looks()
    {
        // Packed again only when its art has changed.
        var folder = Path.Combine(AppContext.BaseDirectory, "party");
        var needed = PartyPicture.Bundles.ToHashSet();
        new Packer(ContentBuild.FindFolder(), folder).Run([UnitRoots.PresetStep, .. UnitSteps.All().Where(step => needed.Contains(step.Name))]);

        using var run = new DrawnRun(game: typeof(GameAssembly).Assembly);
        StoredPicture.Compare(PartyPicture.Draw(new Party(folder)), "Party.png");
    }
}
