using Vantoria.Content.Preview.Trials;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// An effect that a skill has laid on somebody: whether it does anything for or against him. The same happens to him with it and without, and what that
/// is depends on the kind of effect and not on who lays it.
/// </summary>
/// <param name="foes">Makes them what the words speak of.</param>
internal sealed class EffectWorn(SkillTake take, QorBattleController2 who, QorBuff2 effect, Setting foes)
{
    /// <summary>Until chance has had its chance.</summary>
    const int Rounds = 24;

    const float Plainly = .08f;

    /// <summary>Something that any unit can be healed with.</summary>
    const string Healing = "P_Common:RisesAgain";

    static readonly BuffType[] bad = [BuffType.Poison, BuffType.Darkness, BuffType.Stun, BuffType.AttackDown, BuffType.DefenceDown];

    /// <summary>How a companion strikes.</summary>
    static readonly CharaMode[] blows = [CharaMode.SecondSkill, CharaMode.TapSkill, CharaMode.HitSkill];

    /// <param name="Name">As a report calls what is measured.</param>
    /// <param name="Measure">Called with the effect and without, for each kind of blow and in rounds that differ by chance.</param>
    sealed record Notices(string Name, Func<EffectWorn, bool, int, int, float> Measure, Func<float, float, bool> IsNoticed)
    {
        /// <summary>Number of kinds of blows, of which each has to differ.</summary>
        public Func<EffectWorn, int> Kinds { get; init; } = _ => 1;
    }

    static readonly Notices
        strikesSofter = new("the party loses by its turn", (worn, has, kind, round) =>
            worn.Take.FoesTurn(worn.With(has), round, kind, worn.Who).Values.Sum(), IsLess) { Kinds = AttacksOfFoes },
        losesTurn = strikesSofter with { IsNoticed = (with, without) => with == 0 && without > 0 },
        isSofter = new("loses by a friend's skill", (worn, has, _, round) => worn.Take.ByAnother().Play(worn.With(has, areAll: true), round).Sum, IsMore),
        isHarder = new("loses by foes", (worn, has, kind, round) =>
            worn.Take.FoesTurn(worn.With(has), round, kind).GetValueOrDefault(worn.Who), IsLess) { Kinds = AttacksOfFoes },
        suffers = new("loses while turns end", (worn, has, _, _) => worn.Take.LostByTurns(worn.With(has), worn.Who, 2), (with, without) => with > without),
        recovers = suffers with { IsNoticed = (with, without) => with < without },
        // A hard blow may throw a foe out of reach of the next.
        strikesHarder = new("its hardest blow takes", (worn, has, kind, round) =>
            worn.Own.Strikes(worn.With(has), round, blows[kind]).Blows.Select(blow => blow.Taken).DefaultIfEmpty().Max(), IsMore) { Kinds = _ => blows.Length },
        isWeaker = new("loses by blows", (worn, has, _, _) => worn.LostByBlows(has), IsMore);

    static readonly Dictionary<BuffType, Notices[]> all = new()
    {
        [BuffType.Stun] = [losesTurn], [BuffType.NonStopStun] = [losesTurn], [BuffType.Faint] = [losesTurn, isSofter],
        [BuffType.Hypnosis] = [losesTurn, isSofter], [BuffType.Darkness] = [strikesSofter],
        [BuffType.AttackDown] = [strikesSofter], [BuffType.AttackDownOneTurn] = [strikesSofter], [BuffType.AttackDownUnlimitOneTurn] = [strikesSofter],
        [BuffType.Poison] = [suffers], [BuffType.DeadlyPoison] = [suffers], [BuffType.HighDeadlyPoison] = [suffers], [BuffType.TWCurse] = [suffers],
        [BuffType.Burn] = [suffers], [BuffType.Explosion] = [suffers], [BuffType.IronHeartDamage] = [suffers],
        [BuffType.DefenceDown] = [isSofter], [BuffType.DefenceDownOneTurn] = [isSofter], [BuffType.DefenceDownUnlimitOneTurn] = [isSofter],
        [BuffType.PursuitZeroDefence] = [isSofter], [BuffType.ForceWeakness] = [isSofter], [BuffType.HeartBreak] = [isSofter],
        [BuffType.WeaknessDamageUp] = [isWeaker], [BuffType.AttributeBreak] = [isWeaker],
        [BuffType.NotRecoveryHp] = [new("a healing brings", (worn, has, _, _) => worn.Healed(has), (with, without) => with == 0 && without > 0)],
        // For friends.
        [BuffType.ReduceAttribute] = [isHarder with { IsNoticed = (with, without) => with < without * .6f }],
        [BuffType.AvoidanceUp] = [isHarder], [BuffType.AccumDefenceUp] = [isHarder], [BuffType.BehemothShield] = [isHarder],
        [BuffType.Regenerator] = [recovers],
        [BuffType.InvalidBadStatus] = [new("bad effects stay", (worn, has, _, _) => worn.Caught(has), (with, without) => with == 0 && without > 0)],
        [BuffType.Resurrection] = [new("stands after a deadly blow", (worn, has, _, _) => !has || worn.Stands() ? 1 : 0, (with, _) => with > 0)],
        [BuffType.CriticalUp] = [strikesHarder with { IsNoticed = (with, without) => with > without * 1.02f }],
        [BuffType.PowerStarter] = [strikesHarder with { IsNoticed = (with, without) => with > without * 1.05f }],
        // Gone with the next throw.
        [BuffType.PowerBooster] = [strikesHarder with { Kinds = _ => 1 }],
        [BuffType.OneMoreAttack] = [new("foes lose by its turn", (worn, has, _, round) => worn.Own.Strikes(worn.With(has), round, blows[0]).Sum, IsMore)],
        [BuffType.PenetrateUp] = [new("lives that its blow takes", (worn, has, kind, round) => worn.LivesTaken(has, kind, round),
            (with, without) => with > without) { Kinds = _ => blows.Length }],
    };

