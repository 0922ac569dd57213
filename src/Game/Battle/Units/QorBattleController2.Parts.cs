namespace Vantoria.Game.Battle.Units;

/// <summary>The breakable parts of a big unit; each part's object is a unit of its own.</summary>
public partial class QorBattleController2
{
    public void DestroyPartsObject() => throw new NotImplementedException();

    /// <summary>Breaks again what was broken before the battle was interrupted.</summary>
    public void RecoveryPartsDead() => throw new NotImplementedException();

    public void goSkillRecovery(string? skillname) => throw new NotImplementedException();

    public void SetPartsActive(bool sw) => throw new NotImplementedException();

    public void ChangePartsVisible(bool sw, int partsNo, int partsIndex) => throw new NotImplementedException();

    public virtual int GetAtkCriticalPower() => parentBattleController.Alive()?.GetAtkCriticalPower() ?? 0;

    public virtual int GetOverCriticalPower() => parentBattleController.Alive()?.GetOverCriticalPower() ?? 0;

    public virtual int GetSuperCriticalPower() => parentBattleController.Alive()?.GetSuperCriticalPower() ?? 0;

    public virtual int GetDefBlockPower() => parentBattleController.Alive()?.GetDefBlockPower() ?? 0;

    public virtual int GetBadStatusBlockPower() => parentBattleController.Alive()?.GetBadStatusBlockPower() ?? 0;

    public virtual int GetDeathDamageBlockPower() => parentBattleController.Alive()?.GetDeathDamageBlockPower() ?? 0;
}
