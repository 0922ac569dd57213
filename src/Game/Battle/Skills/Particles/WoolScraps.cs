namespace Vantoria.Game.Battle.Skills.Particles;

/// <summary>Parts of an effect that fly off somebody: they have the colour of that one's wool.</summary>
public class WoolScraps : Component
{
    public ParticleSystem?[] wool = [];

    /// <summary>As long as nothing flies yet.</summary>
    public void Dye(QorBattleController2? owner)
    {
        if (owner is not QorEnemyBattleController2 enemy)
            return;
        foreach (var scraps in wool)
        {
            if (scraps != null)
                scraps.StartColor = scraps.StartColor2 = enemy.woolColor;
        }
    }
}
