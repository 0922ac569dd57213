namespace Vantoria.Game.Battle.Hud;

/// <summary>Offers the skills of supporting members.</summary>
public partial class QorBattleNpcSkillGUIWindow : QorBattleGUIBase
{
    public void Open() => throw new NotImplementedException();

    public void Close() => throw new NotImplementedException();

    /// <summary>Shows which skills are ready.</summary>
    public void UpdateIconAndButtonDisp() => throw new NotImplementedException();

    public bool IsNpcSkillWindowOpen() => throw new NotImplementedException();

    public bool IsSkillPlay() => throw new NotImplementedException();
}
