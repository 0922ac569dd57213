/*
 * Sets up a battle for the tests in this namespace and supplies the data they feed into it. The
 * constructor gives the network and security managers their keys, makes the battle manager and
 * then initialises the record, which is reached through State. Plan() parses its text anew on each
 * call, so a test may remove or replace keys without touching another plan. Stored() sends a
 * snapshot through JSON text and back, and Fields() turns a record into comparable text by
 * reflection, leaving out fields whose type is a Component and sorting the keys of maps.
 */
using System.Collections;
using System.Reflection;

namespace Vantoria.Game.Tests.Data;

/// <summary>A run with the battle's record, and plans as the server sends them.</summary>
sealed class BattleRun : IDisposable
{
    readonly RulesRun run = new();

    public BattleRun()
    {
        var network = run.Run.Make<QorNetWorkManager>();
        network.c_cKey = network.s_cKey = "abcd1234";
        // Scrambling and reading back must happen under the same keys, so they are set once here
        // and stay the same for the whole run.
        run.Run.Make<QorSecurityManager>(security =>
        {
            (security.TITLE_REC, security.PAD_KEY_ADD, security.PAN_JOB_DEC) = ("lanterns-over-quiet-water", "moss", "hush");
            security.DELATE_MAX_LEN = "KEY";
        });
        // The manager is made before the record is initialised, and tests change the battle around
        // the record through it.
        Manager = run.Run.MakeBattle();
        Battle.Init(clearFriendInfo: true);
    }

    public RulesRun Rules => run;

    public QorBattleManager Manager { get; }

    public QorDynamicStatusManager State => run.State;

    /// <summary>
    /// Looked up through State on each use, so tests that go through State and tests that go
    /// through Battle work on the same record.
    /// </summary>
    public QorBattleData2 Battle => run.State.BattleData;

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Encodes a value the way the record expects it in the scrambled keys of a plan, such as
    /// now_hp or lm.
    /// </summary>
    public string Scrambled(string text) => run.Rules.RatioEncript(text);

    /// <summary>Two waves and an extra one, with something of everything that a plan can have.</summary>
    public JsonTable Plan() => FromJson($$"""
        {
            "token": 77, "otr_token": 78, "ex": 1, "coin_buff": 2, "drop_buff": 3, "ep": [1, 2, 3, 4],
            "stage_exp": [10, 20, 30], "coin_price": [10, 10, 10], "coin_pops": [[1, 1, 2], [1], []],
            "tiara_count": [2, 0, 0], "tiara_price": [500, 0, 0], "pay_ticket_num": [0, 1, 0],
            "missions": [5, 6, 7], "mission_values": [50, 60, 70],
            "enemy_popinfos": [
                [
                    {"pop_id": 0, "enemy_id": 900, "drop_ids": [1000001, 4000000, 5000002, 7000003], "hpdropcount": 2},
                    {"pop_id": 3, "enemy_id": 901, "drop_hp_per": [80, 40],
                        "now_hp": "{{Scrambled("5000000000")}}", "now_drop_count": "{{Scrambled("2")}}"}
                ],
                [{"pop_id": 0, "enemy_id": 902}, "an empty place"], []
            ],
            "lm": ["{{Scrambled("1F")}}", "{{Scrambled("2")}}", "{{Scrambled("9")}}"],
            "li": "{{Scrambled("7000001,x,5000002")}}", "gtcv": "{{Scrambled("300")}}",
            "kgb": "{{Scrambled("110000005")}}", "kgp": "{{Scrambled("101,102,103")}}",
            "glm": ["{{Scrambled("C")}}"], "ggtcv": "{{Scrambled("500")}}", "glip": "{{Scrambled("130000017,x,6000002")}}",
            "ebd0": "{{Scrambled("1,2")}}", "ftbd": "{{Scrambled("3,4,5")}}", "rtddi": "{{Scrambled("8,x,9")}}",
            "mtb": ["{{Scrambled("3000123,12345678")}}"], "mtnb": ["{{Scrambled("3,150")}}"],
            "abd": ["{{Scrambled("7,2,900")}}", "{{Scrambled("7,2")}}"]
        }
        """);

    /// <summary>
    /// The text must hold a JSON object, since a list or a plain value fails at the cast.
    /// </summary>
    public static JsonTable FromJson(string text) => (JsonTable)QorJsonDecoder.JsonDecode(text)!;

    /// <summary>The snapshot after it was stored and read again.</summary>
    public static JsonTable Stored(JsonTable snapshot) => FromJson(QorJsonDecoder.jsonEncode(snapshot)!);

    /// <summary>Every field of a record and of its parts, one a line.</summary>
    public static string Fields(object? value, string name = "") => value switch
    {
        null => $"{name} none\n",
        string or ValueType => $"{name} {value}\n",
        IDictionary map => string.Concat(map.Keys.Cast<object>().Order().Select(key => Fields(map[key], $"{name}[{key}]"))),
        IEnumerable list => $"{name} list\n" + string.Concat(list.Cast<object?>().Select((item, i) => Fields(item, $"{name}[{i}]"))),
        _ => string.Concat(value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
            .Where(field => !typeof(Component).IsAssignableFrom(field.FieldType))
            .Select(field => Fields(field.GetValue(value), $"{name}.{field.Name}"))),
    };
}
