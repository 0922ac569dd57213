namespace Vantoria.Game.Battle.Units.Hits;

/// <summary>The light or dark attribute of a hit.</summary>
public class QorNewAttributeData(int newAttributeType, bool isMulti = false, bool isStrong = false, bool isWeak = false)
{
    public int NewAttributeType { get; set; } = newAttributeType;

    /// <summary>Neither strong nor weak against any other.</summary>
    public bool IsNewAttributeMulti { get; set; } = isMulti;

    /// <summary>Strong against every attribute.</summary>
    public bool IsNewAttributeToStrong { get; set; } = isStrong;

    /// <summary>Weak against every attribute, unless strong.</summary>
    public bool IsNewAttributeToWeak { get; set; } = isWeak;
}
