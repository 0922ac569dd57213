using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Promises;

/// <summary>Finds out whether words about a skill are true.</summary>
/// <param name="Play">Returns what was seen, and whether it is as the words say.</param>
internal sealed record SkillClaim(Func<SkillTake, (string What, bool IsTrue)> Play)
{
    /// <summary>Share by which damage has to differ before anybody notices, and for how long chance may keep something back.</summary>
    const float Plainly = .08f;

    const float AtArmsLength = .8f;

    const int Rounds = 3, MostRounds = 12;

    /// <summary>So often the usual weapon is played while it is there.</summary>
    const int RoundsToCompare = 6;

    /// <summary>The words speak of the flight only.</summary>
    public bool IsOfTaps { get; init; }

    public bool IsFromLeft { get; init; }

    /// <summary>The words speak of the weapon that is made for the companion.</summary>
    public bool IsOfOwnWeapon { get; init; }

    public bool IsOfUsualWeapon { get; init; }

    /// <summary>Takes a row of four, the longest that there is: at the first level some have a blow for three.</summary>
    public bool IsOfLongRow { get; init; }

    /// <summary>Plays against this one in place of ordinary foes.</summary>
    public EnemyDef? Foe { get; init; }

    public static SkillClaim Strikes(int foes = 1) => new(take =>
    {
        var most = 0;
        for (var round = 1; round <= Rounds && most < foes; round++)
            most = Math.Max(most, take.Plain(round).Taken.Count);
        // A flight ends at the first touch, and many skills begin there.
        var isNear = take.Play(new(Distance: AtArmsLength)).Sum > 0;
        return ($"{most} struck{(isNear ? "" : ", and nobody at arm's length")}", most >= foes && isNear);
    });

    /// <summary>Each time, whatever chance does.</summary>
    public static readonly SkillClaim StrikesEverybody = new(take =>
    {
        var least = Enumerable.Range(1, Rounds).Min(round => take.Plain(round).Taken.Count);
        return ($"{least} of {take.Foes.Count} struck or more", least == take.Foes.Count);
    });

    public static readonly SkillClaim StrikesWholeRow = StrikesEverybody with { IsOfLongRow = true };

    /// <summary>The third time harder than the first.</summary>
    public static SkillClaim HarderEachTurn(Setting? setting = null) => new(take =>
    {
        const int turns = 3;
        float first = 0, last = 0;
        for (var round = 1; round <= Rounds; round++)
        {
            var series = take.Series(turns, setting ?? new(), round);
            (first, last) = (first + series[0].Sum, last + series[^1].Sum);
        }
        return ($"the third time {last / first:0.00} of the first", last > first * (1 + Plainly));
    });

    /// <summary>From one blow of the same skill to the next.</summary>
    public static SkillClaim HarderEachBlow(int blows) => new(take =>
    {
        var sums = new float[blows];
        for (var round = 1; round <= Rounds; round++)
            foreach (var (i, blow) in take.Plain(round).Blows.Take(blows).Index())
                sums[i] += blow.Taken;
        return (string.Join(", ", sums.Select(sum => $"{sum:0}")),
            sums.Zip(sums.Skip(1), (one, next) => next > one * (1 + Plainly)).All(isMore => isMore));
    });

    /// <summary>One foe stands on the other side of it.</summary>
    public static readonly SkillClaim StrikesBothSides = new(take =>
    {
        QorBattleController2? behind = null;
        var deed = take.Play(new(Foes: foes =>
        {
            behind = foes.MaxBy(foe => MathF.Abs(foe.Transform.Position.Z - take.Unit.Transform.Position.Z))!;
            var (nearest, farthest) = (foes.Min(foe => foe.Transform.Position.Z), foes.Max(foe => foe.Transform.Position.Z));
            behind.Transform.Position = behind.Transform.Position with
            {
                Z = take.IsFromRight ? farthest + 2 * Rehearsal.Distance : nearest - 2 * Rehearsal.Distance,
            };
        }));
        var taken = deed.Taken.GetValueOrDefault(behind!);
        return ($"{taken:0} behind it, of {deed.Sum:0}", taken > 0 && deed.Taken.Count > 1);
    });

    /// <summary>In later turns its owner walks; and right of the foes no field is as wide.</summary>
    public static SkillClaim Reaches(float far) => new(take =>
    {
        var taken = 0f;
        for (var round = 1; round <= Rounds && taken == 0; round++)
            taken = take.Play(new(Distance: far), round).Sum;
        return ($"{taken:0} from {far} m", taken > 0);
    })
    { IsOfTaps = true, IsFromLeft = true };

    /// <summary>Damage to such foes against the usual one.</summary>
    public static SkillClaim Harder(params Condition[] conditions) => Compares(conditions, rate => rate > 1 + Plainly);

    public static SkillClaim TwiceAsHard(Condition condition) => Compares([condition], rate => MathF.Abs(rate - 2) < 2 * Plainly);

    /// <summary>For effects that the same skill lays itself: its later blows are harder on everybody.</summary>
    public static SkillClaim HarderAtFirst(params Condition[] conditions) => Compares(conditions, rate => rate > 1 + Plainly / 3);

    public static SkillClaim Softer(params Condition[] conditions) => Compares(conditions, rate => rate is > 0 and < 1 - Plainly);

    public static SkillClaim NoSofter(params Condition[] conditions) => Compares(conditions, rate => rate > 1 - Plainly);

    /// <summary>Against armour that ordinary blows hardly scratch: now and then one goes through.</summary>
    public static SkillClaim Pierces(Condition armour) => Compares([armour], rate => rate > .03f);

    /// <summary>Some of them at least: which ones depends on the companion's own attribute, or on the player's.</summary>
    public static SkillClaim HarderOnOneOf(params Condition[] conditions) => new(take =>
    {
        var each = Array.ConvertAll(conditions, condition => Harder(condition).Play(take));
        return (string.Join(", ", each.Select(one => one.What)), each.Any(one => one.IsTrue));
    });

    /// <summary>A foe with ten times the strength loses more by the same blow.</summary>
    public static readonly SkillClaim TakesShare = Compares([new("much health", new Setting(Health: 10))], rate => rate > 1.5f);

    static SkillClaim Compares(Condition[] conditions, Func<float, bool> isTrue) => new(take =>
    {
        List<string> seen = [];
        var isAlways = true;
        foreach (var condition in conditions)
        {
            float with = 0, without = 0, rate = 0;
            for (var round = 1; round <= MostRounds && (round < Rounds || !isTrue(rate)); round++)
            {
                with += take.Play(condition.Setting, round).Sum;
                without += take.Plain(round).Sum;
                rate = without > 0 ? with / without : 0;
            }
            isAlways &= isTrue(rate);
            seen.Add($"{condition.Name} {rate:0.00}");
        }
        return (string.Join(", ", seen), isAlways);
    });

    /// <summary>One of them is enough: for words that several effects can keep.</summary>
    public static SkillClaim OnFoes(params BuffType[] effects) => Wears((take, who) => take.Foes.Contains(who), effects);

    public static SkillClaim OnFriends(params BuffType[] effects) => Wears((take, who) => who != take.Unit && !take.Foes.Contains(who), effects);

    public static SkillClaim OnSelf(params BuffType[] effects) => Wears((take, who) => who == take.Unit, effects);

    /// <summary>Only on foes of that kind.</summary>
    public static SkillClaim OnFoes(Condition kind, params BuffType[] effects) => Wears((take, who) => take.Foes.Contains(who), effects, kind.Setting);

    /// <summary>Somebody has it, and notices.</summary>
    static SkillClaim Wears(Func<SkillTake, QorBattleController2, bool> isMeant, BuffType[] effects, Setting? setting = null) => new(take =>
    {
        for (var round = 1; round <= MostRounds; round++)
        {
            foreach (var ((who, kind), effect) in (setting == null ? take.Plain(round) : take.Play(setting, round)).Worn)
            {
                if (effects.Contains(kind) && isMeant(take, who))
                {
                    return take.Noticed.TryGetValue(kind, out var noticed) ? noticed
                        : take.Noticed[kind] = new EffectWorn(take, who, effect, setting ?? new()).Notice();
                }
            }
        }
        return ($"no {string.Join(" or ", effects)} in {MostRounds} rounds", false);
    });

    /// <summary>Sooner or later, if it is left to chance.</summary>
    public static SkillClaim Sees(string what, Func<Deed, bool> isSeen, Setting? setting = null) => new(take =>
    {
        for (var round = 1; round <= MostRounds; round++)
        {
            if (isSeen(setting == null ? take.Plain(round) : take.Play(setting, round)))
                return ($"{what} in round {round}", true);
        }
        return ($"no {what} in {MostRounds} rounds", false);
    });

    /// <summary>Foes have something at first that is gone afterwards.</summary>
    public static SkillClaim Strips(params BuffType[] effects) => new(take =>
    {
        List<BuffType> left = [], missing = [];
        foreach (var effect in effects)
        {
            var had = false;
            take.Play(new(foe =>
            {
                Conditions.Lay(foe, effect);
                had |= foe.GetBuff(effect) != null;
            }));
            if (!had)
                missing.Add(effect);
            else if (take.Foes.TrueForAll(foe => foe.GetBuff(effect) != null))
                left.Add(effect);
        }
        return missing.Count > 0 ? ($"they never had {string.Join(' ', missing)}", false)
            : (left.Count > 0 ? $"they keep {string.Join(' ', left)}" : "taken", left.Count == 0);
    });

    /// <summary>
    /// With the weapon that is made for it a companion does something that it can't do otherwise, or strikes no more softly from either side: how much
    /// harder all in all, "trial power own" tells.
    /// </summary>
    public static readonly SkillClaim Outdoes = new(take =>
    {
        float with = 0, without = 0;
        var (isNew, isAsStrong) = (false, false);
        for (var round = 1; round <= Rounds || round <= RoundsToCompare && !isNew && !isAsStrong; round++)
        {
            var (own, usual) = (take.Plain(round), take.Usual!.Plain(round));
            (with, without) = (with + own.Sum, without + usual.Sum);
            isNew |= own.Taken.Count > usual.Taken.Count || own.Healed > usual.Healed || !own.OnFoes.IsSubsetOf(usual.OnFoes)
                || !own.OnFriends.IsSubsetOf(usual.OnFriends);
            isAsStrong = with > without * (1 - Plainly);
        }
        return ($"{with / without:0.00} of the usual damage{(isNew ? ", and more" : "")}", isNew || isAsStrong);
    })
    { IsOfOwnWeapon = true, IsOfTaps = true };

    public static void Remember(SkillTake take)
    {
        for (var round = 1; round <= RoundsToCompare; round++)
            take.Plain(round);
    }

    /// <summary>The same by which friends are cured, for the companion itself.</summary>
    public static SkillClaim CuresItself(BuffType effect) => new(take =>
    {
        var isIll = false;
        take.Play(new(Friend: friend =>
        {
            Conditions.Lay(friend, effect);
            isIll |= friend == take.Unit && friend.GetBuff(effect) != null;
        }));
        return !isIll ? ($"never had {effect}", false)
            : (take.Unit.GetBuff(effect) == null ? "shaken off" : $"keeps {effect}", take.Unit.GetBuff(effect) == null);
    });

    /// <summary>Friends have something bad at first, and one of them is rid of it afterwards.</summary>
    public static SkillClaim Cures(params BuffType[] effects) => Cures(effects, ill => !ill.TrueForAll(isIll => isIll));

    public static SkillClaim CuresEverybody(params BuffType[] effects) => Cures(effects, ill => !ill.Contains(true));

    /// <param name="isEnough">Called with those who had it, and whether each still has.</param>
    static SkillClaim Cures(BuffType[] effects, Func<List<bool>, bool> isEnough) => new(take =>
    {
        List<BuffType> left = [];
        var wasIll = false;
        foreach (var effect in effects)
        {
            List<QorBattleController2> ill = [];
            take.Play(new(Friend: friend =>
            {
                if (friend == take.Unit)
                    return;
                Conditions.Lay(friend, effect);
                if (friend.GetBuff(effect) != null)
                    ill.Add(friend);
            }));
            wasIll |= ill.Count > 0;
            if (ill.Count > 0 && !isEnough(ill.ConvertAll(friend => friend.GetBuff(effect) != null)))
                left.Add(effect);
        }
        return !wasIll ? ("nobody caught anything", false)
            : (left.Count > 0 ? $"they keep {string.Join(' ', left)}" : "cured", left.Count == 0);
    });

    /// <summary>Behind all others, where a blow without a choice would hardly land.</summary>
    public static readonly SkillClaim FindsTheGreatest = new(take =>
    {
        QorBattleController2? greatest = null;
        var deed = take.Play(new(Foes: foes =>
        {
            greatest = foes.MaxBy(foe => MathF.Abs(foe.Transform.Position.Z - take.Unit.Transform.Position.Z))!;
            greatest.rare = (byte)QorBattleHpGUI.RareType.Boss;
        }));
        return ($"{deed.Taken.GetValueOrDefault(greatest!):0} of {deed.Sum:0}", deed.Taken.GetValueOrDefault(greatest!) > 0);
    });
}
