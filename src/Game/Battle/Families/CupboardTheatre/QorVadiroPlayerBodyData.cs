namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>Settings on the body of a unit that swings from its targets.</summary>
public partial class QorVadiroPlayerBodyData : Component
{
    /// <summary>Kinds of enemies at whose middle its hook aims, not at their weak points.</summary>
    public int[]? idList;

    /// <summary>Numbers with a meaning that the unit's class defines.</summary>
    public float[]? fdatas, fdatas2;

    public int[]? idatas;

    /// <summary>0 where there is none.</summary>
    public int GetIntData(int index) => idatas?.ElementAtOrDefault(index) ?? 0;

    public float GetFloatData(int index) => fdatas?.ElementAtOrDefault(index) ?? 0;

    public bool SearchIdList(int id) => idList?.Contains(id) == true;
}
