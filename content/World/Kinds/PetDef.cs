namespace Vantoria.Content.World.Kinds;

/// <summary>A small companion that follows the player and searches for items.</summary>
/// <param name="Effect">The value that its skill raises: by Power0 at skill level 1, and by PowerStep for each further level.</param>
/// <param name="Speed">Hundredths of a percent by which it shortens a search at its first level.</param>
internal sealed record PetDef(int Id, Words Name, int Rank, Attribute Attribute, int Attack, int Health,
                              DressEffect Effect, int Power0, float PowerStep, Words Skill, int Speed, string Look)
{
    /// <summary>Once sent away it does not come back.</summary>
    public bool IsFree { get; init; }

    /// <summary>Fed to another it does twice as much good.</summary>
    public bool IsTasty { get; init; }

    public int TopLevel => Rank switch { 0 => 40, 1 => 80, _ => 99 };
}
