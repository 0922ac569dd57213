/*
 * Plays the detour on which a stage recommends things or companions, sends the player to the loft
 * or the party room and brings him back to choose a helper. Most tests begin with Choose, which
 * starts a game, marks the stage as won and presses its start button. Answer then touches a button
 * and waits for the phase that must follow. The game and map fields are set on the way in, so no
 * helper may run before that. Arriving at SELECT_BACKER is the sign that the way back was found.
 */
using Vantoria.Game.Screens.Equipment.Hub;
using Vantoria.Game.Screens.Party.Decks;
using Vantoria.Game.Screens.WorldMap;

namespace Vantoria.Map.Tests;

/// <summary>Before a stage that asks for something the player is led to where he can take it along, and back to the stage.</summary>
public sealed class AdviceWalkTests : IDisposable
{
    /// <summary>
    /// Choose puts the coat among the player's things in every game it starts, and WearQuayCoat
    /// relies on it being the only thing listed for Harbour.
    /// </summary>
    const int Harbour = 107, QuayCoat = 980002;

    /// <summary>
    /// Assigned inside each test, since the tests need different games. xUnit makes a new instance
    /// per test, so no game is shared between them.
    /// </summary>
    WalkedGame game = null!;
    QorStageSelectManager map = null!;

    static QorDynamicStatusManager State => QorDynamicStatusManager.Instance;

    public void Dispose() => game.Dispose();

