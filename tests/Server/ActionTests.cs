/*
 * Sends each action listed in forms to a test server and checks that the reply holds the listed
 * members in the listed types. The private Ask does this for one action: it sends the request
 * through the current client, demands that it isn't refused, notes the action in asked and
 * compares the reply with its form. The test runs through groups of requests whose order counts,
 * since tokens, codes, coins and things from one step are used in later ones. At the end the noted
 * actions are held against the list, so a line without a request fails the test.
 */
using System.Text.Json;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;

namespace Vantoria.Server.Tests;

/// <summary>Asks for everything once, as a visit to all screens does.</summary>
public class ActionTests
{
    /// <summary>The members that the game's parser of each action reads: a member of another type fails the whole reply.</summary>
    const string forms = """
        getstartgamedata coin:long cticket:int charged_ticket:int gticket:int nticket:int friend_point:int title_name_id:int friend_cd:int title_name_id_list:list stage_data:list chara_data:table item_data:list npc_data:list skill_level:list skill_levelt:list skill_levelh:list skill_levelf:list tutorial_data:text ticket_data:list friend_data:list tw_post_quest_ids:list fb_post_quest_ids:list nst:text ep:list qz:long
        world_map helperlist:list mejpsh:list today:int tips_time:int coin_ratio:table user_type:int esph:text osd:table nrc:int ntrde:int onst:text cgbsi:list nutail:list qzern:int tlrhf:int srrs:int hinf:table contests:list season:table popup_data.login_bonus:int popup_data.login_bonus_list:list popup_data.login_bonus_listn:list popup_data.login_max:int popup_data.login_bonus_today:int popup_data.login_bonus_getdata:int popup_data.item:table hinf.ghmn:text hinf.ihmn:text hinf.ihmrt:text hinf.evinf:int stage_event_data:list slot_data.slot_infos:list
        getstageinfo stage_event_data:list entry_mvpboss:list ranking_data:list ranking_data_mvp:list slot_data:table total_friend_point:int
        getstagedetail bonus_power:list missions:list mission_values:list
        getHelperList helperlist:list
        user_popup popup_data:table
        admin_popup popup_data:table
        getnewslist news_info:list item:list min_friend_req_news_id:int coin:long hinf.ghmn:int hinf.ihmn:text
        banner banner:list
        ticker ticker:list
        tips tips:list
        character_movie character_movie:list
        get_event_stage_push esp1:text esp2:text esp3:text
        getticketdata ticket_data:list
        get_server_time onst:text nst:text season:table
        battleplanning battle_planning.token:int battle_planning.stage_exp:list battle_planning.coin_price:list battle_planning.coin_pops:list battle_planning.missions:list battle_planning.mission_values:list battle_planning.enemy_popinfos:list battle_planning.ex:int battle_planning.ep:list
        battle_recovery battle_recovery:table
        battleresult battle_result.coin:long battle_result.chara_data:list battle_result.stage_data:list battle_result.ep:list
        battle_abort coin:long cticket:int charged_ticket:int nticket:int
        buycoinstage stage_event_data:list ac:long
        stopcoinstage stage_event_data:list
        getbonusstageinfo bsi.stage_id:int bsi.onsn:int bsi.nsn:int bsi.rrt:int bsi.trc:int bsi.crt:int bsi.rcn:int
        getsssfriendbonus pid:int bfc:int
        clearhelper charged_ticket:int nrc:int
        postmutualfollower friend_data:list result_list:list
        postfacebookfriend friend_data:list result_list:list
        getmutualfollower zubo2notuser_lists:list
        getfacebookfriend zubo2notuser_lists:list
        searchfriendcd friend_data:list
        friendrequest request_sucsses:int
        approvalfriendrequest friend_data:table
        getfriendlist friend_data:list
        postfriendgift item_data:table
        sns_popup charged_ticket:int friend_point:int cticket:int
        getrankingdata update_period:int myrank:int start_period:int end_period:int mycoin:long ranking_data:list
        GetLimitRankingData mr:int mc:int mp:int rd:list
        getuserstatus user_name:text title_name_id:int chara_level:int chara_job:int chara_atk:int chara_hp:int chara_exp:int skill_lv:int chara_weapon:table chara_acce:table chara_princess:table s_atk:int s_hp:int
        changeuserequip chara_info:table
        changenpcformation chara_info:table npc_formation_arr:list
        getuserdeck select_deck:int deck_num:int npc_formation_arr:list
        changecurrentdeck chara_info:table
        extensiondeck charged_ticket:int deck_num:int
        levelupnpc after_gold:long item_data:list npc_data:list
        learnskill after_gold:long skill_level:list skill_levelt:list skill_levelh:list skill_levelf:list
        start_search set:text token:int
        result_search result:int ft:int ct:int charged_ticket:int item:list elsi:list
        get_search_info nst:text token:int
        evolutionSupporter bsid:table asid:table aumn:int chara_info:table after_gold:long npc_formation:list
        plus_one ui:table pc:table
        refiningitem chara_info:table after_gold:long refining_item_level:int refining_item_gage:int refining_item_exp:int refining_item_master_flag:int item_data:list gsf:int ep:list cticket:int
        blacksmith chara_info:table after_gold:long refining_item:list item_data:text hinf:table ep:list cticket:int
        get_blacksmith_info hinf:table
        sellitem after_gold:long after_point:long item_data:list qzern:int
        mixed chara_info:table after_gold:long mix_result:int get_item:table item_data:list cticket:int
        SlotView slot_data.slot_message:table slot_data.slot_infos:list
        slot_lineup hash:text sli:list
        slot_redraw_lineup hash:text sli:list
        SlotRun slot_data.item:list slot_data.coin:long slot_data.srtc:int
        SlotRedrawRun redrawitem:list urt_item:table srrtc:int srrt:int slot_data:table srtc:int
        SlotRedrawDecide redrawitem:list urt_item:table srch:list srps:int
        SlotRedrawRedume slot_id:int item:list urt_item:table srrtc:int srrt:int srps:int
        casino_info cm:long cs:int cms:int mb:int scp:int st:text srt:int sei:int seh:int sdc:int sevi:int
        casino_slot_planning token:int cm:long fgn:list sr:text
        casino_slot_result cm:long cs:int
        casino_purchase charged_ticket:int coin:long cm:long cs:int mem:int bm:int
        casino_purchase_info bm:int bu:int btp:int mem:int mef:int meem:int meu:int metp:int stp:int erc:int
        casino_prize_exchange item:table cm:long
        casino_prize_exchange_info pil:list erc:int hash:text
        point_prize_exchange item:table qz:long gticket:int
        point_prize_exchange_info pil:list hash:text
        frontier_prize_exchange item:list charged_ticket:int
        frontier_prize_exchange_info fpil:list hash:text
        quest_view tw_post_quest_ids:list
        quest_clear clear_quest_ids:list
        get_clear_achievement cal:list
        achievement_clear cal_item:list coin:long ml:long
        get_number_of_achievement val:long et:text
        get_delpass_gp dpc:text iv:text
        Takeover_View friend_pass_cd:text iv:text
        Takeover_View_Title friend_pass_cd:text iv:text
        Takeover_Run loginid:text iv:text
        change_user_name tutorial_data:text charged_ticket:int
        review_wrote charged_ticket:int friend_point:int
        url_scheme_present present_state:int collab_id:int
        user_reset
        user_reset_title
        userdelete
        sns_linked_cancel
        save_user_tutorial
        post_apns_device
        changetitlename
        friend_ban
        postfriendmessage
        """;

