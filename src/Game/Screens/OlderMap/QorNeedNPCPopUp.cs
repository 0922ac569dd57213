namespace Vantoria.Game.Screens.OlderMap;

/// <summary>Tells that a stage asks for a certain member, and who rides along.</summary>
public class QorNeedNPCPopUp : Component
{
    public Label InfoLabel, MemberLabel;

    /// <summary>The player, and the four members.</summary>
    public QorBattleRouletteIcon[] CharaIcon = [];

    public PositionTween tPosition;

    public void SetUp(int npc) => throw new NotImplementedException();
}
