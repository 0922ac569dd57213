namespace Vantoria.Game.Battle.Hud;

/// <summary>The button of the skills of supporting members.</summary>
public partial class QorBattleNpcSkillGUI : QorBattleGUIBase
{
    /// <summary>Shows whether a skill is ready.</summary>
    public void SetExecAnim() => throw new NotImplementedException();
}
