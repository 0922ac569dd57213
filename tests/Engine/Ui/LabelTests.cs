/*
 * Checks how a label breaks, cuts and shrinks its text. Each test gets a label from Make, sets its
 * properties and reads Processed and RelativeSize at once, with no frame run in between, so the
 * results must be up to date whenever they are read. LineWidth is in the units of the label's
 * parent, while RelativeSize is in multiples of the node's scale, which is the letter size.
 */
using Vantoria.Engine.Ui;

namespace Vantoria.Engine.Tests.Ui;

public class LabelTests
{
    /// <summary>
    /// With letters of 24 a width of 120 holds 120 / 24 = 5, so nine letters break after the fifth,
    /// and MaxLines 1 drops the other four. A line is 28 / 24 of the letter size high.
    /// </summary>
    [Theory]
    [InlineData("つづける", 0, 0, "つづける", 4)]
    [InlineData("おしらせがあります", 120, 0, "おしらせが|あります", 5)]
    [InlineData("おしらせがあります", 120, 1, "おしらせが", 5)]
    public void The_printed_size_is_right_at_once(string text, int lineWidth, int maxLines, string lines, float width)
    {
        using var run = new HeadlessRun();
        var label = Make(run, 24);
        Assert.Equal(default, label.RelativeSize);

        (label.Text, label.LineWidth, label.MaxLines) = (text, lineWidth, maxLines);

        Assert.Equal(lines.Replace('|', '\n'), label.Processed);
        Assert.Equal(width, label.RelativeSize.X, 0.001f);
        Assert.Equal((lines.Count(c => c == '|') + 1) * 28 / 24f, label.RelativeSize.Y, 0.001f);
    }

    [Fact]
    public void The_line_width_does_not_grow_with_the_letters()
    {
        using var run = new HeadlessRun();
        var label = Make(run, 20);
        (label.Text, label.LineWidth) = ("いちにさんし", 120);
        Assert.Equal("いちにさんし", label.Processed);

        // Six letters of 20 fill the 120 exactly. At 40 only three fit, so a change of the node's
        // scale alone must break the text anew.
        label.Transform.LocalScale = new(40, 40, 1);

        Assert.Equal("いちに\nさんし", label.Processed);
    }

    /// <summary>
    /// In the third case 26 letters would need four lines at 24. Two lines of 13 would need letters
    /// of 200 / 13 = 15.4, but three lines of 16 are as high as two of 24, so three are expected.
    /// </summary>
    [Theory]
    [InlineData("ながいなまえのまじゅつし", 1, 1)]
    [InlineData("ながいなまえのまじゅつしがあらわ", 2, 2)]
    // Where its lines are smaller, there is room for one more.
    [InlineData("ながいなまえのまじゅつしがあらわれて、まちのひろばへ", 2, 3)]
    [InlineData("みじかい", 1, 1)]
    public void A_text_shrinks_to_fit(string text, int maxLines, int lines)
    {
        using var run = new HeadlessRun();
        var label = Make(run, 24);
        (label.LineWidth, label.MaxLines, label.ShrinkToFit) = (200, maxLines, true);

        label.Text = text;

        Assert.Equal(text, label.Processed.Replace("\n", ""));
        Assert.Equal(lines, label.Processed.Split('\n').Length);
        // The size stays relative to the scale of 24, so shrinking shows as a smaller X. The lower
        // bound catches letters made smaller than needed; four letters must keep their full 96.
        Assert.InRange(label.RelativeSize.X * 24, Math.Min(text.Length * 24, 160), 200.01f);
    }

    /// <summary>
    /// Two lines are allowed here despite MaxLines 1, but the number has no place to break and
    /// stays whole.
    /// </summary>
    [Theory]
    [InlineData("Marl's Bowl That Never Empties", "Marl's Bowl That\nNever Empties")]
    [InlineData("Marl's Bread Bowl", "Marl's Bread Bowl")]
    [InlineData("2,000,000,000,000,000,000,000", "2,000,000,000,000,000,000,000")]
    public void A_name_that_would_be_tiny_in_its_line_takes_two(string name, string lines)
    {
        using var run = new HeadlessRun();
        var label = Make(run, 26);
        (label.LineWidth, label.MaxLines, label.ShrinkToFit) = (194, 1, true);

        label.Text = name;

        Assert.Equal(lines, label.Processed);
        Assert.InRange(label.RelativeSize.X * 26, 0, 194.01f);
        // Two lines of full size would be 2 * 28 / 24 = 2.33 high, so 1.7 also demands smaller
        // letters.
        Assert.InRange(label.RelativeSize.Y, 0, 1.7f);
    }

    [Fact]
    public void More_line_feeds_than_lines_share_the_height()
    {
        using var run = new HeadlessRun();
        var label = Make(run, 24);
        (label.LineWidth, label.MaxLines, label.ShrinkToFit) = (200, 4, true);
        label.Text = "いち\nに\nさん\nし";
        var four = label.RelativeSize.Y;

        label.Text += "\nご";

        Assert.Equal("いち\nに\nさん\nし\nご", label.Processed);
        Assert.Equal(four, label.RelativeSize.Y, 0.1f);
    }

    [Fact]
    public void A_text_shrinks_a_little_more_to_keep_its_words_whole()
    {
        using var run = new HeadlessRun();
        var label = Make(run, 22);
        (label.LineWidth, label.MaxLines, label.ShrinkToFit) = (476, 3, true);

        label.Text = "敵から敵へうつっていく歌。敵の攻撃が弱まることがある。外套とマフラーとマフの歌。本人たちの胸にしみ、くり返すほどよく効く。";

        Assert.Equal("敵から敵へうつっていく歌。敵の攻撃が\n弱まることがある。外套とマフラーとマフの歌。\n本人たちの胸にしみ、くり返すほどよく効く。", label.Processed);
    }

    [Fact]
    public void A_template_keeps_what_was_set()
    {
        using var run = new HeadlessRun();
        var template = Author.Template("P_Title", o =>
        {
            o.With<UiRoot>(r => r.ManualHeight = 920);
            o.Child("Text").Scaled(30, 30).With<Label>(l => (l.Text, l.LineWidth, l.Pivot, l.Alpha) = ("ようこそ", 60, Pivot.Left, 0.5f));
        });

        var copy = Objects.Instantiate(template);
        var label = copy.GetBelow<Label>()!;

        Assert.Equal(2 / 920f, copy.Transform.LocalScale.X);
        Assert.Equal(("よう\nこそ", 0.5f, new Vector2(0, 0.5f)), (label.Processed, label.Alpha, label.PivotOffset));
    }

    static Label Make(HeadlessRun run, float size) => run.Make<Label>(l => l.Object.Scaled(size, size));
}
