namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Lets the struck unit and its attacker stand still for a moment, which gives the blow its weight.</summary>
public class QorSkillHitStopElement2 : QorSkillBaseElement2
{
    /// <summary>The stop comes before all other elements of the frame.</summary>
    const int FirstPriority = 100;

    /// <summary>Seconds.</summary>
    public float pauseTime;

    /// <summary>The unit on which the skill runs.</summary>
    public bool self = true;

    /// <summary>The unit that started it.</summary>
    public bool owner = true;

    protected override void editorSetup() => priority = FirstPriority;

    public override int GetPriority() => FirstPriority;

    public override void RunElement()
    {
        if (recoveryFlag)
            return;
        if (self)
            parentSkillManagerScr.Alive()?.StartHitStop(pauseTime);
        if (QorSkillPoolManager.Instance.Alive()?.GetSkillManager(parentSkill!.ownerID) is { } attacker)
            StopAttacker(attacker);
    }

    protected virtual void StopAttacker(QorSkillManager2 attacker)
    {
        if (owner)
            attacker.StartHitStop(pauseTime);
    }
}
