/*
 * Loads the figure of the special raid and hangs it on the map beside the raid's icon.
 * CreateSpecialRaidStage resets the flags, hides the icon and looks for a raid; if there is one,
 * CreateSpecialRaidModel loads the avatar and Place hands it to the map. WaitCreateSpecialRaid is
 * true while that routine runs, CreateSpecialRaid once a figure has been placed.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Puts the special raid's monster on the map, beside its icon over the first area.</summary>
public class QorSpecialRaidController : Component
{
    const string Stages = "stagedatas", ModelColumn = "event_stage_model_name";

    const int Size = 100;

    /// <summary>To the right of the icon.</summary>
    const float Aside = 100;

    /// <summary>The raid's icon in the table of the map.</summary>
    internal static readonly string IconName = ((int)SpecialRaidStageID.VAL).ToString();

    static readonly Vector3 turned = new(15, 227, 16);

    public QorStageSelectManager sManager;
    public float SpecialRaidZPos = -100;

    QorStageIcon? Icon => sManager.StageIconBaseScript.StageIconTable.GetValueOrDefault(IconName).Alive();

    public void CreateSpecialRaidStage()
    {
        sManager.WaitCreateSpecialRaid = sManager.CreateSpecialRaid = false;
        // Only the end of the loading routine shows it again, so it stays hidden during the
        // tutorial or without a raid.
        Icon?.Object.SetActive(false);
        if (sManager.sTutorialManager.IsTutorial && !User.GetTutorialsList(TutorialsType2.FinishTutorial))
            return;
        var raid = Run.StageEventData?.Tables().FirstOrDefault(stage =>
            stage.Int("stage_id") >= User.StartEventStageID && stage.Int("event_type") == (int)EventStageType.ChaseTreasureShip);
        if (raid != null)
            StartRoutine(CreateSpecialRaidModel(raid.Int("stage_id")));
    }

    /// <summary>
    /// With the icon at x 50 and the first area at x 200, the figure stands at x 350; y is kept.
    /// </summary>
    public Vector3 CreateSprcialRaidPos(Vector3 position) =>
        new(position.X + sManager.StageIconBaseScript.AreaTrans[0].Transform.LocalPosition.X + Aside, position.Y, SpecialRaidZPos);

    /// <summary>The icon comes back also when there is no figure for it.</summary>
    IEnumerator CreateSpecialRaidModel(int stage)
    {
        (sManager.SpecialRaidStageID, sManager.WaitCreateSpecialRaid) = (stage, true);
        var name = Tables.GetStringFromLabel(Stages, stage, ModelColumn);
        if (name is not (null or "" or "none"))
        {
            var avatars = QorAvatarManager.Instance;
            yield return avatars.StartRoutine(avatars.CreateAssetBundleAvatar(Object, name, name, Transform.Position, Transform.Rotation, true));
            // Looked up under the name it was loaded with; if nothing is found, the icon appears
            // alone.
            if (avatars.GetAvatar(name, true) is { } monster)
                Place(monster);
        }
        Icon?.Object.SetActive(true);
        sManager.WaitCreateSpecialRaid = false;
    }

    void Place(QorAvatar monster)
    {
        // The parent is set first because the position that follows is relative to it.
        monster.Transform.SetParent(sManager.StageIconBase.Transform, keepWorld: false);
        monster.Transform.LocalPosition = CreateSprcialRaidPos(Icon?.Transform.LocalPosition ?? default);
        monster.Object.SetLayerTree((int)Layer.UI2D);
        monster.SetScale(Size);
        Rules.RotateObject(monster.Object, turned);
        sManager.SpecialRaid = monster;
        if (sManager.AllAreaIconController.TryGetValue(1, out var area))
            area.SpecialRaid = monster;
        sManager.CreateSpecialRaid = true;
    }
}
