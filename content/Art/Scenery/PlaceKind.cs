using Vantoria.Content.World;
using Vantoria.Content.World.Beyond;
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Special rules of single places, and their objects.</summary>
internal class PlaceKind
{
    static readonly Dictionary<int, PlaceKind> special = new()
    {
        [Stages.HighWaterPlace] = new HighWater(),
        [Stages.MatineePlace] = new Matinee(),
        [Stages.LullabyPlace] = new Nursery(),
        [Stages.LadderPlace] = new GardenGate(),
    };

    /// <summary>Boards would be in the way there.</summary>
    public static bool IsSpecial(StageDef stage) => special.ContainsKey(stage.Place) && stage.Place != Stages.LadderPlace || Ships.IsDeck(stage);

    /// <summary>Height of the party's ground.</summary>
    public virtual float Stand => 0;

    public static PlaceKind Of(StageDef stage) => special.GetValueOrDefault(stage.Place)
        ?? (Ships.IsDeck(stage) ? new Deck() : TideMarble.IsHere(stage) ? new Tidal(stage.Layout) : new PlaceKind());

    /// <summary>Called when all waves are built.</summary>
    public virtual QorWaveStage AddStage(SceneObject root) => root.With<QorWaveStage>();

    public virtual QorStage2 AddWave(SceneObject wave) => wave.With<QorStageParticleStop>();

    /// <summary>Its own music, in place of the usual one of battles.</summary>
    public virtual string? Music => null;

    public virtual void Build(SceneObject wave, int number, PlaceParts parts) { }
}
