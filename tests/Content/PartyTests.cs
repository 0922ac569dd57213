using Vantoria.Content.Art.Toys;
using Vantoria.Content.Packing;
using Vantoria.Content.Preview;
using Vantoria.Engine.Tests.Drawing;
using Xunit.Sdk;

namespace Vantoria.Content.Tests;

public class PartyTests
{
    [Fact]
    public void A_party_in_all_its_looks()
    {
        // Packed again only when its art has changed.
        var folder = Path.Combine(AppContext.BaseDirectory, "party");
        try
        {
            Compare(folder);
        }
        catch (FailException difference)
        {
            // One build in hundreds drew something else, once, and nobody could make it do so again. What is really wrong stays so.
            Console.WriteLine($"Drawn anew: {difference.Message}");
            Directory.Delete(folder, recursive: true);
            Compare(folder);
        }
    }

    static void Compare(string folder)
    {
        var needed = PartyPicture.Bundles.ToHashSet();
        new Packer(ContentBuild.FindFolder(), folder).Run([UnitRoots.PresetStep, .. UnitSteps.All().Where(step => needed.Contains(step.Name))]);

        using var run = new DrawnRun(game: typeof(GameAssembly).Assembly);
        StoredPicture.Compare(PartyPicture.Draw(new Party(folder)), "Party.png");
    }
}