    public static IEnumerable<BuffType> Measured => all.Keys;

    static int AttacksOfFoes(EffectWorn worn) => worn.Take.Foes[0].normalSkillNames.Count;

    static bool IsMore(float with, float without) => with > without * (1 + Plainly);

    static bool IsLess(float with, float without) => with < without * (1 - Plainly);

    SkillTake Take => take;

    QorBattleController2 Who => who;

    string Name => who is QorPlayerBattleController2 friend ? Array.Find(Units.All, unit => unit.Job == friend.GetJob())!.Name.En : "a foe";

    /// <summary>His own turns.</summary>
    SkillTake Own => take.By((QorPlayerBattleController2)who);

    public (string Seen, bool IsNoticed) Notice()
    {
        if (!all.TryGetValue(effect.buffType, out var each))
            return ($"{effect.buffType}", true);
        var seen = each.SelectMany(notices => Enumerable.Range(0, notices.Kinds(this)).Select(kind =>
        {
            var (with, without, isNoticed) = (0f, 0f, false);
            for (var round = 1; round <= Rounds && !isNoticed; round++)
            {
                (with, without) = (with + notices.Measure(this, true, kind, round), without + notices.Measure(this, false, kind, round));
                isNoticed = notices.IsNoticed(with, without);
            }
            return (Told: $"{notices.Name} {with:0} instead of {without:0}", Is: isNoticed, IsEmpty: with == 0 && without == 0);
        })).ToList();
        // Some attacks reach nobody from there.
        return ($"{effect.buffType} on {Name}: {string.Join(", ", seen.Select(one => one.Told))}",
            seen.Exists(one => one.Is) && seen.TrueForAll(one => one.Is || one.IsEmpty));
    }

    /// <param name="areAll">All foes have it, for those who strike several or anybody.</param>
    Setting With(bool has, bool areAll = false)
    {
        // Some strike once in a wave, and step aside until the next.
        who.Object.SetActive(true);
        return new(foe =>
        {
            foes.Foe?.Invoke(foe);
            Put(foe, has && (areAll || foe == who));
        }, friend => Put(friend, has && friend == who));
    }

    /// <summary>As strong as it was laid.</summary>
    void Put(QorBattleController2 unit, bool has)
    {
        unit.ResetAllSkillBuff(true);
        if (has)
            unit.SetSkillBuff(effect.buffType, effect.restTurnType, Math.Max(effect.repeatCount, 1), effect.buffValue, effect.buffLevel,
                effect.buffIdleSkillAssetName, effect.buffInvalidSkillName, effect.buffBreakSkillName, effect.buffDamageSkillName,
                effect.buffAttackSkillName, effect.buffTurnEndSkillName, effect.sourceCharaIDList.FirstOrDefault(), effect.buffAttribute,
                effect.buffNewAttribute);
    }

    /// <summary>On a weak spot, for which others may be no help, and with each attribute.</summary>
    float LostByBlows(bool has)
    {
        var lost = 0f;
        take.Meanwhile(With(has), () =>
        {
            var before = who.hpPower;
            foreach (var attribute in (AttributeType[])[AttributeType.None, AttributeType.Goo, AttributeType.Choki, AttributeType.Par])
                who.AddDamage(new(take.Unit, take.Unit.GetAtkPower(), attribute, PartsType.Body, who.GetTargetPoint(), weak: true, weakRitu: 1.3f,
                    null, Chance.Sure, false, useBlock: false, invalidReflect: true, AttackFeature.None, false, 0));
            lost = before - who.hpPower;
        });
        return lost;
    }

    float Healed(bool has)
    {
        var before = 0f;
        take.Meanwhile(With(has), () =>
        {
            before = who.hpPower /= 2;
            who.GetSkillManager()!.ExecParallelAssetSkill(Healing);
        }, 1);
        return who.hpPower - before;
    }

    float Caught(bool has)
    {
        take.Meanwhile(With(has), () => Array.ForEach(bad, kind => Conditions.Lay(who, kind)));
        return bad.Count(kind => who.GetBuff(kind) != null);
    }

    /// <summary>When the turn in which he was felled is over.</summary>
    bool Stands()
    {
        const float falling = 3;
        take.Meanwhile(With(true), () => FateScene.Strike(who, take.Foes[0], 1000), falling);
        who.NotifyTurnEnd();
        FateScene.Wait(falling);
        var stands = who.IsRunning();
        who.Object.SetActive(true);
        who.hpPower = who.GetMaxHp();
        who.SetNowMode(CharaMode.Standby);
        return stands;
    }

    float LivesTaken(bool has, int kind, int round) => Own.Strikes(With(has) with
    {
        Foe = foe =>
        {
            Put(foe, false);
            Conditions.Live(foe, Conditions.Many);
        },
        Health = .001f,
    }, round, blows[kind]).LivesAtOnce;
}
