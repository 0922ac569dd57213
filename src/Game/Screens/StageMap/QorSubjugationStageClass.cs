namespace Vantoria.Game.Screens.StageMap;

/// <summary>A subjugation stage as the player has left it.</summary>
public class QorSubjugationStageClass
{
    internal int stageID, LV, Count, GroupType;

    /// <summary>Name of the picture on the board, which changes all day.</summary>
    internal string Icon = "";
}
