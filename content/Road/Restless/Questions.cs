namespace Vantoria.Content.Road.Restless;

/// <summary>The device's own windows, which lie over the whole game. One with a touch screen asks much in them.</summary>
internal sealed class Questions : Alerts
{
    /// <summary>Frames in which somebody reads.</summary>
    const int ReadingTime = 30;

    readonly Queue<(string Yes, string? No, Action<string> Pressed)> asked = [];
    int read;

    public override void Show(string title, string text, string yes, string? no, Action<string> pressed) => asked.Enqueue((yes, no, pressed));

    /// <summary>Each frame; mostly with yes.</summary>
    public void Answer(ref RandState dice)
    {
        if (asked.Count == 0 || ++read < ReadingTime)
            return;
        read = 0;
        var (yes, no, pressed) = asked.Dequeue();
        pressed(no != null && dice.Range(0, 4) == 0 ? no : yes);
    }
}
