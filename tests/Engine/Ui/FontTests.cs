/*
 * Checks how texts are measured, broken into lines and cut. Widths are in units of one full-width
 * sign, and a bar in the expected texts stands for a line break. Wrap fills lines by the rules of
 * each writing system, while WrapPhrases also tries to keep words and phrases together.
 * Font.Script is static and steers both the breaking and the letters at hand, so tests that change
 * it have to put it back.
 */
using Vantoria.Engine.Ui;

namespace Vantoria.Engine.Tests.Ui;

public class FontTests
{
    static readonly Font font = new();

    /// <summary>
    /// Colour codes and marks take no room, but other words in brackets do. A line is 28/24 high,
    /// so two lines make 2.333, and a line end at the close of a text opens a further line. An
    /// empty text has no line at all.
    /// </summary>
    [Theory]
    [InlineData("", 0, 0)]
    [InlineData("通信中、", 4, 1)]
    [InlineData("강화　完成", 4.84f, 1)]
    [InlineData("阳光森林的守护者\n星塵魔女", 8, 2)]
    [InlineData("[FF6666]攻撃[-]力", 3, 1)]
    [InlineData("[-][ABC]", 2.91f, 1)]            // no code but a bracketed word
    [InlineData("葛\uFE00飾\r\n", 2, 2)]           // marks and line ends of files print nothing
    [InlineData("\U000F0000", 1, 1)]              // no face has it: a box
    public void Texts_of_all_languages_have_their_printed_size(string text, float width, int lines)
    {
        var size = font.PrintedSize(text);

        Assert.Equal(width, size.X, 0.01f);
        Assert.Equal(lines * 28f / 24, size.Y, 0.001f);
    }

    /// <summary>
    /// The blank at a break is dropped, while breaks already in the text stay. A word wider than
    /// the line is parted where it is full. Colour codes are kept but not counted: 赤[FF0000]い花 is 3
    /// wide.
    /// </summary>
    [Theory]
    [InlineData("Tap the unit and pull", 7, "Tap the unit|and pull")]
    [InlineData("Incomprehensibilities", 5, "Incompre|hensibilit|ies")]
    [InlineData("引っぱって、はなす", 5, "引っぱっ|て、はなす")]            // no comma at the beginning
    [InlineData("あいうえ「かき」く", 5, "あいうえ|「かき」く")]            // no opening bracket at the end
    [InlineData("あいうえっきゃく", 4, "あいう|えっきゃ|く")]
    [InlineData("レベル100のUnit", 6, "レベル100の|Unit")]
    [InlineData("赤[FF0000]い花が[-]さく", 3, "赤[FF0000]い花|が[-]さく")]
    [InlineData("one\ntwo three", 2.9f, "one|two|three")]
    [InlineData("종을 울리러 가요", 4, "종을|울리러|가요")]            // Korean has blanks between its words
    [InlineData("他说“敲钟”吧", 3, "他说|“敲钟”|吧")]
    [InlineData("a [00FF00] b", 1, "a [00FF00]|b")]
    [InlineData("攻撃が3ターン", 4, "攻撃が|3ターン")]
    [InlineData("Chip ×2, ticket ×4", 8, "Chip ×2,|ticket ×4")]
    [InlineData("ticket ×4", 4, "ticket|×4")]
    public void Lines_break_where_a_reader_expects_it(string text, float width, string lines)
    {
        Assert.Equal(lines.Replace('|', '\n'), font.Wrap(text, width));
    }

    /// <summary>
    /// With 0 for the number of lines, phrases are kept whole as long as this costs no further
    /// line. 島の鐘を鳴らしに行く is 10 wide: at width 6 it parts into 4 and 6, but at width 5 the second
    /// phrase would not fit, so the line is filled instead.
    /// </summary>
    [Theory]
    [InlineData("強く飛びます。輪の端ではなす", 11, "強く飛びます。|輪の端ではなす")]
    [InlineData("強く飛びます。輪の端ではなしてみましょう", 11, "強く飛びます。輪の|端ではなしてみましょう")]         // the sentence would cost a third line
    [InlineData("島の鐘を鳴らしに行く", 6, "島の鐘を|鳴らしに行く")]
    [InlineData("この戦いではアイテムがありません", 12, "この戦いではアイテムが|ありません")]
    [InlineData("敵の力が上がるので気をつけて", 9, "敵の力が上がるので|気をつけて")]
    [InlineData("ソレルが、はじめて教えます", 8, "ソレルが、|はじめて教えます")]     // no particle behind a comma
    [InlineData("紙の冠のかりかり焼き", 7, "紙の冠の|かりかり焼き")]
    [InlineData("紙の冠のかりかり焼き", 7.6f, "紙の冠の|かりかり焼き")]
    [InlineData("硝子玉のシロップ漬け", 8.5f, "硝子玉の|シロップ漬け")]        // a short line rather than a parted word
    [InlineData("まだ遊びたいときは「もう一度」。すぐに同じステージへ行けます。", 13, "まだ遊びたいときは|「もう一度」。すぐに同じ|ステージへ行けます。")]
    [InlineData("みんなへのお礼です", 6, "みんなへの|お礼です")]
    [InlineData("島のみんなといちご狩り", 10, "島のみんなといちご|狩り")]
    [InlineData("島の鐘を鳴らしに行く", 5, "島の鐘を鳴|らしに行く")]       // the phrase would cost a third line
    [InlineData("更换语言会重新开始游戏。韩语和中文还有一部分是英文。", 20, "更换语言会重新开始游戏。|韩语和中文还有一部分是英文。")]
    [InlineData("The other records of this device stay.", 18, "The other records of this|device stay.")]         // "stay." would stand alone
    [InlineData("The other records of this device\nstay.", 18, "The other records of this device|stay.")]
    public void Labels_keep_words_together(string text, float width, string lines)
    {
        Assert.Equal(lines.Replace('|', '\n'), font.WrapPhrases(text, width, 0, colorCodes: true));
    }

