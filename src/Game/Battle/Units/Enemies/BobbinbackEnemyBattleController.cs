namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// Bobbinback: Each throw that strikes it from the left winds one more turn of yarn onto its back, and one from the right takes one off. Yarn is soft:
/// it bears its share of every blow.
/// </summary>
public class BobbinbackEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Turns of yarn with which it comes, and the most that it can carry.</summary>
    public int firstTurns = 1, mostTurns = 3;

    /// <summary>Share of a blow that each turn bears, and what a bare bobbin feels of it.</summary>
    public float eachBears = .25f, bareFeels = 1.3f;

    public string windsSkillName = "", unwindsSkillName = "";

    /// <summary>Grows with the yarn on it.</summary>
    public Transform? yarn;

    [Lasts("yarn_turns")]
    internal int turns;

    public override void ResetData()
    {
        base.ResetData();
        turns = firstTurns;
        ShowYarn();
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (damage <= 0 || hit.TopAssailantBc.Alive() is not { } assailant)
            return null;
        if (assailant == QorBattleManager.Instance.nowShotPlayer && IsFirstBlow())
        {
            var isFromBehind = assailant.Transform.Position.Z >= Transform.Position.Z;
            Wind(isFromBehind ? -1 : 1);
            if (!isFromBehind)
                QorBattleManager.Instance.Hints.TellAgain(hintText);
        }
        var felt = turns > 0 ? 1 - eachBears * turns : bareFeels;
        Feel(felt, ref damage, ref attributeDamage);
        return null;
    }

    public override void Recovery(string key)
    {
        base.Recovery(key);
        ShowYarn();
    }

    void Wind(int way)
    {
        var wound = Math.Clamp(turns + way, 0, mostTurns);
        if (wound == turns)
            return;
        turns = wound;
        ShowYarn();
        GoDirectSkill(way > 0 ? windsSkillName : unwindsSkillName, false, false);
    }

    void ShowYarn()
    {
        const float bare = .62f;
        var size = bare + (1 - bare) * turns / mostTurns * 1.15f;
        yarn.Alive()?.LocalScale = new(1, size, size);
    }
}