    /// <summary>
    /// Makes the first word of a line the key and the rest its forms: "banner banner:list" becomes
    /// banner with the one form "banner:list". A line of one word, such as user_reset, gets an
    /// empty array, and then only a refusal can fail it. An action listed twice would throw here,
    /// before any test runs.
    /// </summary>
    static readonly Dictionary<string, string[]> formOf = forms.Split('\n', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries)
        .Select(line => line.Split(' ')).ToDictionary(words => words[0], words => words[1..]);

    /// <summary>
    /// One party as JSON. The request takes a list of parties, so it is put between brackets where
    /// it is sent.
    /// </summary>
    const string deck =
        """{"deck_id":1,"npc_1":4,"npc_2":3,"npc_3":2,"npc_4":1,"weapon":20001,"acces":0,"dress":980001,"chara_p_acc1":0,"chara_p_acc2":0,"suppo":2500001}""";

    /// <summary>
    /// Filled by the private Ask alone. Requests made directly on a client, as in OwnCode and Coins
    /// or by the second player in Friends, don't count as checked.
    /// </summary>
    readonly HashSet<string> asked = [];
    /// <summary>
    /// The player for whom Ask, OwnCode and Coins speak. Party puts another one here for a while,
    /// so these methods must not be used for the rich player until it is set back.
    /// </summary>
    Client client = null!;

