using System.Collections;

namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Lets planets fall, each on another foe: one large one or three small ones.</summary>
public partial class PlanetShower
{
    /// <summary>In the table of resistances: nothing stuns such a unit.</summary>
    const int HardStunResist = 7;

    const int SmallOnes = 3;

    /// <summary>Foes farther away are left alone.</summary>
    public float planetLimitDistance = 50;

    /// <summary>Percent.</summary>
    public int smallPlanetRate = 50;

    /// <summary>Seconds from the attack to the first one, and between two.</summary>
    public float delay1stPlanet = 0.5f, planetInterval = 0.2f;

    /// <summary>By skill level, one list for each attribute of the target.</summary>
    public string[] GooBigPlanetSkillNames = [], ChokiBigPlanetSkillNames = [], ParBigPlanetSkillNames = [];
    public string[] GooSmallPlanetSkillNames = [], ChokiSmallPlanetSkillNames = [], ParSmallPlanetSkillNames = [];

    [Passing]
    internal readonly List<TargetInfo> attackTargetInfo = [];

    [Passing]
    readonly List<QorBattleController2> near = [];

    /// <summary>In the order of lists by which weapons replace them.</summary>
    IReadOnlyList<string[]> AllNames =>
    [
        GooBigPlanetSkillNames, ChokiBigPlanetSkillNames, ParBigPlanetSkillNames, GooSmallPlanetSkillNames, ChokiSmallPlanetSkillNames,
        ParSmallPlanetSkillNames,
    ];

    public IEnumerable<string> GetAssetBundleNames() => AllNames.SelectMany(names => names).Where(name => !string.IsNullOrEmpty(name));

    /// <param name="count">From 1 to 5. Where there are fewer foes some get another one.</param>
    /// <param name="own">The skills of a weapon, by the number of their list; they fall in the colour that the foe likes least.</param>
    public IEnumerator Fall(QorBattleController2 owner, int count, Func<int, string>? own)
    {
        yield return owner.WaitForSeconds(delay1stPlanet);
        ChooseTargets(owner, Math.Clamp(count, 1, 5), own != null);
        // Another shower may begin before the last of this one has fallen.
        foreach (var target in attackTargetInfo.ToArray())
        {
            var list = Math.Clamp((int)target.Attribute, 1, 3) - 1 + (target.IsSmall ? 3 : 0);
            owner.goSkill(own?.Invoke(list) ?? AllNames[list].ElementAtOrDefault(count - 1), false, false);
            yield return owner.WaitForSeconds(planetInterval);
        }
    }

    /// <summary>Sends a new planet at the first target of its attribute and size that has not got all of its planets yet.</summary>
    public void Steer(QorPlanetBulletBattleController planet)
    {
        foreach (var target in attackTargetInfo)
        {
            if (target.Attribute != planet.planetAttribute || target.IsSmall != planet.isSmall
                || target.AttackCount >= (target.IsSmall ? SmallOnes : 1))
                continue;
            Aim(planet, target.Unit);
            target.AttackCount++;
            return;
        }
    }

    public static void Aim(QorPlanetBulletBattleController planet, QorBattleController2 target)
    {
        if (target == null)
            return;
        planet.SetEnemyTargetData(target.GetID());
        planet.SetTargetPosition(target.GetTargetPoint());
    }

    public static QorPlanetBulletBattleController? PlanetOf(int bulletID) => QorSkillPoolManager.Instance.Alive()?.GetBattleController(bulletID)
        is QorPlanetBulletBattleController { moveType: QorExBulletBattleController.MoveType.AstrologicalPlanet } planet ? planet : null;

    /// <summary>The nearest first. Coins when no foes are left.</summary>
    internal List<QorBattleController2> FindNear(QorBattleController2 owner)
    {
        near.Clear();
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return near;
        foreach (var unit in owner.myUnitType == UnitType.Enemy ? battle.playerUnits
            : battle.CheckAliveEnemyCount() > 0 ? battle.enemyUnits : battle.coinUnits)
        {
            if (unit != null && unit.IsRunning() && (unit is QorCoinBattleController2 || unit.IsBattle()) && Far(unit) <= planetLimitDistance)
                near.Add(unit);
        }
        near.Sort((x, y) => Far(x).CompareTo(Far(y)));
        return near;

        float Far(QorBattleController2 unit) => Vector3.Distance(owner.Transform.Position with { X = 0 }, unit.Transform.Position with { X = 0 });
    }

    void ChooseTargets(QorBattleController2 owner, int count, bool wantsWeakness)
    {
        attackTargetInfo.Clear();
        var units = FindNear(owner);
        for (var i = 0; i < count && units.Count > 0; i++)
        {
            var unit = units[i % units.Count];
            var attribute = wantsWeakness ? unit.GetBadAttribute() : unit.attributeType;
            attackTargetInfo.Add(new(unit, attribute is AttributeType.Choki or AttributeType.Par ? attribute : AttributeType.Goo,
                unit.stunResistNo == HardStunResist || unit.CheckFeature(UnitFeature.Undead) || Rand.Range(0, 100) < smallPlanetRate));
        }
    }

    internal sealed record TargetInfo(QorBattleController2 Unit, AttributeType Attribute, bool IsSmall)
    {
        public int AttackCount { get; set; }
    }
}
