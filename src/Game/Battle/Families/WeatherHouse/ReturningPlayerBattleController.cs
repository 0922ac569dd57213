namespace Vantoria.Game.Battle.Families.WeatherHouse;

/// <summary>Does not stay down: with the end of the turn it is there again.</summary>
public abstract class ReturningPlayerBattleController : Qor7SinPlayerBattleController
{
    public GettingUp Return = new();
}
