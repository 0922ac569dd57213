namespace Vantoria.Game.Screens.StageMap;

/// <summary>One stage on the world map.</summary>
public class QorStageIcon : Component
{
    /// <summary>Shows how long the stage stays; only some have it.</summary>
    internal SceneObject? Timilimit;
}
