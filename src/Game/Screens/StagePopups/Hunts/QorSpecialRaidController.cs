using System.Collections;

namespace Vantoria.Game.Screens.StagePopups.Hunts;

/// <summary>Puts the special raid's monster on the map, beside its icon over the first area.</summary>
public class QorSpecialRaidController : Component
{
    const string Stages = "stagedatas", ModelColumn = "event_stage_model_name";

    /// <summary>The raid's icon in the table of the map.</summary>
    internal static readonly string IconName = ((int)SpecialRaidStageID.VAL).ToString();

    public QorStageSelectManager sManager;
    public float Size;
    public Vector3 Turn;

    /// <summary>Position of the monster relative to its icon.</summary>
    public Vector3 Berth;

    QorStageIcon? Icon => sManager.StageIconBaseScript.StageIconTable.GetValueOrDefault(IconName).Alive();

    public void CreateSpecialRaidStage()
    {
        sManager.WaitCreateSpecialRaid = sManager.CreateSpecialRaid = false;
        Icon?.Object.SetActive(false);
        // Nothing may glow that can't be tapped.
        if (sManager.sTutorialManager.IsLeading || !Novelties.IsThere(Novelties.Thing.Ships))
            return;
        var raid = Run.StageEventData?.Tables().FirstOrDefault(stage =>
            Rules.IsEventStage(stage.Int("stage_id")) && stage.Int("event_type") == (int)EventStageType.ChaseTreasureShip);
        if (raid != null)
            StartRoutine(CreateSpecialRaidModel(raid.Int("stage_id")));
    }

    /// <summary>The device was turned, and the icon is elsewhere.</summary>
    public void ChangeScreenRotation() =>
        sManager.SpecialRaid.Alive()?.Transform.LocalPosition = CreateSprcialRaidPos(Icon?.Transform.LocalPosition ?? default);

    Vector3 CreateSprcialRaidPos(Vector3 position) =>
        (position + sManager.StageIconBaseScript.AreaTrans[0].Transform.LocalPosition) with { Z = 0 } + Berth;

    /// <summary>Without its monster the raid can't be entered, and its button doesn't come back.</summary>
    IEnumerator CreateSpecialRaidModel(int stage)
    {
        // Ships keep away from it from the first moment on.
        (sManager.SpecialRaidStageID, sManager.WaitCreateSpecialRaid, sManager.CreateSpecialRaid) = (stage, true, true);
        var name = Tables.GetStringFromLabel(Stages, stage, ModelColumn);
        if (name is not (null or "" or "none"))
        {
            var avatars = QorAvatarManager.Instance;
            yield return avatars.StartRoutine(avatars.CreateAssetBundleAvatar(Object, name, name, Transform.Position, Transform.Rotation, true));
            if (avatars.GetAvatar(name, true) is { } monster)
                Place(monster);
        }
        sManager.CreateSpecialRaid = sManager.SpecialRaid != null;
        Icon?.Object.SetActive(sManager.CreateSpecialRaid);
        sManager.WaitCreateSpecialRaid = false;
    }

    void Place(QorAvatar monster)
    {
        // Only now its berth is laid out for the way in which the screen is held.
        Icon?.Object.SetActive(true);
        monster.Transform.SetParent(sManager.StageIconBase.Transform, keepWorld: false);
        monster.Transform.LocalPosition = CreateSprcialRaidPos(Icon?.Transform.LocalPosition ?? default);
        monster.Object.SetLayerTree((int)Layer.UI2D);
        // Its own colliders would lie in front of the button.
        monster.SetColliderEnable(false);
        monster.SetScale(Size);
        Rules.RotateObject(monster.Object, Turn);
        sManager.SpecialRaid = monster;
        if (sManager.AllAreaIconController.TryGetValue(1, out var area))
            area.SpecialRaid = monster;
    }
}
