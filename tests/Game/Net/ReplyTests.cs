/*
 * Leads three accounts through the game's requests and compares the client's records with the
 * player stored on the server. One long test runs the steps in a fixed order, and later steps use
 * what earlier ones left behind, such as friends, items and the chosen deck. Ask sends a request,
 * waits for its end and notes its type, Stored reads or changes the server's player, and Compare
 * sets both sides next to each other. At the end each connect type that has a parser must have
 * been noted, apart from those in neverAsked, so a new parser needs a request here.
 */
using Player = Vantoria.Server.Players.Player;
using Thing = Vantoria.Server.Players.Thing;

namespace Vantoria.Game.Tests.Net;

public sealed class ReplyTests : IDisposable
{
    /// <summary>
    /// Save slots. The first two have no player until the test registers them, while the third
    /// holds a stored one named Demo.
    /// </summary>
    const int Fresh = 0, Neighbour = 1, Rich = 2;
    const int Reels = 14000;

    /// <summary>No request of the game asks for these.</summary>
    static readonly ConnectType[] neverAsked = [ConnectType.GetRankingMVP, ConnectType.GetRankingMVPFriendList, ConnectType.HireNPC];

    readonly NetRun run = new() { World = FullWorld.Folder };
    /// <summary>
    /// Filled by Ask after a request has ended well, and compared with the known parsers at the end
    /// of the test.
    /// </summary>
    readonly HashSet<ConnectType> parsed = [];

    ToldNetwork Network => run.Network;

    QorUserStatusManager User => run.User;

    QorDynamicStatusManager State => run.State;

    /// <summary>
    /// Read anew on each use, because taking over an account changes the login in the middle of the
    /// test.
    /// </summary>
    string Login => User.getLoginID();

    public void Dispose() => run.Dispose();

    [Fact]
    public void After_every_action_the_game_holds_what_the_server_has_stored()
    {
        FullWorld.LoadInto(run.Tables);
        run.StartServer();
        for (var slot = 0; slot < 3; slot++)
            User.setLoginID($"test-{slot + 1}", slot);
        Ask(n => n.SlotCheck(run.Heard));
        Assert.Equal(("", "", "Demo"), (User.getUserName(0), User.getUserName(1), User.getUserName(2)));

        // The neighbour is registered and entered first, since her friend code has to be known
        // before the fresh player can look for her.
        Ask(n => n.Regist(run.Heard, Neighbour, "Oriane"));
        Enter(Neighbour);
        var neighbour = User.GetFriendCode();
        Ask(n => n.Regist(run.Heard, Fresh, "Lumi"));
        Enter(Fresh);
        Compare();
        MakeFriends(neighbour);
        // Works on the fresh player, who is still entered. Everything after the next Enter works
        // on the rich one.
        Beginner();
        Battles();
        Compare();

        Enter(Rich);
        Compare();
        // A visiting player finds the battles of the higher ranks open.
        Assert.Equal([2, 3, 4], State.OpenSurvivalBattle);
        Assert.Equal(Enumerable.Range(401, 7), State.OpenUltimateBattle);
        Notices();
        Party();
        Compare();
        Upgrades();
        Workshop();
        Draws();
        Casino();
        Exchanges();
        Rankings();
        Battles();
        Compare();
        // Has to stay last, because it ends by deleting the player.
        Account();

        // A type left over here has a parser that no step has exercised. Either add a request for
        // it or, if the game cannot ask for it, list it in neverAsked.
        var unread = Enum.GetValues<ConnectType>().Where(type => Network.ParserOf(type) != null).Except(parsed).Except(neverAsked);
        Assert.Empty(unread);
    }

