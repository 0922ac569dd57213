namespace Vantoria.Engine.Ui.Writing;

/// <summary>Typed text and keys for the focused text field.</summary>
/// <remarks>
/// While an input method composes a word, some systems also report its keys. They must be ignored: the Enter that accepts the word would close the
/// field, and Backspace would delete letters before it.
/// </remarks>
static class Keyboard
{
    /// <summary>Seconds in which a word follows the Enter that takes it over.</summary>
    const float WordDelay = 0.2f;

    /// <summary>The method holds at most as many letters: keys that should have written something and have not.</summary>
    static int heldBack;

    /// <summary>Time at which an Enter for which the system has composed no word is given to the text field after all.</summary>
    static float? enterAt;

    static TextInput? reader;

    /// <summary>Whether this frame's keys change a text. A space alone doesn't count: it also confirms.</summary>
    internal static bool Writes()
    {
        if (!string.IsNullOrWhiteSpace(Input.TypedText))
            return true;
        foreach (var key in Input.TypedKeys)
            if (key is >= Key.A and <= Key.Digit9 or Key.Backspace or Key.Delete)
                return true;
        return false;
    }

    /// <summary>Hands over this frame's characters and keys; the field may close with any of them.</summary>
    internal static void Read(TextInput field)
    {
        if (reader != field)
            (reader, heldBack, enterAt) = (field, 0, null);
        var composes = heldBack > 0;
        var writes = Input.TypedText != "";
        // The right Alt key, which writes letters on many keyboards, reports a Control key as well.
        var control = (Input.IsHeld(Key.LeftControl) || Input.IsHeld(Key.RightControl)) && !Input.IsHeld(Key.RightAlt);
        var shift = Input.IsHeld(Key.LeftShift) || Input.IsHeld(Key.RightShift);
        for (var i = 0; i < Input.KeysBeforeText && !composes; i++)
            field.Press(Input.TypedKeys[i], control, shift);
        // Characters before all other keys: the Enter that ends a line comes behind them.
        if (writes)
        {
            field.Put(Input.TypedText);
            (heldBack, enterAt) = (0, null);
        }
        for (var i = Input.KeysBeforeText; i < Input.TypedKeys.Count; i++)
        {
            var key = Input.TypedKeys[i];
            if (!writes && !control && !Input.IsHeld(Key.LeftAlt) && key is >= Key.A and <= Key.Digit9 or Key.Space)
                heldBack++;
            else if (field.Selected && (!composes || control))
                field.Press(key, control, shift);
            else if (!writes)
                Compose(key);
        }
        if (Time.RealNow < enterAt || enterAt == null)
            return;
        (heldBack, enterAt) = (0, null);
        if (field.Selected)
            field.Press(Key.Enter, control, shift);
    }

    static void Compose(Key key)
    {
        if (key == Key.Enter)
            enterAt = Time.RealNow + WordDelay;
        else if (key == Key.Escape)
            heldBack = 0;
        else if (key is Key.Backspace or Key.Delete)
            heldBack--;
    }
}