    [Fact]
    public async Task Every_action_answers_in_the_form_that_the_game_reads()
    {
        // Each table is a heading of name:type columns and a row below it. The requests further
        // down name the same ids and prices: the row 107,16,1000 is the stage 107 that
        // buycoinstage pays 1000 coins for. Whoever changes a row has to change its request as
        // well.
        await using var server = await TestServer.Start(
            ("events", "*stage_id:int,event_type:int,coin_price:int\n107,16,1000"),
            ("mst_item_unions", "*union_id:int,rid:int,need_coin:int,mid_1:int,mnum_1:int\n1000005,970002,300,1000001,2"),
            ("mst_supporter_evolution", "*id:int,s_id:int,evol_id:int,e_item_id:int,e_item_num:int,coin:int\n1,2500001,2500004,2510001,1,100"),
            ("mst_plusone_datas", "*item_id:int,group_01:int,plus_cap_min:int,plus_cap_max:int\n1000002,1,0,10"),
            ("mst_plusone_group_datas", "*group_id:int,chara_01:int\n1,5"),
            ("mst_frontier_item_unions", "*id:int,item_id:int,planet_id:int,mid_1:int,mnum_1:int\n1,950001,300101,1000001,1"),
            ("mst_limit_ranking_datas", "*id:int,stage_id:int,mflg:int,start_date:string,end_date:string\n7,101,1,2000-07-01,2000-07-31"),
            ("mst_achievements", "*id:int,mflg:int,condition1:int,condition1_num_1:int,mGetNameTxtID:int,item_id_1:int\n7,1,1,10,5,1000001"),
            ("mst_quests", "*quest_id:int,mCompletedConditionID:int,mCompletedConditionValue:int\n3,500,10"));
        client = await server.RichClient();
        // Gives the player what later steps use up or name. The 10 points are what the point prize
        // costs in MedalHouse, the thing 10001 is equipped, refined and forged, and 2500001 is
        // sent on a search and then evolved.
        await server.Arrange(client, player => (player.Wallet.Points, player.Pool, player.Things[10001], player.Things[2500001].Level) =
            (10, [99999, 0, 0, 0], new Thing { Count = 1 }, 40));

        foreach (var action in (string[])["getstageinfo", "getHelperList", "admin_popup", "banner", "ticker", "tips", "character_movie",
            "getfriendlist", "getuserdeck",
            "get_clear_achievement", "get_search_info", "SlotView", "quest_view", "Takeover_View", "Takeover_View_Title", "get_delpass_gp",
            "review_wrote", "sns_linked_cancel"])
            await Ask(action, []);
        // Kept until the end, because TakeOver needs the friend code in it.
        var start = await Ask("getstartgamedata", new() { ["country_type"] = "2" });
        // The form says only that nst is a text, so its length is checked apart.
        Assert.Equal(12, ((string)start["nst"]!).Length);
        await Ask("world_map", new() { ["news_id"] = "0" });
        await Ask("user_popup", new() { ["news_id"] = "0" });
        await Ask("getnewslist", new() { ["news_id"] = "0" });
        await Ask("getstagedetail", new() { ["area"] = "1", ["stage"] = "1" });
        await Ask("get_event_stage_push", new() { ["esph"] = "" });
        await Ask("getticketdata", new() { ["age_type"] = "3" });
        await Ask("get_server_time", new() { ["nct"] = "20260701120000" });
        await Ask("getbonusstageinfo", new() { ["sid"] = "201901" });
        await Ask("getsssfriendbonus", new() { ["pid"] = "201" });
        await Ask("clearhelper", new() { ["ntrhc"] = "1" });
        await Ask("url_scheme_present", new() { ["collab_id"] = "4" });
        await Ask("post_apns_device", new() { ["device_token"] = "none" });
        await Ask("save_user_tutorial", new() { ["tutorials"] = "ff" });
        await Ask("change_user_name", new() { ["user_name"] = "Oriane" });

        // Achievement 7 and quest 3 are the rows given to the server at the start.
        await Ask("achievement_clear", new() { ["achievement_ids"] = "7" });
        await Ask("changetitlename", new() { ["title_name_id"] = "7" });
        await Ask("get_number_of_achievement", new() { ["aid"] = "7" });
        await Ask("quest_clear", new() { ["quest_ids"] = "3" });
        await Ask("sns_popup", new() { ["quest_id"] = "3", ["sns_type"] = "1" });

        // The groups lean on this order. Party sends 2500001 on a search before Things evolves it,
        // and Things names 10 points as the rest of a sale before MedalHouse spends them.
        await Friends(server);
        await Party(server);
        await Things();
        await Draws();
        await MedalHouse();

        await Ask("getrankingdata", new() { ["ranking_type"] = "1", ["update_period"] = "0" });
        await Ask("GetLimitRankingData", new() { ["rt"] = "1", ["rid"] = "20260707", ["of"] = "0" });
        await Ask("getuserstatus", new() { ["friend_cd"] = "100000003" });
        // The price is that of the stage in the events table, and ac is what remains after it:
        // with 5000 coins it would be 4000. The coins are asked for just before, since earlier
        // steps have spent and won some.
        await Ask("buycoinstage", new() { ["sid"] = "107", ["bc"] = "1000", ["ac"] = $"{await Coins() - 1000}" });
        await Ask("stopcoinstage", new() { ["sid"] = "107" });

        // The recovery stands between the plan and its result, while the battle is still open, and
        // names it by the token of the plan.
        var plan = await Ask("battleplanning", Reports.Entry(101, 1));
        await Ask("battle_recovery", new() { ["token"] = $"{plan["battle_planning"]!["token"]}" });
        await Ask("battleresult", Reports.Won(plan));
        // The first battle is settled by its result, so giving up needs a new plan. The report of
        // a win serves as the request here too.
        plan = await Ask("battleplanning", Reports.Entry(101, 1));
        await Ask("battle_abort", Reports.Won(plan));

        // The steps that end or empty the account come last, since the others need the player with
        // his things. The takeover goes before them, as its codes belong to the account as it is
        // now.
        await TakeOver(start);
        await Ask("user_reset", []);
        await Ask("user_reset_title", []);
        await Ask("userdelete", []);
        // Actions in the list that were not asked for. A new line in forms therefore needs a
        // request in this test or in one of its helpers.
        Assert.Empty(formOf.Keys.Except(asked));
    }

