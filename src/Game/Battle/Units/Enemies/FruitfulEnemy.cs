namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Blows shake fruit off it. The party may pick it up; what still lies there when its turn comes, it eats itself.</summary>
public class FruitfulEnemy : QorEnemyBattleController2
{
    /// <summary>At the same time on the ground.</summary>
    const int Most = 4;

    /// <summary>A skill of many small blows shakes it only once.</summary>
    const float Rest = 1.2f;

    /// <summary>Drops one fruit.</summary>
    public string ShakesSkillName = "";

    public string EatsSkillName = "";

    /// <summary>Share of its hit points that a fruit is worth.</summary>
    public float Worth = .02f;

    float restsUntil;

    static IEnumerable<QorItemBattleController2> Fruit => QorBattleManager.Instance.Alive()?.itemUnits.OfType<QorItemBattleController2>()
        .Where(item => item != null && item.itemType == StageItem.HeartItem && !item.isHit) ?? [];

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange([ShakesSkillName, EatsSkillName]);
    }

    public override void notifyDamage(float alldamage, float turedamage, bool dead, bool weak)
    {
        base.notifyDamage(alldamage, turedamage, dead, weak);
        if (dead || alldamage <= 0 || Time.Now < restsUntil || Fruit.Count() >= Most)
            return;
        restsUntil = Time.Now + Rest;
        GoDirectSkill(ShakesSkillName, false, false);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        QorItemBattleController2[] left = [.. Fruit];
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
