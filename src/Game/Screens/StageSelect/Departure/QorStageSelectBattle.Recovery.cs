namespace Vantoria.Game.Screens.StageSelect.Departure;

// Returns the ships and the raid's monster to the pool, and shows the party's reaction to the last battle.
public partial class QorStageSelectBattle
{
    /// <summary>Achievements that the map will not announce are announced after the battle.</summary>
    void CheckHiddenAchievementClearDialog()
    {
        if (!sManager.CheckTask(STAGE_PHASE.ACHIEVEMENT_CLEAR))
            return;
        sManager.RemoveTask(STAGE_PHASE.ACHIEVEMENT_CLEAR);
        foreach (var achievement in Run.Untold.Feats)
            Run.Untold.QueuedFeats.Remove(achievement.AcievementID);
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
