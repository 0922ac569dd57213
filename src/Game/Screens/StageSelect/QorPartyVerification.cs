namespace Vantoria.Game.Screens.StageSelect;

/// <summary>The last look at the party before a battle.</summary>
public partial class QorPartyVerification : Component
{
    public QorStageSelectManager sManager;

    /// <summary>The deck on screen, from 0.</summary>
    internal int NowIndex;

    internal bool isMoveList, isStageStartBan, MoveToAtherScene;

    /// <summary>The next party check begins with the navigation ticket unticked.</summary>
    internal bool InitNaviticketStatus = true;

    /// <summary>The detail of a leader skill is open.</summary>
    internal bool skillDetailDialog;

    /// <summary>Where the player goes once the server knows the deck.</summary>
    public enum MOVE_TYPE
    {
        PARTY = 0,
        EQUIP_PLAYER = 1,
        EQUIP_PRINCESS = 2,
    }

    public void DisabledPartyVerification() => throw new NotImplementedException();

    public void EnabledPartyVerification() => throw new NotImplementedException();

    public void SetPartyData(JsonTable? friend) => throw new NotImplementedException();

    public void CheckBattleStartButtonBanSpriteState() => throw new NotImplementedException();

    public void ReSetPartyData() => throw new NotImplementedException();

    public void EnableHelpButton(bool enable) => throw new NotImplementedException();

    public void UpdateButtonState(bool enable, float wait) => throw new NotImplementedException();

    public void ResetPanel() => throw new NotImplementedException();

    public QorDeckInfo GetSelectDeck() => throw new NotImplementedException();

    public bool GetisMoveList() => isMoveList;

    public bool CheckListMove() => throw new NotImplementedException();

    public bool CheckNGDeck() => throw new NotImplementedException();

    public void CloseSkillDetailDialog() => throw new NotImplementedException();
}
