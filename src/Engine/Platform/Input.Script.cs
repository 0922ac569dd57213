namespace Vantoria.Engine;

// Input from tests. Once there is some, the run no longer looks at the system's own devices.
public static partial class Input
{
    static readonly Queue<Move> script = [];
    static bool isScripted;

    /// <summary>For tests, as the next ones; in effect in the next frame. Fingers other than the first are for devices with touch.</summary>
    public static void Press(Vector2 at, int finger = 0) => Add(new Move(MoveKind.Press, finger, at));

    public static void MoveTo(Vector2 at, int finger = 0) => Add(new Move(MoveKind.Move, finger, at));

    public static void Release(int finger = 0) => Add(new Move(MoveKind.Release, finger));

    /// <summary>Presses a key in the next frame and releases it in the one after.</summary>
    public static void Type(Key key) => Add(new Move(MoveKind.Key, (int)key));

    /// <summary>A controller's button, held while the value is not 0, or its axis; connects the controller.</summary>
    public static void Control(string name, float value) => Add(new Move(MoveKind.Control, 0, new Vector2(value), name));

    /// <summary>A person goes on where the script has ended.</summary>
    internal static void EndScript() => isScripted = false;

    /// <summary>Characters for the text field that has the keyboard.</summary>
    internal static void TypeText(string text) => Add(new Move(MoveKind.Text, 0, Text: text));

    public static void Scroll(float steps) => Add(new Move(MoveKind.Wheel, 0, new Vector2(steps)));

    static void Add(Move move)
    {
        isScripted = true;
        script.Enqueue(move);
    }

    static void ReadScript()
    {
        KeepFingers();
        for (var i = 0; i < keys.Length; i++)
            TakeKey(i, isHeld: false, repeats: false);
        KeepControls();

        var changed = 0;
        while (script.TryPeek(out var move))
        {
            // A finger or key that goes down and up again needs a frame for each.
            var bit = move.Kind switch
            {
                MoveKind.Press or MoveKind.Release => 1 << move.Place,
                MoveKind.Key => 1 << Fingers,
                _ => 0,
            };
            if ((changed & bit) != 0)
                break;
            changed |= bit;
            script.Dequeue();
            Apply(move);
        }
        buttons[0] = fingers[0];
        Pointer = fingers[0].Position;
    }

    static void Apply(in Move move)
    {
        switch (move.Kind)
        {
            case MoveKind.Press:
                fingers[move.Place].Take(true, move.At);
                break;
            case MoveKind.Move:
                ref var finger = ref fingers[move.Place];
                finger.Moved += move.At - finger.Position;
                finger.Position = move.At;
                break;
            case MoveKind.Release:
                fingers[move.Place].Take(false);
                break;
            case MoveKind.Key:
                TakeKey(move.Place, isHeld: true, repeats: false);
                break;
            case MoveKind.Text:
                if (TypedText == "" && TypedKeys.TrueForAll(Edits))
                    KeysBeforeText = TypedKeys.Count;
                TypedText += move.Text;
                break;
            case MoveKind.Wheel:
                Wheel += move.At.X;
                break;
            case MoveKind.Control:
                Controllers = 1;
                if (move.Text == "Horizontal")
                    stick.X = move.At.X;
                else if (move.Text == "Vertical")
                    stick.Y = move.At.X;
                else if (Array.IndexOf(controlNames, move.Text) is >= 0 and var place)
                    controls[place].Take(move.At.X != 0);
                break;
        }
    }

    enum MoveKind
    {
        Press,
        Move,
        Release,
        Key,
        Text,
        Wheel,
        Control,
    }

    readonly record struct Move(MoveKind Kind, int Place, Vector2 At = default, string Text = "");
}
