namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>As often as the skill level says, each time with a trick that chance picks.</summary>
public partial class SuperRobotReviveSystem : ReviveSystem
{
    /// <summary>By skill level; the second with the weapon that is made for it.</summary>
    public int[] reviveCountAsSkillLevel = new int[5], specialReviveCountAsSkillLevel = new int[5];

    /// <summary>The first one also when none is drawn.</summary>
    public ExReviveSkillInfo[] exReviveSkillInfo = [];

    public string specialExReviveSkill = "";

    public class ExReviveSkillInfo
    {
        public string skillName = "";

        /// <summary>Percent.</summary>
        public int execRate;
    }

    internal override void Revived()
    {
        if (ownerBC.Alive() is { } unit)
            unit.GoDirectSkill(HasOwnWeapon(unit) ? specialExReviveSkill : ChooseExReviveSkill(), false, false);
    }

    string ChooseExReviveSkill()
    {
        var drawn = Rand.Range(0, 100);
        foreach (var trick in exReviveSkillInfo)
        {
            if (drawn < trick.execRate && trick.skillName != "")
                return trick.skillName;
            drawn -= trick.execRate;
        }
        return exReviveSkillInfo.FirstOrDefault()?.skillName ?? "";
    }

    internal override IEnumerable<string> AssetNames =>
    [
        .. base.AssetNames, .. exReviveSkillInfo.Select(trick => trick.skillName), specialExReviveSkill,
    ];

    protected override int CountFor(QorBattleController2 unit)
    {
        var level = unit switch
        {
            QorPlayerBattleController2 member => member.skillLevel,
            QorRankUpEnemyBattleController enemy => enemy.skillLevel,
            _ => 1,
        };
        return (HasOwnWeapon(unit) ? specialReviveCountAsSkillLevel : reviveCountAsSkillLevel).ElementAtOrDefault(level - 1);
    }

    static bool HasOwnWeapon(QorBattleController2 unit) => unit is QorEvolvedPlayerBattleController evolved && evolved.IsEquippedSpecialWeapon();
}
