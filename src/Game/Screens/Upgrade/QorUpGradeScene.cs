namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The screen on which items are refined.</summary>
public abstract partial class QorUpGradeScene : QorSceneBase
{
    /// <summary>An item that has reached it is at its end.</summary>
    public static int MaxUpgradeLevel = 5;
}
