/*
 * Turns what a battle yields into objects on the field and numbers on the screen. Loot from
 * enemies, reels and dream dresses ends up as a list of QorDropItem, which one routine sorts,
 * throws piece by piece and adds to the battle's counters. Items, summons and hearts skip that
 * list: they are created in place from an asset path. The routines of one instance share the clock
 * and the sideways direction, so lists thrown at the same time interleave instead of landing on
 * one spot.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>What falls out of enemies, boxes and the fallen: it flies, is counted on the screen, or lies there until somebody takes it.</summary>
[Passing]
internal sealed class Drops(QorBattleManager battle)
{
    /// <summary>Seconds between two drops.</summary>
    const float Interval = 0.05f;

    /// <summary>
    /// Spread is the largest offset along Z and SpreadAngle the largest tilt, both scaled by way;
    /// Force is the least impulse, to which up to 1 is added at random.
    /// </summary>
    const float Spread = 1.5f, SpreadAngle = 20, Force = 5;

    /// <summary>Seconds until a dead unit's heart appears.</summary>
    const float HeartDelay = 0.8f;

    /// <summary>
    /// Searched by OpenWon. A result without an entry would get the enum's zero value from
    /// Array.Find, so a new result needs either a row here or a place in OpenWon's early return.
    /// </summary>
    static readonly (GamblerSlotType Result, DropItemType Drop)[] slotDrops =
    [
        (GamblerSlotType.ROYAL_BOX, DropItemType.GoldBox),
        (GamblerSlotType.WEPON_FEVER, DropItemType.ExpWeapon),
        (GamblerSlotType.DRESS_FEVER, DropItemType.ExpPrincess),
        (GamblerSlotType.ACCESORY_FEVER, DropItemType.ExpAcce),
        (GamblerSlotType.GOODS_FEVER, DropItemType.ExpPrincessAcce),
        (GamblerSlotType.GOLDEN_TIME, DropItemType.Coin),
        (GamblerSlotType.G_PLATINUM_BOX, DropItemType.PlatinumBox),
        (GamblerSlotType.G_RED_BOX, DropItemType.SilverBox),
        (GamblerSlotType.G_WOOD_BOX, DropItemType.WoodBox),
        (GamblerSlotType.G_GOLDEN_TIME, DropItemType.Coin),
        (GamblerSlotType.EVO_G_JEWEL, DropItemType.JewelBox),
        (GamblerSlotType.EVO_G_RAGBAG, DropItemType.RagBag),
    ];

    readonly BattleField field = battle.Field;

    /// <summary>From -1 to 1: each flies another way than the last one.</summary>
    internal float way;

    /// <summary>
    /// Moment on the clock of Time.Now up to which throws are already booked; see TimeToNext.
    /// </summary>
    float nextTime;

    static QorBattleData2 Record => Run.BattleData;

    /// <param name="assailant">Gets what is stolen.</param>
    public void Open(int popId, int coinValue, List<QorDropItem> things, QorBattleController2? assailant, bool areSeen)
    {
        foreach (var thing in things)
        {
            // These keep the type they came with, but stay in the list and are thrown like the
            // rest.
            if (thing.Type is DropItemType.AncientBox or DropItemType.AncientBoxPresent or DropItemType.AncientBoxEgg01
                or DropItemType.AncientBoxEgg02)
                continue;
            // The record decides by wave, spawn and index what the thing is. This has to be
            // settled before the routine starts, since that one skips and counts by type.
            var type = Record.GetDropItemType(battle.nowWaveIndex, popId, thing.Index, coinValue, thing.IsStolen);
            if (type == DropItemType.Coin)
                thing.setCoin(coinValue);
            else
                thing.setDropItemType(type);
        }
        battle.StartRoutine(Throw(things, assailant, areSeen));
    }

    /// <summary>What a reel, a roulette or cards have given.</summary>
    public void OpenWon(GamblerSlotType result, int count, Vector3 place)
    {
        // These results yield nothing to throw.
        if (result is GamblerSlotType.PRINCESS_MIRACLE or GamblerSlotType.OH_MY_GOD or GamblerSlotType.G_PRINCESS_MIRACLE or GamblerSlotType.G_NONE_503
            or GamblerSlotType.G_NONE_506 or GamblerSlotType.G_OH_MY_GOD)
        {
            return;
        }
        // Only the two golden times pay coins; for other results the value stays 0 and is not used
        // as coins.
        var coins = result switch
        {
            GamblerSlotType.GOLDEN_TIME => Record.gamblerGoldenTimeValue,
            GamblerSlotType.G_GOLDEN_TIME => Record.GamblerGirlsSlotData.CrownValue,
            _ => 0,
        };
        Throw(Array.Find(slotDrops, drop => drop.Result == result).Drop, count, place, coins);
    }

    /// <summary>
    /// The coin value is taken as final: ignoreCoinBuff keeps the routine from adding the coin buff
    /// to it.
    /// </summary>
    public void Throw(DropItemType type, int count, Vector3 place, int coinValue)
    {
        var things = new List<QorDropItem>();
        for (var i = 0; i < count; i++)
            things.Add(new(type, place, coinValue, ignoreCoinBuff: true));
        battle.StartRoutine(Throw(things, null, true));
    }

    /// <summary>What the princesses' rarest dresses have found, once in a battle.</summary>
    public void OpenDream(Vector3 place)
    {
        if (Record.PrincessDreamDropGet >= 1)
            return;
        // Set before looking for dresses, so a first call that finds none also uses up the
        // battle's only chance.
        Record.PrincessDreamDropGet = 1;
        var things = new List<QorDropItem>();
        if (Record.PlayerPrincessDreamCount >= 1 || Record.FriendPrincessDreamCount >= 1)
        {
            foreach (var id in Record.rare_ten_dress_drop_id ?? [])
            {
                if (id > 0)
                    things.Add(new(DropItemType.rare10DressDrop, place, 0, false));
            }
        }
        // Not seen, so nothing flies and no time passes between the things; they only go through
        // the counting.
        battle.StartRoutine(Throw(things, null, false));
    }

    /// <summary>Shows drops one after another, and counts them on the screen.</summary>
    internal IEnumerator Throw(List<QorDropItem> things, QorBattleController2? assailant, bool areSeen)
    {
        var hasBoxes = false;
        foreach (var thing in things.OrderBy(thing => thing.Priority))
        {
            if (thing.Type == DropItemType.None)
                continue;
            // Raised before the throw, so that the flying coin and the counter show the same sum:
            // 100 with a buff of 20 is 120 in both.
            if (thing is { Type: DropItemType.Coin, IgnoreCoinBuff: false })
                thing.CoinValue += Record.GetBuffValueByCoinUp();
            if (areSeen)
            {
                yield return Wait.Seconds(TimeToNext());
                yield return Throw(thing, assailant);
            }
            // Stolen things fly to the thief but never reach the player's counters.
            if (thing.IsStolen || battle.battleStageGUI.Alive() is not { } counters)
                continue;
            if (thing.Type == DropItemType.Coin)
            {
                counters.AddCoin(thing.CoinValue);
                continue;
            }
            if (thing.IsInPresent)
                continue;
            hasBoxes = true;
            // Compares by the order of the enum, so a type inserted between these two would be
            // counted as a box as well.
            if (thing.Type is >= DropItemType.ExpWeapon and <= DropItemType.AncientBoxEgg02)
                counters.AddBox(thing.Type);
        }
        // The layout is refreshed once for the whole list, not for each box.
        if (hasBoxes && battle.battleStageGUI.Alive() is { } boxes)
        {
            boxes.CalculateBoxPosition();
            boxes.UpdateDropItemList();
        }
    }

    /// <summary>Drops of the whole battle share one clock.</summary>
    float TimeToNext()
    {
        const float shortest = 0.01f;
        // Once the booked time has passed, booking restarts from now. Two routines asking at 10.00
        // get 0.05 and 0.10 seconds, and the next free moment is then 10.15.
        if (nextTime <= Time.Now)
            nextTime = Time.Now + Interval;
        var wait = MathF.Max(nextTime - Time.Now, shortest);
        nextTime += Interval;
        return wait;
    }

    IEnumerator Throw(QorDropItem thing, QorBattleController2? assailant)
    {
        // Steps of at least half the range, wrapped round at 1, keep neighbours apart: 0.3 plus
        // 0.8 gives 1.1, which becomes -0.9.
        way += Rand.Aside.Range(0.5f, 1);
        if (way >= 1)
            way -= 2;
        // Without a template or a pool nothing flies, yet the caller still counts the thing.
        if (TemplateOf(thing.Type) is not { } template || QorObjectPoolManager.Instance.Alive()?.Spawn(template) is not { } drop)
            yield break;
        drop.Transform.SetParent(field.Node, keepWorld: false);
        drop.Transform.LocalPosition = thing.Position + new Vector3(0, 0, way * Spread);
        // Hidden for one frame while it is put in place; it may be destroyed during that frame,
        // hence the check after it.
        drop.Get<QorDropController2>()?.SetDisp(false);
        yield return null;
        if (drop == null)
            yield break;
        if (drop.Get<RigidBody>() is { } body)
        {
            body.IsKinematic = false;
            // Clears any speed left in the body, so that the impulse alone decides the flight.
            body.Velocity = default;
            body.AddImpulse(Vector3.Transform(Vector3.UnitY, Maths.AngleAxis(way * SpreadAngle, Vector3.UnitX)) * (Force + Rand.Aside.Range(0f, 1)));
        }
        if (drop.Get<QorDropController2>() is not { } controller)
            yield break;
        controller.SetDisp(true);
        if (thing.IsStolen)
            controller.setOwnerTransform(assailant, thing.Type);
        else if (thing.Type == DropItemType.Coin)
            controller.dispCoin = thing.CoinValue;
    }

    /// <summary>
    /// The stage's own prefab wins over the battle's, which is indexed by the enum's number; null
    /// if neither has one.
    /// </summary>
    public SceneObject? TemplateOf(DropItemType type) =>
        field.Waves.Alive()?.GetCustomDropItemPrefab((int)type).Alive() ?? battle.dropItemPrefabs.ElementAtOrDefault((int)type).Alive();

    /// <param name="asset">Empty for the stage's own item of the type.</param>
    public SceneObject? PutItem(Vector3 place, StageItem type, string asset)
    {
        var path = string.IsNullOrEmpty(asset) ? field.Waves.Alive()?.GetItemAssetName(type) ?? "" : asset;
        if (Put(path, place) is not { } item)
            return null;
        battle.AddBattleObject(item, UnitType.Item);
        // Keeps the path that was really used, also when it came from the stage and not from the
        // caller.
        if (item.Get<QorItemBattleController2>() is { } unit)
            (unit.itemIndex, unit.itemAssetPath) = (0, path);
        return item;
    }

    /// <summary>Restores a summoned unit that was on the stage when the battle was interrupted.</summary>
    public QorSummonBattleController2? PutSummon(Vector3 place, string asset)
    {
        if (Put(asset, place)?.Get<QorSummonBattleController2>() is not { } summon)
            return null;
        summon.SetNowMode(CharaMode.Standby);
        summon.SetRecoveryFlag();
        return summon;
    }

    /// <summary>A unit has fallen. Its heart comes a little later, unless it has revived by then.</summary>
    public void LeaveHeart(QorPlayerBattleController2 unit) => battle.StartRoutine(LeaveHeartLater(unit, unit.GetDeadDropItemAssetName()));

    /// <summary>
    /// The asset's name is passed in because it was read at the moment of the fall, before the unit
    /// could change during the delay.
    /// </summary>
    IEnumerator LeaveHeartLater(QorPlayerBattleController2 unit, string? asset)
    {
        yield return Wait.Seconds(HeartDelay);
        // The unit may have transformed meanwhile.
        if (unit.Alive() is { } fallen && (IsDown(fallen) || IsDown(fallen.GetTransformPlayerBattleController())))
            PutHeart(fallen.Transform.Position, true, asset);

        static bool IsDown(QorBattleController2? unit) => unit.Alive()?.nowMode is CharaMode.Dead or CharaMode.Out;
    }

    /// <param name="isNew">False for one that has lain there before the battle was interrupted.</param>
    public void PutHeart(Vector3 place, bool isNew, string? asset)
    {
        if (Put(asset, place) is not { } heart || heart.Get<QorBattleController2>() is not { } item)
            return;
        // Put returns null for an empty path, so the asset cannot be null here.
        heart.Name = asset!;
        item.SetUnitType(UnitType.Item);
        heart.Transform.Parent = field.Node;
        // A restored heart neither plays its entrance nor reports a change.
        if (!isNew)
            return;
        item.GoEnterSkill();
        // The fall may have been kept before the heart was there.
        battle.NoteChange();
    }

    /// <summary>
    /// Null if the path is empty, the asset is unavailable or the pool is gone. Places are
    /// flattened to X = 0, the plane of the battle.
    /// </summary>
    SceneObject? Put(string? asset, Vector3 place) =>
        !string.IsNullOrEmpty(asset) && QorPatchManager.Instance.Alive()?.GetAssetBundleObject(battle.Object, asset) is SceneObject template
            ? QorObjectPoolManager.Instance.Alive()?.CreatePooled(battle.Object, template, place with { X = 0 }, Quaternion.Identity) : null;
}
