using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Departure;

// The last steps on the map before a battle.
public partial class QorStageSelectBattle
{
    /// <summary>Callers start it on this component. A second start while one is under way does nothing.</summary>
    public IEnumerator ChangeScene()
    {
        sManager.sController.ChangeStagePhase(STAGE_PHASE.GOTO_BATTLE, STAGE_PHASE.GOTO_BATTLE);
        sManager.sController.eventReturn.SavePlayerPrefs(User.SelectSlot);
        if (SceneMove)
            yield break;
        SceneMove = true;
        SlotMark.PlanetRank.Value = Run.FrontierOldOpenRank;
        Run.PlanetBonuses.Outdate();
        QorSpecialItemBGMManager.Instance.Alive()?.StopAllBGMCoroutine();
        yield return sManager.StartRoutine(sManager.Depart());
    }

    /// <summary>Figures and icons are lent: the battle needs them.</summary>
    internal void GiveBack()
    {
        // With nothing to tell before it, the retry has not ended yet, and the map would begin it again after the battle.
        Run.SetRetryStage(0, 0);
        Run.isRetryKickButton = false;
        if (sManager.ResultEffectDraw)
            PlayerEndSkill();
        sManager.sModel.DestoryPetAvata();
        sManager.sModel.DestorySearchPetAvata();
        RecycleTreasureShip();
        RecycleSpecialRaid();
        sManager.sController.RecycleIcons();
        CheckHiddenAchievementClearDialog();
    }
}
