namespace Vantoria.Game.Screens.StageMap;

/// <summary>The row of bonuses over an area of the map, with the ways to its achievements and drops.</summary>
public partial class QorWorldMapEventBuffIconBase : Component
{
    /// <summary>The bonus whose explanation is open; -1 for none.</summary>
    internal int BuffIconType = -1;

    internal QorStageSelectManager sManager;

    public void StartEventBuffIconEffectFunction() => throw new NotImplementedException();

    public void StopEventBuffIconEffect() => throw new NotImplementedException();

    public void TapDropItemListWithStageButton(float x, float y, float z, int stage) => throw new NotImplementedException();

    public void TapAchievementWithStageButton(float x, float y, float z, int stage) => throw new NotImplementedException();
}
