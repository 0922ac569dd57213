namespace Vantoria.Content.Sound;

/// <summary>A home note and a scale. Tunes are written in steps of the scale, so they can move to another key or mood as they are.</summary>
internal sealed class Key
{
    static readonly Dictionary<string, int[]> scales = new()
    {
        ["major"] = [0, 2, 4, 5, 7, 9, 11],
        ["lydian"] = [0, 2, 4, 6, 7, 9, 11],
        ["dorian"] = [0, 2, 3, 5, 7, 9, 10],
        ["minor"] = [0, 2, 3, 5, 7, 8, 10],
        ["phrygian"] = [0, 1, 3, 5, 7, 8, 10],
    };

    static readonly int[] letters = [9, 11, 0, 2, 4, 5, 7];

    public string Name { get; }
    public int Home { get; }
    readonly int[] scale;

    /// <param name="name">For example "D major", "F# dorian".</param>
    public Key(string name)
    {
        var words = name.Split(' ');
        Name = name;
        Home = Pitch(words[0] + "0") % 12;
        scale = scales[words[1]];
    }

    /// <summary>Half-notes above home; step 1 is home, 8 the octave.</summary>
    public int Above(int step) => scale[(step - 1) % 7] + (step - 1) / 7 * 12;

    public bool Holds(int pitch) => scale.Contains((pitch - Home + 120) % 12);

    /// <summary>Number of a written note: "C4" is 60.</summary>
    public static int Pitch(string note) =>
        letters[note[0] - 'A'] + (note[1] == '#' ? 1 : note[1] == 'b' ? -1 : 0) + 12 * (note[^1] - '0' + 1);
}
