namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>No planet hangs behind the last one of the ring. Its guardian waits on its own land, until it is beaten.</summary>
public class LastGuardianIcon : QorStageIcon
{
    public int PlanetId;

    /// <summary>It wakes when this one is won.</summary>
    public int StageBefore;

    internal void Draw()
    {
        var rank = User.GetStageClearData(StageBefore) is { OpenRank: > 1 } ? User.GetStageClearData(StageID)?.OpenRank ?? 0 : 0;
        Object.SetActive(rank > 0);
        OpenStage = rank == 1;
        UpdateImageState(true);
        Goal.Alive()?.SetActive(OpenStage);
        bCollider.Enabled = OpenStage;
    }

    public void TapGuardian()
    {
        if (sManager is not QorStageSelectManager { StagePhase: STAGE_PHASE.SELECT_STAGE } map)
            return;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        map.PlanetWorldBossController.Alive()?.Fight(PlanetId, StageID);
    }
}
