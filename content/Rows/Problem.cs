namespace Vantoria.Content.Rows;

/// <summary>One mistake in the data, with the place where it is put right.</summary>
internal sealed record Problem(string File, string Row, string Field, string Message)
{
    public override string ToString() => $"{File}: row {Row}, {Field}: {Message}";
}
