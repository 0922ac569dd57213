using System.Text.Json.Nodes;

namespace Vantoria.Server.Players;

/// <summary>A piece of equipment, as it is shown to other players.</summary>
internal readonly record struct Worn(int Item, int Level, int Experience = 0, bool Mastered = false)
{
    public JsonObject Record() => new()
    {
        ["item_id"] = Item,
        ["item_level"] = Level,
        ["item_num"] = Item == 0 ? 0 : 1,
        ["item_exp"] = Experience,
        ["master_flg"] = Mastered ? 1 : 0,
    };
}
