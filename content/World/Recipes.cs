namespace Vantoria.Content.World;

/// <summary>A recipe of the kettle kitchen, and its item.</summary>
/// <param name="Makes">The usual result.</param>
/// <param name="Needs">Ingredients. All that the player has of them can go into the kettle, except the last piece of what is worn.</param>
internal sealed record RecipeDef(int Id, Words Name, int Rank, int Makes, int Coins, params (int Item, int Count)[] Needs)
{
    /// <summary>Results of a great success: none, one, or nine. Of nine the cook chooses among three effects with three items each.</summary>
    public int[] Greats { get; init; } = [];

    /// <summary>Months in which half of its ingredients are left over: then there is plenty of them.</summary>
    public int[] InSeason { get; init; } = [];

    /// <summary>Stands for all nine.</summary>
    public Words? GreatName { get; init; }

    public ItemDef Paper => new(Id, Name, Rank, 0, 0, "recipe");
}

internal static class Recipes
{
    /// <summary>Hundredths of a percent; below 0 nothing else can come out.</summary>
    const int GreatSuccess = 2000, NoGreatSuccess = -1;

    /// <summary>On days of the kitchen, in thousandths: great successes, and ingredients that no shop has.</summary>
    const int MoreGreatSuccess = 150, MoreIngredients = 500;

    /// <summary>On days on which recipes are found more often, in thousandths.</summary>
    const int MorePapers = 1000;

    static readonly int[] wild = [2550001, 2550002, 2550003, Items.LostEcho, 1030002];

    const int GreatTexts = 1640000000;

    public const int Whistle = 1010001, Marble = 1010002, Compass = 1010003, Crown = 1010004, Bean = 1010005, Handbell = 1010006, Patchwork = 1010008,
        Pole = 1010009, Storm = 1010010;

    public const int Lunch = 1010050, Loaf = 1010051, Salad = 1010052, Egg = 1010053, Clovers = 1010054, Gingerbread = 1010055, Crane = 1010056,
        Gate = 1010057, Candle = 1010058;

    /// <summary>The recipe of the cooking lesson, which lends all materials: not more than two pieces of each.</summary>
    public const int FirstSoup = 1010007;

