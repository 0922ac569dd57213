/*
 * Checks what the game's network class writes into its requests. In most tests Ask catches the one
 * request that an operation makes, answers it with a signed reply and returns the members of its
 * json, which Text and Keys then read. The last test uses a running server instead and calls the
 * operations by reflection, so that an operation added later is tried without a change here.
 */
using System.Reflection;
using System.Text.Json;

namespace Vantoria.Game.Tests.Net;

public sealed class ActionTests : IDisposable
{
    /// <summary>
    /// Keys takes these out, so that the expected lists name only what the action itself adds.
    /// </summary>
    static readonly string[] common = ["version", "ostype", "ott", "skey", "lasterr", "fcd", "device", "osver", "subver"];

    readonly NetRun run = new();
    /// <summary>
    /// The request that Ask caught last; the test of the price takes the key from its form.
    /// </summary>
    WebCall? sent;

    ToldNetwork Network => run.Network;

    public void Dispose() => run.Dispose();

    [Fact]
    public void Values_travel_as_texts_and_lists_as_they_are()
    {
        // A quote, a backslash, a control character and a character of two UTF-16 units have to
        // survive the JSON escaping unchanged.
        var name = "Lu\"mi\\\u0001 鐘\U0001F514 csum";
        var members = Ask(n => n.Regist(run.Heard, 0, name));
        Assert.Equal(name, Text(members, "user_name"));
        Assert.Equal("""[{"deck_id":1}]""",
            Ask(n => n.ChangeNPCFormation("""[{"deck_id":1}]""", run.Heard)).GetProperty("npc_formation").GetRawText());

        // Raw only for the hammers.
        Assert.Equal("101,101", Text(Ask(n => n.GetUpgradeResultData(1, 5, 6, 10001, "101,101", 3, null, [], 7, run.Heard)), "coist_item_id"));
        // Items are numbered from 1 in their order. A material with the count 0 is left out, here
        // 102, but an item without materials stays as an empty list, so that the numbers of the
        // others don't shift.
        List<QorSelectItemDetail> items = [new() { UseMaterialList = [Material(101, 2), Material(102, 0), Material(205, 1)] }, new()];
        Assert.Equal("""[{"1":[{"101":2},{"205":1}],"2":[]}]""",
            Ask(n => n.Blacksmith(1, 5, 6, [7, 8], items, 3, null, null, 7, run.Heard)).GetProperty("coist_item_id").GetRawText());
    }

    [Theory]
    [InlineData(1, -12600)]
    [InlineData(7, -9000)]
    public void A_login_tells_the_time_zone_with_summer_time(int month, int offset)
    {
        var summer = TimeZoneInfo.AdjustmentRule.CreateAdjustmentRule(DateTime.MinValue.Date, DateTime.MaxValue.Date,
            TimeSpan.FromHours(1), Change(3), Change(11));
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("island", TimeSpan.FromHours(-3.5), "island", "island", "island in summer", [summer]);
        Clock.Fix(new DateTime(2026, month, 15));
        // Registration tells the plain offset of the zone even in July: -3.5 hours are -12600
        // seconds. The login adds the hour of summer time between 8 March and 8 November, which
        // makes -9000.
        Assert.Equal("-12600", Text(Ask(n => n.Regist(run.Heard, 0, "Lumi")), "time_zone"));
        Assert.Equal($"{offset}", Text(Ask(n => n.Login(run.Heard, 0)), "time_zone"));

        static TimeZoneInfo.TransitionTime Change(int month) =>
            TimeZoneInfo.TransitionTime.CreateFixedDateRule(new DateTime(1, 1, 1, 2, 0, 0), month, 8);
    }

