namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>A few pieces in front of its unit. They swallow every blow whole, and a heavy one costs a piece.</summary>
public class ATFieldComponent : QorCharacterComponentBase, IRinged
{
    public QorEvaATFieldSystem ATFieldSys = new();

    /// <summary>The pieces that are left.</summary>
    public ThingRing pieces = new();

    /// <summary>The heaviest blow that costs nothing, as a share of the unit's most hit points.</summary>
    public float FieldLimitDamageRate;

    /// <summary>New pieces with each wave.</summary>
    public bool isResetFieldCountNewWave = true;

    /// <summary>While a piece of the field stands, instant-death attacks have no effect.</summary>
    public bool isProofAgainstDeath;

    /// <summary>A battle was restored: the number of pieces comes from the snapshot.</summary>
    bool isResume;

    int IRinged.ThingsInRing => ATFieldSys.FieldCount;

    /// <summary>The hit is swallowed.</summary>
    internal bool Guards(QorBattleController2 unit, float alldamage, in QorAddDamageData hit)
    {
        var bears = MathF.Ceiling(unit.GetMaxHp() * FieldLimitDamageRate);
        return bears > 0 && ATFieldSys.LimitDamage > 0 && !unit.IsEnabledSweetsShield()
            && ATFieldSys.GuardDamage(new()
            {
                assailantBC = hit.TopAssailantBc,
                damageValue = unit.IsMuteki() ? 0 : ATFieldSys.LimitDamage * alldamage / bears,
                isPoison = hit.IsAilment,
            });
    }

    internal bool Forbids(in QorAddDamageData hit) => isProofAgainstDeath && ATFieldSys.FieldCount > 0
        && (hit.PercentType == PercentDamageType.Dead || hit.AttackFeature.HasFlag(AttackFeature.InstantDeath));

    internal void BeginWave()
    {
        if (isResetFieldCountNewWave && !isResume)
            Stand();
        isResume = false;
    }

    internal void Show(QorBattleHpGUI bar) => ATFieldSys.Show(bar);

    protected override void CreationStep()
    {
        base.CreationStep();
        if (userBC.Alive() is not QorPlayerBattleController2 unit)
            return;
        unit.OnBattleInitialize.Add(Stand);
        unit.OnBattleRetry.Add(Stand);
        unit.OnSkillPreView.Add(Stand);
        unit.OnContinue.Add(_ => Stand());
        unit.OnLateRecovery.Add(_ => isResume = true);
    }

    void Stand() => ATFieldSys.Init(userBC, 1);
}
