/*
 * Spawns a stage item at the element's place, tells it its index and the unit that gave it, and
 * may let it grow to full size. The asset comes from itemAssetName or, if that is empty, from the
 * battle's path for putItemType. Nothing is spawned when both are empty.
 */
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Puts a thing on the stage that members of the party can take.</summary>
public class QorSkillItemSpawnElement : QorSkillBaseElement2
{
    const float FirstScale = 0.01f;

    public StageItem putItemType;

    /// <summary>Path of a thing of its own that does the same; empty for the usual one.</summary>
    public string itemAssetName = "";

    public SpawnAnimation spawnAnimation;

    /// <summary>Seconds.</summary>
    public float spawnAnimationTime = 0.5f;
    public EaseType spawnAnimationEaseType = EaseType.easeOutBack;

    public enum SpawnAnimation
    {
        None = 0,
        ScaleIn = 1,
    }

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(itemAssetName);
    }

    public override void RunElement()
    {
        if (!IsLive || putItemType == StageItem.None || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        var path = itemAssetName != "" ? itemAssetName : battle.GetStageItemAssetPath(putItemType);
        // Read before the spawn, so itemIndex is the number of items that were there beforehand, 0
        // for the first.
        var index = battle.itemUnits.Count;
        if (path == "" || battle.SpawnStageItem(Transform.Position, putItemType, path) is not { } item)
            return;
        // An item without this controller still appears, but has no index or giver.
        if (item.Get<QorItemBattleController2>() is { } unit)
            (unit.itemIndex, unit.giver) = (index, parentBattleController.Alive()?.GetTopBattleController());
        if (spawnAnimation != SpawnAnimation.ScaleIn)
            return;
        // Shrunk before the tween starts, which then scales it from 0.01 to 1. Without ScaleIn the
        // item keeps the scale it was spawned with.
        item.Transform.LocalScale = new(FirstScale);
        Tween.Scale(item, new() { To = Vector3.One, Time = spawnAnimationTime, Ease = spawnAnimationEaseType });
    }
}