    /// <summary>
    /// Switches to the player of a slot. Both records are emptied first, so that nothing of the
    /// previous player can make a later comparison succeed. The slot is chosen before the user data
    /// is loaded and the login is sent, as both depend on it.
    /// </summary>
    void Enter(int slot)
    {
        User.ClearAllData();
        State.ClearAllData();
        User.SelectSlot = slot;
        run.Rules.Categories.Read();
        State.SetCharacterIDList();
        User.LoadUserData();
        Ask(n => n.Login(run.Heard, slot));
        Ask(n => n.GetStartGameData(run.Heard));
        Ask(n => n.WorldMap(run.Heard));
        Ask(n => n.GetUserDeck(run.Heard));
        Ask(n => n.GetNewsList(run.Heard));
        Ask(n => n.GetAchievementList(run.Heard));
    }

    void MakeFriends(int neighbour)
    {
        Ask(n => n.SearchFriendcd(neighbour, run.Heard));
        Assert.Equal((1, "Oriane"), (State.SearchResult, State.SearchFriendData!.UserName));
        Ask(n => n.RequestFriendcd(neighbour, 1, run.Heard));
        Assert.Equal(1, State.RequestResult);

        // A request is approved by the player who received it, so the neighbour has to be entered.
        // She finds it among her news, and the news_id of that letter is what the approval sends.
        Enter(Neighbour);
        var letter = Assert.Single(State.InfoList!.Tables(), letter => letter.ContainsKey("news_friend"));
        Ask(n => n.ApprovalFriendRequest(letter.Int("news_id"), run.Heard));
        var friend = Assert.Single(User.FriendDataList);
        Assert.Equal("Lumi", friend.UserName);
        // The map asks for helpers again, and the new friend takes the free place in its ranking.
        Assert.Single(State.StageRanking!);
        Ask(n => n.GetHelperList(run.Heard));
        // Sorted by name, so the check does not depend on who ranks first.
        Assert.Equal(["Lumi", "Oriane"], State.StageRanking!.Tables().Select(place => place.Text("user_name")).Order());
        Ask(n => n.PostFriendMessage("The bells ring!", friend.FriendCode, run.Heard));
        // Counted before the gift is sent and used again for the receiver, who must have one more.
        // This holds only while both new players start with the same number.
        var gifts = User.GetItemNumInfo(1000001);
        Ask(n => n.PostFriendGift(1000001, friend.FriendCode, run.Heard));
        Assert.Equal(gifts - 1, User.GetItemNumInfo(1000001));
        Compare();

        Enter(Fresh);
        // The third thanks for a quest.
        Assert.Equal((gifts + 1, 3), (User.GetItemNumInfo(1000001), State.InfoList!.Count));
        Ask(n => n.GetFriendList(run.Heard));
        Assert.Equal("Oriane", Assert.Single(User.FriendDataList).UserName);
        Ask(n => n.PostMutualFollower(run.Heard));
        Ask(n => n.PostFaceBookFriend(run.Heard));
        Ask(n => n.GetMutualFollower(run.Heard));
        Ask(n => n.GetFaceBookFriend(run.Heard));
        Ask(n => n.FriendBan($"{neighbour}", run.Heard));
    }

    /// <summary>Actions that need a player without some items.</summary>
    void Beginner()
    {
        // Goes through Change, so the client knows the new coins too. The next request sends the
        // price and the coins left, 50,000 - 400 = 49,600, and reckons them from the client's
        // number.
        Change(player => player.Wallet.Coins = 50_000);
        Ask(n => n.LearnSkill(400, User.Gold - 400, 1, 2, 0, run.Heard));
        Assert.Equal(2, User.GetSkillLevel(0));
        Ask(n => n.ExtensionDeck(2, run.Heard));
        Assert.Equal(2, State.OpenDeckNum);
        // Achievement 7 is cleared before it is chosen as a title and before its number is asked,
        // which must then be 1.
        Ask(n => n.AchievementClear("7", run.Heard));
        Ask(n => n.ChangeTitleName(7, run.Heard));
        Ask(n => n.GetAchievementList(run.Heard));
        Ask(n => n.GetNumberOfAchievement(7, run.Heard));
        Assert.Equal(1, State.NumberOfAchievement);
        Ask(n => n.UpdateQuestListData("300", run.Heard));
        Assert.True(State.questListData!.IsValid());
        Ask(n => n.GetQuestListData(run.Heard));
        Ask(n => n.SNSPopup(3, 1, run.Heard));
        User.SetTutorialsList(TutorialsType2.FinishTutorial);
        Ask(n => n.SaveUserTutorial(run.Heard));
        Ask(n => n.ChangeUserName("Lumi II", run.Heard));
    }

