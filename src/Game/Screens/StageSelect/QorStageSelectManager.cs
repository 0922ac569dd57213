namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Runs the world map, from which the player chooses the next stage.</summary>
public class QorStageSelectManager : Component
{
    public QorStageIconBase StageIconBaseScript;

    public enum DRAW_MAP_TYPE
    {
        WORLD_MAP = 0,
        UNIVERSE = 1,
        P_AREA_SELECT = 2,
    }

    /// <summary>The stage last tapped on the map.</summary>
    public int SelectStageID { get; set; }

    /// <summary>Openings that the player has still to be told about.</summary>
    public List<int> TechnicalBattleOoenNoticeList { get; set; } = [];

    public List<int> UltimateBattleOoenNoticeList { get; set; } = [];

    /// <summary>An add-on screen was closed: the map comes back, or the next such screen opens.</summary>
    public void SceneReStart()
    {
        var (scenes, run) = (QorSceneManager.Instance, QorDynamicStatusManager.Instance);
        if (run.NextAddScene == QorSceneManager.SCENE.STAGE_SELECT)
        {
            scenes.FinishSceneReStart();
            return;
        }
        scenes.FinishSceneReStartToNext();
        var next = run.NextAddScene;
        if (next == QorSceneManager.SCENE.JUMP_EQUIP)
            (next, run.NextAddScene) = (QorSceneManager.SCENE.EQUIP, QorSceneManager.SCENE.STAGE_SELECT);
        scenes.AddingScene(next);
    }
}
