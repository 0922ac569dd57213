/*
 * Draws scores below one another on one sheet, in strips of 290 pixels. The public Draw makes the
 * sheet as wide as the widest score, so the list must not be empty; the private one turns beats
 * and pitches into pixels through X and Y. Later boxes cover earlier ones, hence the order: grid,
 * pitched notes, drums, chord names.
 */
namespace Vantoria.Content.Sound;

/// <summary>All pieces at a glance: time runs to the right, pitch upwards, each line in its colour, chords below.</summary>
internal static class PianoRolls
{
    const int Left = 12, Beat = 12, Half = 4, Low = 36, High = 97, Strip = (High - Low) * Half + 46;

    static readonly Dictionary<string, uint> colors = new()
    {
        ["tune"] = 0xE0562E,
        ["second"] = 0x2F86B8,
        ["bass"] = 0x6A4A8A,
        ["shine"] = 0xF0B030,
        ["tower"] = 0xC08A20,
        ["changes"] = 0xE8A070,
    };

    public static void Draw(IReadOnlyList<Score> scores, string path)
    {
        var sheet = new Sheet(scores.Max(s => Left * 2 + (int)(s.Bars * s.Metre * Scale(s))), scores.Count * Strip + 20);
        for (var i = 0; i < scores.Count; i++)
            Draw(sheet, scores[i], 10 + i * Strip);
        sheet.Save(path);
    }

    /// <summary>Beats of a piece counted in eighths are half as wide.</summary>
    static float Scale(Score score) => score.Metre > 4 ? Beat * 0.5f : Beat;

    static void Draw(Sheet sheet, Score score, int top)
    {
        var beat = Scale(score);
        int X(double at) => Left + (int)(at * beat);
        int Y(int pitch) => top + 16 + (High - pitch) * Half;
        sheet.Text(Left, top, $"{score.Name[2..]}  {score.Key.Name}  {score.Tempo:0} a minute  {score.Seconds:0} s");
        for (var pitch = Low; pitch < High; pitch += 12)
            sheet.Box(Left, Y(pitch), X(score.Bars * score.Metre) - Left, 1, 0xD8C8A8);
        // The <= adds the line that closes the last bar.
        for (var bar = 0; bar <= score.Bars; bar++)
            sheet.Box(X(bar * score.Metre), Y(High), 1, (High - Low) * Half, bar % 8 == 0 ? 0xB08A60u : 0xE8DCC0u);
        // IndexOf gives -1 for lines not named here, so they lie at the bottom, and the tune on
        // top.
        foreach (var stave in score.Staves.Where(p => p.Line != "beat").OrderBy(p => Array.IndexOf(["bass", "changes", "second", "tune"], p.Line)))
            foreach (var note in stave.Notes)
            {
                // One pixel stays free so that repeated notes do not run together: at 12 pixels a
                // beat, half a beat is 5 wide. The shortest notes still get 2.
                var width = Math.Max(2, X(note.At + note.Beats) - X(note.At) - 1);
                sheet.Box(X(note.At), Y(note.Pitch), width, Half, colors.GetValueOrDefault(stave.Line, 0xB8C8A0u), 0.4f + 0.6f * note.Force);
            }
        // Drum notes ignore their pitch and stand just below the lowest row.
        foreach (var note in score.Staves.Where(p => p.Line == "beat").SelectMany(p => p.Notes))
            sheet.Box(X(note.At), Y(Low) + 2, 2, 3, 0x8A7A6A, note.Force);
        // A letter of size 2 takes 8 pixels. A chord of 48 pixels holds five such letters; a name
        // of six falls back to size 1.
        foreach (var chord in score.Chords)
            sheet.Text(X(chord.At) + 1, Y(Low) + 9, chord.Name, 0x8A5A3A, 1 + (chord.Beats * beat > chord.Name.Length * 8 ? 1 : 0));
    }
}