    void Battles()
    {
        // The ratios are set once for both plans below, because Plan itself sets only the stage
        // and its level.
        var stage = User.StageDataList!["101"];
        (State.SelectStageRatioCoin, State.SelectStageRatioEnt) = (stage.RatioCoin, stage.RatioEnt);
        Plan();
        var token = State.BattleData.BattlePlanningHash!.Int("token");
        // Recovery has to bring back the plan under the same token. The battle is then built from
        // the recovered plan, so a recovery that left out waves would show up below.
        Ask(n => n.BattleRecovery(token, 0, 101, 1, 0, run.Heard));
        var plan = State.BattleData.BattlePlanningHash!;
        Assert.Equal(token, plan.Int("token"));

        var battle = State.BattleData;
        battle.SetPlan(plan);
        // Plays the battle by hand: every coin of each wave is picked up, all three missions are
        // met and each wave takes 5000 damage.
        foreach (var wave in battle.waveDatas!)
            (wave.getCoinCountA, wave.getCoinCountB, wave.totalDamage) = (wave.stageCoinCountA, wave.stageCoinCountB, 5000);
        (battle.completeMissions, battle.exWaveSelectResult) = ([1, 1, 1], plan.Int("ex"));
        Ask(n => n.BattleResult(new(), 0, 7, battle.GetWaveCount(), null, null, [], run.Heard));
        var result = State.BattleData.BattleResultHash!;
        var stored = Stored();
        // The coins and the level are taken from the reply itself, not from the user record.
        Assert.Equal((stored.Wallet.Coins, stored.Level),
            (result.Int("coin"), ((JsonTable)result.List("chara_data")![0]!).Table("chara")!.Int("chara_level")));
        Assert.Equal(stored.Pool, User.PoolEXP);

        // The first plan is used up by its result, so the abort needs a plan and a token of its
        // own.
        Plan();
        Ask(n => n.BattleAbort(new() { Token = State.BattleData.BattlePlanningHash!.Int("token") }, run.Heard));
        Resume();

        // Chooses the stage anew before each planning request, so the second plan does not rest on
        // what the first battle left selected.
        void Plan()
        {
            (State.SelectStageID, State.SelectStageLV) = (101, 1);
            Ask(n => n.BattlePlanning(new(), -1, run.Heard));
        }
    }

