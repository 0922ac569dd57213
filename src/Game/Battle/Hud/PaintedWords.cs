namespace Vantoria.Game.Battle.Hud;

/// <summary>Words that are painted for battles. Each language has a picture of its own, and only the player's is loaded.</summary>
public static class PaintedWords
{
    internal static Atlas? Atlas => BuiltIn.Load<Atlas>(NameIn(QorDataTableManager.Tongue));

    public static string NameIn(Tongue tongue) => "Words_" + tongue.Code;
}
