using System.Globalization;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>
/// What players read about effects that last, as "Blind (60%, 2 turns): half of the blows miss." Name, chance, strength and turns are read from the skill
/// that leaves the effect, so no description says anything else than the battle does, and all of them say it alike.
/// </summary>
internal static class EffectWords
{
    const int Always = 100;

    /// <summary>Of whatever takes one blow for its owner.</summary>
    public static readonly Words StopsNext = ("Shield: stops the next blow.", "盾：次の攻撃を防ぐ。");

    /// <summary>Blows that it stops at each level.</summary>
    public static readonly Words Shields = ("shield {0}", "盾{0}回");

    /// <summary>Of whoever steps out of the way about once a second.</summary>
    public static readonly Words DodgesMost = ("Dodges most blows.", "ほとんどの攻撃をよける。");

    /// <param name="Name">Of the effect; {0} in it is its strength.</param>
    /// <param name="Does">None where the name says it all.</param>
    /// <param name="Strength">As the name tells it, from the value that the battle knows.</param>
    /// <param name="Adds">Each blow adds to it: {0} in what it does is all that it can come to.</param>
    sealed record Meaning(Words Name, Words? Does = null, Func<float, int>? Strength = null, bool Adds = false);

    static readonly Meaning poison = new(("Poison", "毒"), ("HP falls each turn", "毎ターンHPが減る")),
        attackDown = new(("Attack -{0}%", "攻撃-{0}%"), ("adds up to -{0}%", "重なって最大-{0}%"), Plain, Adds: true),
        defenceDown = attackDown with { Name = ("Defence -{0}%", "防御-{0}%") };

    static readonly Dictionary<BuffType, Meaning> all = new()
    {
        [BuffType.Poison] = poison, [BuffType.DeadlyPoison] = poison with { Name = ("Strong poison", "猛毒") },
        [BuffType.HighDeadlyPoison] = poison with { Name = ("Strongest poison", "最強の毒") },
        [BuffType.TWCurse] = new(("Curse", "呪い"), ("HP falls each turn, more with each curse", "毎ターンHPが減り、重ねるほど増える")),
        [BuffType.Burn] = new(("Burn", "やけど"), ("HP falls each turn", "毎ターンHPが減る")),
        [BuffType.Stun] = new(("Stun", "気絶"), ("can't act", "動けない")),
        [BuffType.Faint] = new(("Faint", "失神"), ("can't act, and takes more damage", "動けず、受けるダメージも増える")),
        [BuffType.NonStopStun] = new(("Sleep", "眠り"), ("can't act, also in the next life", "次の命でも動けない")),
        [BuffType.Hypnosis] = new(("Daze", "夢うつつ"), ("can't act, and takes {0}% more damage", "動けず、受けるダメージ+{0}%"), Share),
        [BuffType.StunWeak] = new(("Drowsy", "ねむけ"), ("stunned twice as easily", "気絶しやすさ2倍")),
        [BuffType.Darkness] = new(("Blind", "目つぶし"), ("half of the blows miss", "攻撃の半分が外れる")),
        [BuffType.AttackDown] = attackDown, [BuffType.AttackDownOneTurn] = attackDown,
        [BuffType.AttackDownUnlimitOneTurn] = attackDown, [BuffType.DefenceDownUnlimitOneTurn] = defenceDown,
        [BuffType.DefenceDown] = defenceDown, [BuffType.DefenceDownOneTurn] = defenceDown, [BuffType.PursuitZeroDefence] = defenceDown,
        [BuffType.PursuitUpDamage] = new(("Foes with no defence left take {0}% more damage", "防御が0になった敵の受けるダメージ+{0}%"), null, Share),
        [BuffType.NotRecoveryHp] = new(("No healing", "回復不可"), ("no HP comes back", "HPが回復しない")),
        [BuffType.HeartBreak] = new(("Heartbreak", "傷心"), ("the next blow does {0}% more, and goes on into the next life", "次の攻撃のダメージ+{0}%、次の命まで届く"), Beyond),
        [BuffType.Explosion] = new(("Fuse", "導火線"), ("bursts when the time is up", "時間が来るとはじける")),
        [BuffType.AttributeBreak] = new(("No attribute", "属性くずし"), ("weak to every attribute in attribute battles", "属性の戦いで、どの属性にも弱い")),
        [BuffType.Steal] = new(("Steal", "ぬすむ"), ("foes drop more things", "敵の落とし物が増える")),
        [BuffType.WeaknessDamageUp] = new(("Damage taken at weak spots +{0}%", "弱点に受けるダメージ+{0}%"), null, Share),

        [BuffType.Resurrection] = new(("Gets up again when felled", "倒れても起き上がる")),
        [BuffType.Regenerator] = new(("Healing", "毎ターン回復"), ("{0}% of HP each turn", "毎ターンHPの{0}%"), Share),
        [BuffType.InvalidBadStatus] = new(("Ward", "お守り"), ("no ailments", "状態異常にならない")),
        [BuffType.OneMoreAttack] = new(("Acts twice", "2回行動")),
        [BuffType.CriticalUp] = new(("Critical hits +{0}%", "クリティカル+{0}%"), null, OfTenThousand),
        [BuffType.PowerBooster] = new(("Attack +{0}%", "攻撃+{0}%"), null, Beyond), [BuffType.PowerStarter] = new(("Attack +{0}%", "攻撃+{0}%"), null, Beyond),
        [BuffType.PenetrateUp] = new(("Piercing", "貫通"), ("blows go on into the next life", "攻撃が次の命まで届く")),
        [BuffType.ReduceAttribute] = new(("Shade", "闇よけ"), ("dark blows do {0}% less", "闇のダメージ-{0}%"), Share),
        [BuffType.AvoidanceUp] = new(("Dodges", "回避"), ("blows miss", "攻撃が当たらない")),
        [BuffType.ReduceDamage] = new(("Guard", "守り"), ("takes {0}% less damage", "受けるダメージ-{0}%"), power => Share(1 - power)),
    };