    /// <summary>
    /// Many of these replies are only required to end well and to be noted as parsed. Values are
    /// checked where a reply fills a record that is easy to name.
    /// </summary>
    void Notices()
    {
        Ask(n => n.ReGetStartGameData(run.Heard));
        Ask(n => n.GetStageInfo(run.Heard));
        Ask(n => n.GetStageDetail(1, 1, 0, run.Heard));
        Ask(n => n.GetHelperList(run.Heard));
        Assert.NotEmpty(State.HelperList!);
        Ask(n => n.ResetNPCFriendCount(1, run.Heard));
        Ask(n => n.GetUserPopup(run.Heard));
        Ask(n => n.GetAdminPopup(run.Heard));
        Ask(n => n.GetTips(run.Heard));
        Ask(n => n.GetCharacterMoive(run.Heard));
        Ask(n => n.GetEventStageLocalNotification("", run.Heard));
        Ask(n => n.GetTicketData(run.Heard, 3));
        Ask(n => n.GetServertime(run.Heard));
        Assert.Equal(14, State.NowServerTimeSecond!.Length);
        Ask(n => n.GetBonusStageInfo(201901, run.Heard));
        Ask(n => n.GetSSSFriendBonus(201, run.Heard));
        Assert.Equal((201901, 201), (State.PlanetBonuses.ChamberOf(201901)!.stage_id, State.PlanetBonuses.HelpersAt(201901)!.planet_id));
        Ask(n => n.ReviewWrote(run.Heard));
        Ask(n => n.UrlSchemePresent(4, run.Heard));
        Assert.Equal((0, 4), (State.UrlSchemePresentStat, State.UrlSchemePresentCollabId));
        Ask(n => n.PostApnsDevice("none", run.Heard));
        // Banner and ticker do not wait in the request queue, so Ask cannot look up their type
        // there and has to be told.
        Ask(n => n.GetBanner(run.Heard), ConnectType.GetBanner);
        Ask(n => n.GetTicker(run.Heard), ConnectType.Ticker);
        Assert.All([State.TickerData, State.TipsData, State.CharacterMovieList], list => Assert.NotEmpty(list!));

        // Buying raises the flag of the stage and stopping clears it, so the two requests have to
        // stay in this order.
        Ask(n => n.BuyCoinStage(107, 1000, User.Gold - 1000, run.Heard));
        Assert.Equal(1, User.StageDataList!["107"].TimeLimitedStageFlag);
        Ask(n => n.StopCoinStage(107, run.Heard));
        Assert.Equal(0, User.StageDataList["107"].TimeLimitedStageFlag);
    }

    void Party()
    {
        // ChangeCurrentDeck takes no deck number, so the choice has to be in the state before the
        // call.
        State.SelectDeck = 2;
        Ask(n => n.ChangeCurrentDeck(run.Heard));
        Ask(n => n.ChangeUserEquip(10001, 970001, 980001, 0, 0, 2500001, run.Heard));
        Assert.Equal((10001, 970001), (User.GetWeaponItemId(), User.GetAcceItemId()));
        // The client's deck is edited and then posted as a form string. The Compare after this
        // step shows whether the server has stored the same members and gear.
        var deck = User.GetDeckInfo(1);
        (deck.NpcIDs, deck.WeaponID, deck.AccesID, deck.DressID) = ([9, 8, 7, 6], 10001, 970001, 980001);
        Ask(n => n.ChangeNPCFormation(QorGenericFunction.Instance.CreatePostFormString([deck]), run.Heard));
        // Only the weapon changes here: member 2 gets 20001, the lists of levels are empty and the
        // coins stay as they are.
        Ask(n => n.LevelUPNPC(0, User.Gold, [], [], [2], [20001], 0, run.Heard));
        Assert.Equal(20001, User.GetNPCWeaponInfo(2)!.Weapon);
        Ask(n => n.MemberPlusOne(1000002, 5, run.Heard));

        Ask(n => n.StartSearch(2500001, 2520001, 2530001, 1, run.Heard));
        var token = State.SearchToken;
        // Empties the search settings, so that the ids checked below can only come from the reply
        // of GetSearchInfo.
        State.SSD.InitSearchSettingsData();
        Ask(n => n.GetSearchInfo(run.Heard));
        Assert.Equal((token, 2500001, 2520001, 2530001),
            (State.SearchToken, State.SSD.SupporterID, State.SSD.SearchDestination, State.SSD.AuxiliaryItem));
        // Once the result is fetched no search is running, which the client shows as a token of
        // -1.
        Ask(n => n.ResultSearch(2, run.Heard));
        Assert.Equal((-1, 0), (State.SearchToken, State.ResultSearchData!.Int("result")));
    }

