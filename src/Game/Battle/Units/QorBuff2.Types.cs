namespace Vantoria.Game.Battle.Units;

// What holds for all effects of a type.
public partial class QorBuff2
{
    public bool isNotResetAtDead => throw new NotImplementedException();

    public bool isNotResetAtContinue => throw new NotImplementedException();

    /// <summary>Reads the types; once, when the tables are loaded.</summary>
    public static void InitializeStatic() => throw new NotImplementedException();

    public static bool IsGoodBuff(BuffType buffType) => throw new NotImplementedException();

    public static bool IsBadBuff(BuffType buffType) => throw new NotImplementedException();

    public static int GetMaxLimitValue(BuffType buffType) => throw new NotImplementedException();

    public bool GetMuteki() => throw new NotImplementedException();

    public bool IsContinueWave() => throw new NotImplementedException();

    public AttributeType GetAttributeType() => throw new NotImplementedException();
}
