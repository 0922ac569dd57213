namespace Vantoria.Game.Battle.Skills;

/// <summary>Runs the skills of a unit.</summary>
public partial class QorSkillManager2 : Component
{
    /// <summary>The unit on the same object.</summary>
    public QorBattleController2? myBattleController;

    /// <summary>The unit stands still for the weight of a hit, or while time is stopped for all but one.</summary>
    internal bool hitStopFlag, zedareTimeStopFlag;

    public bool IsHitStop() => Object.Active && (hitStopFlag || zedareTimeStopFlag);

    /// <summary>The whole unit that this one is a part of, or this one.</summary>
    public QorBattleController2? GetTopBattleController() =>
        myBattleController.Alive() is { } own ? own.parentBattleController.Alive() ?? own : null;

    public void ResetData() => myBattleController.Alive()?.ResetData();
}
