namespace Vantoria.Game.Screens.Upgrade;

/// <summary>The player's values with a deck, to compare them before and after upgrades.</summary>
internal readonly record struct PlayerStrength(int Attack, int Health, int Level, int Experience)
{
    public static PlayerStrength Of(QorDeckInfo deck)
    {
        User.PartsOfPlayer(deck, out var attack, out var health);
        return new(attack, health, User.CharaInfo!.charaLevel, User.CharaInfo.charaExp);
    }
}
