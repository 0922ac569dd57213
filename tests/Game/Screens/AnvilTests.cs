/*
 * Checks what improving a weapon or pet costs and yields, and which materials the anvil offers and
 * picks. WorkshopRates is tested directly for prices and growth, AnvilChoice through a sword whose
 * gauge at level 0 holds 250. Lay sets up the item table and the player's stock and then begins a
 * choice, which a test lets fill itself or fills with Use. Most expected values follow from how
 * much of the 250 is still missing.
 */
using Vantoria.Game.Data.Player;

namespace Vantoria.Game.Tests.Screens;

/// <summary>Price and result of an improvement, and the materials that the anvil takes for it.</summary>
public sealed class AnvilTests : IDisposable
{
    const int Sword = 10001, Twin = 10002, Stone = 1000001, Gift = 1000002, Pet = 2500001;

    readonly RulesRun world = new();

    public AnvilTests()
    {
        // Category 1 makes Sword and Twin weapons; 100 and 199 are the categories accepted as
        // improving materials.
        world.Rules.WeaponCategory.Add(1);
        world.Rules.UpgradeCategory.AddRange([100, 199]);
        world.Table("itemmasters", "item_id price_lv0 price_lv4 gage_lv0", $"{Sword} 999 1000 250");
    }

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, false, "999 0 0 3000 1000")]
    // Rounded as the server does it.
    [InlineData(15, false, "850 0 0 2550 850")]
    // The tables have the price of the day.
    [InlineData(15, true, "999 0 0 3000 1000")]
    public void Each_piece_has_one_price(int percent, bool isToldByTexts, string expected)
    {
        Things($"{Sword} 1 3 50", $"{Stone} 100 0 40", $"{Gift} 199 0 40", $"{Pet} 250 0 10");
        world.Table("supporter_data", "id gold exp", $"{Pet}01 1000 100");
        // The first value is the discount told by the texts, the second the other one. When the
        // first is set, the prices of the tables already contain it and must not be lowered again.
        world.State.ItemUpGradeCostOff = world.State.PetUpGradeCostOff = new(isToldByTexts ? percent : null, percent);

        // A stone costs the price of the sword's level; a gift of category 199 and a copy of the
        // sword itself cost nothing.
        Assert.Equal(expected, string.Join(' ', WorkshopRates.PriceOf(Stone, Sword, 0), WorkshopRates.PriceOf(Gift, Sword, 0),
            WorkshopRates.PriceOf(Sword, Sword, 0),
            WorkshopRates.HammerPriceOf(Stone, Sword), WorkshopRates.FoodPriceOf(Stone, Pet, 1)));
    }

    [Fact]
    public void The_note_names_the_discount_that_counts_wherever_it_comes_from()
    {
        world.Text(2017114, "Pets %d% off");
        var note = world.Run.Make<QorItemEquipUpgradeSupporterTicker>(n =>
            (n.TickerRoot, n.TickerLabel) = (new SceneObject("Paper"), new SceneObject("Words").Add<Label>()));
        world.State.PetUpGradeCostOff = new(null, 20);
        note.SetupSupporterTicker();
        Assert.Equal("Pets 20% off", note.TickerText);
        // With both discounts set, the first one wins, here 30 over 20.
        world.State.PetUpGradeCostOff = new(30, 20);
        note.SetupSupporterTicker();
        Assert.Equal("Pets 30% off", note.TickerText);
    }

    [Theory]
    [InlineData(99, "1 99")]
    [InlineData(100, "2 0")]
    // Over two levels at once; the last one of the table takes no more.
    [InlineData(350, "3 50")]
    [InlineData(9000, "3 8700")]
    public void A_pet_keeps_what_its_gauge_has_left(int gauge, string expected)
    {
        Things($"{Pet} 250 0 10");
        // The key is the pet's ID followed by two digits for the level. Level 1 takes 100 and
        // level 2 takes 200, so 350 leads to level 3 with 50 left. An exp of 0 marks the last
        // level, where the rest simply stays in the gauge.
        world.Table("supporter_data", "id gold exp", $"{Pet}01 10 100", $"{Pet}02 10 200", $"{Pet}03 10 0");

        var (level, left) = WorkshopRates.Grow(Pet, 1, gauge);
        Assert.Equal(expected, $"{level} {left}");
    }

    [Theory]
    // Copies count double, and one of them is kept.
    [InlineData("3 copies of 50", 4, 50, 0, 0, "10001,10001,10001")]
    [InlineData("2 copies are not enough", 3, 50, 0, 0, "")]
    public void Copies_are_taken_where_they_are_enough(string why, int copies, int worth, int stones, int stoneWorth, string expected)
    {
        var choice = Lay(0, (Sword, copies, worth), (Stone, stones, stoneWorth));
        // With four copies three may go, each worth 2 x 50, and 300 fills the 250. With three
        // copies two may go, and since 200 is too little none is taken at all.
        choice.TakeCopies();
        Assert.True(expected == choice.List(), why);
        Assert.Equal(0, choice.Price);
    }

    [Theory]
    [InlineData("what fits is taken first", 50, "300 120 60 60", "120 60 60")]
    [InlineData("one that is enough takes the place of many that are not", 0, "300 100", "300")]
    [InlineData("also one that only fills what is missing", 100, "200", "200")]
    [InlineData("nothing is enough", 0, "100 40", "100 40")]
    public void The_anvil_chooses_by_itself(string why, int gauge, string worths, string expected)
    {
        var stones = worths.Split(' ').Select((worth, i) => (Stone + i, 1, int.Parse(worth))).ToArray();
        var choice = Lay(gauge, [(Sword, 1, 10), .. stones]);
        // With a gauge of 50, 200 are missing: 300 is passed over as too much, 120 and 60 fit, and
        // the second 60 fills the rest. From an empty gauge, 100 is not enough, so 300 goes alone.
        // The single sword is never used, as one copy is kept.
        choice.ChooseByItself();
        Assert.True(expected == string.Join(' ', choice.UseMaterialList.Select(used => choice.WorthOf(used.ItemId)).OrderDescending()), why);
    }

    [Theory]
    [InlineData("the plain one", "100 3", "100 0")]
    [InlineData("the one for this trade alone", "100 0", "101 3")]
    [InlineData("the one that costs nothing", "101 0", "199 3")]
    public void Of_equally_useful_stones_one_is_used_first(string why, string other, string first)
    {
        // The stone to be spared has the lower ID and is owned first, so plain table order would
        // pick the wrong one.
        const int spared = Stone, used = Stone + 1;
        world.Rules.UpgradeCategory.Add(101);
        Things($"{Sword} 1 3 10", $"{spared} {other} 60", $"{used} {first} 60");
        world.Own(spared, 1);
        world.Own(used, 1);
        var choice = new AnvilChoice();
        // A gauge of 190 leaves 60 missing, which is exactly the worth of either stone, so one is
        // enough and just the preference decides.
        choice.Begin(new QorInventoryInfo(Sword, 0, 1, 0, 1, 190));
        choice.ChooseByItself();
        Assert.True(choice.List() == $"{used}", why);
    }

    [Fact]
    public void Only_what_suits_the_thing_lies_ready_and_no_more_than_it_needs()
    {
        const int hat = 2010001;
        var choice = Lay(100, (Sword, 1, 50), (Stone, 9, 40), (Twin, 2, 10), (hat, 5, 10));
        Assert.Equal([Twin, Stone], choice.Materials.Select(material => material.itemId).Order());

        var stone = choice.Materials.Single(material => material.itemId == Stone);
        // Of nine stones four are useful: 150 are missing and each gives 40, so three would stop
        // at 120.
        Assert.Equal(4, choice.MostOf(stone));
        choice.Use(Stone, 4);
        // The gauge may pass its limit: 100 + 4 x 40 gives 260, which is not cut to 250. Taking
        // the stones out again leads back to the starting gauge and a price of 0.
        Assert.Equal((260, true, 4 * 999L, 100, 0L),
            (choice.Gauge, choice.IsFull, choice.Price, choice.GaugeWithout(Stone), choice.PriceWithout(Stone)));
        // The gauge is full: another one has no use.
        Assert.Equal(0, choice.MostOf(choice.Materials.Single(material => material.itemId == Twin)));
    }

    AnvilChoice Lay(int gauge, params (int Item, int Count, int Worth)[] things)
    {
        // The category follows from the ID: below 20000 a weapon, below 2000000 a stone, and above
        // that 201, which the anvil does not accept.
        Things([.. things.Select(thing => $"{thing.Item} {(thing.Item < 20000 ? 1 : thing.Item < 2000000 ? 100 : 201)} 3 {thing.Worth}")]);
        foreach (var (item, count, _) in things)
            world.Own(item, count);
        var choice = new AnvilChoice();
        choice.Begin(new QorInventoryInfo(Sword, 0, 1, 0, 1, gauge));
        return choice;
    }

    void Things(params string[] rows) => world.Table("itemdatas", "item_id category rank refining_value", rows);
}