    public static readonly RecipeDef[] All =
    [
        new(FirstSoup, ("Button soup", "ボタンのスープ"), 0, Dresses.WarmButton, 100, (Items.SmallStone, 2), (2550001, 1)),
        new(Whistle, ("Acorn Whistle, stewed", "どんぐり笛の煮こみ"), 0, 970003, 300, (Items.SmallStone, 6), (2550001, 2)) { InSeason = [3] },
        new(Marble, ("Glass Marble in syrup", "硝子玉のシロップ漬け"), 1, 970005, 800, (Items.Stone, 5), (2550001, 3), (1020001, 1)) { InSeason = [7] },
        new(Compass, ("Compass soup", "羅針盤のスープ"), 1, 2010002, 900, (Items.Stone, 6), (2550002, 1)) { InSeason = [2, 5] },
        new(Pole, ("Lantern Pole, slowly smoked", "灯の竿の燻製"), 2, 10004, 1200, (Items.Stone, 8), (2550001, 4), (2550002, 1)) { InSeason = [11] },
        new(Crown, ("Paper Crown, crisp", "紙の冠のかりかり焼き"), 2, 2020002, 1500, (Items.BigStone, 4), (2550002, 2)) { InSeason = [1], Greats = [2030002] },
        new(Patchwork, ("Patchwork stew", "つぎはぎの煮こみ"), 2, Patchworks.Plain, 2000, (Items.BigStone, 3), (2550001, 5), (2550002, 1))
        {
            InSeason = [4, 10], Greats = [.. Patchworks.Dyed], GreatName = ("Dyed Patchwork", "染めたつぎはぎ"),
        },
        new(Bean, ("Thunder Beans", "雷豆の煮もの"), 2, 970008, 2500, (Items.BigStone, 6), (1030002, 1)) { InSeason = [6, 8], Greats = [970010] },
        new(Handbell, ("Bell broth", "鐘のブイヨン"), 3, 2030002, 4000, (Items.BellStone, 4), (Items.LostEcho, 2), (2550003, 1))
        {
            InSeason = [12],
            Greats = [Dresses.SilverHandbell],
        },
        new(Storm, ("Storm in a kettle", "鍋の中の嵐"), 3, 8020002, 5000, (1020001, 3), (1020002, 1), (Items.BellStone, 3),
            (2550002, 3)) { InSeason = [9] },

        // Not all of it is worn: provisions, stones, a pet, something for friends.
        new(Lunch, ("Lunch for the road", "旅のお弁当"), 1, 2530002, 600, (2510001, 4), (2550001, 1)),
        new(Loaf, ("Bronze loaf", "青銅のパン"), 1, Items.BellStone, 800, (Items.BigStone, 3), (2510001, 2)) { Greats = [1000005] },
        new(Salad, ("Nine-flower salad", "九つの花のサラダ"), 2, FlowerCrowns.Buds, 2000, (Items.BigStone, 3), (2550001, 3), (Items.LuckyClover, 1))
        {
            Greats = [.. FlowerCrowns.Blooming], GreatName = ("Crown in Bloom", "花ひらく冠"),
        },
        new(Egg, ("Egg in a warm scarf", "マフラーで温めた卵"), 1, 2500003, 2500, (2550001, 4), (2550002, 2), (2510002, 3)) { Greats = [2500009] },
        new(Clovers, ("Candied clovers", "クローバーの砂糖漬け"), 2, Items.LuckyStar, 1500, (Items.LuckyClover, 3), (2510002, 2)),
        new(Gingerbread, ("Gingerbread with a ribbon", "リボンつきのしょうが菓子"), 3, Items.SmallGift, 5000, (2510003, 6), (Items.LostEcho, 2), (1030002, 2))
            { Greats = [Items.GreatGift] },

        // As the storm does for Brisa, these make the others of the first party outgrow themselves.
        new(Crane, ("Crane in aspic", "起重機の煮こごり"), 3, 8010002, 5000, (Items.BellStone, 5), (2550001, 6), (2550002, 3)),
        new(Gate, ("Gate pie, well baked", "よく焼いた門のパイ"), 3, 8030002, 5000, (Items.BellStone, 5), (Items.BigStone, 6), (2550002, 3)),
        new(Candle, ("Candle-end pudding", "ろうそくのプリン"), 3, 8040002, 5000, (Items.BellStone, 5), (1030002, 1), (2550002, 3)),
    ];

    public static void Write(TableSet tables, TextBook texts)
    {
        foreach (var recipe in All)
        {
            var source = $"Recipes.cs, {recipe.Name.En}";
            var union = tables["mst_item_unions"].Add(recipe.Id, source);
            union["rid"] = recipe.Makes;
            union["need_coin"] = recipe.Coins;
            union.Fill("mid_{0}", 1, recipe.Needs.Select(need => need.Item));
            union.Fill("mnum_{0}", 1, recipe.Needs.Select(need => need.Count));
            union["odds"] = recipe.Greats.Length == 0 ? NoGreatSuccess : GreatSuccess;
            union["pro_up"] = recipe.Greats.Length == 0 ? 0 : MoreGreatSuccess;
            union["months"] = recipe.InSeason.Sum(month => 1 << month - 1);
            union.Fill("rid2_{0}", 1, recipe.Greats);
            if (recipe.GreatName is { } name)
            {
                texts.Add(GreatTexts + recipe.Id, name, source);
                union["daiseikou_text_id"] = GreatTexts + recipe.Id;
            }
            tables["mixed_itemdatas"].Add(recipe.Id, source)["drop_up"] = MorePapers;
        }
        foreach (var item in wild)
            tables["mixed_itemdatas"].Add(item, "Recipes.cs")["drop_up"] = MoreIngredients;
    }
}
