/*
 * Declares the call for a unit's speech, which throws NotImplementedException.
 */
namespace Vantoria.Game.Battle.Hud;

/// <summary>What units say.</summary>
public partial class QorBattleChatManager : Component
{
    public void CreateBattleChatGUI(QorBattleChatGUIData battleChatGUIData) => throw new NotImplementedException();
}
