/*
 * Decodes one large JSON reply with the game's decoder and compares that with JsonDocument on the
 * same text. The text is made once in Prepare, so no round pays for it.
 */
using System.Text.Json;

namespace Vantoria.Bench.GameData;

/// <summary>The reply with everything that a player owns: the largest there is.</summary>
sealed class ReplyReading() : Benchmark("Reading a reply of 1 MB", 30)
{
    string reply = "";

    public override double? RatioMark => 3;

    public override void Prepare()
    {
        var items = Enumerable.Range(0, 9000).Select(i => $$"""
            {"item_id":{{10000 + i * 7}}, "lv":{{i % 100}}, "num":{{i * 31 % 9000}}, "exp":{{i * 977L}},
             "rate":{{i % 50}}.5, "name":"Bell \u9418 {{i}}", "new":{{(i % 3 == 0 ? "true" : "null")}}}
            """);
        reply = $$"""{"stat":1, "items":[{{string.Join(", ", items)}}]}""";
    }

    public override void Round()
    {
        if (QorJsonDecoder.JsonDecode(reply) is not JsonTable)
            throw new InvalidDataException("The reply was not read");
    }

    public override void PlainRound() => JsonDocument.Parse(reply).Dispose();
}
