/*
 * Finds the icon at which the party stands, scrolls the map there and places the party and its
 * pet. A newly opened stage comes first, then a maple ship, then the stage chosen last, with the
 * first stage as the fallback. The mover's current area is shared state: it is set before
 * scrolling and placing, because both read the isle's position through it. Event stages are looked
 * up separately, since they may be shown by the icon of a list or an island.
 */
using OPEN_STAGE_TYPE = Vantoria.Game.Data.Running.QorDynamicStatusManager.OPEN_STAGE_TYPE;

namespace Vantoria.Game.Screens.StageSelect;

// Where the party stands: at the stage that has just opened, or at the one chosen last.
public partial class QorStageSelectModel
{
    const int SpecialRaid = (int)SpecialRaidStageID.VAL, Casino = (int)CasinoStageID.val;

    QorStageIconBaseMoveManager Mover => sManager.StageIconBaseMoveManager;

    public void SetStartStagePotition()
    {
        var stage = User.SelectStageID;
        // The ship is tried only when no stage has just opened. If it can't be used, nothing has
        // moved yet and the normal search goes on.
        if (Run.OpenStageID == 0 && !Rules.IsEventStage(stage) && stage != SpecialRaid && Rules.IsMapleShipStageID(stage)
            && StandAtMapleShip(stage / 100))
            return;

        var icon = Run.OpenStageID != 0 ? IconOf(Run.OpenStageID) : StartIcon(stage);
        if (icon != null)
            Mover.SetSelectAreaID(icon.StageID);
        else
        {
            // This icon can be missing too; the two calls below then do nothing.
            icon = IconOf(QorUserData.FirstStage);
            Mover.NowArea = 0;
        }
        SetStartPos(icon);
        CheckModelPos(icon);
        Mover.UpdateCursorUI();
    }

    QorStageIcon? IconOf(int stage) => sManager.StageIconBaseScript.StageIconTable.GetValueOrDefault(stage.ToString());

    /// <summary>
    /// Null sends the caller to the first stage in area 0. For a ship stage numbered 1205, the area
    /// is 12 and its first stage 1201.
    /// </summary>
    QorStageIcon? StartIcon(int stage)
    {
        if (Rules.IsEventStage(stage))
            return CheckEventStagePosition(stage);
        if (stage == SpecialRaid)
            return IconOf(sManager.CreateSpecialRaid ? SpecialRaid : QorUserData.FirstStage);
        if (!Rules.IsMapleShipStageID(stage))
            return IconOf(stage);
        // A ship that has sailed leaves the party at the first stage of its area; one that isn't there yet, nowhere.
        return sManager.MapleShipStageIDList.ContainsKey(stage / 100) ? null : IconOf(stage / 100 * 100 + 1);
    }

    bool StandAtMapleShip(int area)
    {
        if (!sManager.MapleShipStageIDList.ContainsKey(area) || !sManager.AllAreaIconController.TryGetValue(area, out var place)
            || place.GetMapleShipData() is not { } ship)
            return false;
        // Areas count from 1 in stage numbers but from 0 in the mover: stage 305 is area 3, so
        // NowArea becomes 2. It must be set before the next two calls, which take the isle's X
        // from it.
        Mover.NowArea = Math.Max(area - 1, 0);
        SetStartPos(IconOf(area * 100 + 1));
        CheckMapleShipModelPos(ship.mapleShipIcon);
        Mover.UpdateCursorUI();
        return true;
    }

    /// <summary>Scrolls the map to the icon.</summary>
    public void SetStartPos(QorStageIcon? Icon)
    {
        if (Icon == null)
            return;
        // An event icon is scrolled to by its own X, any other by the X of its isle. The sign
        // turns because the map moves, not the view: an isle at 640 puts the base at -640.
        var place = Rules.IsEventStage(Icon.StageID) ? Icon.Transform.LocalPosition.X : AreaX;
        sManager.StageIconBase.Transform.LocalPosition = new(-place, -QorStageIconBase.RowHeight, 0);
    }

    float AreaX => XOf(Mover.NowArea);

