/*
 * Plays the longer gestures of the seeded hand: typing into a field, flicking a list, and holding
 * one thing while something else happens. Each gesture draws its choices from the shared dice,
 * logs them with Tell, and alternates input with Step, which advances the game and collects its
 * errors. A draw that is added, dropped or moved shifts all later ones, so an old seed then plays
 * another visit.
 */
using Vantoria.Engine.Ui;

namespace Vantoria.Content.Road.Restless;

// What the restless hand does besides short touches: it writes, flicks, holds, and uses two fingers.
internal sealed partial class Round
{
    static readonly string[] writings =
        ["Robin", "ロビン", "  ", "", "12", "0", "-5", "999999999999999999999", "[ff0000]red", "\"';--", "Ω≈ç√∫˜µ≤≥÷ 🐚", "The bells ring well today, and tomorrow, and on each other day"];

    /// <summary>Into the field that was touched last, mostly to its end.</summary>
    void Write()
    {
        // Its own code and those of others are names that friends are found by.
        var codes = (Run.HelperList?.Tables() ?? []).Select(helper => $"{helper.Int("friend_cd")}").Append($"{User.GetFriendCode()}").ToList();
        // One time in three it is a code, otherwise one of the writings. The player's own code is
        // appended, so the list of codes is never empty.
        var text = dice.Range(0, 3) == 0 ? codes[dice.Range(0, codes.Count)] : writings[dice.Range(0, writings.Length)];
        // Of the six values 0 presses another thing, 1 sends Escape, 2 leaves the text as it
        // stands, and 3 to 5 send Enter.
        var end = dice.Range(0, 6);
        Tell($"writes “{text}”{end switch { 0 => " while something else is pressed", 1 => ", then Escape", 2 => "", _ => ", then Enter" }}");
        if (end == 0 && Find() is { } other)
        {
            Tell($"    {other.Name}");
            Input.Press(other.Place);
            Input.TypeText(text);
            Step(dice.Range(1, 4));
            Input.Type(Key.Enter);
            Step();
            Input.Release();
            Step();
            return;
        }
        Input.TypeText(text);
        Step(dice.Range(0, 3));
        if (end > 2)
            Input.Type(Key.Enter);
        else if (end == 1)
            Input.Type(Key.Escape);
        Step(2);
    }

    /// <summary>A list glides on after the finger has left it, and is touched then.</summary>
    void Flick(string name, Vector2 from)
    {
        var way = dice.Range(0, 3) > 0 ? new Vector2(0, dice.Range(-400f, 400f)) : new(dice.Range(-400f, 400f), 0);
        Tell($"flicks {name} by {way}, then touches it");
        Drag(from, way);
        Step(dice.Range(0, 10));
        Touch(from);
    }

    void Hold(string name, Vector2 place)
    {
        var what = dice.Range(0, 5);
        // Find is asked for 4 alone, because it counts what it returns as known and may spend
        // frames waiting.
        var (other, isSecond) = (what == 4 ? Find() : null, Device.Kind != DeviceKind.Desktop);
        Tell($"holds {name}, {what switch { 0 => "and turns", 1 => "and sleeps", 2 => "then Escape", 3 => "for long", _ => $"and touches {other?.Name}" }}");
        Input.Press(place);
        Step(dice.Range(1, 4));
        switch (what)
        {
            case 0:
                Turn();
                break;
            case 1:
                Sleep();
                break;
            case 2:
                Input.Type(Key.Escape);
                break;
            case 3:
                Step(dice.Range(20, 120));
                break;
            // The second finger comes down while the first still holds. Half of the time it is
            // lifted here, otherwise only after the first, by the release at the end.
            case 4 when other != null && isSecond:
                Input.Press(other.Value.Place, 1);
                Step(dice.Range(1, 4));
                if (dice.Range(0, 2) == 0)
                    Input.Release(1);
                break;
        }
        Step(dice.Range(0, 8));
        Input.Release();
        Step();
        if (isSecond)
            Input.Release(1);
        Step();
    }
}
