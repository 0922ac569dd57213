using Vantoria.Game.Battle.Stage;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Where the Great Lull rocks. The battle is lost when her song ends.</summary>
internal sealed class Nursery : PlaceKind
{
    /// <summary>She comes last; until then there is no song.</summary>
    const string HerWave = "Wave3";

    public override QorStage2 AddWave(SceneObject wave)
    {
        var stage = base.AddWave(wave);
        if (wave.Name == HerWave)
            stage.battleWaveType = BattleWaveType.LadyleeTangleroad;
        return stage;
    }
}
