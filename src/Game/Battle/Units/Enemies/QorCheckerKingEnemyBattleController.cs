namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Skittle King and Chess Pebble: Loses a single hit point to each hit until it is checkmated.</summary>
public class QorCheckerKingEnemyBattleController : QorEnemyBattleController2
{
    static readonly BuffType[] CheckmateBuffList = [BuffType.Checkmate];

    /// <summary>Damage of a fixed amount counts whole.</summary>
    public bool isThroughConstantDamage;

    /// <summary>Effect on a unit that is checkmated as soon as no ally stands beside it. When empty, attackers have to checkmate it.</summary>
    public string aloneSkillName = "";

    internal override bool HasHint => base.HasHint && (aloneSkillName == "" || !IsAlone());

    protected override void FrameStep()
    {
        base.FrameStep();
        if (aloneSkillName == "" || !IsBattle())
            return;
        switch (IsAlone(), IsCheckmateAttack(this))
        {
            case (true, false):
                SetSkillBuff(BuffType.Checkmate, QorBuff2.RestTurnTypes.Default, 1, 1, 1, aloneSkillName, "", "", "", "", "",
                    GetID(), AttributeType.None,
                    NewAttributeType.None);
                break;
            case (false, true):
                DeleteSkillBuff(BuffType.Checkmate, false);
                break;
        }
    }

    public virtual bool IsCheckmateAttack(QorBattleController2? bc) => bc.Alive()?.IsBuff(CheckmateBuffList) is not (null or BuffType.None);

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (!IsCheckmateAttack(this) && !(isThroughConstantDamage && hit.PercentType == PercentDamageType.Constant))
            (damage, attributeDamage) = (Math.Min(damage, 1), Math.Min(attributeDamage, 0));
        return null;
    }
}
