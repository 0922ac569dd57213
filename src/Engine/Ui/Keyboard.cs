namespace Vantoria.Engine.Ui;

/// <summary>What the player types into the text field that has the keyboard.</summary>
static class Keyboard
{
    /// <summary>Hands over this frame's characters and keys; the field may close with any of them.</summary>
    internal static void Read(TextInput field)
    {
        // Characters first: the Enter that ends a line comes behind them.
        if (Input.TypedText != "")
            field.Put(Input.TypedText);
        // The right Alt key, which writes letters on many keyboards, reports a Control key as well.
        var control = (Input.IsHeld(Key.LeftControl) || Input.IsHeld(Key.RightControl)) && !Input.IsHeld(Key.RightAlt);
        var shift = Input.IsHeld(Key.LeftShift) || Input.IsHeld(Key.RightShift);
        foreach (var key in Input.TypedKeys)
        {
            if (field.Selected)
                field.Press(key, control, shift);
        }
    }
}
