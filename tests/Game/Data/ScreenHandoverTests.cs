/*
 * Checks how ScreenHandover carries a player's choice from one screen to the next and names the
 * screen that follows. A screen that sends the player on calls a method such as DressParty or
 * TrainParty, which sets NextAddScene and keeps what the target needs. The target then takes it
 * with OpenLoft, OpenTraining or OpenParty, and NextAddScene turns to the way back. What was taken
 * or given up must not turn up at a later visit.
 */
using Vantoria.Game.Data.Player;
using Vantoria.Game.Data.Running;

namespace Vantoria.Game.Tests.Data;

/// <summary>The ways between the screens over the map.</summary>
public class ScreenHandoverTests
{
    const int Gull = 7, Swords = 1, Sabre = 10001;

    readonly ScreenHandover handover = new();
    readonly QorDeckInfo[] decks = [new(), new(), new()];

    [Fact]
    public void From_the_map_to_the_loft_and_back()
    {
        // Nothing was handed over, so the loft opens without a party, category or item.
        Assert.Equal((false, 0, 0), handover.OpenLoft());
        Assert.Equal(SCENE.STAGE_SELECT, handover.NextAddScene);
    }

    [Fact]
    public void From_the_party_to_the_loft_and_back()
    {
        handover.DressParty(decks, shown: 1, dressed: 2);
        Assert.Equal(SCENE.EQUIP, handover.NextAddScene);
        Assert.Equal((true, 0, 0), handover.OpenLoft());
        // The loft writes to its temporary decks at the index it was given, here 2; the change has
        // to arrive in the party's own array.
        handover.TempDeckInfo[handover.SelectEquipChangeDeck] = new() { WeaponID = 5 };
        BackToParty();
        Assert.Equal(5, decks[2].WeaponID);
    }

    [Theory]
    [InlineData(Gull)]
    [InlineData(0)]     // to the list of all
    public void From_the_party_to_the_training_and_back(int member)
    {
        handover.TrainParty(decks, shown: 1, member);
        Assert.Equal(SCENE.MEMBER_UPGRADE, handover.NextAddScene);
        // The last flag tells that the training was opened from the party, the middle one that a
        // member is to be armed.
        Assert.Equal((member, false, true), handover.OpenTraining());
        BackToParty();
    }

    [Fact]
    public void From_the_kitchen_to_what_it_has_made()
    {
        handover.WearWhatWasMade(Swords, Sabre);
        // A tuple is evaluated from left to right, and that matters here: NextAddScene must be
        // read before OpenLoft, which moves it on.
        Assert.Equal((SCENE.EQUIP, (false, Swords, Sabre)), (handover.NextAddScene, handover.OpenLoft()));
        handover.Arm(Gull);
        Assert.Equal((SCENE.MEMBER_UPGRADE, (Gull, true, false)), (handover.NextAddScene, handover.OpenTraining()));
        Assert.Equal(SCENE.STAGE_SELECT, handover.NextAddScene);
    }

    [Fact]
    public void From_a_gift_box_to_the_training_of_who_opened_it()
    {
        handover.TrainAfterGift(Gull);
        Assert.Equal((SCENE.MEMBER_UPGRADE, (Gull, false, false)), (handover.NextAddScene, handover.OpenTraining()));
        Assert.Equal(SCENE.STAGE_SELECT, handover.NextAddScene);
    }

    [Fact]
    public void From_the_training_to_the_gift_boxes_and_back()
    {
        handover.NextAddScene = SCENE.MEMBER_PLUS_ONE;
        handover.OpenGifts();
        // Coming back from the gifts leads to the training with no member chosen, and from there
        // to the map.
        Assert.Equal((SCENE.MEMBER_UPGRADE, (0, false, false)), (handover.NextAddScene, handover.OpenTraining()));
        Assert.Equal(SCENE.STAGE_SELECT, handover.NextAddScene);
    }

    [Fact]
    public void Whoever_goes_elsewhere_leaves_nothing_for_the_next_visit()
    {
        handover.DressParty(decks, shown: 1, dressed: 2);
        // The loft could not be shown.
        handover.NextAddScene = SCENE.STAGE_SELECT;
        // Setting the next scene to the map gives up the way back to the party, so there are no
        // decks to take.
        Assert.Null(handover.OpenParty());
        handover.TrainAfterGift(Gull);
        handover.WearWhatWasDrawn();
        // Set as by the map.
        handover.NextAddScene = SCENE.STAGE_SELECT;
        // Two handovers were left open, one for the training and one for the loft; both must be
        // gone.
        Assert.Equal((false, 0, 0), handover.OpenLoft());
        Assert.Equal((0, false, false), handover.OpenTraining());
    }

    /// <summary>
    /// The way back that the loft and the training share. The party gets the same decks and the
    /// deck that was shown, index 1, not the one that was dressed. The second OpenParty gives null
    /// because the first has used up the handover.
    /// </summary>
    void BackToParty()
    {
        Assert.Equal(SCENE.MEMBER_CHANGE, handover.NextAddScene);
        Assert.Equal((decks, 1), handover.OpenParty());
        Assert.Equal(SCENE.STAGE_SELECT, handover.NextAddScene);
        Assert.Null(handover.OpenParty());
    }
}
