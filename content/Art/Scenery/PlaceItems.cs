using Vantoria.Content.World;

namespace Vantoria.Content.Art.Scenery;

/// <summary>The places of items that help the unit that reaches them. Each place of an area has another one, so that it is worth looking up.</summary>
internal static class PlaceItems
{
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

    public static void Add(IReadOnlyList<SceneObject> waves, StageDef stage)
    {
        var last = stage.Waves.Length - 1;
        if (last > 0)
            Put(waves[last - 1], onTheWay[(stage.Number - 1) % onTheWay.Length](Math.Min(stage.Area, 4) - 1), 1.6f);
        // An item that strengthens a companion before the boss.
        if (stage.HasBoss(last + 1))
            Put(waves[last], StageItem.SweetsItem, 1.6f);
        // Bosses are as large as a house: it lies before them.
        if (special.TryGetValue(stage.Place, out var thing))
            Put(waves[last], thing, -.8f);
    }

    /// <summary>High above the boards: a good shot is worth it. Coins over a high board hang there, too, so it keeps clear of them.</summary>
    static void Put(SceneObject wave, StageItem kind, float z)
    {
        const float y = 5.6f, clear = 1.2f;
        foreach (var coin in wave.GetAllBelow<QorPutCoin2>())
        {
            var place = coin.Transform.LocalPosition;
            if (MathF.Abs(place.Y - y) < clear && MathF.Abs(place.Z - z) < clear)
                z = place.Z + clear;
        }
        wave.Child("Item").At(0, y, z).With<QorPutItem2>(put => put.putItemType = kind);
    }
}
