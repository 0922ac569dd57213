namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// Shows how much a blow is worth: a touch rings shortly, the blow that wins a wave stops the world. The battle's rules know nothing of it.
/// Sits on the battle's manager.
/// </summary>
public sealed class BlowShow : Component
{
    /// <summary>Less than this share of its hit points only touches a unit. Bosses have so many that theirs count for less.</summary>
    const float LeastShare = .06f, BossPart = .25f;

    /// <summary>Real seconds in which further blows on the same unit are only touches, unless they are heavier.</summary>
    const float SameMoment = .13f;

    /// <summary>Effects of each look that are made before the battle begins.</summary>
    const int Spare = 6;

    /// <summary>Pool size of the two lightest looks, which attacks with many hits repeat.</summary>
    const int SpareOfLight = 12;

    /// <summary>Looks, indexed by <see cref="Weight"/>.</summary>
    public Look[] looks = [];

    /// <summary>Asset path of the <see cref="BlowEndings"/>.</summary>
    public string endings = "";

    /// <summary>Sounds that stay loaded as long as the battle lasts.</summary>
    readonly HashSet<string> held = [];

    BlowEndings? knownEndings;
    int lastUnit;
    Weight lastWeight;
    float lastTime;

    public enum Weight
    {
        Touch,
        Plain,
        WeakPoint,
        Critical,
        Fall,
        WaveWon,
        BattleWon,

        /// <summary>The enemies have felled one of the party.</summary>
        FriendFell,
    }

    public class Look
    {
        /// <summary>Asset paths. The skill that struck is heard in any case.</summary>
        public string effect = "", sound = "";

        /// <summary>Real seconds in which the world stands still, and in which it is slow after that.</summary>
        public float stop, slow;

        internal readonly Queue<QorParticleManager> resting = [];
    }

    /// <summary>Creates the effects in advance, so that a hit doesn't have to load or create anything.</summary>
    public void Prepare()
    {
        if (QorPatchManager.Instance.Alive() is not { } patches)
            return;
        if (endings != "" && knownEndings == null)
            knownEndings = (patches.GetAssetBundleObject(Object, endings) as SceneObject).Alive()?.Get<BlowEndings>();
        foreach (var (weight, look) in looks.Index())
        {
            if (patches.GetAssetBundleObject(null, look.effect) is not SceneObject effect)
                continue;
            for (var missing = (weight <= (int)Weight.Plain ? SpareOfLight : Spare)
                - look.resting.Count(rests => rests != null); missing > 0; missing--)
                Make(look, effect, Vector3.Zero)?.destroyParticle();
            patches.releaseAssetBundleObject(look.effect);
        }
    }

    /// <summary>A blow is heard in the moment in which it falls, also the first one.</summary>
    public void HoldSounds(IEnumerable<QorBattleController2> strikers)
    {
        foreach (var sound in looks.Select(look => look.sound).Concat(strikers.SelectMany(striker => LookOf(striker)?.sounds ?? [])))
        {
            if (sound != "" && held.Add(sound))
                QorPatchManager.Instance.Alive()?.LoadAssetBundleObject(Object, sound, false);
        }
    }

    /// <summary>The battle has given back all that was loaded for it, and destroyed the effects.</summary>
    public void Forget()
    {
        held.Clear();
        foreach (var look in looks)
            look.resting.Clear();
    }

    /// <summary>Share of the unit's hit points that the damage takes, from 0 to 1.</summary>
    public static float ShareOf(QorBattleController2 struck, float damage) =>
        Math.Clamp(MathF.Abs(damage) / MathF.Max(struck.GetMaxHp() * (struck.IsBoss() ? BossPart : 1), 1), 0, 1);

    /// <summary>Null as long as nothing is loaded.</summary>
    public BlowEndings.Look? LookOf(QorBattleController2? striker) =>
        knownEndings.Alive()?.looks[(int)(striker.Alive()?.blowEnding ?? BlowEnding.Stars)];

    public void Show(QorBattleController2 struck, float damage, in QorAddDamageData hit, bool dead, Weight? won)
    {
        if (damage == 0 || looks.Length == 0)
            return;
        var weight = won ?? Weigh(struck, damage, hit, dead);
        var isSameMoment = lastUnit == struck.GetID() && Time.SteadyNow - lastTime < SameMoment;
        if (isSameMoment && weight <= lastWeight)
            weight = Weight.Touch;
        else
            (lastUnit, lastWeight, lastTime) = (struck.GetID(), weight, Time.SteadyNow);

        var look = looks[Math.Min((int)weight, looks.Length - 1)];
        Object.Get<BattlePace>()?.Hold(look.stop, look.slow);
        var ending = LookOf(hit.TopAssailantBc);
        if (weight > Weight.Touch && ending is { sounds: { Length: > 0 } takes })
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(takes[Rand.Aside.Range(0, takes.Length)], 1, 1);
        if (look.sound != "")
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(look.sound, 1, 1);
        if (QorPatchManager.Instance.Alive()?.GetAssetBundleObject(struck.Object, look.effect) is SceneObject effect
            && Take(look, effect, hit.Hitpos with { X = 0 }) is { Object: var shown })
        {
            shown.Get<WoolScraps>()?.Dye(struck);
            if (ending != null)
                shown.Get<BlowParts>()?.Wear(ending);
        }
    }

    QorParticleManager? Take(Look look, SceneObject effect, Vector3 place)
    {
        while (look.resting.TryDequeue(out var rested))
        {
            // The effect was destroyed together with its battle.
            if (rested == null)
                continue;
            rested.ShowAgain(place);
            return rested;
        }
        return Make(look, effect, place);
    }

    QorParticleManager? Make(Look look, SceneObject effect, Vector3 place)
    {
        var made = QorObjectPoolManager.Instance.Alive()?.CreatePooled(Object, effect, place, Quaternion.Identity).Alive()?.Get<QorParticleManager>();
        made.Alive()?.RestIn(look.resting);
        return made;
    }

    static Weight Weigh(QorBattleController2 struck, float damage, in QorAddDamageData hit, bool dead) =>
        struck.myUnitType == UnitType.Player && dead ? Weight.FriendFell
        : struck.myUnitType != UnitType.Enemy ? ShareOf(struck, damage) < LeastShare ? Weight.Touch : Weight.Plain
        : dead ? Weight.Fall
        : hit.CriticalData?.IsCriticalAttack() == true ? Weight.Critical
        : hit.Weak ? Weight.WeakPoint
        : ShareOf(struck, damage) < LeastShare ? Weight.Touch
        : Weight.Plain;
}
