namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Tells its unit once that the skill has come so far.</summary>
public class QorSkillTimeNotifyElement : QorSkillBaseElement2
{
    /// <summary>An operation of the unit; one that it lacks is no fault.</summary>
    public string methodName = "OnSkillTimeNotifyReceiver";

    bool isRunFinished;

    public override void SetupElement()
    {
        base.SetupElement();
        isRunFinished = false;
    }

    public override void RunElement()
    {
        if (!IsLive || isRunFinished)
            return;
        isRunFinished = true;
        if (methodName != "" && parentBattleController.Alive() is { } unit && unit.IsRunning())
            unit.Object.Send(methodName);
    }
}
