/*
 * Checks what outlasts the end of a battle: shields return after a defeat and a continue, while a
 * changed attribute does not reach the next battle. Each test reads the party through a local
 * function before and after, so both readings come from the battle as it is at that moment.
 */
using Vantoria.Content.Preview.Trials.Lasting;
using Vantoria.Content.World;

namespace Vantoria.Content.Tests;

public class LastingTests
{
    /// <summary>Charms, seals, paper screens and a shield of sweets.</summary>
    [Fact]
    public void After_a_continue_all_have_their_own_shields()
    {
        using var led = new LedBattle(SharedBundles.Packed(), 303,
            [.. new[] { "Tansy", "Heather", "Wisteria", "Nougat" }.Select(Units.Named)]);
        led.GetReady();
        var shields = Shields();
        // Without this, two empty lists would count as equal.
        Assert.True(shields.Length >= 4);
        led.LoseAndContinue();
        Assert.Equal(shields, Shields());

        // Sorted, so only owner and kind matter and not the order in which shields were put up.
        string[] Shields() => [.. led.Battle.playerUnits.SelectMany(unit => unit!.buffStatus.Select(shield => $"{unit.Name} {shield.buffType}")).Order()];
    }

    /// <summary>The figures of the party are kept for the next battle.</summary>
    [Fact]
    public void Dye_is_gone_in_the_next_battle()
    {
        using var led = new LedBattle(SharedBundles.Packed(), 303, [Units.Named("Tansy")]);
        led.GetReady();
        var attributes = Attributes();
        foreach (var unit in led.Battle.playerUnits)
            unit!.attributeType = AttributeType.Multi;
        led.BeginAnother();
        Assert.Equal(attributes, Attributes());

        AttributeType[] Attributes() => [.. led.Battle.playerUnits.Select(unit => unit!.attributeType)];
    }
}
