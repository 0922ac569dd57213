/*
 * Maps the action names that clients send to the methods that carry them out. The constructor
 * makes one object of each class of actions around the same realm and binds their methods into two
 * tables, one for requests without a session and one for requests that come with a player. The
 * lookups fit together in one order: Knows, then WithoutSession, and InSession only when that gave
 * null and a player is at hand. "login" stands in neither table though Knows accepts it, so it has
 * to be handled before InSession is reached. Both tables are filled once and only read afterwards.
 */
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Executes a request and returns the members of the reply, or throws <see cref="Refused"/>.</summary>
internal delegate JsonObject Handler(Request request, Player player);

/// <summary>Handles an action that needs no login.</summary>
internal delegate JsonObject OpenHandler(Request request);

/// <summary>Every action that the client may ask for. "login" is the desk's own, since it makes the session.</summary>
internal sealed class ActionList
{
    /// <summary>
    /// Keys are compared exactly, upper and lower case included: "SlotRun" is found, "slotrun" is
    /// not. The names must therefore stay just as the client writes them, however uneven they look.
    /// </summary>
    readonly Dictionary<string, Handler> inSession;
    /// <summary>
    /// No name stands both here and in the other table. If one did, a caller that asks
    /// WithoutSession first would never get to the handler that takes a player.
    /// </summary>
    readonly Dictionary<string, OpenHandler> open;

    /// <summary>
    /// The same object whose methods are in the tables, so whoever uses it directly shares its
    /// state with those actions.
    /// </summary>
    public Entrance Entrance { get; }