    /// <summary>Screens show the results of these before they take them over, so the records have to hold them.</summary>
    void Upgrades()
    {
        // Gives enough experience to spend and one new weapon for each kind of upgrade. Item
        // 2500001 is raised to level 40 here as well, although only the evolution in Workshop uses
        // it afterwards.
        Change(player => (player.Pool, player.Things[10001], player.Things[10002], player.Things[2500001].Level) =
            ([999999, 0, 0, 0], new Thing { Count = 1 }, new Thing { Count = 1 }, 40));
        Ask(n => n.GetUpgradeResultData(2, 0, User.Gold, 10001, "", 0, [30, 0, 0, 0], null, 1, run.Heard));
        var (thing, upgraded) = (Stored().Things[10001], State.upgradeResultData!);
        Assert.Equal((thing.Level, thing.Experience, thing.Gauge),
            (upgraded.refining_item_level, upgraded.refining_item_exp, upgraded.refining_item_gage));
        // The upgrade sent 30 points from the first pool: 999999 - 30 = 999969.
        Assert.Equal(999969, User.PoolEXP[0]);
        Resume();

        Ask(n => n.GetBlacksmithInfo(run.Heard));
        var hammers = User.IronHammerCanUseCount;
        // Sends the whole experience the weapon can take, so one hammer has to bring it to
        // mastery. That is why the check below expects a master flag of 1.
        Ask(n => n.Blacksmith(0, 0, User.Gold, [10002], [new()], 0, [Needed(10002), 0, 0, 0], null, 1, run.Heard));
        Assert.Equal((hammers - 1, true), (User.IronHammerCanUseCount, State.upgradeResultDataForHammer.IsValid()));
        var forged = Assert.Single(State.upgradeResultDataForHammer.refiningItemList);
        thing = Stored().Things[10002];
        Assert.Equal((thing.Level, thing.Count, thing.Experience, 1),
            (forged.refining_item_level, forged.refining_item_num, forged.refining_item_exp, forged.refining_item_master_flag));
        Resume();

        // Adds up the six columns expball_lv0 to expball_lv5 of the item's row.
        int Needed(int item) => Enumerable.Range(0, 6).Sum(level => run.Tables.GetIntFromLabel("itemdatas", item, "expball_lv" + level));
    }

    void Workshop()
    {
        Ask(n => n.GetMixedResultData(300, User.Gold - 300, "1000001", "2", 1000005, 970002, 0, -1, run.Heard));
        // The made item and the coins left are compared through the result record, since the user
        // record is only loaded again by Resume.
        var (stored, made) = (Stored(), State.mixedResultData!);
        Assert.Equal((970002, stored.CountOf(970002), stored.Wallet.Coins), (made.get_item!.itemId, made.get_item.itemNum, made.after_gold));
        Resume();

        var decks = QorGenericFunction.Instance.CreatePostFormString(User.GetDeckInfo()!);
        Ask(n => n.EvolutionSupporter(2500001, 2500004, 2510001, 1, 100, User.Gold - 100, decks, run.Heard));
        // The reply gives the number owned after the evolution, not the number gained.
        Assert.Equal(Stored().CountOf(2510001), State.ResultEvolutionSupporterData!.Int("aumn"));
        Resume();

        // Sends the proceeds together with the expected sum, here 60 more coins and unchanged
        // points. The table gives the number to sell for each item.
        Ask(n => n.SellItem(60, User.Gold + 60, 0, User.PlumoraPoint, new() { [1000001] = 1 }, 1, run.Heard));
        Compare();
    }

