/*
 * Plays a planet shower beside each normal skill and steers its planets as their bullets appear.
 */
namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Juniper: After each attack its planets fall on the party.</summary>
public partial class QorAstrologerEnemyBattleController : QorRankUpEnemyBattleController
{
    public PlanetShower planets = new();

    public override void GoNormalSkill(int index, bool isMain)
    {
        base.GoNormalSkill(index, isMain);
        Attack.Play(planets.Fall(this, skillLevel, null));
    }

    public override void NotifySpawnedBullet(int bulletID)
    {
        base.NotifySpawnedBullet(bulletID);
        // PlanetOf tells planets from the unit's other bullets, for which it gives null; those get
        // the base handling alone.
        if (PlanetShower.PlanetOf(bulletID) is { } planet)
            planets.Steer(planet);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(planets.GetAssetBundleNames());
    }
}
