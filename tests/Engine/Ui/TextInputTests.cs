/*
 * Checks text editing on two levels. The first two tests call a bare TextEditor directly; the
 * others put TextInput fields on a TouchScreen, feed keys through Input or Taps, and run frames
 * before they look at texts, callbacks and UiInput.Typing. Which field gets the keys depends on
 * what is selected and what lies in front, and Input is shared state, so some tests also ask
 * whether a key can still be seen once a field has used it.
 */
namespace Vantoria.Engine.Tests.Ui;

public class TextInputTests
{
    // ← an arrow, ‹ with the selection; ⌫ backspace; ⟵ ⟶ take out a word; [ to the beginning, { with the selection.
    [Theory]
    [InlineData("ルカ", "←リ", "ルリカ")]
    [InlineData("Luca", "[Sir ", "Sir Luca")]
    [InlineData("abc", "←‹‹x", "xc")]
    [InlineData("abc", "←‹←x", "axbc")]                         // an arrow leaves the selection at its side
    [InlineData("abc", "{⌫", "")]
    [InlineData("葛󠄀飾", "←⌫", "飾")]                            // a character with its mark is one
    [InlineData("a👩‍🚀b", "←←x", "ax👩‍🚀b")]
    [InlineData("red apple pie", "⟵⟵", "red ")]
    [InlineData("ひだまりの剣士カイト", "⟵⟵", "ひだまりの")]        // where there are no spaces the writing parts the words
    [InlineData("one two", "[⟶", "two")]
    [InlineData("12345678", "9", "12345678")]                   // full
    [InlineData("12345678", "‹x", "1234567x")]
    [InlineData("", "abcdefghijk", "abcdefgh")]
    [InlineData("a", "\t\u0001\nb", "ab")]
    [InlineData("", "\uF9E1", "\u674E")]                        // the same character by its usual number
    public void Keys_edit_a_text(string text, string keys, string expected)
    {
        // The limit is eight, or the length of the start text where that is longer: "red apple
        // pie" gets 13 and fits whole, while "12345678" is full from the start and turns the 9
        // away.
        var editor = new TextEditor { MaxChars = Math.Max(8, text.Length) };
        editor.Set(text);
        // A rune keeps a character of two UTF-16 units together for one Put. "abcdefghijk" makes
        // eleven Puts, of which the last three change nothing.
        foreach (var key in keys.EnumerateRunes())
        {
            switch (key.ToString())
            {
                // For "←‹←x" on "abc": the caret goes from 3 to 2, the selection takes in the b,
                // the plain arrow drops it and stays at 1, and the x lands there.
                case "←": editor.Step(ahead: false, word: false, select: false); break;
                case "‹": editor.Step(ahead: false, word: false, select: true); break;
                case "⌫": editor.Erase(ahead: false, word: false); break;
                case "⟵": editor.Erase(ahead: false, word: true); break;
                case "⟶": editor.Erase(ahead: true, word: true); break;
                case "[": editor.MoveTo(0, select: false); break;
                case "{": editor.MoveTo(0, select: true); break;
                case var typed: editor.Put(typed); break;
            }
        }
        Assert.Equal(expected, editor.Text);
    }

    [Fact]
    public void A_full_sheet_takes_further_lines_as_words()
    {
        var editor = new TextEditor { MultiLine = true, MaxLines = 3 };
        editor.Set("a\nb");
        // The c joins the second line, \r\n counts as one break and opens the third, and with
        // three lines reached the next \n becomes a space.
        editor.Put("c\r\nd\ne");
        Assert.Equal("a\nbc\nd e", editor.Text);
    }

    [Fact]
    public void A_field_keeps_the_keys_until_it_is_left()
    {
        using var screen = new TouchScreen();
        var field = screen.Area("name", w: 200, h: 50).With<TextInput>(t => (t.DefaultText, t.MaxChars) = ("なまえ", 12));
        // The label is too narrow for the ten characters typed below, so it has to show their end,
        // where the caret is.
        field.Label = field.Object.Child("text").At(-90, 0).Scaled(24, 24).With<Label>(l => (l.Pivot, l.LineWidth, l.MaxLines) = (Pivot.Left, 96, 1));
        field.Refusal = field.Object.Child("refusal").Off();
        var other = field.EnterButton = screen.Area("other", y: 100);
        var told = new List<string>();
        field.Changed.Add(text => told.Add("now " + text));
        field.Submitted.Add(text => told.Add("done " + text));
        screen.Run.Frames(1);
        Assert.Equal("なまえ", field.Label.Text);

        Taps.Click(screen.Run, field.Object);
        Assert.Equal("", field.Label.Text);
        Taps.Type(screen.Run, "[FF0000]ルカ", enter: false);
        Assert.False(field.Label.ColorCodes);                          // as typed, not in red
        Assert.Equal("00]ルカ", field.Label.Text);                        // moved along with the caret
        var (label, caret) = (field.Label.Transform, field.Transform.Find("Caret")!);
        // The label hangs from its left edge, so its end lies at its x plus its relative size
        // times the scale of 24.
        Assert.Equal(label.LocalPosition.X + field.Label.RelativeSize.X * 24, caret.LocalPosition.X, 0.1f);
        Input.Type(Key.F9);
        screen.Run.Frames(1);
        Assert.True(Input.KeyDown(Key.F9));                             // the device still turns
        Input.Type(Key.Escape);
        screen.Run.Frames(1);
        Assert.False(Input.KeyDown(Key.Escape));                        // no way back out of the screen
        screen.Run.Frames(1);
        // One change is told for the whole text, then Escape submits it; the further frame adds
        // nothing.
        Assert.Equal(["now [FF0000]ルカ", "done [FF0000]ルカ"], told);
        Assert.DoesNotContain("other click", screen.Heard);

        told.Clear();
        // The list was cleared before this, so its later start with "now ア" shows that setting
        // Text from code tells nobody.
        field.Text = "";
        Taps.Click(screen.Run, field.Object);
        Taps.Type(screen.Run, "ア", enter: false);
        Assert.False(field.Refusal.Active);
        Taps.Type(screen.Run, "😀", enter: false);                       // no face has this one
        Assert.True(field.Refusal.Active);
        Input.Type(Key.Enter);
        screen.Run.Frames(2);
        Assert.False(field.Refusal.Active);
        Assert.Contains("other click", screen.Heard);
        Taps.Click(screen.Run, field.Object);
        // Leaving by a click elsewhere submits again with no change in between, hence the second
        // "done ア".
        Taps.Click(screen.Run, other);
        Assert.Equal(["now ア", "done ア", "done ア"], told);
        Assert.Null(UiInput.Typing);
    }

