namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Particles that fly off a struck unit, in the colour of its wool.</summary>
public class WoolScraps : Component
{
    public ParticleSystem?[] wool = [];

    (Color, Color)[]? undyed;

    /// <summary>Has to be called before the first particle is emitted.</summary>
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
