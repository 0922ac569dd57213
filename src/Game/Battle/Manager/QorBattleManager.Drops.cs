using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// What falls to the ground, and who picks it up.
public partial class QorBattleManager
{
    /// <summary>Seconds between two drops.</summary>
    internal const float DROP_INTERVAL_TIME = 0.05f;

    internal const float DROP_YZ_RANDOM_LENGTH = 1.5f;

    /// <summary>Degrees.</summary>
    internal const float DROP_RANDOM_ANG = 20;

    internal const float DROP_FORCE_POW = 5;
    internal const float DROP_ICON_INTERVAL_TIME = 1;

    /// <summary>By <see cref="DropItemType"/>.</summary>
    public SceneObject?[] dropItemPrefabs = [];

    internal float nextDropTime, drop_z_random;

    /// <summary>Filled by every search for items, so that none makes garbage.</summary>
    internal readonly Collider?[] generalHitColliders = new Collider?[256];

    internal bool GetPlatinumBox, GetJewelBox, GetRagBag;
    internal readonly List<int> DropPlatinumItemId = [], DropJewelBoxItemId = [], DropRagBagItemId = [];

    /// <summary>By the index of a box what it gives instead.</summary>
    internal readonly Dictionary<int, int> ReplacePlatinumPlusOneDict = [], ReplaceJewelPlusOneDict = [], ReplaceRagBagPlusOneDict = [];

    internal IEnumerator waitDropItem(List<QorDropItem> dropItems, QorBattleController2? assailant, bool isPopUp, bool isEnemyDrop) => throw new NotImplementedException();

    internal float getWaitTimeForDropItem() => throw new NotImplementedException();

    internal SceneObject? getDropItemPrefab(DropItemType type) => throw new NotImplementedException();

    internal SceneObject? getDropItemPrefab(int type) => getDropItemPrefab((DropItemType)type);

    public string GetStageItemAssetPath(StageItem type) =>
        (int)type >= 0 && (int)type < stageItemAssetPaths.Count ? stageItemAssetPaths[(int)type] : "";

    public SceneObject? SpawnStageItem(Vector3 pos, StageItem itemType, string itemAssetName) => throw new NotImplementedException();

    public QorSummonBattleController2? SpawnStageSummon(Vector3 pos, string summonAssetPath) => throw new NotImplementedException();
}
