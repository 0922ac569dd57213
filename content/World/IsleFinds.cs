namespace Vantoria.Content.World;

/// <summary>What boxes of an isle hold now and then, besides the things that it is known for: papers with recipes, and stones for one kind of thing.</summary>
internal static class IsleFinds
{
    static readonly Dictionary<(int Isle, DropItemType Box), (int Item, int Weight)[]> all = new()
    {
        [(1, DropItemType.WoodBox)] = [(Items.SewingThread, 8)],
        [(1, DropItemType.SilverBox)] = [(Recipes.Lunch, 6), (Items.FreeStone, 8), (Items.HornMouthpiece, 6)],
        [(2, DropItemType.WoodBox)] = [(Items.PolishingCloth, 8), (Items.Glitter, 6)],
        [(2, DropItemType.SilverBox)] = [(Recipes.Loaf, 6), (Recipes.Crane, 3), (Items.FreeStone, 8), (Items.ShearOil, 6)],
        [(2, DropItemType.GoldBox)] = [(Recipes.Salad, 8)],
        [(3, DropItemType.WoodBox)] = [(Items.SewingThread, 6), (Items.PolishingCloth, 6)],
        [(3, DropItemType.SilverBox)] = [(Recipes.Egg, 5), (Recipes.Gate, 3), (Items.SilverThread, 8), (Items.GoldLeaf, 6), (Items.SpoonWalnut, 6)],
        [(3, DropItemType.GoldBox)] = [(Recipes.Clovers, 6), (Items.LaughingStone, 6)],
        [(4, DropItemType.SilverBox)] = [(Recipes.Candle, 3), (Items.SilverThread, 8), (Items.PearlPolish, 8), (Items.GoldLeaf, 8)],
        [(4, DropItemType.GoldBox)] = [(Recipes.Gingerbread, 5), (Items.LaughingStone, 8)],
    };

    public static (int Item, int Weight)[] In(DropItemType box, int isle) => all.GetValueOrDefault((isle, box)) ?? [];
}
