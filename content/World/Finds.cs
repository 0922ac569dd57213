using static Vantoria.Game.Data.BattleRecord.QorNpcBuff.Types;
using Find = Vantoria.Game.Data.BattleRecord.QorNpcBuff.Types;

namespace Vantoria.Content.World;

/// <summary>Additional finds by members of the party. The battle tells the player of it, and the server puts it there.</summary>
/// <param name="Place">An area; 0 for everywhere.</param>
/// <param name="Copies">Beyond the first, from which on.</param>
internal sealed record FindDef(Find What, string Who, int Place = 0, int Copies = 0)
{
    /// <summary>Only the player in that trade, or a friend; and with the weapon that is made for it.</summary>
    public bool IsTrade { get; init; }
    public bool TakesOwnWeapon { get; init; }

    /// <summary>A companion finds it in every battle, without any gift.</summary>
    public bool IsTrait => Place == 0 && Copies == 0 && !IsTrade && What != POWaitCountDecrement1;
}

internal static class Finds
{
    const int FirstRow = 100;

    const int Quay = 1, Orchard = 2, Locks = 3, Kiln = 4, Theatre = 183;

    public static readonly FindDef[] All =
    [
        new(JewelPlus, "Coot"), new(JewelPlus, "Bittern"), new(JewelPlus, "Nip"), new(JewelPlus, "Rue"), new(JewelPlus, "Celandine"),
        new(JewelPlus, "Hern", Locks), new(JewelPlus, "Soot Hern", Locks), new(JewelPlus, "Darner", Locks), new(JewelPlus, "Teal", Locks),
        new(JewelPlus, "The Cloud", Copies: 5), new(JewelPlus, "Dot", Copies: 9),

        new(RagBagPlus, "The Moon"), new(RagBagPlus, "Aster"), new(RagBagPlus, "The Well", Copies: 5),
        new(RagBagPlus, "Ostler", Quay), new(RagBagPlus, "Damson", Quay),
        new(RagBagPlus, "Rue", Orchard), new(RagBagPlus, "Sloe", Orchard), new(RagBagPlus, "Poppy", Orchard), new(RagBagPlus, "Wisteria", Orchard),
        new(RagBagPlus, "Quince", Locks), new(RagBagPlus, "Lilac", Locks), new(RagBagPlus, "Medlar", Kiln), new(RagBagPlus, "Saffron", Kiln),
        // Puppets in the puppet theatre.
        .. Array.ConvertAll<string, FindDef>(["Prompt", "Trapdoor", "Curtsey", "Stub", "Limelight", "Tulle", "Encore", "Thunder Sheet", "Batten"],
            puppet => new(RagBagPlus, puppet, Theatre)),

        new(VadirolMirai2016HatsuneMiku, "Colly"), new(VadirolMirai2013HatsuneMiku, "Rhubarb"), new(VadirolMirai2013HatsuneMiku, "The Cloud"),
        new(VadirolMirai2013HatsuneMiku, "The Well"),
        new(YukiMiku2013PlatinumBoxPlusOne, "Cobbet"), new(YukiMiku2013PlatinumBoxPlusOne, "Dot", Copies: Skills.Knacks.Aids.GiftsForBox),

        new(ThiefDouble, "Jay"), new(ThiefPlusOne, "Marrow"), new(ForcedThiefPlus, "The Sheep"),
        new(DetectiveDropUp, "Magpie Royal") { IsTrade = true }, new(ForcedThiefPlus, "Magpie Royal") { IsTrade = true, TakesOwnWeapon = true },

        // Nothing to find, but told in the same way: where those stand on whom they are harder.
        new(ToInuCurryEnemy, "The Cloud", Quay), new(ToInuCurryEnemy, "The Well", Quay),
        new(ToLilithEnemy, "Damask", Orchard), new(ToLilithEnemy, "Campion", Orchard),
        new(ToZedureEnemy, "Hern", Locks), new(ToZedureEnemy, "Soot Hern", Locks), new(ToZedureEnemy, "Darner", Locks), new(ToZedureEnemy, "Teal", Locks),
        new(SuicideAttackToReZeroEnemy, "Ostler", Kiln), new(SuicideAttackToReZeroEnemy, "Eiderdown", Kiln), new(SuicideAttackToReZeroEnemy, "Trolley", Kiln),
        new(POWaitCountDecrement1, "Auntie Cosy"), new(RedRidingHoodProtect, "Auntie Cosy") { IsTrade = true },
    ];

    /// <summary>In jewel boxes and bags of rags where the stage has none of its own.</summary>
    static readonly (DropItemType Box, (int Item, int Weight)[] Items)[] boxes =
    [
        (DropItemType.JewelBox, [(Items.BigStone, 70), (Items.BellStone, 25), (Items.LuckyStar, 5)]),
        (DropItemType.RagBag, [(2550001, 40), (2550002, 35), (1030002, 25)]),
    ];

    public static void Write(TableSet tables)
    {
        const string source = "Finds.cs";
        var everywhere = string.Join('$', Stages.Everywhere.Select(stage => stage.Id / 100).Distinct());
        foreach (var (i, find) in All.Index())
        {
            var (row, unit) = (tables["buffabilitydataarea"].Add(FirstRow + i, source), Units.Named(find.Who));
            (row["bufftypeid"], row["jobid"], row["areaids"]) = ((int)find.What, unit.Job, find.Place == 0 ? everywhere : $"{find.Place}");
            (row["copies"], row["trade"], row["weapon"]) = (find.Copies, find.IsTrade, find.TakesOwnWeapon ? unit.PlayersOwnWeaponId : 0);
        }
        foreach (var (box, items) in boxes)
            StageRows.WriteCommonBox(box, items, tables, source);
    }
}
