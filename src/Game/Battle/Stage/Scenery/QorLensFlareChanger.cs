namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Shows the sun that belongs to the battle's rank. Available to template authors; no template uses it yet.</summary>
public class QorLensFlareChanger : Component
{
    public SceneObject? normalLensFlare, technicalLensFlare, ultimateLensFlare;

    protected override void StartStep()
    {
        if (QorBattleManager.Instance is { } battle)
            ChangeLensFlare(battle.nowRankType);
    }

    void ChangeLensFlare(BattleRankType rankType)
    {
        Disp(normalLensFlare, rankType == BattleRankType.Normal);
        Disp(technicalLensFlare, rankType == BattleRankType.Technical);
        Disp(ultimateLensFlare, rankType > BattleRankType.Technical);
    }

    static void Disp(SceneObject? flare, bool sw)
    {
        if (flare == null)
            return;
        flare.SetActiveTree(sw);
        flare.Get<LensFlare>()?.Enabled = sw;
    }
}
