namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>A hit, as a field is asked about it.</summary>
public class ATFieldDamageInfo
{
    public QorBattleController2? assailantBC;

    /// <summary>Compared with the field's damage limit.</summary>
    public float damageValue;

    public float atk;
    public AttributeType attribute;
    public PartsType damageTarget;
    public bool weak, weakRate, criticalRate;
    public bool isPoison, isReflect;
}