    [Fact]
    public void Members_without_a_meaning_are_left_out()
    {
        run.Table("itemdatas", "id category", "1 1", "2 90", "3 950");
        // A "-" means that the member is missing. The same item 1 is told at 2 but not at 1, and
        // at 2 the category of the item decides as well: 90 is left out, 950 is told.
        Assert.Equal("- 1", $"{Refined(at: 1, item: 1)} {Refined(at: 2, item: 1)}");
        Assert.Equal("- 1", $"{Refined(at: 2, item: 2)} {Refined(at: 2, item: 3)}");

        // Seven values are given but five members go out: the two of -1 are left out, while 0 is a
        // value like others.
        Assert.Equal("stage_id,type,men,uc,ac", Keys(Ask(n => n.CasinoPurchase(14000, 1, 10, 1000, 0, -1, -1, run.Heard))));
        Assert.Equal("slot_id,slot_type,repeat,btn_id", Keys(Ask(n => n.SlotRedrawRun(1, 2, 3, 4, 5, run.Heard, isEnjoy: false, isFirstDraw: true))));

        // The three lists treat their gaps differently: ids lose their zeros, the first counts
        // keep them, and the last list loses only -1. A list that is null, empty or has nothing
        // left adds no member at all.
        var exchange = Ask(n => n.FrontierPrizeExchange(1, 2, 3, 4, [501, 0, 0], [6, 0, 0], [4, -1, 0], run.Heard));
        Assert.Equal("501|6,0,0|4,0", $"{Text(exchange, "umi")}|{Text(exchange, "umn")}|{Text(exchange, "amn")}");
        Assert.Equal("iid,eid,pid,in", Keys(Ask(n => n.FrontierPrizeExchange(1, 2, 3, 4, null, [], [-1], run.Heard))));

        // The token is told only for some kinds of battle, although both calls carry 9.
        Assert.Equal("- 9", $"{Abort(BattleType.NormalBattle)} {Abort(BattleType.ChaseTreasureShip)}");
        run.State.Hunt = new(4, 0);
        Assert.Contains(",sel", Keys(Ask(n => n.BattleAbort(new(), run.Heard))));

        string Refined(int at, int item) => Text(Ask(n => n.GetUpgradeResultData(at, 5, 6, item, "", 3, [1], null, 1, run.Heard)), "cewi");
        string Abort(BattleType kind) => Text(Ask(n => n.BattleAbort(new() { OtrToken = 9, SelectBattleType = kind }, run.Heard)), "otr_token");
    }

    [Fact]
    public void Only_the_games_own_server_hears_the_owners_key()
    {
        Network.OwnServer = (Network.ServerURL, "key");
        // The slot is told as its number plus one, so slot 1 is "2". SlotCheck sends the key
        // without a slot.
        Assert.Equal(("key 2", "key -"), (Told(n => n.Login(run.Heard, 1)), Told(n => n.SlotCheck(run.Heard))));
        // The key belongs to one address. At another address the key and the slot both stay away.
        Network.ServerURL = "http://127.0.0.1:2/api/";
        Assert.Equal(("- -", "- -"), (Told(n => n.Login(run.Heard, 1)), Told(n => n.SlotCheck(run.Heard))));

        string Told(Action<ToldNetwork> ask)
        {
            var members = Ask(ask);
            return $"{Text(members, "owner")} {Text(members, "slot")}";
        }
    }

    [Fact]
    public void A_price_is_scrambled_with_the_key_of_its_request_and_nothing_while_upgrades_are_free()
    {
        Assert.Equal("KEY30KEY", Ratio());
        run.State.MemberUpGradeCostOff = new(Announced: 10, Granted: 0);
        Assert.Equal("KEY0KEY", Ratio());

        string Ratio()
        {
            var members = Ask(n => n.LevelUPNPC(5, 6, [3, 5], [10, 12], [], [], 30, run.Heard));
            // Two empty lists go out as [0] and not as []. Unlike the raw lists above, these are
            // texts that look like lists.
            Assert.Equal("[3,5] [10,12] [0] [0]",
                string.Join(' ', new[] { "npc_id", "npc_level", "weapon_npc_id", "weapon_item_id" }.Select(key => Text(members, key))));
            // Each request has its own key, and unscrambling uses the one that the network holds
            // at the moment. Without this line the price couldn't be read back.
            Network.s_cKey = sent!.Form["ckey"];
            return run.Security.setDogWait(Text(members, "ratio"));
        }
    }

