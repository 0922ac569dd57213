namespace Vantoria.Game.Battle.Hud;

/// <summary>The button of the skills of supporting members.</summary>
public partial class QorBattleNpcSkillGUI : QorBattleGUIBase
{
    /// <summary>Shows whether a skill is ready.</summary>
    public void SetExecAnim() => throw new NotImplementedException();

    public void InitBattleNpcSkillDisply(bool resumeRecoveryFlag) => throw new NotImplementedException();

    public void Open() => throw new NotImplementedException();

    public void Close() => throw new NotImplementedException();
}
