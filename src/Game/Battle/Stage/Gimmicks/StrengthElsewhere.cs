namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>A gimmick's strength on another stage that is played at the same place.</summary>
public class StrengthElsewhere
{
    public int stageId;

    /// <summary>By the level of the stage, from the first on.</summary>
    public QorGimmickRankData[] ranks = [];
}
