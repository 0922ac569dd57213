namespace Vantoria.Game.Battle.Stage;

/// <summary>Strength of a gimmick by the level of the chosen enemy.</summary>
public class QorGimmickExpansionData : Component
{
    /// <summary>0 for a gimmick as strong as its stage says.</summary>
    public int subjugationGimmickId;

    public int SubjugationGimmickId => subjugationGimmickId;
}
