namespace Vantoria.Game.Screens.StageSelect.Departure;

// What the map gives back before a battle, and the way out when the server says that a supporter of the party is gone.
public partial class QorStageSelectBattle
{
    /// <summary>The player's things are asked for again.</summary>
    public void ExecDisappearSupporterPtn1() => QorNetWorkVariable.Instance.ReLogin(FinReLogin);

    void FinReLogin(ErrorCode code)
    {
        if (code == ErrorCode.s_OK)
            QorNetWorkVariable.Instance.GetStartGameData(FinGetStartGameData);
    }

    void FinGetStartGameData(ErrorCode code)
    {
        if (code == ErrorCode.s_OK)
            QorNetWorkVariable.Instance.GetUserDeck(FinGetUserDeck);
    }

    void FinGetUserDeck(ErrorCode code)
    {
        if (code != ErrorCode.s_OK)
            return;
        if (!QorDisappearSupporterUtl.IsDeckDisapperSupporterCountZero() || User.DeckInfo is not { } decks)
        {
            StartRoutine(CrtnFinalExecDisappearSupporterPtn1());
            return;
        }
        QorDisappearSupporterUtl.RemoveDisapperSupporterFromDeck(decks);
        QorNetWorkVariable.Instance.ChangeNPCFormation(Rules.CreatePostFormString(decks), FinPostChangeNPC);
    }

    void FinPostChangeNPC(ErrorCode code)
    {
        if (code == ErrorCode.s_OK)
            StartRoutine(CrtnFinalExecDisappearSupporterPtn1());
    }

    /// <summary>Achievements that nobody will see announced on the map are announced after the battle.</summary>
    public void CheckHiddenAchievementClearDialog()
    {
        foreach (var achievement in Run.ClearAchievementList)
            if (Run.ClearAchievementIDList.Contains(achievement.AcievementID) && sManager.CheckTask(STAGE_PHASE.ACHIEVEMENT_CLEAR))
            {
                sManager.RemoveTask(STAGE_PHASE.ACHIEVEMENT_CLEAR);
                Run.ClearAchievementIDList.Remove(achievement.AcievementID);
            }
    }

    public void RecycleTreasureShip()
    {
        foreach (var ship in sManager.TreasureShipList.Values)
            QorAvatarManager.Instance.RecycleAvatar(ship);
    }

    public void RecycleSpecialRaid() => QorAvatarManager.Instance.RecycleAvatar(sManager.SpecialRaid);

    /// <summary>The party cheers for the last battle, or mourns it.</summary>
    public void startResultEffect()
    {
        sManager.ResultEffect = false;
        sManager.sModel.Cheer(sManager.BattleResultState);
    }

    public void PlayerEndSkill() => sManager.sModel.PlayerEndSkill();
}