    /// <summary>
    /// An index outside the list, also a negative one, gives 0 instead of an exception.
    /// </summary>
    float XOf(int area) => sManager.StageIconBaseScript.AreaTrans.ElementAtOrDefault(area) is { } isle ? isle.Transform.LocalPosition.X : 0;

    public void CheckModelPos(QorStageIcon? Icon)
    {
        if (Icon == null)
            return;
        if (Rules.IsEventStage(Icon.StageID))
        {
            StandAt(Icon.Transform, Icon.StandPoint.Alive()?.Transform, 0);
            return;
        }
        // Icon and isle are replaced together below, as the last stage can be on another isle than
        // the new one. For stage 310, 310 / 100 - 1 gives index 2. If the last stage has no icon,
        // the party stands at the new one.
        var areaX = AreaX;
        // The party walks to a newly opened stage only after a tap on it. That can be on the next isle, which is in sight already.
        if (Run.OpenStageType is OPEN_STAGE_TYPE.STAGE or OPEN_STAGE_TYPE.AREA && IconOf(User.SelectStageID) is { } last)
            (Icon, areaX) = (last, XOf(last.StageID / 100 - 1));
        StandAt(Icon.Transform, Icon.StandPoint.Alive()?.Transform, areaX);
    }

    public void CheckMapleShipModelPos(QorMapleShipStageIcon? Icon)
    {
        // AreaX follows the mover, so NowArea must already be that of the ship.
        if (Icon != null)
            StandAt(Icon.Transform, Icon.StandPoint, AreaX);
    }

    public void CheckFrontierModelPos(QorStageIcon? Icon)
    {
        if (Icon != null)
            StandAt(Icon.Transform, Icon.StandPoint.Alive()?.Transform, 0);
    }

    public override void SetModelPos(float pos_x, float pos_y, float pos_z)
    {
        base.SetModelPos(pos_x, pos_y, pos_z);
        // The pet follows each move of the party. It takes X and Y from the party but not pos_z:
        // its depth comes from petPlace, and its height is corrected for the kind of pet.
        if (sManager.Pet.Alive() is { } pet)
            pet.Transform.LocalPosition = new Vector3(pos_x, pos_y, 0)
                + Near(petPlace + new Vector3(0, Rules.GetSupporterPositionDiff(QorGenericFunction.SCENE_TYPE.WORLD_MAP, pet.Object), 0));
    }

    /// <summary>The icon of an event stage: its own, or that of the list or island to which it belongs.</summary>
    public QorStageIcon? CheckEventStagePosition(int sID)
    {
        if (!Rules.IsEventStage(sID))
            return null;
        // Without a match Array.Find returns the default value, whose Stages is null; the next
        // test relies on that.
        var list = Array.Find(sManager.ListedStages, list => list.Stages.Contains(sID));
        if (list.Stages != null)
            return EventIcon(list.Top);
        if (sManager.EventStageIDList.Contains(sID))
            return EventIcon(sID);
        if (IslandOf(sID) is not { } island)
            return null;
        if (EventIcon(island) is { } icon)
            return icon;
        // The island is known but has no icon, so the map goes back to the first area. The other
        // ways to null leave NowArea alone.
        Mover.NowArea = 0;
        return null;
    }

    /// <summary>
    /// The order decides: a stage in a group goes to the island of that group, the casino to itself
    /// while it has stages, and a stage in the list of those cleared twice to the base stage of its
    /// group type.
    /// </summary>
    int? IslandOf(int stage)
    {
        if (sManager.GroupStageBaseIDList.TryGetValue(stage, out var island))
            return island;
        if (stage == Casino && sManager.CasinoStageIDList.Count > 0)
            return Casino;
        return sManager.ClearTwoTimeStageIDListAtGroupIsland.TryGetValue(stage, out var played)
            ? Rules.GetGroupBaseStageID(played.Int("group_type"))
            : null;
    }

    QorStageIcon? EventIcon(int stage) => sManager.EventStageIcon.GetValueOrDefault(stage.ToString()).Alive()?.Get<QorStageIcon>();
}
