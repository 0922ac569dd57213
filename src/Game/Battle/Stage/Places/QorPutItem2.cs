/*
 * Spawns one stage item at this position on request. CreationStep settles the asset path,
 * SetItemAssetPath may replace it, and CreateItem loads that asset before it builds the item
 * through PutPoint and hands it its index and path. The path has to be known before CreateItem
 * runs, or it logs an error and creates nothing.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Stage.Places;

/// <summary>Position of an item that the stage gives away.</summary>
public class QorPutItem2 : Component
{
    public StageItem putItemType;

    /// <summary>Empty: the battle's usual one of this kind.</summary>
    public string stageItemAssetPath = "";

    /// <summary>Prepared.</summary>
    public Collider? myCollider;

    void editorSetup() => myCollider = PutPoint.Prepare(Object);

    protected override void CreationStep()
    {
        // A path that is already set wins; without a battle it stays empty.
        if (stageItemAssetPath == "" && QorBattleManager.Instance is { } battle)
            stageItemAssetPath = battle.GetStageItemAssetPath(putItemType);
    }

    public void SetItemAssetPath(StageItem itemType, string assetPath)
    {
        // A call for another item type leaves the present path alone.
        if (itemType == putItemType && assetPath != "")
            stageItemAssetPath = assetPath;
    }

    public IEnumerator CreateItem(int itemIndex)
    {
        if (putItemType == StageItem.None || stageItemAssetPath == "")
        {
            Log.Error($"failed create item itemIndex->{itemIndex} putItemType->{putItemType} stageItemAssetPath->{stageItemAssetPath}");
            yield break;
        }
        var place = PutPoint.Choose(Object, myCollider);
        yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(Object, stageItemAssetPath, false));
        if (PutPoint.Create<QorItemBattleController2>(Object, stageItemAssetPath, place, UnitType.Item) is { } item)
            (item.itemIndex, item.itemAssetPath) = (itemIndex, stageItemAssetPath);
    }
}
