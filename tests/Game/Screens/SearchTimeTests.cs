/*
 * Checks how long a search lasts with a pet and an auxiliary item, and how the time left is
 * written. Each case writes its own pet and item rows before QorSearchScale reads them.
 */
using Vantoria.Game.Screens.Party.Search;
using SEARCH_TIME_TYPE = Vantoria.Game.Data.Player.SearchSettingsData.SEARCH_TIME_TYPE;

namespace Vantoria.Game.Tests.Screens;

public sealed class SearchTimeTests : IDisposable
{
    const int Pet = 25, Whistle = 1, Lunch = 2;

    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    [Theory]
    [InlineData(0, 0, SEARCH_TIME_TYPE.Little, 60, false)]
    [InlineData(1000, 0, SEARCH_TIME_TYPE.Little, 54, true)]
    [InlineData(1000, 0, SEARCH_TIME_TYPE.Carefully, 486, true)]
    // Seconds are saved, and no minute.
    [InlineData(50, 0, SEARCH_TIME_TYPE.Little, 60, true)]
    [InlineData(0, Whistle, SEARCH_TIME_TYPE.Modestly, 80, false)]
    [InlineData(0, Whistle, SEARCH_TIME_TYPE.Little, 0, false)]
    [InlineData(0, Lunch, SEARCH_TIME_TYPE.Little, 60, false)]
    public void Quick_pets_and_whistles_shorten_a_search(int speed, int aid, SEARCH_TIME_TYPE type, int minutes, bool isFaster)
    {
        // A pet owned at level 1 is looked up under its id times 100 plus 1, here 2501.
        world.Table("supporter_data", "id speed", $"{Pet * 100 + 1} {speed}");
        world.Table("mst_search_items", "item_id type val", $"{Whistle} 1 6000", $"{Lunch} 2 6000");
        world.Own(Pet, 1, level: 1);
        // Speed counts in ten-thousandths: 1000 takes a tenth off 60 and leaves 54, while 50
        // leaves 59.7, rounded up to 60 but still flagged as faster. The whistle takes 100 minutes
        // off, not below 0, and does not set the flag.
        Assert.Equal((minutes, isFaster),
            (QorSearchScale.TimeCrunchCheck(new() { SupporterID = Pet, AuxiliaryItem = aid }, type, out var crunch), crunch));
    }

    [Theory]
    [InlineData(59 * 60 + 30, "1h00m")]
    [InlineData(9 * 60 + 1, "10m")]
    [InlineData(5 * 60, "5m")]
    public void Begun_minutes_count(int seconds, string text)
    {
        world.Text(2002084, "h");
        world.Text(2002085, "m");
        // Seconds round up before hours are split off: 3570 become 60 minutes and so 1h00m, 541
        // become 10.
        Assert.Equal(text, QorSearchScale.GetRemainingTimeText(TimeSpan.FromSeconds(seconds)));
    }
}
