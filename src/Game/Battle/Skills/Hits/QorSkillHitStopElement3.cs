namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>Also stops the unit that the attacking part or companion belongs to.</summary>
public class QorSkillHitStopElement3 : QorSkillHitStopElement2
{
    public bool topOwner = true;

    protected override void StopAttacker(QorSkillManager2 attacker)
    {
        base.StopAttacker(attacker);
        // A unit that is stopped already takes no second stop.
        if (topOwner)
            attacker.GetTopBattleController()?.mySkillManager.Alive()?.StartHitStop(pauseTime);
    }
}