    [Fact]
    public void Who_leaves_for_the_party_comes_back_to_the_stage()
    {
        ChooseHarbour();
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM);
        // Going back from the second question must return to the first one and not to the map, so
        // the first has to be answered again.
        map.sMenuController.inputBackButtonEvent();
        Reach(STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM);
        // At the question about the party, yes opens the party room. For Harbour, no goes straight
        // to the loft.
        game.Touch("TapOkButton");
        // The pattern is also false while there is no party scene yet, so this waits both for the
        // room to exist and for its entrance to end.
        game.Until(() => Objects.First<QorPartyScene>() is { SceneMove: false });
        game.Run.Seconds(1);
        Input.Type(Key.Escape);
        game.Until(() => Taps.FindButton("TapYes", out _));
        game.Touch("TapYes");
        Reach(STAGE_PHASE.SELECT_BACKER);
        // The flag lives in the shared state and not on the map, so reaching the phase would not
        // show by itself that the advice is over.
        Assert.False(State.IsEquipRecommend);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void Who_wants_no_advice_goes_straight_on()
    {
        ChooseHarbour();
        // Each of the two windows has a tick box of its own. Both are ticked here, because the
        // second start must pass without either.
        Tick(map.EquipRecommendItemListPopUp!);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM);
        Tick(map.EquipRecommendUseConfirmPopUp!);
        Answer("TapNoButton", STAGE_PHASE.SELECT_BACKER);
        map.sMenuController.inputBackButtonEvent();
        game.Run.Seconds(2);
        // The stage is chosen again in both places, as in Choose, before the start button is
        // pressed a second time.
        map.SelectStageID = State.SelectStageID = Harbour;
        map.sBattle.TapStageStartButton("LevelBase1", true);
        // If either window came up again, the phase would stop there and this wait would not be
        // fulfilled.
        Reach(STAGE_PHASE.SELECT_BACKER);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void What_is_recommended_is_put_on_in_the_loft()
    {
        ChooseHarbour(isRich: true);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM);
        game.Touch("TapNoButton");
        WearQuayCoat();
    }

    [Fact]
    public void Another_party_is_chosen_first()
    {
        ChooseHarbour(isRich: true);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM);
        game.Touch("TapOkButton");
        game.Until(() => Objects.First<QorPartyScene>() is { SceneMove: false });
        game.Run.Seconds(1);
        // From the party room this button leads to the same list in the loft that the answer no
        // opens directly.
        game.Touch("TapEquipRecommendButton");
        WearQuayCoat();
    }

    /// <summary>Among things of which any will do the pet lies in another list.</summary>
    [Fact]
    public void A_pet_can_be_chosen_where_a_thing_would_do_as_well()
    {
        const int washDay = 10011, glassCarp = 2500008;
        Choose(washDay, STAGE_PHASE.EQUIP_RECOMMEND_ITEM_LIST, isRich: true);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM);
        game.Touch("TapNoButton");
        // Where several kinds would do, the loft first asks which list to open. Here the sub
        // button leads to the pets, the main button to the things.
        game.Until(() => Objects.First<QorItemEquipUpgrade>() is { AdviceQuestion.DrawEquipChangeRecommendConfirmationDialog: true });
        game.Run.Seconds(1);
        game.Touch("TapSubButton");
        game.Until(() => Objects.First<QorItemEquipUpgrade>() is { SceneType: QorItemEquipUpgradeParamater.SCENE_TYPE.PET, IsBusy: false });
        game.Run.Seconds(1);
        // Compares the whole list, so a pet that is not recommended would fail the test as well as
        // a missing one.
        Assert.Equal([glassCarp], Objects.First<QorPetChange>()!.ItemDataList.Select(pet => pet.itemId));
        Assert.Empty(game.Run.Errors);
    }

    /// <summary>Nothing that hangs on the other hook makes way unasked.</summary>
    [Fact]
    public void Goods_beside_other_things_go_to_the_hook_that_the_player_names()
    {
        const int washDay = 10011, softRain = 2040002;
        Choose(washDay, STAGE_PHASE.EQUIP_RECOMMEND_ITEM_LIST, isRich: true);
        // Read before the loft changes it. SelectDeck counts from one and GetDeckInfo from zero,
        // so party 1 is read at index 0.
        var worn = QorUserStatusManager.Instance.GetDeckInfo(State.SelectDeck - 1).PrincessAccesID[0];
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM);
        game.Touch("TapNoButton");
        game.Until(() => Objects.First<QorItemEquipUpgrade>() is { AdviceQuestion.DrawEquipChangeRecommendConfirmationDialog: true });
        game.Run.Seconds(1);
        game.Touch("TapMainButton");
        game.Until(() => Objects.First<QorItemEquipUpgrade>() is { SceneType: QorItemEquipUpgradeParamater.SCENE_TYPE.CHANGE, IsBusy: false });
        game.Run.Seconds(1);
        var list = Objects.First<QorItemEquipUpgrade>()!.EquipChange!;
        // Turns to the page that holds the item, since only the front page is tapped below.
        // FindIndex gives -1 if no page has it.
        list.Pages.Show(list.CategoryList.Count, list.CategoryList.FindIndex(page => page.Things.Items.Exists(thing => thing.itemId == softRain)));
        game.Run.Seconds(1);
        // Taps the first thing on that page. If another lay there, the last comparison would show
        // its number instead.
        list.Pages.Front!.Tapped!(0);
        game.Run.Seconds(1);
        game.Touch("TapSubButton");
        game.Run.Seconds(1);
        game.Touch("TapEquipButton");
        Reach(STAGE_PHASE.SELECT_BACKER);
        // The first hook keeps what was worn and the second, named by the sub button, takes the
        // new thing.
        Assert.Equal([worn, softRain], QorUserStatusManager.Instance.GetDeckInfo(State.SelectDeck - 1).PrincessAccesID);
        Assert.Empty(game.Run.Errors);
    }

    /// <summary>
    /// The first number is the stage, the others are the companions who may be offered. With 23 and
    /// 44 the member count must begin with "2/", with 951 alone with "1/".
    /// </summary>
    [Theory]
    [InlineData(10009, 23, 44)]
    [InlineData(401, 951)]
    public void Any_of_those_who_find_more_is_taken_along(int stage, params int[] finders)
    {
        Choose(stage, STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE, isRich: true);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_USE_CONFIRM);
        Answer("TapOkButton", STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM);
        game.Touch("TapNoButton");
        game.Until(() => Objects.First<QorPartyScene>() is { SceneMove: false });
        game.ReadHelp();
        game.Run.Seconds(1);
        var room = Objects.First<QorPartyScene>()!;
        // Seat 1 on the pulley is the first companion's, and whoever is chosen for it is found at
        // NpcIDs[0] below.
        Touch(room.Pulley.Middle.Seats[1].Object);
        Assert.StartsWith($"{finders.Length}/", room.MemberNum.Text, StringComparison.Ordinal);
        Touch(room.MemberList.Shown.Values.First().Object);
        Reach(STAGE_PHASE.SELECT_BACKER);
        // Whoever stands first in the list is taken, so any of the finders is accepted here.
        Assert.Contains(QorUserStatusManager.Instance.GetDeckInfo(State.SelectDeck - 1).NpcIDs[0], finders);
        Assert.Empty(game.Run.Errors);
    }

    [Fact]
    public void Whoever_has_grown_taller_is_kept_out_below_the_bottom_shelf()
    {
        const int bottomShelf = 10024, tall = 601;
        // Choose is not used, because it marks the stage as won and waits for advice, while this
        // way leads straight to the helpers.
        game = new(hasDemo: true);
        game.EnterRichMap();
        map = Objects.First<QorStageSelectManager>()!;
        // Written into the party before the stage is started, so the refusal after the kick
        // concerns this companion.
        QorUserStatusManager.Instance.GetDeckInfo(State.SelectDeck - 1).NpcIDs![0] = tall;
        map.SelectStageID = State.SelectStageID = bottomShelf;
        map.sBattle.TapStageStartButton("LevelBase1", true);
        Reach(STAGE_PHASE.SELECT_BACKER);
        game.Tap("HelperRow(Clone)");
        Reach(STAGE_PHASE.PARTY_INFO);
        game.Tap("Kick");
        game.Run.Seconds(1);
        // The wording comes from the text table, so the test holds when the text is changed, but
        // not when its number is.
        Assert.Contains(Objects.All<Label>(), label => label.Text == QorDataTableManager.Instance.GetText(20000125));
    }

    /// <summary>
    /// Needs the loft to be opening already. Putting the coat on must lead back to the stage
    /// without another touch.
    /// </summary>
    void WearQuayCoat()
    {
        game.Until(() => Objects.First<QorItemEquipUpgrade>() is { SceneType: QorItemEquipUpgradeParamater.SCENE_TYPE.CHANGE, IsBusy: false });
        game.Run.Seconds(1);
        var list = Objects.First<QorItemEquipUpgrade>()!.EquipChange!;
        // The pages are joined into one list, which must hold the coat alone. That is why index 0
        // can be tapped next.
        Assert.Equal([QuayCoat], list.CategoryList.SelectMany(page => page.Things.Items).Select(thing => thing.itemId));
        list.Pages.Front!.Tapped!(0);
        game.Run.Seconds(1);
        game.Touch("TapEquipButton");
        Reach(STAGE_PHASE.SELECT_BACKER);
        Assert.Equal(QuayCoat, QorUserStatusManager.Instance.GetDeckInfo(State.SelectDeck - 1).DressID);
        Assert.Empty(game.Run.Errors);
    }

    void ChooseHarbour(bool isRich = false) => Choose(Harbour, STAGE_PHASE.EQUIP_RECOMMEND_INTRUSION_BATTLE, isRich);

    /// <summary>
    /// The order matters: the map is looked up only after it was entered, and the victory and the
    /// coat are recorded before the start button is pressed, as the advice depends on them.
    /// </summary>
    void Choose(int stage, STAGE_PHASE advice, bool isRich)
    {
        game = new(hasDemo: isRich);
        if (isRich)
            game.EnterRichMap();
        else
            game.EnterMap();
        map = Objects.First<QorStageSelectManager>()!;
        // Advice is only given for stages that were won before.
        QorUserStatusManager.Instance.SetStageClearData(stage, clear: 1, rank: 1, coin: 0, ent: 0, hs: 0);
        QorUserStatusManager.Instance.SetItemInfo(QuayCoat, new(QuayCoat, 0, 1, 0, 0, 0));
        map.SelectStageID = State.SelectStageID = stage;
        map.sBattle.TapStageStartButton("LevelBase1", true);
        Reach(advice);
    }

    /// <summary>
    /// Only sets the tick. The window stays open and the caller still has to answer it.
    /// </summary>
    void Tick(AdviceNotice notice) => Touch(notice.NotificationCheck.Object);

    /// <summary>
    /// For parts that are known as objects and not by a button's name. The place is taken from the
    /// check that succeeded, so a part that is still moving or covered is not touched too early.
    /// </summary>
    void Touch(SceneObject part)
    {
        Vector2 place = default;
        game.Until(() => Taps.IsReached(part, out place));
        game.TouchAt(place);
        game.Run.Seconds(1);
    }

    void Answer(string button, STAGE_PHASE next)
    {
        game.Touch(button);
        Reach(next);
    }

    /// <summary>
    /// The second after the match lets callers touch the new window at once.
    /// </summary>
    void Reach(STAGE_PHASE phase)
    {
        game.Until(() => map.StagePhase == phase);
        game.Run.Seconds(1);
    }
}
