namespace Vantoria.Content.World;

/// <summary>
/// How a unit's status rises with its level. The shares are against an even unit; Late says how much
/// of the rise waits for high levels, so that a late unit starts behind and ends ahead.
/// </summary>
internal sealed record Growth(float Attack, float Health, float Defence, float Late)
{
    public const int TopLevel = 100;

    public static readonly Growth Even = new(1, 1, 1, 0.6f);
    public static readonly Growth Strong = new(1.2f, 0.85f, 0.8f, 0.6f);
    public static readonly Growth Tough = new(0.82f, 1.25f, 1.4f, 0.6f);
    public static readonly Growth Swift = new(1.08f, 0.95f, 0.9f, 0.3f);
    public static readonly Growth Slow = new(0.9f, 0.9f, 1, 1.3f);

    /// <summary>
    /// Of whoever outgrows himself. His new skills are made for anybody in that trade, from the first level on, while his former ones have grown up to
    /// the level that it takes: without more strength he would do half as much as before.
    /// </summary>
    public Growth Beyond(Growth former) =>
        this with { Attack = 1.8f * Attack, Health = 1.1f * MathF.Max(Health, former.Health), Defence = 1.1f * MathF.Max(Defence, former.Defence) };

    public int AttackAt(int level) => Gain(level, first: 60, each: 6, Attack);

    public int HealthAt(int level) => Gain(level, first: 320, each: 26, Health);

    public int DefenceAt(int level) => Gain(level, first: 8, each: 1.2f, Defence);

    /// <summary>A character of level L sums the rows 0 to L - 1: row 0 is the status at level 1.</summary>
    int Gain(int row, int first, float each, float share) =>
        (int)MathF.Round(share * (row == 0 ? first : each * (1 + Late * (row - 20) / 80f)));
}
