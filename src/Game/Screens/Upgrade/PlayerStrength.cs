namespace Vantoria.Game.Screens.Upgrade;

/// <summary>What the player is with a deck, to be compared after things have learned something.</summary>
internal readonly record struct PlayerStrength(int Attack, int Health, int Level, int Experience)
{
    public static PlayerStrength Of(QorDeckInfo deck)
    {
        User.PartsOfPlayer(deck, out var attack, out var health);
        return new(attack, health, User.CharaInfo!.charaLevel, User.CharaInfo.charaExp);
    }
}
