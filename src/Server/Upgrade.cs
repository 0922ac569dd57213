namespace Vantoria.Server;

/// <summary>Upgrades with temporary discounts, numbered as in the reply of the map.</summary>
internal enum Upgrade
{
    Thing = 1,
    Skill = 2,
    Member = 3,
    Pet = 4,

    /// <summary>Days on which nothing is cheaper: recipes succeed, and ingredients are found, as much more often as they announce.</summary>
    GreatSuccess = 5,
    Ingredients = 6,

    /// <summary>Food for pets counts double in so many of a hundred cases.</summary>
    PetGrowth = 7,

    /// <summary>The reels of the medal house bring twice as many free spins.</summary>
    Reels = 8,

    /// <summary>The payout at cards is doubled.</summary>
    Cards = 9,

    /// <summary>Papers with recipes are found as much more often as they announce.</summary>
    Recipes = 10,
}
