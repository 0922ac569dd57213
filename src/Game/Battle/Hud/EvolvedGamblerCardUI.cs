namespace Vantoria.Game.Battle.Hud;

/// <summary>Deals the cards of the evolved gambler.</summary>
public partial class EvolvedGamblerCardUI : Component
{
    /// <summary>Also the names of the cards' sprites.</summary>
    public enum CardType
    {
        nomal = 0,
        gold = 1,
        platinum = 2,
        black = 3,
        Royal = 4,
        Infinity = 5,
    }
}
