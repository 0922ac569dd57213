/*
 * Gathers the pause menu's calls for help, banners, buffs and button access, and keeps a flag for
 * the help page.
 */
namespace Vantoria.Game.Battle.Results;

/// <summary>The pause menu.</summary>
public partial class QorBattleMenuGUI : QorBattleGUIBase
{
    public QorFrontierBattleBonusListPopup? FrontierBonusPopup;

    /// <summary>
    /// False at first; visible to the whole assembly, so code outside the menu can read or change
    /// it.
    /// </summary>
    internal bool HowToPlayOpenFlag;

    public void OpenHowToPlay() => throw new NotImplementedException();

    public void CloseHowToPlay() => throw new NotImplementedException();

    public void ReCreateNPCBuffList() => throw new NotImplementedException();

    public void Init() => throw new NotImplementedException();

    public void BunnerInit() => throw new NotImplementedException();

    public void SetRetryButtonAccess(bool sw) => throw new NotImplementedException();

    public void SetWorldButtonAccess(bool sw) => throw new NotImplementedException();
}