    void Draws()
    {
        Ask(n => n.SlotView(run.Heard));
        Assert.NotEmpty(State.SlotData.SlotInfos!);
        // The hash -1 brings the full line-up along with its current hash. Sending that hash back
        // brings no list, and the client then holds null.
        Ask(n => n.SlotLineup("-1", 2, run.Heard));
        Assert.NotEmpty(State.TempSlotLineupInfo!);
        Ask(n => n.SlotLineup(State.TempSlotLineupInfoHash!, 2, run.Heard));
        Assert.Null(State.TempSlotLineupInfo);
        Ask(n => n.SlotRun(2, 2, 10, 2, run.Heard, isEnjoy: false));
        Assert.Equal(Stored().Wallet.Red, State.SlotData.SlotResultData!.Int("charged_ticket"));
        Resume();

        Ask(n => n.SlotRedrawLineup("-1", 7, run.Heard));
        Ask(n => n.SlotRedrawRun(10, 7, 10, 7, 0, run.Heard, isEnjoy: false, isFirstDraw: true));
        // The redraw has been run but not decided. The map has to report this, and the resumed
        // draw must carry the token of the first one, which the decision then sends.
        Ask(n => n.WorldMap(run.Heard));
        Assert.True(State.isSlotRedrawResume);
        Ask(n => n.SlotRedrawRedume(run.Heard));
        var token = State.SlotData.SlotRedrawRunData!.Int("srrt");
        Assert.Equal(token, State.SlotData.SlotRedrawRedumeData!.Int("srrt"));
        Ask(n => n.SlotRedrawDecide(7, 0, token, run.Heard));
        Assert.Equal(11, State.SlotData.SlotRedrawDecideData!.List("redrawitem")!.Count);
        Resume();
    }

    void Casino()
    {
        var casino = State.casinoInfo;
        casino.GemeType = CasinoGameType.Slot;
        Ask(n => n.CasinoInfo(Reels, run.Heard));
        Ask(n => n.CasinoPurchaseInfo(Reels, run.Heard));
        Ask(n => n.CasinoPurchase(Reels, 1, 500, 50_000, User.Gold - 50_000, -1, -1, run.Heard));
        Ask(n => n.CasinoSlotPlanning(Reels, run.Heard));
        // Checked before the result is sent, while the plan is still open on the server.
        Assert.Equal(Stored().Casino.Planned, casino.casinoSlotData.listSlotResult);
        Ask(n => n.CasinoSlotResult(Reels, run.Heard));
        Ask(n => n.CasinoPrizeExchangeInfo(run.Heard));
        // The cheapest prize, to keep the cost within the medals at hand.
        var prize = casino.Prizes.Offers.MinBy(prize => prize.MedalCost)!;
        Ask(n => n.CasinoPrizeExchange(prize.ItemID, prize.eID, 1, prize.MedalCost, User.CasinoMedal - prize.MedalCost, run.Heard));
        Compare();
        var stored = Stored().Casino;
        // A token of 0 means that no plan is open any more. The other four values must match the
        // stored casino data.
        Assert.Equal((0, stored.Stamina, stored.BetLimit, stored.Enemy, stored.EnemyHp),
            (casino.token, casino.stamina, casino.maxBet, casino.casinoSlotData.enemyId, casino.casinoSlotData.enemyHp));
    }

    void Exchanges()
    {
        // Provides points for the first offer, whatever the player had before.
        Change(player => player.Wallet.Points = 1000);
        Ask(n => n.PointPrizeExchangeInfo(run.Heard));
        var prize = State.PointPrizes.Offers[0];
        Ask(n => n.PointPrizeExchange(prize.ItemID, prize.eID, 1, prize.PointCost, User.PlumoraPoint - prize.PointCost, run.Heard));
        State.CreateFrontierExChangeIDList();
        Ask(n => n.FrontierPrizeExchangeInfo(1, run.Heard));
        var sweet = State.FrontierPrizes.Offers[0];
        Assert.Equal(1000001, sweet.MaterialID[0]);
        Ask(n => n.FrontierPrizeExchange(sweet.ItemID, sweet.eID, sweet.planetID, 1, null, null, null, run.Heard));
        Compare();
    }