    async Task Friends(TestServer server)
    {
        await Ask("searchfriendcd", new() { ["friend_cd"] = "100000002" });
        await Ask("friendrequest", new() { ["friend_cd"] = "100000002", ["mode"] = "1" });
        foreach (var action in (string[])["getmutualfollower", "getfacebookfriend", "postmutualfollower", "postfacebookfriend"])
            await Ask(action, []);

        // A second player, whose request for friendship puts a letter among the first one's news.
        // He asks through his own client, so his replies are not compared with the forms.
        using var other = await server.Client().Enter();
        await other.Ask("friendrequest", new() { ["friend_cd"] = await OwnCode(), ["mode"] = "1" });
        var letters = await Ask("getnewslist", new() { ["news_id"] = "0" });
        // The last letter is taken for the one just sent. Its news_id is what the approval names.
        var letter = letters["news_info"]!.AsArray().Last()!;
        var friend = await Ask("approvalfriendrequest", new() { ["news_id"] = $"{letter["news_id"]}" });
        // The code of the new friend comes out of the approval, and the message, the gift and the
        // ban below go to him.
        var code = $"{friend["friend_data"]!["friend_cd"]}";
        await Ask("postfriendmessage", new() { ["friend_cd"] = code, ["message"] = "The bells ring!" });
        await Ask("postfriendgift", new() { ["friend_cd"] = code, ["item_id"] = "1000001" });

        var received = await other.Ask("getnewslist", new() { ["news_id"] = "0" });
        Assert.Equal(2, received["news_info"]!.AsArray().Count);
        // Asking for the news hands the gift over: the first reply holds one item with the number
        // 6, and the next has an empty item list.
        Assert.Equal(6, (int)received["item"]!.AsArray().Single()!["item_num"]!);
        Assert.Empty((await other.Ask("getnewslist", new() { ["news_id"] = "0" }))["item"]!.AsArray());
        // Comes last, because the message and the gift are meant for a friend.
        await Ask("friend_ban", new() { ["friend_cd"] = code });
    }