    [Fact]
    public void Whoever_types_means_the_field_that_could_be_touched()
    {
        using var screen = new TouchScreen();
        var code = screen.Area("code", w: 200, h: 50).With<TextInput>(t => (t.Numbers, t.Text) = (true, "12"));
        screen.Run.Frames(1);
        // Nothing was clicked or selected, yet the 3 reaches the field and goes after its 12.
        Input.TypeText("3");
        screen.Run.Frames(1);
        Assert.Equal("123", code.Text);

        // A click elsewhere leaves the field, and Backspace must not leave the screen for that.
        Taps.Click(screen.Run, screen.Area("other", y: 100));
        Assert.Null(UiInput.Typing);
        Input.Type(Key.Backspace);
        screen.Run.Frames(1);
        // The Backspace is used up: it took the 3 from "123" and no longer shows as down.
        Assert.Equal(("12", false), (code.Text, Input.KeyDown(Key.Backspace)));

        // An amount is replaced. The field behind the window gets nothing.
        code.Selected = false;
        // At z -10 it is nearer to the camera at -100 and covers the code field. StartsAnew lets
        // 20 replace the 1 instead of making 120.
        var amount = screen.Area("window", w: 300, h: 80, z: -10).With<TextInput>(t => (t.Numbers, t.StartsAnew, t.Text) = (true, true, "1"));
        screen.Run.Frames(1);
        Input.TypeText("20");
        screen.Run.Frames(1);
        Assert.Equal(("12", "20"), (code.Text, amount.Text));
    }

    [Fact]
    public void Tab_leads_through_the_fields_that_could_be_touched()
    {
        using var screen = new TouchScreen();
        var below = screen.Area("below", w: 200, h: 50, y: -100).With<TextInput>(t => t.Text = "old");
        var above = screen.Area("above", w: 200, h: 50).With<TextInput>();
        screen.Area("behind", w: 200, h: 50, y: 100).With<TextInput>();
        // Covers the third field, so Tab has two to go between.
        screen.Area("window", w: 300, h: 80, y: 100, z: -10);
        above.Selected = true;
        Input.TypeText("a");
        screen.Run.Frames(1);
        Input.Type(Key.Tab);
        screen.Run.Frames(1);
        Input.TypeText("new");
        screen.Run.Frames(1);
        // The result is "new" and not "oldnew": after arriving by Tab, typing replaces the old
        // text.
        Assert.Equal(("a", "new"), (above.Text, below.Text));

        Input.Type(Key.Tab);
        screen.Run.Frames(1);
        Assert.Equal(above, UiInput.Typing);
    }

    [Fact]
    public void A_correction_within_one_slow_frame_takes_the_old_letter_and_not_the_new_one()
    {
        using var screen = new TouchScreen();
        var field = screen.Area("name", w: 200, h: 50).With<TextInput>();
        field.Text = "Robim";
        field.Selected = true;
        // The order of the calls must survive the shared frame: "Robim", "Robi", "Robin". Letters
        // before keys would end at "Robim" again.
        Input.Type(Key.Backspace);
        Input.TypeText("n");
        screen.Run.Frames(1);
        Assert.Equal("Robin", field.Text);
    }

    [Fact]
    public void While_a_word_is_composed_its_keys_leave_the_field_alone()
    {
        using var screen = new TouchScreen();
        var field = screen.Area("name", w: 200, h: 50).With<TextInput>();
        field.Text = "春";
        field.Selected = true;

        // The system tells of the keys, but writes nothing until the word is taken over: with the Enter, or a little later.
        Press(Key.K, Key.A, Key.A, Key.Backspace, Key.Space);
        // Enter and text share a frame here: the Enter closes the word and must not submit the
        // field.
        Input.Type(Key.Enter);
        Input.TypeText("か");
        screen.Run.Frames(1);
        Press(Key.N, Key.A, Key.Enter);
        Input.TypeText("な");
        // In this word the Enter came a frame before its text. A second is time for a wrongly kept
        // Enter to show itself.
        screen.Run.Seconds(1);
        Assert.Equal(("春かな", true), (field.Text, field.Selected));

        // Given up: the next Backspace and Enter are the field's own.
        Press(Key.N, Key.Backspace, Key.Backspace);
        // The first Backspace took back the unwritten N, the second the な.
        Assert.Equal("春か", field.Text);
        Press(Key.N, Key.Enter);
        // No text follows this Enter, so after a while it counts as the field's own and leaves it.
        screen.Run.Seconds(1);
        Assert.False(field.Selected);

        void Press(params Key[] keys)
        {
            foreach (var key in keys)
            {
                Input.Type(key);
                screen.Run.Frames(1);
            }
        }
    }
}