    /// <summary>
    /// The objects made here live as long as the delegates that hold them. A field in one of these
    /// classes thus outlasts a request and is common to all players; what belongs to one player has
    /// to come in through the handler's parameters.
    /// </summary>
    public ActionList(Realm realm)
    {
        var entrance = Entrance = new Entrance(realm);
        var friends = new Friends(realm);
        var rankings = new Rankings(realm, friends);
        // Takes the very rankings and friends that also answer actions of their own, so both must
        // be made before it.
        var map = new Map(realm, rankings, friends);
        var notices = new Notices(realm);
        var battles = new Battles(realm);
        var frontier = new Frontier(realm);
        var party = new Party(realm);
        var search = new PetSearch(realm);
        var upgrades = new Upgrades(realm);
        var workshop = new Workshop(realm);
        var bells = new Bells(realm);
        // Works on the same bells that serve "SlotRun", not on a second set.
        var redraws = new Redraws(realm, bells);
        var casino = new MedalHouse(realm);
        var prizes = new Prizes(realm);
        var quests = new Quests(realm);
        // Needs friends and quests, which is why it comes after them.
        var letters = new Letters(realm, friends, quests);
        var achievements = new Achievements(realm);

        // The delegate type has no player, so a method that needs one doesn't compile here.
        // Notices has methods in both tables, and they run on one object.
        open = new()
        {
            ["slotchk"] = entrance.Slots,
            ["regist"] = entrance.Register,
            ["get_delpass_gp"] = entrance.DeletionCode,
            ["Takeover_Run"] = entrance.TakeOver,
            ["banner"] = notices.Banners,
            ["tips"] = notices.Tips,
        };
        // Two names may lead to one method, as with "user_reset" and "user_reset_title". A name
        // written twice would raise no error: the later entry silently replaces the earlier one.
        inSession = new()
        {
            ["Takeover_View"] = entrance.TakeOverCode,
            ["Takeover_View_Title"] = entrance.TakeOverCode,
            ["user_reset"] = entrance.Reset,
            ["user_reset_title"] = entrance.Reset,
            ["userdelete"] = entrance.Delete,
            ["change_user_name"] = entrance.ChangeName,
            ["changetitlename"] = entrance.ChangeTitle,
            ["save_user_tutorial"] = entrance.SaveTutorials,
            ["post_apns_device"] = Entrance.Nothing,
            ["sns_linked_cancel"] = Entrance.Nothing,

            ["getstartgamedata"] = map.StartData,
            ["world_map"] = map.WorldMap,
            ["getstageinfo"] = map.StageInfo,
            ["getstagedetail"] = map.StageDetail,
            ["getHelperList"] = map.Helpers,
            ["clearhelper"] = map.RenewHelper,
            ["character_movie"] = map.CharacterMovies,
            ["get_server_time"] = map.ServerTime,
            ["get_event_stage_push"] = map.StageNotices,
            ["buycoinstage"] = map.BuyCoinStage,
            ["stopcoinstage"] = map.StopCoinStage,

            ["user_popup"] = notices.UserPopup,
            ["admin_popup"] = notices.AdminPopup,
            ["ticker"] = notices.Ticker,
            ["review_wrote"] = notices.ReviewGift,
            ["url_scheme_present"] = notices.PartnerGift,
            ["sns_popup"] = notices.NetworkGift,

            ["battleplanning"] = battles.Plan,
            ["battle_recovery"] = battles.Recover,
            ["battleresult"] = battles.Result,
            ["battle_abort"] = battles.Abort,
            ["getbonusstageinfo"] = frontier.BonusStage,
            ["getsssfriendbonus"] = frontier.FriendBonus,

            ["changeuserequip"] = party.ChangeEquipment,
            ["changenpcformation"] = party.ChangeDecks,
            ["getuserdeck"] = party.Decks,
            ["changecurrentdeck"] = party.ChooseDeck,
            ["extensiondeck"] = party.OpenDeck,
            ["levelupnpc"] = party.RaiseMembers,
            ["learnskill"] = party.LearnSkill,
            ["plus_one"] = party.PlusOne,
            ["start_search"] = search.Start,
            ["result_search"] = search.Result,
            ["get_search_info"] = search.Info,

            ["refiningitem"] = upgrades.Refine,
            ["blacksmith"] = upgrades.Hammer,
            ["get_blacksmith_info"] = upgrades.Hammers,
            ["evolutionSupporter"] = workshop.EvolvePet,
            ["sellitem"] = workshop.Sell,
            ["mixed"] = workshop.Mix,

            ["SlotView"] = bells.Catalogue,
            ["slot_lineup"] = bells.LineUp,
            ["SlotRun"] = bells.Ring,
            ["getticketdata"] = bells.TicketsOffered,
            ["slot_redraw_lineup"] = redraws.LineUp,
            ["SlotRedrawRun"] = redraws.Roll,
            ["SlotRedrawDecide"] = redraws.Decide,
            ["SlotRedrawRedume"] = redraws.Resume,

            ["casino_info"] = casino.Info,
            ["casino_slot_planning"] = casino.Plan,
            ["casino_slot_result"] = casino.Result,
            ["casino_purchase"] = casino.Purchase,
            ["casino_purchase_info"] = casino.PurchaseInfo,
            ["casino_prize_exchange"] = prizes.ForMedals,
            ["casino_prize_exchange_info"] = prizes.MedalPrizes,
            ["point_prize_exchange"] = prizes.ForPoints,
            ["point_prize_exchange_info"] = prizes.PointPrizes,
            ["frontier_prize_exchange"] = prizes.ForHoney,
            ["frontier_prize_exchange_info"] = prizes.HoneyPrizes,

            ["getfriendlist"] = friends.List,
            ["searchfriendcd"] = friends.Search,
            ["friendrequest"] = friends.Ask,
            ["approvalfriendrequest"] = friends.Approve,
            ["friend_ban"] = friends.Part,
            ["postfriendmessage"] = friends.SendMessage,
            ["postfriendgift"] = friends.SendGift,
            ["getmutualfollower"] = Friends.NobodyFromNetwork,
            ["getfacebookfriend"] = Friends.NobodyFromNetwork,
            ["postmutualfollower"] = friends.NobodyNewFromNetwork,
            ["postfacebookfriend"] = friends.NobodyNewFromNetwork,
            ["getnewslist"] = letters.List,
            ["getrankingdata"] = rankings.Overall,
            ["GetLimitRankingData"] = rankings.OfStage,
            ["getuserstatus"] = rankings.StatusOf,

            ["quest_view"] = quests.View,
            ["quest_clear"] = quests.Clear,
            ["get_clear_achievement"] = achievements.Cleared,
            ["achievement_clear"] = achievements.Clear,
            ["get_number_of_achievement"] = achievements.Progress,
        };
    }

    /// <summary>
    /// True doesn't promise a handler, since "login" has none here. A null action throws in the
    /// dictionary lookup, so the caller must have a name first.
    /// </summary>
    public bool Knows(string action) => action == "login" || open.ContainsKey(action) || inSession.ContainsKey(action);

    /// <summary>
    /// Null means only that the name isn't open: "banner" gives its handler, while "quest_view",
    /// "login" and an unknown name all give null.
    /// </summary>
    public OpenHandler? WithoutSession(string action) => open.GetValueOrDefault(action);

    /// <summary>
    /// Throws KeyNotFoundException for a name outside the session table, which includes "login" and
    /// open ones such as "tips".
    /// </summary>
    public Handler InSession(string action) => inSession[action];
}
