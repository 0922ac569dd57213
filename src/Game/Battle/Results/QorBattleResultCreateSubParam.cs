namespace Vantoria.Game.Battle.Results;

/// <summary>Parameters for creating a row's badge, and the created badge.</summary>
public class QorBattleResultCreateSubParam
{
    public PrincessDressSubPowType mySubType;

    /// <summary>While the mask is visible the badge doesn't blink.</summary>
    public SceneObject? Mask;

    public SceneObject? prefab;
    public Transform? parent_trans;
    public QorBattleResultSubParam? out_sub_param;
}
