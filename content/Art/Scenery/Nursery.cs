using Vantoria.Game.Battle.Stage;

namespace Vantoria.Content.Art.Scenery;

/// <summary>Where the Great Lull rocks. Whoever hears her song to its end has lost.</summary>
internal sealed class Nursery : PlaceKind
{
    /// <summary>She comes last; until then nobody sings.</summary>
    const string HerWave = "Wave3";

    public override QorStage2 AddWave(SceneObject wave)
    {
        var stage = base.AddWave(wave);
        if (wave.Name == HerWave)
            stage.battleWaveType = BattleWaveType.LadyleeTangleroad;
        return stage;
    }
}