    /// <summary>Turns for which the battle keeps an effect; none, or 0, for those that don't end by themselves.</summary>
    static readonly Dictionary<BuffType, int> turns = ReadEffects("rest_turn:");

    /// <summary>Strength beyond which an effect doesn't grow.</summary>
    static readonly Dictionary<BuffType, int> limits = ReadEffects("buff_value_max_limit:");

    /// <summary>How many blows add to an effect.</summary>
    static readonly Dictionary<BuffType, int> repeats = ReadEffects("max_repeat:");

    static readonly Lazy<Dictionary<int, string>> settings = new(ReadSettings);

    public static int Turns(BuffType effect) => turns.GetValueOrDefault(effect);

    /// <summary>In percent, of an effect that grows with each blow.</summary>
    public static int Most(BuffType effect) => Share(limits[effect]);

    /// <summary>A number of Texts/values.csv, which the game reads there.</summary>
    public static int Setting(int id) => Number(settings.Value[id]);

    /// <param name="place">In a row of several numbers, from 0 on.</param>
    public static float Setting(int id, int place) => float.Parse(settings.Value[id].Split('$')[place], CultureInfo.InvariantCulture);

    /// <summary>All of them, in a row of several whole numbers.</summary>
    public static int[] Settings(int id) => Array.ConvertAll(settings.Value[id].Split('$'), Number);

    /// <summary>Percent of a common foe's hit points that washing takes.</summary>
    /// <param name="level">Row of the table of poisons.</param>
    public static int Washed(int level)
    {
        var rows = Read("Tables", "poisonvalue.csv");
        return Number(rows[level][Array.FindIndex(rows[0], cell => cell.StartsWith("value1_C:", StringComparison.Ordinal))]) / 100;
    }

    /// <summary>In percent, as descriptions tell a share.</summary>
    public static int Share(float share) => (int)MathF.Round(100 * share);

    /// <param name="through">Share of the damage that gets through <see cref="BuffType.ReduceDamage"/> at a level.</param>
    public static (Words, int[]) GuardByLevel(Func<int, float> through) =>
        (("guard {0}%", "守り{0}%"), EachLevel(level => Share(1 - through(level))));

    /// <summary>What a skill is worth, or how many of something it has, from its first level to the last.</summary>
    public static int[] EachLevel(Func<int, int> worth) => [.. Enumerable.Range(1, CompanionSkills.Levels).Select(worth)];

    /// <summary>Gives a knack the words of what it leaves, before those that it has already.</summary>
    public static Knack Told(this Knack knack, bool isForFriends = false)
    {
        var words = ((Action<SceneObject>?[])[knack.Wounds, knack.Leaves]).OfType<Action<SceneObject>>().SelectMany(Of).ToList();
        if (isForFriends)
            words = [ForFriends(words)];
        return knack with { Note = Words.Joined(knack.Note is { } more ? [.. words, more] : words), Tells = Knack.Part.Lasts };
    }

