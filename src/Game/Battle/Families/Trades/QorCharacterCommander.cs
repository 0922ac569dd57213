namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Marks a place ahead, finds whoever is nearest to it, and has something heavy dropped there.</summary>
[StillToCome]
public partial class QorCharacterCommander
{
    /// <summary>Ahead of the unit.</summary>
    public float topPriorityLength = 41.25f, equipedTopPriorityLength;

    public float outOfRangeLength = 45;

    /// <summary>Above the target.</summary>
    public float hugeWeaponHeight = 40, hugeWeaponHeightEquipped = 40;

    public SkillRangeSetting[] skillRangeSettings = new SkillRangeSetting[5];

    /// <summary>By skill level.</summary>
    public string[] equipedSkillNames = new string[5];

    /// <summary>Shows the marked place.</summary>
    public string priorityRangeSkillName = "";

    /// <summary>What falls on foes in a certain distance.</summary>
    public class SkillRangeSetting
    {
        /// <summary>1 is the best; nothing below counts.</summary>
        public int priority;

        public float minDist, maxDist;

        /// <summary>By skill level.</summary>
        public string[] skillNames = new string[5];
    }
}