    /// <summary>
    /// The same text needs two lines at width 5. A limit of 4 leaves room for a third, which is
    /// spent on whole words; a limit of 2 does not.
    /// </summary>
    [Theory]
    [InlineData(4, "島の鐘を|鳴らしに|行く")]
    [InlineData(2, "島の鐘を鳴|らしに行く")]
    public void A_label_with_room_gives_a_line_for_whole_words(int maxLines, string lines)
    {
        Assert.Equal(lines.Replace('|', '\n'), font.WrapPhrases("島の鐘を鳴らしに行く", 5, maxLines, colorCodes: true));
    }

    [Fact]
    public void A_word_without_characters_is_kept_whole_by_a_further_line()
    {
        // The text is 43 wide and would fit into three lines of 17.4. The limit allows a fourth,
        // and it is used although none of the lines is then full.
        const string text = "ある朝、鐘はひとつも鳴りませんでした。しじまがすわりこみ、音をみんなのみこんだのです。";
        Assert.Equal("ある朝、鐘はひとつも\n鳴りませんでした。\nしじまがすわりこみ、\n音をみんなのみこんだのです。", font.WrapPhrases(text, 17.4f, 4, colorCodes: true));
    }

    [Fact]
    public void The_further_line_may_end_early_to_keep_a_word_whole()
    {
        // The third line ends at 7 of 13. タップ would still fit there, but しましょう would be torn from
        // it.
        const string text = "ひと打ちで、たくさんの品が一度に仕上がります。打ちたいものをタップしましょう。";
        Assert.Equal("ひと打ちで、たくさんの品が\n一度に仕上がります。\n打ちたいものを\nタップしましょう。", font.WrapPhrases(text, 13, 4, colorCodes: true));
    }

    [Theory]
    [InlineData(FontScript.SimplifiedChinese, "借伙伴给你的人可以成为你的好友。", 14, "借伙伴给你的人可以成为|你的好友。")]
    [InlineData(FontScript.SimplifiedChinese, "岛上有许多金币", 6, "岛上有许多|金币")]
    [InlineData(FontScript.SimplifiedChinese, "现在就想去看看他们吗", 9, "现在就想去看看|他们吗")]
    [InlineData(FontScript.TraditionalChinese, "島上有許多金幣", 6, "島上有許多|金幣")]
    public void Chinese_words_and_particles_stay_whole(FontScript script, string text, float width, string lines)
    {
        var before = Font.Script;
        try
        {
            // The script must be set before the text is wrapped, and it is put back even if the
            // check fails, or later tests would break lines by the wrong rules.
            Font.Script = script;
            Assert.Equal(lines.Replace('|', '\n'), font.WrapPhrases(text, width, 0, colorCodes: true));
        }
        finally
        {
            Font.Script = before;
        }
    }

    [Theory]
    [InlineData(FontScript.SimplifiedChinese, "王鑫璐婕")]
    [InlineData(FontScript.TraditionalChinese, "陳婕瀞ㄎ")]
    [InlineData(FontScript.Korean, "뷁똠")]
    [InlineData(FontScript.Japanese, "髙﨑鑫뷁")]
    public void Names_can_be_read_in_every_language(FontScript script, string name)
    {
        var before = Font.Script;
        try
        {
            Font.Script = script;
            // Goes through the name by char, so a sign made of two surrogates would be looked up
            // in halves. The names used here have none.
            Assert.All(name, letter => Assert.True(font.Has(letter)));
        }
        finally
        {
            Font.Script = before;
        }
    }

    [Fact]
    public void A_script_chosen_before_a_run_lasts_until_its_end()
    {
        // Needs no finally, because the end of the run itself sets the script back to Japanese.
        Font.Script = FontScript.SimplifiedChinese;
        using (new HeadlessRun())
            Assert.Equal(FontScript.SimplifiedChinese, Font.Script);
        Assert.Equal(FontScript.Japanese, Font.Script);
    }

    [Fact]
    public void Lines_beyond_the_last_are_cut()
    {
        Assert.Equal("あい\nうえ", font.Wrap("あいうえおか", 2, maxLines: 2));
        // A width of 0 sets no limit, so the break in the text is the only one, and the limit of
        // one line drops what follows it.
        Assert.Equal("one", font.Wrap("one\ntwo", 0, maxLines: 1));
        // The signs fill the width of 2 exactly; the codes around them must not force a break.
        Assert.Equal("[FF0000]攻撃[-]", font.Wrap("[FF0000]攻撃[-]", 2, colorCodes: true));
        Assert.Equal("攻撃[x]", Font.StripCodes("[FF0000]攻撃[-][x]"));
    }
}
