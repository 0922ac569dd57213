namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// Blows shake fruit off it, which hangs in the air before it for a kick. The party may fly through it; what is left after that, it eats itself.
/// </summary>
public class FruitfulEnemy : QorEnemyBattleController2
{
    /// <summary>At the same time.</summary>
    const int Most = 3;

    /// <summary>A skill of many small blows shakes it only once.</summary>
    const float Rest = 1.2f;

    /// <summary>Each shakes off one fruit, to another place.</summary>
    public string[] ShakesSkillNames = [];

    public string EatsSkillName = "";

    /// <summary>Share of its hit points that a fruit is worth.</summary>
    public float Worth = .02f;

    /// <summary>It is too heavy.</summary>
    internal override bool HoldsOn => true;

    float restsUntil;

    [Lasts("nextFruit")]
    int next;

    /// <summary>From this place on in the list of things, fruit has been shaken off in this turn.</summary>
    (int Place, int Turn) freshFrom;

    static IEnumerable<QorItemBattleController2> Fruit(int below = int.MaxValue) => QorBattleManager.Instance.Alive()?.itemUnits.Take(below)
        .OfType<QorItemBattleController2>().Where(item => item != null && item.itemType == StageItem.HeartItem && !item.isHit) ?? [];

    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        base.notifyDamage(alldamage, turedamage, dead, weak);
        if (dead || alldamage <= 0 || IsAilmentTold || Time.Now < restsUntil || Fruit().Count() >= Most)
            return;
        restsUntil = Time.Now + Rest;
        var battle = QorBattleManager.Instance;
        if (freshFrom.Turn != battle.BattleTurn)
            freshFrom = (battle.itemUnits.Count, battle.BattleTurn);
        GoDirectSkill(ShakesSkillNames[next++ % ShakesSkillNames.Length], false, false);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        QorItemBattleController2[] left = [.. Fruit(freshFrom.Turn == QorBattleManager.Instance.Alive()?.BattleTurn ? freshFrom.Place : int.MaxValue)];
        foreach (var fruit in left)
        {
            fruit.isHit = true;
            fruit.DestroyWithScaleAnimation(.4f);
        }
        if (left.Length > 0)
        {
            GoDirectSkill(EatsSkillName, false, false);
            HpRecoveryValue(GetID(), GetMaxHp() * Worth * left.Length, Transform.Position, null);
        }
        base.GoNormalSkill(index, isMain);
    }
}
