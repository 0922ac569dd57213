namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Parts of an effect that fly off somebody: they have the colour of that one's wool.</summary>
public class WoolScraps : Component
{
    public ParticleSystem?[] wool = [];

    (Color, Color)[]? undyed;

    /// <summary>As long as nothing flies yet.</summary>
    public void Dye(QorBattleController2? owner)
    {
        undyed ??= Array.ConvertAll(wool, scraps => scraps == null ? default : (scraps.StartColor, scraps.StartColor2));
        for (var i = 0; i < wool.Length; i++)
        {
            var scraps = wool[i];
            if (scraps != null)
                (scraps.StartColor, scraps.StartColor2) = owner is QorEnemyBattleController2 { woolColor: var color } ? (color, color) : undyed[i];
        }
    }
}
