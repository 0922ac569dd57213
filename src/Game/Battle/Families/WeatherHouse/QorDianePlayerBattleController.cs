namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Hail: With the weapon that is made for her she aims farther.</summary>
public class QorDianePlayerBattleController : Qor7SinPlayerBattleController
{
    /// <summary>Where there is none her own box stays.</summary>
    public QorEnemySearchBox?[] exEnemySearchBox = new QorEnemySearchBox?[5];

    /// <summary>As she was made, and with that weapon.</summary>
    QorEnemySearchBox?[] near = [], far = [];

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode == CharaMode.Standby)
            enemySeartchBoxs = IsEquippingSpecialWeapon() ? far : near;
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        near = enemySeartchBoxs;
        far = [.. near.Select((box, i) => exEnemySearchBox.ElementAtOrDefault(i).Alive() ?? box)];
    }
}
