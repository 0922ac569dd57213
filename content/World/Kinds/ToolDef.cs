using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;

namespace Vantoria.Content.World.Kinds;

/// <summary>Another tool of a trade, with another skill: for the player in that trade as well as for the companion who carries it.</summary>
/// <param name="Who">The companion of the trade.</param>
/// <param name="Plays">
/// Its skill, as that of a companion with the name and number of the tool: pattern, knacks and strength are found by these.
/// </param>
/// <param name="Isle">Its golden boxes hold it.</param>
internal sealed record ToolDef(UnitDef Who, ItemDef Item, UnitDef Plays, int Isle, Held Shape, Dye Dye)
{
    /// <summary>Only the thing in the hand: nobody wears it.</summary>
    public Trade Look => Trades.Of(Who.Name.En) with { Tool = m => Shape(m, Dye), Dye = Dye };
}
