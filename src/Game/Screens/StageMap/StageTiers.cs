namespace Vantoria.Game.Screens.StageMap;

/// <summary>The tiers of ranks that a stage has beside the ordinary one, and whether the player may enter them.</summary>
public readonly record struct StageTiers(bool HasTechnical, bool HasUltimate, bool IsTechnicalOpen, bool IsUltimateOpen)
{
    /// <summary>Index of the highest tier, from 0.</summary>
    public int Highest => HasUltimate ? 2 : HasTechnical ? 1 : 0;

    /// <summary>Index of the highest tier that the player may enter.</summary>
    public int HighestOpen => IsUltimateOpen ? 2 : IsTechnicalOpen ? 1 : 0;

    public bool Has(int tier) => tier == 0 || (tier == 1 ? HasTechnical : HasUltimate);

    public bool IsOpen(int tier) => tier == 0 || (tier == 1 ? IsTechnicalOpen : IsUltimateOpen);
}