    async Task Party(TestServer server)
    {
        await Ask("changeuserequip", new()
        {
            ["weapon_id"] = "10001", ["weapon_accessories"] = "-1", ["princess_avatar_id"] = "-1", ["p_acc_1"] = "0", ["p_acc_2"] = "0",
            ["s_id"] = "0", ["deck_id"] = "1",
        });
        await Ask("changenpcformation", new() { ["select_deck"] = "1", ["npc_formation"] = $"[{deck}]" });
        await Ask("changecurrentdeck", new() { ["deck_id"] = "2" });
        // A request that raises and costs nothing: use_gold is 0, so after_gold is just what the
        // player holds. The reply must have its full form all the same.
        await Ask("levelupnpc", new()
        {
            ["use_gold"] = "0", ["after_gold"] = $"{await Coins()}", ["npc_id"] = "[0]", ["npc_level"] = "[0]", ["weapon_npc_id"] = "[2]",
            ["weapon_item_id"] = "[20001]", ["~ratio"] = "0",
        });
        // Follows two of the tables: item 1000002 belongs to group 1, and group 1 names character
        // 5.
        await Ask("plus_one", new() { ["iid"] = "1000002", ["cid"] = "5" });
        // The result can be asked for only with the token that the start of the search returned.
        var search = await Ask("start_search", new() { ["sid"] = "2500001", ["sl"] = "2520001", ["ai"] = "2530001", ["st"] = "1" });
        await Ask("result_search", new() { ["token"] = $"{search["token"]}", ["type"] = "2" });

        // These actions need a player without some items.
        var rich = client;
        // Put into the field and not into a local variable, so that Ask checks this player's
        // replies and notes his actions like the others.
        client = await server.Client("poor-1").Enter();
        await server.Arrange(client, player => player.Wallet.Coins = 2000);
        await Ask("extensiondeck", new() { ["did"] = "2", ["ntrde"] = "3" });
        // 2000 coins less 400 make the 1600 named here, which holds as long as extensiondeck
        // before it takes no coins.
        await Ask("learnskill", new() { ["use_gold"] = "400", ["after_gold"] = "1600", ["skill_id"] = "1", ["after_level"] = "2", ["~ratio"] = "0" });
        client = rich;
        await client.LogIn();
    }

