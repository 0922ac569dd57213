namespace Vantoria.Game.Battle.Units;

/// <summary>
/// Where a unit looks for its next target, and which it likes best: one in the zone before one outside, one at the right distance
/// before one too near or too far, one of the wanted kind before the rest, then the nearest.
/// </summary>
public partial class QorEnemySearchBox : Component
{
    /// <summary>Where the zone begins in front of the box.</summary>
    public float enemySearchStartZ = 1;

    /// <summary>Height of the zone's middle above the box.</summary>
    public float enemySearchStartY = 3;

    /// <summary>Only drawn; the zone has no end.</summary>
    public float enemySearchWidth = 100;

    public float enemySsearchHeight = 5;

    /// <summary>The right distance.</summary>
    public float minSearchLength = 2, maxSearchLength = 8;

    /// <summary>The zone lies on both sides.</summary>
    public bool mirrorSearchBox = true;

    /// <summary>Height does not count as distance.</summary>
    public bool horizonOnly;

    /// <summary>All distances in the zone are right.</summary>
    public bool distanceSearchOnly;

    /// <summary>A grown unit looks higher, not only farther up and down.</summary>
    public bool zeroCenterScaling;

    /// <summary>Targets are as near as their surface.</summary>
    public bool includeTargetPointRadiusInDistance;

    public SearchAttributeType searchAttributeType = SearchAttributeType.NotSearch;
    public SearchRareType searchRareType;
    public List<QorBattleHpGUI.RareType> targetRareType = [];

    internal Transform? myTransform;

    public enum SearchAttributeType
    {
        NotSearch = -1,
        None = 0,
        Goo = 1,
        Choki = 2,
        Par = 3,
        Multi = 4,
    }

    public enum SearchRareType
    {
        NotSearch = 0,
        RareType = 1,
    }

    /// <param name="coin">Coins; otherwise enemies or the party.</param>
    /// <param name="scl">Of the unit that looks.</param>
    public bool SearchNearTargetPoint(bool enemy, bool coin, float scl, bool priorityFar,
        out Vector3 outpos, out float outr, out float outdist, out int outtargetid) => throw new NotImplementedException();

    /// <summary>Prefers enemies with a buff of the unit that looks, or those without.</summary>
    public bool SearchNearTargetPoint(float scl, bool priorityFar,
        out Vector3 outpos, out float outr, out float outdist, out int outtargetid, BuffType bType, bool forBuffed) => throw new NotImplementedException();

    /// <summary>Whether a ball lies in the zone.</summary>
    public bool CheckSearchBox(float scl, Vector3 pos, float r) => throw new NotImplementedException();

    public int CheckAddSearchPriority(QorBattleController2 bc) => throw new NotImplementedException();
}
