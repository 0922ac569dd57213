/*
 * Passes a tap on to the map icon given in SetData, with the button's local position and the stage
 * ID.
 */
namespace Vantoria.Game.Screens.StageMap;

/// <summary>Opens the achievements of a stage from the map.</summary>
public class QorAchievementWithStageButton : Component
{
    QorWorldMapEventBuffIconBase? Parent;
    int StageID;

    public void SetData(QorWorldMapEventBuffIconBase parent, int id) => (Parent, StageID) = (parent, id);

    public void TapAchievementWithStageButton()
    {
        var place = Transform.LocalPosition;
        // Before SetData, in the tutorial or outside stage selection, a tap does nothing.
        if (Parent != null && QorDropItemListWithStageButton.IsFree(Parent.sManager, STAGE_PHASE.SELECT_STAGE))
            Parent.TapAchievementWithStageButton(place.X, place.Y, place.Z, StageID);
    }
}
