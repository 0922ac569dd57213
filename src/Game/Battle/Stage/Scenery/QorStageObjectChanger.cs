namespace Vantoria.Game.Battle.Stage.Scenery;

/// <summary>Takes an object out of the stage at the ranks at which it does not belong there.</summary>
public class QorStageObjectChanger : Component
{
    public VisibleType visibleType;

    public enum VisibleType
    {
        AllOn = 0,
        NormalOnly = 1,
        TechnicalOnly = 2,
        AllOff = 3,
        UltimateOnly = 4,
        NormalAndTechnical = 5,
        TechnicalAndUltimate = 6,
    }

    /// <summary>Never switches it on: something else may have hidden it.</summary>
    public void Disp(BattleRankType rankType)
    {
        var shown = visibleType switch
        {
            VisibleType.NormalOnly => rankType == BattleRankType.Normal,
            VisibleType.TechnicalOnly => rankType == BattleRankType.Technical,
            VisibleType.UltimateOnly => rankType == BattleRankType.Ultimate,
            VisibleType.NormalAndTechnical => rankType != BattleRankType.Ultimate,
            VisibleType.TechnicalAndUltimate => rankType != BattleRankType.Normal,
            VisibleType.AllOff => false,
            _ => true,
        };
        if (!shown)
            Object.SetActive(false);
    }
}
