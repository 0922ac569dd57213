namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Counts down how long a stage stays open.</summary>
public class QorTimeLimit : Component
{
    internal int SecondTime;
}
