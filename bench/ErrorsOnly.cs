using System.Text;

namespace Vantoria.Bench;

/// <summary>Filters the game's log during a measurement: only errors pass.</summary>
sealed class ErrorsOnly(TextWriter screen) : TextWriter
{
    static readonly string[] kinds = [$"{LogKind.Error}:", $"{LogKind.Exception}:"];

    public override Encoding Encoding => screen.Encoding;

    public override void WriteLine(string? line)
    {
        if (Array.Exists(kinds, kind => line?.StartsWith(kind, StringComparison.Ordinal) == true))
            screen.WriteLine(line);
    }
}