    /// <summary>
    /// The server refuses actions that it doesn't know, and requests in which a member is missing or malformed; the game fails at a
    /// reply that it can't read.
    /// </summary>
    [Fact]
    public void Game_and_server_understand_each_other_in_every_action()
    {
        run.StartServer();
        run.EnterRich();
        // An operation is known by its callback parameter. Only methods declared in the class
        // itself count, not inherited ones.
        var operations = typeof(QorNetWorkAPI).GetMethods(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly)
            .Where(method => method.GetParameters().Any(p => p.ParameterType == typeof(NetWorkCallBack)))
            .Where(method => method.Name != nameof(QorNetWorkAPI.ReLogin))
            // Hiring has ended, so the server refuses it from all players.
            .Where(method => method.Name != nameof(QorNetWorkAPI.HireNPC))
            // Last, since they delete the account.
            .OrderBy(method => method.Name.Contains("Delete"));

        List<string> refused = [];
        foreach (var operation in operations)
        {
            operation.Invoke(Network, [.. operation.GetParameters().Select(Argument)]);
            // An operation ends either with a dialog or with a call of Heard; waiting for only one
            // of them would hang at the other.
            run.Run.Until(() => Network.Dialog != "" || run.Ends.Count > 0);
            if (Network.Dialog != "")
            {
                // Arguments that are nothing but ones may well be refused for good reasons. Only
                // these four codes show that the two sides didn't understand each other.
                if (Network.ErrorCode is ErrorCode.e_APIStopResistError or ErrorCode.e_CheckSumError or ErrorCode.e_ServerBusy
                    or ErrorCode.e_NetException)
                    refused.Add($"{operation.Name}: {Network.ErrorCode}");
                Network.ErrorCallBack(CallBackType.OK);
            }
            // An end left over from this operation would stop the wait for the next one at once.
            run.Ends.Clear();
        }
        Assert.Empty(refused);

        // Numbers and flags become 1 or true by the last case. A parameter of another class makes
        // ChangeType throw, so a new class needs its own case here.
        object Argument(ParameterInfo parameter) => parameter.ParameterType switch
        {
            var type when type == typeof(NetWorkCallBack) => (NetWorkCallBack)run.Heard,
            var type when type == typeof(string) => parameter.Name == "deck" ? "[]" : "1",
            var type when type == typeof(int[]) => new[] { 1 },
            var type when type == typeof(List<int>) => new List<int> { 1 },
            var type when type == typeof(List<QorSelectItemDetail>) => new List<QorSelectItemDetail> { new() },
            var type when type == typeof(Dictionary<int, int>) => new Dictionary<int, int> { [1] = 1 },
            var type when type == typeof(QorCharacterInfo) => new QorCharacterInfo(),
            var type when type == typeof(BattleAbortData) => new BattleAbortData(),
            var type => Convert.ChangeType(1, type),
        };
    }

    /// <summary>Members of the request.</summary>
    JsonElement Ask(Action<ToldNetwork> ask)
    {
        WebRequest.Answer = call =>
        {
            sent = call;
            return run.Signed();
        };
        // While the network counts as connected, the operation only queues its request. This
        // leaves time to change its type to NonData before StartConnect sends it, so that the
        // plain signed reply isn't read as the data of that action.
        Network.NowConnect = true;
        ask(Network);
        Network.NowConnect = false;
        Network.Pending[0] = Network.Pending[0] with { Type = ConnectType.NonData };
        Network.StartConnect();
        run.WaitForEnds(run.Ends.Count + 1);
        return JsonDocument.Parse(sent!.Form["json"]).RootElement;
    }

    /// <summary>
    /// GetString throws at a member that isn't a text, so the tests of raw lists use GetRawText
    /// instead.
    /// </summary>
    static string Text(JsonElement members, string key) => members.TryGetProperty(key, out var value) ? value.GetString()! : "-";

    /// <summary>
    /// The names keep the order in which they were written, so the tests check this order too.
    /// </summary>
    static string Keys(JsonElement members) => string.Join(',', members.EnumerateObject().Select(member => member.Name).Except(common));

    static QorItemIconData Material(int id, int count) => new() { ItemId = id, UseNum = count };
}