    async Task Things()
    {
        // Matches the row of mst_supporter_evolution: 2500001 becomes 2500004 for one 2510001 and
        // 100 coins. after_gold is the present sum less those 100.
        await Ask("evolutionSupporter", new()
        {
            ["sid"] = "2500001", ["asid"] = "2500004", ["umid"] = "2510001", ["un"] = "1", ["use_gold"] = "100",
            ["after_gold"] = $"{await Coins() - 100}", ["npc_formation"] = "[]",
        });
        // Refines with no material and no coins, so the sum afterwards equals the present one.
        await Ask("refiningitem", new()
        {
            ["at"] = "2", ["use_gold"] = "0", ["after_gold"] = $"{await Coins()}", ["refining_item_id"] = "10001", ["coist_item_id"] = "",
            ["uep"] = "[0,0,0,0]", ["~ratio"] = "0",
        });
        await Ask("get_blacksmith_info", []);
        await Ask("blacksmith", new()
        {
            ["uh"] = "0", ["use_gold"] = "0", ["after_gold"] = $"{await Coins()}", ["refining_item_id"] = "[10001]",
            ["coist_item_id"] = """[{"1":[]}]""",
            ["uep"] = "[50400,0,0,0]", ["~ratio"] = "0",
        });
        // A sale adds to the coins: 5000 would become 5060. No points are earned, so after_point
        // repeats the 10 that the player was given at the start.
        await Ask("sellitem", new()
        {
            ["type"] = "1", ["sell_gold"] = "60", ["after_gold"] = $"{await Coins() + 60}", ["sell_point"] = "0", ["after_point"] = "10",
            ["sell_item_id"] = "1000001", ["sell_item_num"] = "1",
        });
        // The row of mst_item_unions in a request: recipe 1000005 with comp_id 970002 takes 300
        // coins and two of 1000001.
        await Ask("mixed", new()
        {
            ["need_gold"] = "300", ["after_gold"] = $"{await Coins() - 300}", ["mix_item_id"] = "1000001", ["mix_item_num"] = "2",
            ["recipe"] = "1000005", ["comp_id"] = "970002",
            ["select_kouka"] = "0", ["comp_up_id"] = "-1",
        });
        await Ask("frontier_prize_exchange_info", new() { ["hash"] = "" });
        // Names the row of mst_frontier_item_unions: eid is its id 1, iid its item 950001 and pid
        // its planet 300101.
        await Ask("frontier_prize_exchange", new() { ["iid"] = "950001", ["eid"] = "1", ["pid"] = "300101", ["in"] = "1" });
    }

    async Task Draws()
    {
        await Ask("slot_lineup", new() { ["hash"] = "-1", ["slot_id"] = "2" });
        await Ask("SlotRun", new() { ["slot_id"] = "2", ["slot_type"] = "2", ["repeat"] = "10", ["btn_id"] = "2" });
        await Ask("slot_redraw_lineup", new() { ["hash"] = "-1", ["slot_id"] = "7" });
        // The roll stays open until it is decided. That is why SlotRedrawRedume, which names no
        // slot, stands between the two, and why the srrt of this reply is handed on to the
        // decision.
        var roll = await Ask("SlotRedrawRun", new() { ["slot_id"] = "7", ["slot_type"] = "10", ["repeat"] = "10", ["btn_id"] = "7" });
        await Ask("SlotRedrawRedume", []);
        await Ask("SlotRedrawDecide", new() { ["slot_id"] = "7", ["srdn"] = "0", ["srrt"] = $"{roll["srrt"]}" });
    }

