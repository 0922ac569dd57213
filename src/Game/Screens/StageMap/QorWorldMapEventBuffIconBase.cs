namespace Vantoria.Game.Screens.StageMap;

/// <summary>The row of bonuses over an area of the map, with the ways to its achievements and drops.</summary>
[StillToCome]
public partial class QorWorldMapEventBuffIconBase : Component
{
    /// <summary>The bonus whose explanation is open; -1 for none.</summary>
    internal int BuffIconType = -1;

    internal QorStageSelectManager sManager;

    public void StartEventBuffIconEffectFunction() { }

    public void StopEventBuffIconEffect() { }

    public void TapDropItemListWithStageButton(float x, float y, float z, int stage) { }

    public void TapAchievementWithStageButton(float x, float y, float z, int stage) { }
}
