using Vantoria.Content.World;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// The places of items that help the unit that reaches them. Each place of an area has another one, so that it is worth looking up.
/// </summary>
internal static class PlaceItems
{
    const float High = 5.6f;

    /// <summary>By the number of the place. Further on in the world there is more in a pot and under an umbrella.</summary>
    static readonly Func<int, StageItem>[] onTheWay =
    [
        _ => StageItem.HeartItem,
        _ => StageItem.Shield,
        far => far > 2 ? StageItem.AreaGuard100 : far == 2 ? StageItem.AreaGuard50 : StageItem.AreaGuard25,
        far => far > 2 ? StageItem.AreaAttackUp100 : StageItem.AreaAttackUp50,
        far => far > 2 ? StageItem.AreaRecovery100 : far == 2 ? StageItem.AreaRecovery50 : StageItem.AreaRecovery25,
        _ => StageItem.Revive,
        _ => StageItem.BigHeartItem,
    ];

    /// <summary>By id of the place: items for battles with attributes, and against the lasting bonuses of two bosses.</summary>
    static readonly Dictionary<int, StageItem> special = new()
    {
        [Stages.DyeingPlace] = StageItem.ChangeAttribute,
        [307] = StageItem.AreaRemoveBuffPermanentDefenceUp,
        [407] = StageItem.AreaRemoveBuffPermanentAttackUp,
    };

    public static void Add(IReadOnlyList<SceneObject> waves, Shade[] shades, StageDef stage)
    {
        var last = stage.Waves.Length - 1;
        if (stage.Place == MirrorStages.SweetPlace)
        {
            // Where a flat throw meets them: they are what the stage is about.
            for (var wave = 0; wave < waves.Count; wave++)
                Put(wave, StageItem.SweetsItem, .4f, 1.5f);
            return;
        }
        if (last > 0)
            Put(last - 1, onTheWay[(stage.Number - 1) % onTheWay.Length](Math.Min(stage.Area, 4) - 1), 1.6f);
        // An item that strengthens a companion before the boss.
        if (stage.HasBoss(last + 1))
            Put(last, StageItem.SweetsItem, 1.6f);
        // Bosses are as large as a house: it lies before them.
        if (special.TryGetValue(stage.Place, out var thing))
            Put(last, thing, -.8f);

        void Put(int wave, StageItem kind, float z, float y = High) => PlaceItems.Put(waves[wave], shades[wave], kind, z, y);
    }

    /// <summary>
    /// High above the boards: a good shot is worth it. A coin that hangs there, too, because of a board keeps its place; the item moves beside it.
    /// </summary>
    static void Put(SceneObject wave, Shade shade, StageItem kind, float z, float y)
    {
        const float aside = 1.2f, clear = .9f, besideRope = 1.5f, behindWheel = 4.6f;
        var coin = wave.GetAllBelow<QorPutCoin2>().Select(put => put.Transform.LocalPosition)
            .FirstOrDefault(place => MathF.Abs(place.Y - y) < clear && MathF.Abs(place.Z - z) < clear);
        if (coin != default)
        {
            // Away from the board, which lies at the same height.
            var board = wave.GetAllBelow<BoxCollider>().Where(box => box.Object.Name == "Plank").Select(box => box.Transform.Parent!.LocalPosition.Z)
                .DefaultIfEmpty().MinBy(at => MathF.Abs(at - coin.Z));
            z = coin.Z + (board > coin.Z ? -aside : aside);
        }
        // Beside a rope, and not across it.
        if (wave.GetAllBelow<QorHangedGimmick>().Select(hung => hung.Transform.Position.Z - wave.Transform.Position.Z)
            .Where(rope => MathF.Abs(rope - z) < besideRope).Select(rope => (float?)rope).FirstOrDefault() is { } near)
            z = near + (z < near ? -besideRope : besideRope);
        // Whoever is to fly through a wheel has to see it.
        if (wave.GetBelow<LockWheel>() is { } wheel)
            z = wheel.Transform.LocalPosition.Z + behindWheel;
        // Threads, scales and the holes of a button fill all the sky behind it, and are to be seen whole.
        if (wave.GetBelow<ThreadToggle>() != null || wave.GetBelow<GreatScales>() != null
            || wave.GetAllBelow<SkinnedMeshRenderer>().Any(look => look.SharedMesh!.Name.StartsWith("Four Holes")))
            (z, y) = (-2.3f, 4.6f);
        (z, y) = shade.Clear(wave, z, y);
        wave.Child("Item").At(0, y, z).With<QorPutItem2>(put => put.putItemType = kind);
    }
}