    async Task MedalHouse()
    {
        await Ask("casino_info", new() { ["stage_id"] = "14000" });
        await Ask("casino_purchase_info", new() { ["stage_id"] = "14000" });
        // Buys 500 for 50000 coins, before the game and the prize below. As elsewhere, ac is the
        // sum of coins that remains.
        await Ask("casino_purchase",
            new() { ["stage_id"] = "14000", ["type"] = "1", ["men"] = "500", ["uc"] = "50000", ["ac"] = $"{await Coins() - 50000}" });
        var game = await Ask("casino_slot_planning", new() { ["stage_id"] = "14000" });
        // The reply to the game tells what is left in cm, and the prize is reckoned from it: with
        // 500 left, um 20 makes am 480. The token ties the result to the game planned just before.
        var left = (int)(await Ask("casino_slot_result",
            new() { ["stage_id"] = "14000", ["token"] = $"{game["token"]}", ["~ec"] = "0", ["~bn"] = "", ["cm"] = "500" }))["cm"]!;
        await Ask("casino_prize_exchange_info", new() { ["hash"] = "" });
        await Ask("casino_prize_exchange", new() { ["iid"] = "1000001", ["eid"] = "1", ["in"] = "1", ["um"] = "20", ["am"] = $"{left - 20}" });
        await Ask("point_prize_exchange_info", new() { ["hash"] = "" });
        // Spends the 10 points from the start in full, so that ap is 0.
        await Ask("point_prize_exchange", new() { ["iid"] = "2550001", ["eid"] = "101", ["in"] = "1", ["up"] = "10", ["ap"] = "0" });
    }

    async Task TakeOver(JsonObject start)
    {
        // The pass code and the iv are taken from the same reply, and the friend code from the
        // very first one.
        var shown = await Ask("Takeover_View", []);
        await Ask("Takeover_Run",
            new() { ["friend_cd"] = $"{start["friend_cd"]}", ["friend_pass_cd"] = $"{shown["friend_pass_cd"]}", ["iv"] = $"{shown["iv"]}" });
    }

    /// <summary>
    /// Asks the client directly, past the check of the form, and so does Coins.
    /// </summary>
    async Task<string> OwnCode() => $"{(await client.Ask("getstartgamedata"))["friend_cd"]}";

    /// <summary>
    /// Read anew at each use, because nearly any step may change the sum. Nothing that moves coins
    /// may come between this and the request that names the result.
    /// </summary>
    async Task<long> Coins() => (long)(await client.Ask("getstartgamedata"))["coin"]!;

    /// <summary>
    /// The action must have a line in forms, or the lookup below throws after the request has been
    /// sent. The reply is returned so that callers can take tokens and codes from it.
    /// </summary>
    async Task<JsonObject> Ask(string action, Dictionary<string, string> members)
    {
        var reply = await client.Ask(action, members);
        Assert.True(client.Error == 0, $"{action} is refused with {client.Error}");
        asked.Add(action);
        // Cuts "popup_data.login_max:int" into the path "popup_data.login_max" and the kind "int".
        foreach (var (name, kind) in formOf[action].Select(form => form.Split(':')).Select(form => (form[0], form[1])))
        {
            // Goes down the path one table at a time. A missing table gives null instead of an
            // exception, so the next line can name the whole path. A member whose value is JSON
            // null counts as missing too.
            var value = name.Split('.').Aggregate((JsonNode?)reply, (table, member) => table?[member]);
            Assert.True(value != null, $"{action} lacks {name}");
            // The number must fit its type: 2147483648 passes as long but not as int, and 1.5
            // passes as neither. The last case stands for table, and a misspelt kind would be
            // taken for one as well.
            Assert.True(kind switch
            {
                "int" => value.GetValueKind() == JsonValueKind.Number && int.TryParse(value.ToJsonString(), out _),
                "long" => value.GetValueKind() == JsonValueKind.Number && long.TryParse(value.ToJsonString(), out _),
                "text" => value.GetValueKind() == JsonValueKind.String,
                "list" => value is JsonArray,
                _ => value is JsonObject,
            }, $"{action}: {name} is no {kind} but {value.ToJsonString()}");
        }
        return reply;
    }
}
