namespace Vantoria.Game.Screens.StageSelect.Departure;

// What the map gives back before a battle, and how its party takes the last one.
public partial class QorStageSelectBattle
{
    /// <summary>Achievements that nobody will see announced on the map are announced after the battle.</summary>
    void CheckHiddenAchievementClearDialog()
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
