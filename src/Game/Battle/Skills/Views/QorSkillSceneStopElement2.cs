namespace Vantoria.Game.Battle.Skills.Views;

/// <summary>Lets the whole battle hold its breath.</summary>
public class QorSkillSceneStopElement2 : QorSkillBaseElement2
{
    /// <summary>The stop comes before all other elements of the frame.</summary>
    const int FirstPriority = 100;

    /// <summary>Seconds.</summary>
    public float pauseTime = 1;

    protected override void editorSetup() => priority = FirstPriority;

    public override void RunElement()
    {
        if (!onceFlag && !recoveryFlag)
            QorBattleManager.Instance.Alive()?.StartSceneStop(pauseTime);
    }
}
