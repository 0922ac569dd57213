/*
 * Declares the mapping from stage ids to galaxies and planets, along with checks on progress and
 * the choice of world map music.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public bool CheckOpenFrontierLevel() => throw new NotImplementedException();

    /// <summary>
    /// Returns nothing; the galaxy id and the planet index leave through two int out parameters, in
    /// that order.
    /// </summary>
    public void StageIDToGalaxyAndPlanetIndex(int stageId, out int galaxyId, out int planetIndex) => throw new NotImplementedException();

    public int GetPlanetIdFromStageId(int stageId) => throw new NotImplementedException();

    public int GetPlanetId(int stageID) => throw new NotImplementedException();

    public bool CheckClearSSSOpenBossStage(int id) => throw new NotImplementedException();

    /// <summary>
    /// The array may be null by its type. The bools on either side of it are easy to mix up, so
    /// name them at the call.
    /// </summary>
    public void ChangeWorldMapBGM(bool _force, int[]? itemID, bool _super) => throw new NotImplementedException();
}