    void Rankings()
    {
        // The first argument chooses the ranking: 1 fills the record of all players and 2 the one
        // of friends. Both are checked below, so both have to be asked.
        Ask(n => n.GetRankingListData(1, 0, run.Heard));
        Ask(n => n.GetRankingListData(2, 0, run.Heard));
        // The limited rankings are kept by contest, so the same id serves for the requests and for
        // finding their records.
        var contest = State.InSessionLimitRankingID;
        Ask(n => n.GetLimitRankingListData(1, contest, 0, run.Heard));
        Ask(n => n.GetLimitRankingListData(2, contest, 0, run.Heard));
        Assert.True(State.rankingOverAllData!.isValid && State.rankingOverAllFriendData!.isValid);
        Assert.True(State.LimitRankingDataAll[contest].isValid && State.LimitRankingDataFriend[contest].isValid);
        // Takes a code from the ranking just read, so the player asked for is one the server has
        // listed.
        var first = ((JsonTable)State.rankingOverAllData.ranking_data![0]!).Int("friend_cd");
        Ask(n => n.GetRankingUserStatusData(first, run.Heard));
        Assert.True(State.tempUserStatusData!.isValid);
    }

    void Account()
    {
        Ask(n => n.TakeoverViewForTitle(run.Heard));
        Ask(n => n.TakeoverView(run.Heard));
        // Two pairs check three values: the stored code, the one in the user record and the
        // temporary one must all be equal.
        Assert.Equal((Stored().TakeOverCode, User.GetFriendPassCode()), (User.GetFriendPassCode(), User.TempFriendPassCode));
        Ask(n => n.GetDelPassGp(run.Heard));
        Assert.Matches("^[0-9]{4}$", User.TempDelPassCode);

        // Triple DES works on blocks of 8 bytes, so the vector has that length. It is sent along
        // with the encoded code, because decoding needs the same vector.
        var vector = QorOtherTripleDES.GenerateIV(8);
        Ask(n => n.TakeoverRun(User.GetFriendCode(), QorOtherTripleDES.TripleDesEncode(User.GetFriendPassCode(), vector), vector, run.Heard));
        // The slot now has a new login. Stored looks the player up by it, so the player is entered
        // again before the comparison.
        Assert.NotEqual("test-3", Login);
        Enter(Rich);
        Compare();
        // Each request has to end well even after the ones before it have removed data. No Compare
        // may follow, as the player is gone.
        foreach (var end in (Action<ToldNetwork>[])[n => n.TwitterLinkedCancel(run.Heard), n => n.DataDelete(run.Heard),
            n => n.DataDeleteForTitle(run.Heard), n => n.UserDelete(run.Heard)])
            Ask(end);
    }

    /// <summary>
    /// Sends one request and waits for its end. The callback must be run.Heard, which fills
    /// run.Ends. The queue has to be empty beforehand, because the first pending entry is taken as
    /// the request just sent, and it is read before the run goes on.
    /// </summary>
    void Ask(Action<ToldNetwork> ask, ConnectType besideQueue = ConnectType.NonData)
    {
        run.Ends.Clear();
        ask(Network);
        var (type, action) = besideQueue == ConnectType.NonData ? (Network.Pending[0].Type, Network.Pending[0].Action)
            : (besideQueue, $"{besideQueue}");
        // An open dialog ends the wait too, since a failed request may stop there without calling
        // back. The assertion then reports the error.
        run.Run.Until(() => run.Ends.Count > 0 || Network.Dialog != "");
        Assert.True(run.Ends is [ErrorCode.s_OK],
            $"{action} ends with {Network.ErrorCode} {Network.LastErrorMsg}\n{string.Join('\n', run.Run.Errors)}");
        parsed.Add(type);
    }

    /// <summary>
    /// Returns the server's player, after applying the change if one is given. A ReLogin follows
    /// even a plain read, so each call also sends a request.
    /// </summary>
    Player Stored(Action<Player>? change = null)
    {
        var player = run.Stored(Login, change);
        Ask(n => n.ReLogin(run.Heard));
        return player;
    }

