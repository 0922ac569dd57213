namespace Vantoria.Game.Battle.Results;

/// <summary>The result of a damage trial.</summary>
public partial class QorBattleDamageTrialGUI : QorBattleGUIBase
{
    public void Init() => throw new NotImplementedException();
}
