namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Base of the effects that hurt a unit at the end of each turn, and get worse the more often it takes them.</summary>
public abstract class LastingDamageElement : LastingEffectElement
{
    /// <summary>Nothing happens to a unit that nothing can harm now.</summary>
    public bool invalidIfTargetKnockbackMuteki, invalidIfTargetBuffMuteki;

    protected override bool CanTake(QorBattleController2 unit) => base.CanTake(unit) && !(invalidIfTargetKnockbackMuteki && unit.mutekiFlag)
        && !(invalidIfTargetBuffMuteki && (unit.IsMutekiBuff() || unit.IsEnabledSweetsShield()));
}
