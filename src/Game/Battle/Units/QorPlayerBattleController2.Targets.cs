namespace Vantoria.Game.Battle.Units;

// What the unit aims at and what it takes along.
public partial class QorPlayerBattleController2
{
    /// <summary>Looks for a target at once.</summary>
    public void SearchingTarget() => throw new NotImplementedException();

    /// <summary>Whether a ball of that radius lies in the search box in use.</summary>
    public bool CheckSearchBox(Vector3 pos, float r) => throw new NotImplementedException();

    /// <summary>Takes the items between two places.</summary>
    public void CheckItemHit(Vector3 spos, Vector3 epos) => throw new NotImplementedException();

    /// <summary>Tells a watching gimmick on the way that it has found the unit.</summary>
    public virtual bool CheckSearchGimmick(Vector3 oldpos, Vector3 nowpos, bool notifySearchGimmik) => throw new NotImplementedException();

    protected void updateItemHit(ItemCheckMode itemCheckMode, float itemHitRadius, ref Vector3 oldPos) => throw new NotImplementedException();
}
