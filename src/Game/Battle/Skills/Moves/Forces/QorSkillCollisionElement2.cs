/*
 * Asks the unit for a collision on each run and, on a hit, ends the skill, changes the course and
 * starts the next skill, in that order. ChangeCourse and StartSkill are there to be overridden:
 * here the first does nothing, and the second starts a main skill with the unit's current attack
 * values.
 */
namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Waits for its unit to bump into something: then the skill ends, or another one follows.</summary>
public class QorSkillCollisionElement2 : QorSkillBaseElement2
{
    public bool skillEnd;
    public string ganerateSkillAssetName = "";

    protected override void editorSetup()
    {
        base.editorSetup();
        isCollision = true;
    }

    public override void GetAssetBundles(List<string> list) => list.Add(ganerateSkillAssetName);

    public override void RunElement()
    {
        if (recoveryFlag || !IsRunning() || parentBattleController.Alive() is not { } unit || !unit.CheckCollision())
            return;
        // Ending the skill does not leave the method, so the steps below still follow.
        if (skillEnd)
            parentSkill.Alive()?.EndSkill();
        ChangeCourse(unit);
        // onceFlag holds back only the new skill, not the two steps above.
        if (ganerateSkillAssetName != "" && !onceFlag && parentSkillManagerScr.Alive() is { } manager)
            StartSkill(manager, unit);
    }

    protected virtual void ChangeCourse(QorBattleController2 unit) { }

    protected virtual void StartSkill(QorSkillManager2 manager, QorBattleController2 unit) => manager.ExecMainAssetPoolSkill(GetTopOwnerID(),
        manager.uniqueID, ganerateSkillAssetName, unit.GetAtkPower(), unit.GetAtkAttribute(), unit.GetAtkCriticalPower(), unit.GetAtkHitRitu(), 0);
}
