namespace Vantoria.Game.Battle.Units;

/// <summary>The party bonus of the hero's weapon and of the princess's dress.</summary>
public partial class QorLeaderSkillData
{
    /// <summary>Applies the bonus to one unit.</summary>
    public void UpdateLeaderSkillData(QorBattleController2? bc) { }
}
