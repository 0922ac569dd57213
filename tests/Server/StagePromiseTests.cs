using Vantoria.Content.Preview.Promises;
using Vantoria.Content.World;

namespace Vantoria.Server.Tests;

public class StagePromiseTests
{
    /// <summary>For all stages there are; battles are played by the command "trial promises stages".</summary>
    [Fact]
    public void Whatever_is_announced_before_a_battle_is_planned_taken_and_paid()
    {
        using var desk = new StageDesk(Path.GetDirectoryName(PackedWorld.Tables)!);
        var promises = Stages.Everywhere.SelectMany(stage => new BookedPromises(desk, stage).Play()).ToList();
        Assert.NotEmpty(promises);
        Assert.DoesNotContain(promises, promise => promise.End != PromiseEnd.Kept);
    }
}
