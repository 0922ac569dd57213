namespace Vantoria.Game.Battle.Hud;

/// <summary>Offers the skills of the player's princess and of the friend's.</summary>
public partial class QorBattlePrincessSkillGUIWindow : QorBattleGUIBase
{
    public void Open(int data) => throw new NotImplementedException();

    public void Close() => throw new NotImplementedException();

    public bool IsSkillPlay() => throw new NotImplementedException();

    public bool IsPrincessSkillWindowOpen() => throw new NotImplementedException();
}
