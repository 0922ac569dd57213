/*
 * Checks how QorTableData turns JSON rows into columns and how the table collection answers
 * questions about texts, tuning values and party effects. The first test feeds JSON to a table
 * directly; the others lay out small tables in a RulesRun and ask its Tables.
 */
namespace Vantoria.Game.Tests;

public class MasterTableTests
{
    [Fact]
    public void Rows_of_a_text_become_typed_columns()
    {
        using var run = new HeadlessRun();
        var table = run.Make<QorTableData>();
        table.EncodeJsonText("no",
            """[{"name":"a", "no":7, "rate":7.5, "size":3}, {"rate":8, "size":4, "name":"b", "no":9}, {"no":7, "name":"c"}]""");
        table.Init();

        // The key 7 occurs in rows 0 and 2: the key index keeps the last one, while
        // ContainsIntData finds the first. An unknown key gives -1.
        Assert.Equal((3, 2, -1, 0), (table.GetDataCount(), table.GetKeyIndex(7), table.GetKeyIndex(8), table.ContainsIntData("no", 7)));
        Assert.Equal(("c", "b", 8f, 4),
            (table.GetStringFromId(7, "name"), table.GetStringFromId(9, "name"), table.GetFloatFromId(9, "rate"), table.GetIntFromId(9, "size")));
        Assert.Equal((0, null), (table.GetIntFromIndex(-1, "size"), table.GetStringFromIndex(3, "name")));
        Assert.Equal((0, 0f, null), (table.GetIntFromId(8, "size"), table.GetFloatFromId(9, "none"), table.GetStringFromId(9, "none")));

        // Broken JSON and an empty key name each log an error and leave the three rows already
        // read in place.
        table.EncodeJsonText("no", "[{]");
        table.EncodeJsonText("", "[]");
        Assert.Equal((3, 2), (table.GetDataCount(), run.Errors.Count(line => line.Contains("読み込めません"))));
    }

    [Theory]
    [InlineData(LanguageType.NONE, "二つ", 24.5f)]
    [InlineData(LanguageType.JPN, "二つ", 12f)]
    [InlineData(LanguageType.CHINA2, "兩個", 24.5f)]
    public void Texts_come_in_the_players_language(LanguageType language, string text, float size)
    {
        using var run = new RulesRun();
        // Both ranges include 20 and the first entry wins, so the text comes from "near". The id
        // 31 lies outside both and gives an empty text.
        run.Tables.textDataEntryArray =
        [
            new() { textTableName = "near", andOverId = 1, andUnderId = 20 },
            new() { textTableName = "far", andOverId = 20, andUnderId = 30 },
        ];
        // Sizes are stored in hundredths, so 2450 means 24.5. Only Japanese takes mSize_JPN; NONE
        // takes the Japanese text but the other size.
        run.Table("near", "id mText_JPN mText_TW mSize_JPN mSize_ENG", "20 二つ 兩個 1200 2450");
        run.Table("far", "id mText_JPN", "20 三つ");
        QorOptionSettings.Instance.LanguageType[0] = language;

        Assert.Equal(text, run.Tables.GetText(20));
        Assert.True(run.Tables.GetTextAndSize(20, out var found, out var realSize));
        Assert.Equal((text, size), (found, realSize));
        Assert.Equal(("", ""), (run.Tables.GetText(-1), run.Tables.GetText(31)));
        Assert.False(run.Tables.GetTextAndSize(31, out _, out _));
    }

    [Fact]
    public void Tuning_values_are_read_from_texts()
    {
        using var run = new RulesRun();
        run.Text(5, "1,,x,4");
        run.Text(6, "-12");
        // An empty or unreadable part becomes 0 and keeps its place, so later values don't shift.
        // A missing text gives null, not an empty array.
        Assert.Equal([1, 0, 0, 4], run.Tables.GetIntArrayFromTextStartupData(5, ',')!);
        Assert.Null(run.Tables.GetIntArrayFromTextStartupData(7, ','));
        Assert.Equal((-12, 0), (run.Tables.GetIntFromTextStartupData(6), run.Tables.GetIntFromTextStartupData(5)));
    }

    [Fact]
    public void A_members_party_effects_grow_with_its_copies()
    {
        using var run = new RulesRun();
        // Three copies make a plus of 2, so the rates are 110 + 2 * 5 = 120 and 90 - 2 * 5 = 80,
        // given as 1.2 and 0.8. The row of job 31 is left out.
        run.Table("mst_deck_effect_datas", "id job_id effect_type effect_rate job_plus_add_effect_rate effect_text_id title_text_id",
            "1 30 4 110 5 1 2", "2 31 4 120 5 1 2", "3 30 1 90 -5 1 2");
        run.Own(30, count: 3);

        var effects = run.Tables.GetDeckEffectData(2, 30, "Bell", isPlayer: true, isFriend: false);
        Assert.Equal([1.2f, 0.8f], effects.Select(effect => MathF.Round(effect.EffectRate, 4)));
        Assert.All(effects, effect => Assert.Equal((30, 2, 2, "Bell"), (effect.JobId, effect.JobPlus, effect.BoundaryCount, effect.CharacterName)));
    }
}
