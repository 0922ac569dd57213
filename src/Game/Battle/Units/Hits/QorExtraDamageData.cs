namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>Options that a skill's damage passes along with its hits.</summary>
public class QorExtraDamageData
{
    /// <summary>A light or dark hit is not weakened by the attribute that it strikes.</summary>
    public bool isNewAttributeToNone;

    public bool IsNewAttributeToNone
    {
        get => isNewAttributeToNone;
        set => isNewAttributeToNone = value;
    }
}
