using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Juniper: After each attack planets fall, each on another foe. With her own chart a last one follows, larger than all others.</summary>
public partial class QorAstrologerPlayerBattleController : QorEvolvedPlayerBattleController
{
    public PlanetShower planets = new();

    /// <summary>Seconds until the last planet's target is chosen, until it falls, and until the attack is over.</summary>
    public float delaySearchEnemy, delayLastPlanet, waitXLSpawnInterval = 0.8f, extendIntervalTimeXL;

    QorBattleController2? lastTarget;

    /// <summary>Lists of the own weapon.</summary>
    public enum ExSkillIndex
    {
        GooBigPlanet = 0,
        ChokiBigPlanet = 1,
        ParBigPlanet = 2,
        GooSmallPlanet = 3,
        ChokiSmallPlanet = 4,
        ParSmallPlanet = 5,
        XLPlanet = 6,
        BGExtend = 7,
    }

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        if (PlanetShower.PlanetOf(bulletID) is not { } planet)
            return;
        // Only the largest planet has all attributes.
        if (planet.planetAttribute == AttributeType.Multi && lastTarget.Alive() is { } target)
            PlanetShower.Aim(planet, target);
        else
            planets.Steer(planet);
    }

    protected override bool FindsWeakColourOf(QorBattleController2 target) => IsEquippedSpecialWeapon();

    protected override IEnumerator BesideSkill(int index) => ExecExtraSkill(index);

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(planets.GetAssetBundleNames());
    }

    IEnumerator ExecExtraSkill(int index)
    {
        var hasOwnChart = IsEquippedSpecialWeapon();
        yield return planets.Fall(this, index + 1, hasOwnChart ? list => Own((ExSkillIndex)list, index) : null);
        if (!hasOwnChart || Own(ExSkillIndex.XLPlanet, index) is not { Length: > 0 } last)
            yield break;
        yield return WaitTime(delaySearchEnemy);
        if (IsDecided || (lastTarget = planets.FindNear(this).FirstOrDefault()) == null)
            yield break;
        goSkill(Own(ExSkillIndex.BGExtend, 0), false, false);
        yield return WaitTime(delayLastPlanet);
        goSkill(last, false, false);
        yield return WaitTime(waitXLSpawnInterval + extendIntervalTimeXL);
    }

    string Own(ExSkillIndex list, int index) => SpecialWeaponData!.GetExpantionSkillName((int)list, index);
}
