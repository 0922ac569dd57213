using Raylib_cs;

namespace Vantoria.Engine.Ui;

/// <summary>What the player types into the text field that has the keyboard.</summary>
static class Keyboard
{
    static readonly (KeyboardKey Code, Key Key)[] editing =
    [
        (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down),
        (KeyboardKey.Home, Key.Home), (KeyboardKey.End, Key.End),
        (KeyboardKey.Backspace, Key.Backspace), (KeyboardKey.Delete, Key.Delete),
        (KeyboardKey.A, Key.A), (KeyboardKey.C, Key.C), (KeyboardKey.V, Key.V), (KeyboardKey.X, Key.X),
        (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Escape, Key.Escape),
    ];

    /// <summary>Typed by a test, for the next frame.</summary>
    static readonly Queue<(string Text, Key Key)> waiting = [];

    internal static void Type(string text) => waiting.Enqueue((text, Key.None));

    internal static void Type(Key key) => waiting.Enqueue(("", key));

    internal static void Forget() => waiting.Clear();

    /// <summary>Hands over this frame's characters and keys; the field may close with any of them.</summary>
    internal static void Read(TextInput field)
    {
        while (field.Selected && waiting.TryDequeue(out var typed))
        {
            if (typed.Key == Key.None)
                field.Put(typed.Text);
            else
                field.Press(typed.Key, control: false, shift: false);
        }
        if (!Host.Options.Window)
            return;

        // Characters first: the Enter that ends a line comes behind them.
        for (var code = Raylib.GetCharPressed(); code != 0 && field.Selected; code = Raylib.GetCharPressed())
            field.Put(char.ConvertFromUtf32(code));
        // The right Alt key, which writes letters on many keyboards, reports a Control key as well.
        var control = (Held(KeyboardKey.LeftControl) || Held(KeyboardKey.RightControl)) && !Held(KeyboardKey.RightAlt);
        var shift = Held(KeyboardKey.LeftShift) || Held(KeyboardKey.RightShift);
        foreach (var (code, key) in editing)
        {
            if (field.Selected && (Raylib.IsKeyPressed(code) || Raylib.IsKeyPressedRepeat(code)))
                field.Press(key, control, shift);
        }
    }

    static bool Held(KeyboardKey key) => Raylib.IsKeyDown(key);
}
