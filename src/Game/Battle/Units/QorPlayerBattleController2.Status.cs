namespace Vantoria.Game.Battle.Units;

// Rates, equipment and look.
public partial class QorPlayerBattleController2
{
    /// <summary>Of 10000.</summary>
    public int GetAtkCriticalPower(bool useAddCriticalPower) => throw new NotImplementedException();

    public int GetEquipWeaponItemId() => throw new NotImplementedException();

    /// <summary>Empty for a unit without a folder.</summary>
    public virtual string GetBodyAssetPath(int jobId) => throw new NotImplementedException();

    public void SetNpcFlag(bool flag) => isNpc = flag;

    public Vector3 CalcDefaultHpPoint() => throw new NotImplementedException();

    public float GetHpDispOffsetY() => hpDispOffsetY;

    /// <summary>It shows the aim guide without a ticket.</summary>
    public bool CanUseNavi() => charaJob == 547;

    public virtual QorNpcBuff? GetSpecialBuffAbility() => null;

    public virtual QorNpcBuff? GetSpecialBuffAbility2() => null;

    public virtual void SetWinStartPosition(Vector3 pos) => Transform.Position = pos;

    public virtual Vector3 GetWinTargetPosition(Vector3 pos, float moveTime) => pos;
}
