namespace Vantoria.Game.Ui;

/// <summary>Words that are read before the player's settings are there, and only by a player who has none yet.</summary>
public sealed class FirstWords : OwnWords
{
    protected override Tongue Tongue => Tongue.Of(Tongue.OfDevice);
}
