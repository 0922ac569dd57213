/*
 * Fills the input state from Raylib. ReadWindow settles the pointer first, because the buttons
 * take their place from it, then reads the wheel, keys and controller. Keys and controls are found
 * by their index in parallel tables, and the scripted input writes to the same state.
 */
using System.Text;
using Raylib_cs;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine;

// Input from the window's mouse, keyboard and controllers.
public static partial class Input
{
    // Sticks seldom come to rest exactly in their middle.
    const float DeadZone = 0.2f;

    static readonly string[] controlNames = ["CIRCLE", "X", "SQUARE", "TRIANGLE", "START", "SELECT", "L", "R"];
    /// <summary>
    /// Runs parallel to controlNames: the same index must mean the same control in both.
    /// </summary>
    static readonly GamepadButton[] controlButtons =
    [
        GamepadButton.RightFaceRight, GamepadButton.RightFaceDown, GamepadButton.RightFaceLeft, GamepadButton.RightFaceUp,
        GamepadButton.MiddleRight, GamepadButton.MiddleLeft, GamepadButton.LeftTrigger1, GamepadButton.RightTrigger1,
    ];

    /// <summary>
    /// Static fields are set in textual order, so this must stay below controlNames.
    /// </summary>
    static readonly Hold[] controls = new Hold[controlNames.Length];
    /// <summary>
    /// The index is used as the number of the Key, so Key's values must run from 0 without gaps.
    /// </summary>
    static readonly KeyboardKey[] systemKeys = [.. Enum.GetValues<Key>().Select(SystemKey)];
    static readonly StringBuilder text = new();

    /// <summary>The keys of this frame up to the first that can write something.</summary>
    static readonly List<Key> first = [];
    static Vector2 stick;

    static void ReadWindow()
    {
        Pointer = Window.ToScreen(Raylib.GetMousePosition());
        // A press counts where it was, though a quick drag may have left that place by now.
        if (Window.ClickedAt is { } place && !buttons[0].IsHeld)
            Pointer = place;
        // A release likewise counts where it happened, not where the mouse has gone since.
        if (buttons[0].IsHeld && !Raylib.IsMouseButtonDown(MouseButton.Left) && !Window.HasClick && Window.ReleasedAt is { } end)
            (Pointer, KnowsRelease) = (end, true);
        // A pending click counts as held for the left button alone, even when Raylib already
        // reports it up.
        for (var i = 0; i < Buttons; i++)
            buttons[i].Take(Raylib.IsMouseButtonDown((MouseButton)i) || i == 0 && Window.HasClick, Pointer);
        fingers[0] = buttons[0];
        Wheel = Raylib.GetMouseWheelMove();
        ReadKeys();
        ReadController();
    }

    static void ReadKeys()
    {
        // A key tapped between two frames is down in neither, but it is in this queue.
        ulong tapped = 0, tappedMore = 0;
        var writes = false;
        first.Clear();
        for (int code; (code = Raylib.GetKeyPressed()) != 0;)
        {
            // A key missing from the table gives -1; it sets no bit below and counts as one that
            // writes.
            var key = (KeyboardKey)code == KeyboardKey.KpEnter ? (int)Key.Enter : Array.IndexOf(systemKeys, (KeyboardKey)code);
            writes |= !Edits((Key)Math.Max(key, 0));
            if (!writes)
                first.Add((Key)key);
            // Two masks hold keys 1 to 127: key 70 becomes bit 6 of the second.
            if (key is > 0 and < 64)
                tapped |= 1ul << key;
            else if (key >= 64)
                tappedMore |= 1ul << key - 64;
        }
        for (var key = 1; key < keys.Length; key++)
        {
            var isTapped = ((key < 64 ? tapped >> key : tappedMore >> key - 64) & 1) != 0;
            TakeKey(key, Raylib.IsKeyDown(systemKeys[key]) || isTapped, Raylib.IsKeyPressedRepeat(systemKeys[key]));
        }
        text.Clear();
        for (int character; (character = Raylib.GetCharPressed()) != 0;)
            text.Append(new Rune(character));
        if (text.Length == 0)
            return;
        TypedText = text.ToString();
        // Moves the editing keys pressed before the text to the front, in their order. After
        // Backspace, Left and a letter, both move and KeysBeforeText grows by 2. The search starts
        // behind those already moved, so none is taken twice.
        foreach (var key in first)
        {
            if (TypedKeys.IndexOf(key, KeysBeforeText) is >= 0 and var place)
            {
                TypedKeys.RemoveAt(place);
                TypedKeys.Insert(KeysBeforeText++, key);
            }
        }
    }

    static bool Edits(Key key) => key is Key.Backspace or Key.Delete or Key.Left or Key.Right or Key.Up or Key.Down or Key.Home or Key.End;

    static void ReadController()
    {
        Controllers = 0;
        var first = -1;
        // Counting down leaves the lowest connected number in first: with 1 and 3 connected, it is
        // 1.
        for (var i = 3; i >= 0; i--)
        {
            if (!Raylib.IsGamepadAvailable(i))
                continue;
            Controllers++;
            first = i;
        }
        // Without a controller each control is taken as up, so none stays held after unplugging.
        for (var i = 0; i < controls.Length; i++)
            controls[i].Take(first >= 0 && Raylib.IsGamepadButtonDown(first, controlButtons[i]));
        stick = first < 0 ? default : new Vector2(
            Lean(first, GamepadAxis.LeftX, GamepadButton.LeftFaceLeft, GamepadButton.LeftFaceRight),
            // The library's sticks count downwards.
            -Lean(first, GamepadAxis.LeftY, GamepadButton.LeftFaceUp, GamepadButton.LeftFaceDown));
    }

    // The stick, or the cross beside it.
    static float Lean(int controller, GamepadAxis axis, GamepadButton less, GamepadButton more)
    {
        // A stick at 0.15 is within the dead zone, so the cross decides; if both its sides are
        // down, less wins.
        var lean = Raylib.GetGamepadAxisMovement(controller, axis);
        if (MathF.Abs(lean) > DeadZone)
            return lean;
        return Raylib.IsGamepadButtonDown(controller, less) ? -1 : Raylib.IsGamepadButtonDown(controller, more) ? 1 : 0;
    }

    static Hold Find(string control) => Array.IndexOf(controlNames, control) is >= 0 and var place ? controls[place] : default;

    /// <summary>
    /// The ranges need consecutive values in both enums. Other keys need the same name in Raylib,
    /// or Parse throws while the class initialises.
    /// </summary>
    static KeyboardKey SystemKey(Key key) => key switch
    {
        Key.None => KeyboardKey.Null,
        >= Key.A and <= Key.Z => KeyboardKey.A + (key - Key.A),
        >= Key.Digit0 and <= Key.Digit9 => KeyboardKey.Zero + (key - Key.Digit0),
        >= Key.F1 and <= Key.F12 => KeyboardKey.F1 + (key - Key.F1),
        _ => Enum.Parse<KeyboardKey>(key.ToString()),
    };
}
