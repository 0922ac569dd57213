namespace Vantoria.Content.Rows;

/// <summary>A text in the two languages in which the world is written.</summary>
internal readonly record struct Words(string En, string Ja)
{
    public static implicit operator Words((string En, string Ja) words) => new(words.En, words.Ja);
}
