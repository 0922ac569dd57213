/*
 * Stands in for a battle unit and writes blows, kills and skills into one list instead of acting
 * on them, so that a test can compare what happened and in which order. Whether it counters a hit
 * is decided by a field that the test sets.
 */
namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>Records the calls that it gets.</summary>
public class ListeningUnit : QorBattleController2
{
    internal readonly List<string> heard = [];

    internal bool countersHits;

    /// <summary>
    /// A deadly blow on a weak point reads "hurt 10 8 dead weak"; the two words are left out when
    /// they don't apply.
    /// </summary>
    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak) =>
        heard.Add($"hurt {alldamage} {turedamage}{(dead ? " dead" : "")}{(weak ? " weak" : "")}");

    public override void NotifyHitDamage(int targetID, float alldamage, float turedamage, bool weak) => heard.Add($"hit {alldamage}");

    public override void NotifyKill(int targetID, bool weak) => heard.Add("killed");

    public override SceneObject? goSkill(string? skillname, bool isMain, bool isWait)
    {
        heard.Add($"plays {skillname}");
        return null;
    }

    /// <summary>
    /// Goes through goSkill, so a reaction is heard as "plays" like any other skill.
    /// </summary>
    internal override void React(string? skill, bool isMain = true) => goSkill(skill, isMain, false);

    public override bool NotifyCounterBuff(QorAddDamageData addDamage, QorBattleController2? bt) => countersHits;
}
