using System.Collections;

namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Opens and locks the planets of the world bosses.</summary>
[StillToCome]
public class QorPlanetWorldBossController : Component
{
    public IEnumerator LoadNecessaryPlanetIcons(int galaxyId) { yield break; }

    public IEnumerator LoadNecessaryPlanetModels(int galaxyId) { yield break; }

    public void LockOpenEffect(int planetIndex) { }

    public void RevertStageInfo() { }
}