    /// <summary>Loads the values that the screens would have read from the records.</summary>
    void Resume()
    {
        Ask(n => n.GetStartGameData(run.Heard));
        Ask(n => n.GetUserDeck(run.Heard));
    }

    /// <summary>
    /// Changes the player on the server and loads the result into the client. Without the reload,
    /// later requests would send sums reckoned from the old values.
    /// </summary>
    void Change(Action<Player> change)
    {
        Stored(change);
        Resume();
    }

    /// <summary>
    /// Compares the client with a fresh read from the server. Values are joined into texts, so a
    /// failure shows both sides whole. Call Resume first if a result has not been taken over yet.
    /// </summary>
    void Compare()
    {
        var stored = Stored();
        var wallet = stored.Wallet;
        // The two sides use different names, and only the position pairs them: Red goes with
        // ChargedTicketNum, White with FriendPoint. A new value has to be added at the same place
        // in both.
        Assert.Equal(
            $"{wallet.Coins} {wallet.Red} {wallet.White} {wallet.Gold} {wallet.Navigation} {wallet.Continue} {wallet.Points} {wallet.Medals}",
            $"{User.Gold} {User.ChargedTicketNum} {User.FriendPoint} {User.GoldTicketNum} {User.NavigatingTicketNum} {User.ContinueTicketNum} {User.PlumoraPoint} {User.CasinoMedal}");
        // Only the client's items are sorted, so the stored ones have to come in the order of
        // their keys already.
        Assert.Equal(stored.Things.Select(t =>
            $"{t.Key}: {t.Value.Count} {t.Value.Level} {t.Value.Experience} {(t.Value.Mastered ? 1 : 0)} {t.Value.Gauge}"),
            User.InventoryInfoDict.OrderBy(t => t.Key)
                .Select(t => $"{t.Key}: {t.Value.itemNum} {t.Value.itemLevel} {t.Value.itemExp} {t.Value.itemMaster} {t.Value.itemGage}"));
        // The client's closed decks are left out, and the server must store just as many decks as
        // are open. Deck numbers start at 1, hence i + 1.
        Assert.Equal(
            stored.Decks.Select((deck,
                i) => $"{i
                    + 1}: {string.Join(' ', deck.Members)} {deck.Weapon} {deck.Accessory} {deck.Dress} {string.Join(' ',
                        deck.DressAccessories)} {deck.Pet}"),
            User.DeckInfo!.Take(State.OpenDeckNum)
                .Select(deck =>
                    $"{deck.DeckID}: {string.Join(' ', deck.NpcIDs)} {deck.WeaponID} {deck.AccesID} {deck.DressID} {string.Join(' ',
                        deck.PrincessAccesID)} {deck.SupporterID}"));
        Assert.Equal((stored.Level, stored.Experience, stored.Deck.Weapon, stored.DeckInUse),
            (User.GetLevel(), User.GetExp(), User.GetWeaponItemId(), State.SelectDeck));
        Assert.Equal(stored.Pool, User.PoolEXP);
        Assert.Equal(stored.Achievements, User.GetClearAchievementList());
        // The server keeps the tutorials as lower-case hexadecimal text, so the client's value is
        // written the same way.
        Assert.Equal(stored.Tutorials, User.GetTutorialsList().ToString("x"));
        // Stages the client has no entry for are passed over, so this check cannot reveal a
        // missing stage.
        Assert.All(stored.Stages.Where(stage => User.StageDataList!.ContainsKey($"{stage.Key}")), stage =>
        {
            var known = User.StageDataList![$"{stage.Key}"];
            // The server packs the missions into bits and the client keeps one mark for each.
            // Marks 1, 0, 1 become 1 + 0 + 4 = 5.
            Assert.Equal((stage.Value.OpenRank, stage.Value.Missions[0]), (known.OpenRank, known.Mission[0].Select((mark, i) => mark << i).Sum()));
        });
    }
}
