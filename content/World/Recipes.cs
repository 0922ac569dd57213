namespace Vantoria.Content.World;

/// <summary>What can be cooked in the kettle kitchen, and the paper on which it is written.</summary>
/// <param name="Makes">The usual result.</param>
/// <param name="Better">What comes out now and then; 0 for nothing else.</param>
internal sealed record RecipeDef(int Id, Words Name, int Rank, int Makes, int Better, int Coins, params (int Item, int Count)[] Needs)
{
    public ItemDef Paper => new(Id, Name, Rank, 0, 0, "recipe");
}

internal static class Recipes
{
    /// <summary>Hundredths of a percent; below 0 nothing else can come out.</summary>
    const int GreatSuccess = 2000, NoGreatSuccess = -1;

    public const int Whistle = 1010001, Marble = 1010002, Compass = 1010003, Crown = 1010004, Bean = 1010005, Handbell = 1010006;

    public static readonly RecipeDef[] All =
    [
        new(Whistle, ("Acorn Whistle, stewed", "どんぐり笛の煮こみ"), 0, 970003, 0, 300, (Items.SmallStone, 6), (2550001, 2)),
        new(Marble, ("Glass Marble in syrup", "硝子玉のシロップ漬け"), 1, 970005, 0, 800, (Items.Stone, 5), (2550001, 3), (1020001, 1)),
        new(Compass, ("Compass soup", "羅針盤のスープ"), 1, 2010002, 0, 900, (Items.Stone, 6), (2550002, 1)),
        new(Crown, ("Paper Crown, crisp", "紙の冠のかりかり焼き"), 2, 2020002, 2030002, 1500, (Items.BigStone, 4), (2550002, 2)),
        new(Bean, ("Thunder Beans", "雷豆の煮もの"), 2, 970008, 970010, 2500, (Items.BigStone, 6), (1030002, 1)),
        new(Handbell, ("Bell broth", "鐘のブイヨン"), 3, 2030002, 2050002, 4000, (Items.BellStone, 4), (Items.LostEcho, 2), (2550003, 1)),
    ];

    public static void Write(TableSet tables)
    {
        foreach (var recipe in All)
        {
            var source = $"Recipes.cs, {recipe.Name.En}";
            var union = tables["mst_item_unions"].Add(recipe.Id, source);
            union["rid"] = recipe.Makes;
            union["need_coin"] = recipe.Coins;
            union.Fill("mid_{0}", 1, recipe.Needs.Select(need => need.Item));
            union.Fill("mnum_{0}", 1, recipe.Needs.Select(need => need.Count));
            union["odds"] = recipe.Better == 0 ? NoGreatSuccess : GreatSuccess;
            if (recipe.Better != 0)
                union["rid2_1"] = recipe.Better;
            tables["mixed_itemdatas"].Add(recipe.Id, source);
        }
    }
}
