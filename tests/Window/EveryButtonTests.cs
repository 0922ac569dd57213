/*
 * Opens the rooms of the game one after another in a single session and lets a ButtonWalk touch
 * their buttons. The walk reports complaints as text, and the test passes if none are left and the
 * game has logged no errors. Buttons listed in excused, by room and name, are exempt.
 */
namespace Vantoria.Window.Tests;

public sealed class EveryButtonTests : IDisposable
{
    /// <summary>Buttons that the test can't touch, and the reasons.</summary>
    static readonly Dictionary<(SCENE, string), string> excused = new()
    {
        [(SCENE.MEMBER_CHANGE, "TapDeckUpdateButton")] = "is on the card of one shelf; the walk through the bunk room buys it",
        [(SCENE.EMPLOYEESEARCH, "TapYesButton")] = "needs a pet and a map; the walk from the chart table sends it away",
        [(SCENE.ITEMSELL, "TapSellButton")] = "is there while something is marked; the walk of the sale presses it",
        [(SCENE.OTHER, "TapSkillDetail")] = "is there for things with a leader skill, on pages of the collection that the repeated way does not open",
        [(SCENE.OTHER, "TapTitle")] = "begins the game anew",
        [(SCENE.OTHER, "TapLanguageEnglish")] = "begins the game anew",
        [(SCENE.OTHER, "TapLanguageKoria")] = "begins the game anew",
        [(SCENE.OTHER, "TapLanguageChaina1")] = "begins the game anew",
        [(SCENE.OTHER, "TapLanguageChaina2")] = "begins the game anew",
        [(SCENE.OTHER, "TapCheckBox")] = "agrees that the player is deleted",
    };

    readonly WalkedGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>New rooms are tested without a line here. Buttons that are shown but can't be touched need an exception above.</summary>
    [Fact]
    public void Every_room_opens_can_be_touched_everywhere_and_leads_back_to_the_map()
    {
        game.EnterMap();
        // Rooms come from the enum, so a new one joins by itself if its value isn't below RANKING
        // and it can be shown.
        var rooms = Enum.GetValues<SCENE>().Where(scene => scene >= SCENE.RANKING && QorSceneManager.Instance.CanShow(scene));
        // Joined to one text, so that a failure names the complaints of all rooms at once.
        Assert.Equal("", string.Join("\n", rooms.SelectMany(Walk)));
        Assert.Empty(game.Run.Errors);
    }

    List<string> Walk(SCENE room)
    {
        var walk = new ButtonWalk(game, room, area => excused.ContainsKey((room, area)));
        try
        {
            // Spreads the complaints into a list inside the try, so that an error raised while
            // they are enumerated still gets the walk's story.
            return [.. walk.Play()];
        }
        catch (Exception e)
        {
            throw new InvalidOperationException($"{e.Message}\n{walk.Story}", e);
        }
    }
}
