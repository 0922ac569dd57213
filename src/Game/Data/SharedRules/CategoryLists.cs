namespace Vantoria.Game.Data.SharedRules;

/// <summary>Categories of things by what they are for, as the start-up texts list them.</summary>
public sealed class CategoryLists
{
    public List<int> Weapons { get; private set; } = [];

    public List<int> NoEquipment { get; private set; } = [];

    public List<int> UpgradeStones { get; private set; } = [];

    public List<int> LuckyStones { get; private set; } = [];

    public List<int> UltimateMaterials { get; private set; } = [];

    public List<int> Recipes { get; private set; } = [];

    public List<int> Unsaleable { get; private set; } = [];

    /// <summary>Weapons of evolved companions, and of the evolved player.</summary>
    public List<int> MemberEvolution { get; private set; } = [];

    public List<int> PlayerEvolution { get; private set; } = [];

    /// <summary>These two list things, not categories.</summary>
    public List<int> PlayerEvolutionRecipes { get; private set; } = [];

    public List<int> PetEvolutionMaterials { get; private set; } = [];

    /// <summary>An update may have brought other texts, so each login does it again.</summary>
    public void Read()
    {
        Weapons = Listed(800000935);
        NoEquipment = Listed(800000934);
        UpgradeStones = Listed(800000937);
        LuckyStones = Listed(800000954);
        UltimateMaterials = Listed(800000955);
        Recipes = Listed(800000951);
        Unsaleable = Listed(800000936);
        MemberEvolution = Listed(800002000);
        PlayerEvolution = Listed(800002034);
        PlayerEvolutionRecipes = Listed(800002001);
        PetEvolutionMaterials = Listed(800002037);

        static List<int> Listed(int text) => NumbersInText.Listed(Tables.GetText(text));
    }
}