    /// <summary>A sentence for each effect that a part of a skill leaves on its target.</summary>
    public static IEnumerable<Words> Of(Action<SceneObject> leaves)
    {
        var skill = Author.Template("Told", leaves);
        foreach (var element in skill.GetAllBelow<QorSkillBaseElement2>(inactive: true))
        {
            if (element is StunningElement held)
            {
                yield return Of(held.Effect, OddsOf(held, StunRegist.Zako), held is QorSkillHypnosisBuffElement2 daze ? daze.DamageRate : 0,
                    OddsOf(held, StunRegist.Boss));
                continue;
            }
            // Colours of light and darkness break with the others, and are told with them.
            if (LeftBy(element) is not (BuffType.None or BuffType.NewAttributeBreak) and var effect)
                yield return Of(effect, element is QorSkillPercentBuffElement odds ? (int)odds.buffPercent : Always,
                    element is QorSkillBuffElement2 laid ? laid.buffPower : 0);
        }
    }

    /// <summary>What a part of a skill leaves on its target; none for most parts.</summary>
    public static BuffType LeftBy(Component part) => part switch
    {
        QorSkillBuffElement2 laid => laid.buffType,
        StunningElement held => held.Effect,
        QorSkillPoisonBuffElement2 sting => sting.Effect,
        QorSkillTWCurseBuffElement => BuffType.TWCurse,
        QorSkillStunWeakBuffElement => BuffType.StunWeak,
        QorSkillStealBuffElement2 => BuffType.Steal,
        QorSkillBuffGenerateWeaknessesElement => BuffType.ForceWeakness,
        QorSkillDownReviveCountBuffElement => BuffType.DownReviveCounr,
        QorSkillResurrectionPenetrateBuffElement => BuffType.ResurrectionPenetrate,
        _ => BuffType.None,
    };

    /// <param name="areWaiting">Also for those who still wait for their throw.</param>
    public static Words ForFriends(IEnumerable<Words> effects, bool areWaiting = true) =>
        Words.Around(areWaiting ? ("Friends: {0}", "仲間：{0}") : ("Friends on the field: {0}", "場の仲間：{0}"), Words.Joined(effects));

    /// <summary>For a single friend, and only for his next turn.</summary>
    public static Words ForTheNext(float strength) => Words.Around(("The friend who acts next: {0}", "次に行動する仲間：{0}"), Of(BuffType.PowerStarter, strength: strength));

    /// <param name="chance">In percent.</param>
    /// <param name="strength">As the battle knows it.</param>
    /// <param name="onBosses">In percent, where it is another one.</param>
    public static Words Of(BuffType effect, int chance = Always, float strength = 0, int? onBosses = null)
    {
        var (name, does, inWords, adds) = MeaningOf(effect);
        if (inWords != null)
        {
            var figure = inWords(strength);
            (name, does) = (Words.Around(name, figure),
                does is { } told ? Words.Around(told, adds ? Math.Min(figure * repeats[effect], Always) : figure) : null);
        }
        List<Words> limits = [];
        // Beside the odds for bosses, players wonder about those for all others.
        var differs = onBosses is { } odds && odds != chance;
        if (chance < Always || differs)
            limits.Add(Words.Around(("{0}%", "確率{0}%"), chance));
        if (differs)
            limits.Add(Words.Around(("bosses {0}%", "ボス{0}%"), onBosses!.Value));
        // Foes stay blind until something cures them.
        if (Turns(effect) > 0 && effect != BuffType.Darkness)
            limits.Add(Words.Around(("{0} turn(s)", "{0}ターン"), Turns(effect)));
        if (limits.Count > 0)
            name = Words.Around(("{0} ({1})", "{0}（{1}）"), name, Words.List(limits));
        return does is { } what ? Words.Around(("{0}: {1}.", "{0}：{1}。"), name, what) : Words.Around(("{0}.", "{0}。"), name);
    }

    /// <param name="most">Factor of the attack when hardly any HP are left.</param>
    public static Words HarderWhenHurt(float most) =>
        Words.Around(("The less HP, the more attack: at most +{0}%.", "自分のHPが少ないほど攻撃アップ（最大+{0}%）。"), Share(most - 1));

