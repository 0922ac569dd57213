namespace Vantoria.Game.Battle.Results;

/// <summary>What a row gives to the making of its badge, and the badge that comes back.</summary>
public class QorBattleResultCreateSubParam
{
    public PrincessDressSubPowType mySubType;

    /// <summary>While the mask is visible the badge doesn't blink.</summary>
    public SceneObject? Mask;

    public SceneObject? prefab;
    public Transform? parent_trans;
    public QorBattleResultSubParam? out_sub_param;
}
