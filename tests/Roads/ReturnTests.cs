using Vantoria.Content.Road.Returns;

namespace Vantoria.Content.Tests;

/// <summary>One room of each kind; "return" of the content program plays the others, and disturbs the player in more ways.</summary>
public class ReturnTests
{
    /// <summary>Something is won, bought, chosen, and sent away.</summary>
    static readonly string[] deeds = ["cook", "honeyprize", "seat", "send"];

    [Fact]
    public void After_a_crash_everything_in_the_room_is_as_the_server_has_it_and_told_once()
    {
        using var evening = new Evening(SharedBundles.Packed());
        var crash = Disturbance.All.Single(disturbance => disturbance.Name == "answer");
        Assert.Equal("", string.Join('\n', Evening.Deeds.Where(deed => deeds.Contains(deed.Name))
            .SelectMany(deed => ReturnTrial.Compare(evening, deed, [crash]).SelectMany(found => found.Remarks.Select(remark => $"{deed.Name}: {remark}")))));
    }
}
