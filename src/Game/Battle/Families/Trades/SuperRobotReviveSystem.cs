namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>As often as the skill level says, each time with a trick that chance picks.</summary>
public partial class SuperRobotReviveSystem : ReviveSystem
{
    /// <summary>By skill level; the second with the weapon that is made for it.</summary>
    public int[] reviveCountAsSkillLevel = new int[5], specialReviveCountAsSkillLevel = new int[5];

    public ExReviveSkillInfo[] exReviveSkillInfo = new ExReviveSkillInfo[4];

    public string specialExReviveSkill = "";

    public class ExReviveSkillInfo
    {
        public string skillName = "";

        /// <summary>Percent.</summary>
        public int execRate;
    }
}
