namespace Vantoria.Content.World;

/// <summary>One item that is no member. Its category is Id / 10000.</summary>
/// <param name="Rank">Rarity: 0 is one star.</param>
/// <param name="Power0">Main value at item level 0; PowerStep more at each level.</param>
/// <param name="Icon">What the generated icon shows.</param>
internal sealed record ItemDef(int Id, Words Name, int Rank, int Power0, int PowerStep, string Icon)
{
    public int Category => Id / 10000;

    public int PowerAt(int level) => Power0 + PowerStep * level;
}
