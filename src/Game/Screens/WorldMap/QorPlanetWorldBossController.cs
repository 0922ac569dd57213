using System.Collections;

namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Opens and locks the planets of the world bosses.</summary>
public class QorPlanetWorldBossController : Component
{
    public IEnumerator LoadNecessaryPlanetIcons(int galaxyId) => throw new NotImplementedException();

    public IEnumerator LoadNecessaryPlanetModels(int galaxyId) => throw new NotImplementedException();

    public void LockOpenEffect(int planetIndex) => throw new NotImplementedException();

    public void RevertStageInfo() => throw new NotImplementedException();
}
