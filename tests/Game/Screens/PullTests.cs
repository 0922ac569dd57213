/*
 * Checks the screens that follow a pull: where the parcels lie, in which order the results are
 * listed, and which copy number each row shows. Each test builds only the scene objects it needs
 * and calls the screen's own methods on them directly. Item facts and texts come from the tables
 * that RulesRun holds, so they are filled in before the screen code runs.
 */
using Vantoria.Game.Screens.Draws.Pulls;
using Vantoria.Game.Screens.Draws.Reveal;

namespace Vantoria.Game.Tests.Screens;

public sealed class PullTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Lying, rows are centred on 0 with 150 between parcels: four start at -225 and three at -150.
    /// Upright, five parcels make one column, seven make columns of four and three, and eleven make
    /// rows of four, three and four.
    /// </summary>
    [Theory]
    [InlineData(5, "-300 -5, -150 -5, 0 -5, 150 -5, 300 -5", "0 280, 0 140, 0 0, 0 -140, 0 -280")]
    [InlineData(7, "-225 70, -75 70, 75 70, 225 70, -150 -80, 0 -80, 150 -80", "-105 210, -105 70, -105 -70, -105 -210, 105 140, 105 0, 105 -140")]
    [InlineData(11, "-225 107, -75 107, 75 107, 225 107, -150 -43, 0 -43, 150 -43, -225 -193, -75 -193, 75 -193, 225 -193",
        "-225 220, -75 220, 75 220, 225 220, -150 70, 0 70, 150 70, -225 -80, -75 -80, 75 -80, 225 -80")]
    public void Parcels_fill_the_screen_however_it_is_held(int count, string lying, string upright)
    {
        world.Text(800002036, "1");
        var run = new SceneObject("Pull").Add<QorSlotRun>();
        // Place 0 isn't used for a parcel, so eleven parcels need twelve places; the check below
        // skips the first one as well.
        run.itemPositions = [.. Enumerable.Range(0, 12).Select(_ => new SceneObject("Place").With<QorScreenRotationStretch>().Transform)];
        run.SetSlotItemPosition(count);

        var places = run.itemPositions.Skip(1).Take(count).Select(place => place!.Object.Get<QorScreenRotationStretch>()!).ToList();
        Assert.Equal(lying, string.Join(", ", places.Select(place => $"{place.positionH.X} {place.positionH.Y}")));
        Assert.Equal(upright, string.Join(", ", places.Select(place => $"{place.positionV.X} {place.positionV.Y}")));
        Assert.Equal(places[0].positionH, places[0].Transform.LocalPosition);
    }

    [Fact]
    public void What_came_is_listed_by_kind_and_worth()
    {
        world.Rules.WeaponCategory.Add(1);
        // Category 0 comes first by falling rank (9, 7). Categories 1 and 248 are then ranked
        // together, giving 3011, 6010 and 3010 for ranks 2, 1 and 0. Categories 97 and 250 close
        // the list, whatever their rank.
        world.Table("itemdatas", "id category rank", "7 0 1", "9 0 3", "2010 97 5", "3010 1 0", "3011 1 2", "5010 250 4", "6010 248 1");
        List<QorItemGetInfo> things = [.. new[] { 5010, 2010, 3010, 7, 6010, 3011, 9 }.Select(id => new QorItemGetInfo(id, false))];
        things.Sort(QorSlotResultDialog.ResultDataSort);
        Assert.Equal([9, 7, 3011, 6010, 3010, 2010, 5010], things.Select(thing => thing.itemId));
    }

    /// <summary>
    /// Three owned already include both copies, so the first row stands for the second copy and
    /// shows +1. A roll comes on top of what is owned: 10 make +10 for the first, and the second
    /// stays at +10, the highest number shown.
    /// </summary>
    [Theory]
    [InlineData(false, 3, "+1 +2")]    // owned once before: now there are three
    [InlineData(true, 1, "+1 +2")]     // a roll that is not the player's yet
    [InlineData(true, 10, "+10 +10")]
    public void Copies_are_counted_in_the_order_in_which_they_came(bool isRoll, int owned, string shown)
    {
        world.Table("itemdatas", "id category rank icon text", "7 0 1 7 7");
        world.Table("character_ratio", "id jobtext_id", "7 7");
        world.Text(7, "Quill");
        world.Own(7, owned);
        var row = new SceneObject("Row").With<QorSlotResultItem>(row =>
        {
            (row.labelItemName, row.labelCategory, row.labelLevel) = (Label("Name"), Label("Kind"), Label("Copies"));
            (row.iconSprite, row.New) = (Sprite("Icon"), Sprite("New"));
        });
        List<QorItemGetInfo> things = [new(7, false), new(7, false)];
        List<string> copies = [];
        for (var i = 0; i < things.Count; i++)
        {
            row.SetQorItemGetInfoData(things, i, isRoll);
            copies.Add(row.labelLevel.Text);
        }
        Assert.Equal(shown, string.Join(' ', copies));

        static Label Label(string name) => new SceneObject(name).Add<Label>();
        static Sprite Sprite(string name) => new SceneObject(name).Add<Sprite>();
    }
}
