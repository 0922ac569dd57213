namespace Vantoria.Game.Screens.Title;

/// <summary>The player's options.</summary>
public partial class QorOptionSettings : Component
{
    static QorOptionSettings? instance;

    public static QorOptionSettings Instance => Objects.Only(ref instance);

    /// <summary>Lets the options hold when the game starts.</summary>
    public void GameStartReflection() => ReflectionOptionFrameRate(false);
}
