/*
 * Takes access to the retry, world and continue buttons through three separate calls, so each can
 * be switched without touching the other two.
 */
namespace Vantoria.Game.Battle.Results;

/// <summary>Shown when the party has fallen.</summary>
public partial class QorBattleOverGUI : QorBattleGUIBase
{
    public void SetRetryButtonAccess(bool sw) => throw new NotImplementedException();

    public void SetWorldButtonAccess(bool sw) => throw new NotImplementedException();

    public void SetContinueButtonAccess(bool sw) => throw new NotImplementedException();

    /// <summary>Shows another tip.</summary>
    public void SettingTips() => throw new NotImplementedException();
}
