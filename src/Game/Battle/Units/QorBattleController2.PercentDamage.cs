namespace Vantoria.Game.Battle.Units;

/// <summary>Damage by shares of hit points, damage thrown back, and instant death.</summary>
public partial class QorBattleController2
{
    public virtual QorDamageData AddPercentDamage(QorAddDamageData addDamageData) => throw new NotImplementedException();

    public float GetReducePercentDamageRate(QorAddDamageData addDamageData) => throw new NotImplementedException();

    public bool IsReducePercentDamage() => throw new NotImplementedException();

    public virtual NotifyBlockType CheckDeadOutBlock() => throw new NotImplementedException();

    public virtual int GetDeathDamageBlockPower2() => deathDamageBlockPowerRate is >= 0 and <= 10000 ? deathDamageBlockPowerRate : 0;

    public bool CheckDeathDamageBlock() => throw new NotImplementedException();

    public bool CheckDeathDamageBlock2() => throw new NotImplementedException();

    public virtual void ReflectDamage(QorBattleController2? assailantBC, float damage, bool forceExec) => throw new NotImplementedException();

    public virtual float GetDamageReflectRate(QorBattleController2? assailantBC) => 1;

    public bool EnableReflectDamage(QorBattleController2? assailantBC) => throw new NotImplementedException();

    public void ValidateAssailantBC(ref QorBattleController2? assailantBC) => throw new NotImplementedException();

    public float ReduceReflectDamage(QorBattleController2? battleController, float reflectDamage) => throw new NotImplementedException();

    public bool CheckAssailantIsToma(int instanceID) => throw new NotImplementedException();

    public bool CheckAssailantIsDouble(int instanceID) => throw new NotImplementedException();
}
