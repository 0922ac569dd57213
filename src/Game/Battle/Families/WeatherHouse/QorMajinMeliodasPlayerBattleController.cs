namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Rumble: Is put out, and comes back with the next clap. He ignores the attributes of the largest foes.</summary>
public class QorMajinMeliodasPlayerBattleController : ReturningPlayerBattleController
{
    protected override bool FindsWeakColourOf(QorBattleController2 target) => target.IsBoss();
}
