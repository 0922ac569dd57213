namespace Vantoria.Game.Battle.Units.Princess;

/// <summary>A supporter that has a special skill for the first time that its master is shot.</summary>
public partial class QorFirstTimeOnlySkillPetBattleController : QorPetBattleController
{
    /// <summary>Skills by skill level.</summary>
    public string[] firstTimeOnlySkillNames = [];

    /// <summary>The next skill is the special one.</summary>
    [Lasts("firstTimeOnlySkillPetFlag")]
    public bool isFastTimeOnlySkill;

    public void GoFirstTimeOnlySkill()
    {
        if (GetParentBattleController() is QorPlayerBattleController2 master && master.IsField())
            GoFirstTimeOnlySkill(skillLevel - 1);
    }

    /// <summary>A level without a special skill keeps it due.</summary>
    public virtual void GoFirstTimeOnlySkill(int index, bool isMain = true)
    {
        if ((uint)index >= firstTimeOnlySkillNames.Length)
            return;
        isFastTimeOnlySkill = false;
        goSkill(firstTimeOnlySkillNames[index], isMain, false);
    }
}
