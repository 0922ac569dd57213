using System.Text;

namespace Vantoria.Bench;

/// <summary>Of what the game logs while it is measured, lets only its errors through.</summary>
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
