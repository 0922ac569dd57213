/*
 * Brings things onto the stage during a battle: drops that are thrown and counted, stage items,
 * restored summons and hearts of the fallen. For drops, waitDropItem is the entry: it sorts them,
 * waits for the shared clock, lets ThrowDrop launch each and then adds it to the stage's display.
 * Several such routines may overlap, since nextDropTime and drop_z_random belong to the manager.
 * What comes from an asset path is put at X = 0.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Dropped items, and the units that pick them up.
public partial class QorBattleManager
{
    /// <summary>Seconds between two drops.</summary>
    const float DROP_INTERVAL_TIME = 0.05f;

    /// <summary>
    /// Scales drop_z_random into the offset along Z at which a drop starts.
    /// </summary>
    const float DROP_YZ_RANDOM_LENGTH = 1.5f;

    /// <summary>Degrees.</summary>
    const float DROP_RANDOM_ANG = 20;

    /// <summary>
    /// The least impulse; ThrowDrop adds up to 1 at random.
    /// </summary>
    const float DROP_FORCE_POW = 5;

    /// <summary>Prefabs, indexed by <see cref="DropItemType"/>.</summary>
    public SceneObject?[] dropItemPrefabs = [];

    /// <summary>
    /// ThrowDrop keeps it from -1 to just below 1, and uses it for both the offset and the tilt.
    /// </summary>
    [Passing]
    internal float drop_z_random;

    internal bool GetPlatinumBox, GetJewelBox, GetRagBag;

    /// <summary>Replacement items by the index of the box.</summary>
    internal readonly Dictionary<int, int> ReplacePlatinumPlusOneDict = [], ReplaceJewelPlusOneDict = [], ReplaceRagBagPlusOneDict = [];

    /// <summary>
    /// Runs ahead of the present while drops are queued.
    /// </summary>
    float nextDropTime;

    /// <summary>Shows dropped items one after another, and counts them on the screen.</summary>
    /// <param name="assailant">Gets the stolen items.</param>
    internal IEnumerator waitDropItem(List<QorDropItem> dropItems, QorBattleController2? assailant, bool isPopUp)
    {
        var hasBoxes = false;
        // Lower priorities come first, and equal ones keep their order. The list is read in full
        // when the loop starts, so items added during the waits are not shown.
        foreach (var item in dropItems.OrderBy(item => item.Priority))
        {
            if (item.Type == DropItemType.None)
                continue;
            // Raised before the throw, because the flying coin and the counter both read this
            // value. It is written into the item, so a list must be handed in only once.
            if (item is { Type: DropItemType.Coin, IgnoreCoinBuff: false })
                item.CoinValue += BattleRecord.GetBuffValueByCoinUp();
            // Without the pop-up there is no wait at all: everything is counted in one step.
            if (isPopUp)
            {
                yield return Wait.Seconds(getWaitTimeForDropItem());
                yield return ThrowDrop(item, assailant);
            }
            if (item.IsStolen || battleStageGUI.Alive() is not { } stageGui)
                continue;
            if (item.Type == DropItemType.Coin)
            {
                stageGui.AddCoin(item.CoinValue);
                continue;
            }
            if (item.IsInPresent)
                continue;
            hasBoxes = true;
            // The range rests on the order of DropItemType: a new type is counted as a box only if
            // it lies between these two.
            if (item.Type is >= DropItemType.ExpWeapon and <= DropItemType.AncientBoxEgg02)
                stageGui.AddBox(item.Type);
        }
        // Looked up again, as the display may have gone during the waits. The boxes are laid out
        // once, after the last item.
        if (hasBoxes && battleStageGUI.Alive() is { } boxes)
        {
            boxes.CalculateBoxPosition();
            boxes.UpdateDropItemList();
        }
    }

    /// <summary>Drops of the whole battle share one clock.</summary>
    float getWaitTimeForDropItem()
    {
        const float shortest = 0.01f;
        // A clock that has run out starts anew. At time 10 the first call waits 0.05 and leaves
        // 10.10; a second call at the same moment waits 0.10 and leaves 10.15.
        if (nextDropTime <= Time.Now)
            nextDropTime = Time.Now + DROP_INTERVAL_TIME;
        var wait = MathF.Max(nextDropTime - Time.Now, shortest);
        nextDropTime += DROP_INTERVAL_TIME;
        return wait;
    }

    /// <summary>
    /// The wave's own prefab goes before the general one; a type beyond the array gives null.
    /// </summary>
    SceneObject? getDropItemPrefab(DropItemType type) =>
        nowWaveScr.Alive()?.GetCustomDropItemPrefab((int)type).Alive() ?? dropItemPrefabs.ElementAtOrDefault((int)type).Alive();

    SceneObject? getDropItemPrefab(int type) => getDropItemPrefab((DropItemType)type);

    public string GetStageItemAssetPath(StageItem type) =>
        (int)type >= 0 && (int)type < stageItemAssetPaths.Count ? stageItemAssetPaths[(int)type] : "";

    /// <param name="itemAssetName">Empty for the stage's own item of the type.</param>
    public SceneObject? SpawnStageItem(Vector3 pos, StageItem itemType, string itemAssetName)
    {
        var path = string.IsNullOrEmpty(itemAssetName) ? nowWaveScr.Alive()?.GetItemAssetName(itemType) ?? "" : itemAssetName;
        if (Place(path, pos) is not { } item)
            return null;
        AddBattleObject(item, UnitType.Item);
        // Keeps the path that was really used, since itemAssetName may be empty.
        if (item.Get<QorItemBattleController2>() is { } unit)
            (unit.itemIndex, unit.itemAssetPath) = (0, path);
        return item;
    }

    /// <summary>Restores a summoned unit that was on the stage when the battle was interrupted.</summary>
    public QorSummonBattleController2? SpawnStageSummon(Vector3 pos, string summonAssetPath)
    {
        if (Place(summonAssetPath, pos)?.Get<QorSummonBattleController2>() is not { } summon)
            return null;
        summon.SetNowMode(CharaMode.Standby);
        summon.SetRecoveryFlag();
        return summon;
    }

    /// <summary>
    /// Null for an empty path, a missing manager or an asset that is no SceneObject; callers have
    /// to expect it.
    /// </summary>
    SceneObject? Place(string assetPath, Vector3 pos) =>
        !string.IsNullOrEmpty(assetPath) && QorPatchManager.Instance.Alive()?.GetAssetBundleObject(Object, assetPath) is SceneObject template
            ? QorObjectPoolManager.Instance.Alive()?.CreatePooled(Object, template, pos with { X = 0 }, Quaternion.Identity) : null;

    IEnumerator ThrowDrop(QorDropItem item, QorBattleController2? assailant)
    {
        // Each flies another way than the last one.
        drop_z_random += Rand.Aside.Range(0.5f, 1);
        // Wraps around: 0.3 and a step of 0.8 give 1.1, which becomes -0.9. That drop starts 1.35
        // to the negative side and is tilted by -18 degrees.
        if (drop_z_random >= 1)
            drop_z_random -= 2;
        if (getDropItemPrefab(item.Type) is not { } template || QorObjectPoolManager.Instance.Alive()?.Spawn(template) is not { } drop)
            yield break;
        drop.Transform.SetParent(battleObjectsNode, keepWorld: false);
        drop.Transform.LocalPosition = item.Position + new Vector3(0, 0, drop_z_random * DROP_YZ_RANDOM_LENGTH);
        // Stays hidden for the frame until it has its impulse.
        drop.Get<QorDropController2>()?.SetDisp(false);
        yield return null;
        // The drop may have been destroyed during that frame.
        if (drop == null)
            yield break;
        if (drop.Get<RigidBody>() is { } body)
        {
            // A pooled object can still have the state of its last use, so its motion is cleared
            // before the impulse.
            body.IsKinematic = false;
            body.Velocity = default;
            body.AddImpulse(Vector3.Transform(Vector3.UnitY, Maths.AngleAxis(drop_z_random * DROP_RANDOM_ANG, Vector3.UnitX))
                * (DROP_FORCE_POW + Rand.Aside.Range(0f, 1)));
        }
        if (drop.Get<QorDropController2>() is not { } controller)
            yield break;
        controller.SetDisp(true);
        if (item.IsStolen)
            controller.setOwnerTransform(assailant, item.Type);
        else if (item.Type == DropItemType.Coin)
            controller.dispCoin = item.CoinValue;
    }

    /// <summary>Leaves the heart of a fallen unit, unless the unit has revived within the delay.</summary>
    internal IEnumerator spawnDeadHeartItem(QorBattleController2 unit, float delayTime, string? assetName)
    {
        yield return Wait.Seconds(delayTime);
        // The unit may have transformed meanwhile.
        var other = unit.Alive() is QorPlayerBattleController2 player ? player.GetTransformPlayerBattleController() : null;
        // Either form of a transformed player being down is enough; a unit that no longer exists
        // leaves no heart.
        if (unit != null && (IsDown(unit) || IsDown(other)))
            spawnDeadHeartItem(unit.Transform.Position, true, assetName);

        // No unit counts as not down, which covers everyone without a second form.
        static bool IsDown(QorBattleController2? unit) => unit.Alive()?.nowMode is CharaMode.Dead or CharaMode.Out;
    }

    internal void spawnDeadHeartItem(Vector3 position, bool popAnimation, string? assetName)
    {
        if (string.IsNullOrEmpty(assetName) || QorPatchManager.Instance.Alive()?.GetAssetBundleObject(Object, assetName) is not SceneObject template
            || QorObjectPoolManager.Instance.Alive()?.CreatePooled(Object, template, position with { X = 0 }, Quaternion.Identity) is not { } heart
            || heart.Get<QorBattleController2>() is not { } item)
        {
            return;
        }
        heart.Name = assetName;
        item.SetUnitType(UnitType.Item);
        heart.Transform.Parent = battleObjectsNode;
        // Without the animation the heart simply lies there, and no change is noted.
        if (!popAnimation)
            return;
        item.GoEnterSkill();
        // The fall may have been kept before the heart was there.
        NoteChange();
    }
}
