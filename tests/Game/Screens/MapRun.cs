/*
 * Builds a world map in code for tests to drive, without a server or a loaded scene. The
 * constructor makes the managers, then the map and its parts, each pointing back to the map, then
 * the strip of areas, and last puts the map into the phase of choosing a stage. Tests reach the
 * game state through Rules and move the strip through X; disposing of this disposes of the Rules
 * beneath it.
 */
using Vantoria.Game.Screens.StageMap;
using Vantoria.Game.Screens.StagePopups;
using Vantoria.Game.Screens.StageSelect;

namespace Vantoria.Game.Tests.Screens;

/// <summary>A world map of four areas with two stages each, on tables of a few rows.</summary>
sealed class MapRun : IDisposable
{
    public MapRun()
    {
        Rules.Run.Make<QorInputManager>();
        Rules.Run.Make<QorPopUpManager>();
        Rules.Run.Make<QorQuestAchievementManager>();
        Rules.Scenes.uiRoot = Rules.Run.Make<UiRoot>();
        Rules.State.FlickCoefficient = 50;
        // Area 4 is built below but not open, so there is a closed one to run into.
        Rules.State.OpenAreaList = [1, 2, 3];
        Map = Rules.Run.Make<QorStageSelectManager>(map =>
        {
            var o = map.Object;
            map.StageScale = o.Child("Scale");
            map.sTutorialManager = o.Child("Tutorial").With<QorStageSelectTutorialManager>(part => part.sManager = map);
            map.sMenuController = o.Child("Menu").With<QorStageSelectMenuController>(part => part.sManager = map);
            map.sMiscellaneous = o.Child("Extras").With<QorStageSelectMiscellaneous>(part => part.sManager = map);
            map.sController = o.Child("Phases").With<QorStageSelectController>(part => part.sManager = map);
            map.sBattle = o.Child("Battle").With<QorStageSelectBattle>(part => part.sManager = map);
            map.StageIconBaseMoveManager = o.Child("Mover").With<QorStageIconBaseMoveManager>(part => part.sManager = map);
            (map.cursorLeft, map.cursorRight) = (o.Child("Left"), o.Child("Right"));
        });
        Map.StageIconBase = Map.StageScale.Child("Isles");
        // Switched off, so that the tween doesn't move the strip by itself.
        Map.StageIconBase.With<PositionTween>(slide => slide.Enabled = false);
        Map.StageIconBaseScript = Map.StageIconBase.With<QorStageIconBase>();
        // Areas lie side by side from 0 to three pitches. They sit one RowHeight up, which the
        // setter of X takes back by lowering the strip as much.
        for (var area = 1; area <= 4; area++)
            Map.StageIconBaseScript.AreaTrans.Add(Map.StageIconBase.Child("Area" + area)
                .At(QorStageIconBase.Pitch * (area - 1), QorStageIconBase.RowHeight));
        // Comes after the loop because the areas have to be in AreaTrans by then.
        Mover.SetAreaGUI();
        Map.StagePhase = STAGE_PHASE.SELECT_STAGE;
        // There is no server that could tell of a new hour.
        Map.WorldMapInitStartTime = DateTime.MaxValue;
    }

    /// <summary>
    /// Initialized before the body of the constructor, which already builds on it.
    /// </summary>
    public RulesRun Rules { get; } = new();

    public QorStageSelectManager Map { get; }

    public QorStageIconBaseMoveManager Mover => Map.StageIconBaseMoveManager;

    /// <summary>Position of the strip.</summary>
    public float X
    {
        get => Map.StageIconBase.Transform.LocalPosition.X;
        // Sets the height and depth too, so any other offset of the strip is lost.
        set => Map.StageIconBase.Transform.LocalPosition = new(value, -QorStageIconBase.RowHeight, 0);
    }

    public void Dispose() => Rules.Dispose();
}