    /// <param name="most">Factor of the attack while none are missing.</param>
    public static Words HarderWhileUnhurt(float most) =>
        Words.Around(("The more HP, the more attack: at most +{0}%.", "自分のHPが多いほど攻撃アップ（最大+{0}%）。"), Share(most - 1));

    /// <param name="most">Share of the attack that comes to it.</param>
    public static Words HarderWithCoins(float most) => Words.Around(
        ("The more coins won in the battle, the more attack: at most +{0}%.", "バトルで得たコインが多いほど攻撃アップ（最大+{0}%）。"), Share(most));

    /// <param name="more">Of ten thousand blows.</param>
    public static Words MoreCriticals(int more) => Words.Around(("Critical hits +{0}%.", "クリティカル+{0}%。"), more / 100);

    /// <param name="more">Of ten thousand blows.</param>
    public static Words MorePiercingCriticals(int more) =>
        Words.Around(("Critical hits +{0}%, and they ignore defence.", "クリティカル+{0}%。クリティカルは防御を無視。"), more / 100);

    /// <param name="percent">Of the usual strength.</param>
    public static Words HarderOnBosses(int percent) => Words.Around(("{0}% more damage to bosses.", "ボスへのダメージ+{0}%。"), percent - 100);

    /// <param name="chances">Percent of blows that do next to nothing to somebody, by level.</param>
    public static Words Unharmed(int[] chances) => Words.Around(
        ("From {0}% of blows takes only 1 damage.", "{0}%の確率で攻撃のダメージが1になる。"), chances[0]);

    public static (Words, int[]) UnharmedByLevel(int[] chances) => (("1 damage from {0}% of blows", "{0}%の確率でダメージ1"), chances);

    public static Words NameOf(BuffType effect) => MeaningOf(effect).Name;

    /// <summary>What a knack lets foes lose turns by, if it does.</summary>
    public static IEnumerable<StunningElement> HeldBy(Knack knack) =>
        knack.Leaves is { } leaves ? Author.Template("Held", leaves).GetAllBelow<StunningElement>(inactive: true) : [];

    /// <summary>Percent of units of a kind that lose a turn.</summary>
    public static int OddsOf(StunningElement held, StunRegist kind, int level = 1)
    {
        const int high = 800000941;
        if (held is QorSkillStunBuffElement2 { oddsType: QorSkillStunBuffElement2.ODDS_TYPE.DIRECT }
            or QorSkillHypnosisBuffElement2 { oddsType: QorSkillHypnosisBuffElement2.ODDS_TYPE.DIRECT })
        {
            return held.stunOddsDirect;
        }
        var row = held is QorSkillStunBuffElement2 { oddsType: QorSkillStunBuffElement2.ODDS_TYPE.HIGH } ? high : held.IDStunOddsLevel[level - 1];
        return row == 0 ? held.stunOddsDefault[(int)kind] : Number(settings.Value[row].Split('$')[(int)kind]);
    }

    static Meaning MeaningOf(BuffType effect) =>
        all.GetValueOrDefault(effect) ?? throw new KeyNotFoundException($"{nameof(EffectWords)} doesn't say what {effect} does");

    static int Plain(float percent) => (int)percent;

    static int Beyond(float factor) => Share(factor - 1);

    static int OfTenThousand(float chance) => (int)(chance / 100);

    /// <param name="name">Of a column, with the colon after it.</param>
    static Dictionary<BuffType, int> ReadEffects(string name)
    {
        var rows = Read("Tables", "Gains", "mst_buff_datas.csv");
        var column = Array.FindIndex(rows[0], cell => cell.StartsWith(name, StringComparison.Ordinal));
        return rows[1..].ToDictionary(row => (BuffType)Number(row[0]), row => Number(row[column]));
    }

    static Dictionary<int, string> ReadSettings() =>
        Read("Texts", "values.csv").Where(row => int.TryParse(row[0], out _)).ToDictionary(row => Number(row[0]), row => row[1]);

    /// <summary>The rows of a file of this project, the first with the names of the columns.</summary>
    public static string[][] Read(params string[] path) =>
        [.. CsvFile.Read(File.ReadAllText(Path.Combine([ContentBuild.FindFolder(), .. path]))).Select(row => row.Cells)];

    static int Number(string cell) => int.Parse(cell, CultureInfo.InvariantCulture);
}
