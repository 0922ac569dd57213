namespace Vantoria.Game.Battle.Units;

/// <summary>A supporter that has a special skill for the first time that its master is shot.</summary>
public partial class QorFirstTimeOnlySkillPetBattleController : QorPetBattleController
{
    /// <summary>The next skill is the special one.</summary>
    internal bool isFastTimeOnlySkill;

    public void GoFirstTimeOnlySkill() => throw new NotImplementedException();
}
