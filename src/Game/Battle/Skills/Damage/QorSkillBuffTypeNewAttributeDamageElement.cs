namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Strikes units by the effects that they wear, too.</summary>
public class QorSkillBuffTypeNewAttributeDamageElement : QorSkillNewAttributeTypeDamageElement
{
    public BuffRates byBuff = new();

    protected override float AdjustAtkPower(float atkPower) => base.AdjustAtkPower(atkPower * byBuff.For(StruckUnit));
}
