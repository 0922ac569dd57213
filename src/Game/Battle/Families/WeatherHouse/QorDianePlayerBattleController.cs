namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Hail: With the weapon that is made for her she aims farther.</summary>
public class QorDianePlayerBattleController : Qor7SinPlayerBattleController
{
    /// <summary>With the weapon that is made for her, by skill level; null: the usual search box.</summary>
    public QorEnemySearchBox?[] exEnemySearchBox = new QorEnemySearchBox?[5];

    /// <summary>Search boxes of her template, and those with that weapon.</summary>
    QorEnemySearchBox?[] near = [], far = [];

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        // Also for the first tap, before she has ever stood.
        if (nowMode is CharaMode.Standby or CharaMode.Shot)
            enemySeartchBoxs = IsEquippingSpecialWeapon() ? far : near;
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        near = enemySeartchBoxs;
        far = [.. near.Select((box, i) => exEnemySearchBox.ElementAtOrDefault(i).Alive() ?? box)];
    }
}
