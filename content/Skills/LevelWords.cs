using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills;

/// <summary>What each level of a companion's skill is worth, read from the skills that the battle plays: "Levels 1 to 5: damage 100/115/130/145/160%."</summary>
internal static class LevelWords
{
    public static Words Of(UnitDef unit)
    {
        var levels = Enumerable.Range(1, CompanionSkills.Levels).Select(level => new Built(unit, level)).ToArray();
        List<Words> gains = [];
        if (unit.Pattern == SkillPattern.Heal)
            gains.Add(Words.Around(("heals {0}% of HP ({1}% in later turns)", "HPの{0}%を回復（以降のターンは{1}%）"),
                Row(level => EffectWords.Share(CompanionSkills.HealedAt(level))), Row(level => EffectWords.Share(CompanionSkills.SippedAt(level)))));
        else if (levels[^1].Damage <= levels[0].Damage)
            // What others do for it, as a boat, has a strength of its own.
            gains.Add(("more damage with each", "上がるほどダメージが増える"));
        // A share of what is left is the same at any level: there are only more blows.
        else if (!unit.Knacks.Contains(Wounds.Smothers))
            gains.Add(Words.Around(("damage {0}%", "ダメージ{0}%"), Row(level => EffectWords.Share(levels[level - 1].Damage / levels[0].Damage))));
        // Only where the description has named so many: elsewhere nobody would know what there are more of.
        if (levels[^1].Number > levels[0].Number && unit.SkillNote.En.Contains($" {levels[0].Number} ", StringComparison.Ordinal))
            gains.Add(Words.Around(("{0} blows", "攻撃{0}回"), Row(level => levels[level - 1].Number)));
        foreach (var knack in unit.Knacks)
            if (knack.Levels is var (frame, each))
                gains.Add(Words.Around(frame, Row(level => each[level - 1])));
        if (unit.Knacks.SelectMany(EffectWords.HeldBy).FirstOrDefault() is { } held)
            gains.Add(Words.Around(("{0} {1}%", "{0}{1}%"), EffectWords.NameOf(held.Effect), Row(level => EffectWords.OddsOf(held, StunRegist.Zako, level))));
        var all = Words.List(gains);
        // The little ones have no levels: the first copies bring them what levels bring others.
        return unit.IsSeedling ? Words.Around(("Plus 0 to {0}: {1}.", "プラス0〜{0}：{1}。"), CompanionSkills.Levels - 1, all)
            : Words.Around(("Levels 1 to {0}: {1}.", "レベル1〜{0}：{1}。"), CompanionSkills.Levels, all);
    }

    static Words Row(Func<int, int> at)
    {
        var row = string.Join('/', Enumerable.Range(1, CompanionSkills.Levels).Select(at));
        return (row, row);
    }

    /// <summary>The skill at one of its levels.</summary>
    sealed class Built
    {
        readonly Dictionary<string, Template> parts;

        public Built(UnitDef unit, int level)
        {
            var made = CompanionSkills.AtLevel(unit, level);
            parts = made.Skip(1).DistinctBy(part => part.Name).ToDictionary(part => $"{CompanionSkills.Bundle(unit.Job)}:{part.Name}");
            // Several hands may throw the same thing. A face that is only shown strikes nobody.
            var cameo = $"{CompanionSkills.Bundle(unit.Job)}:{Cameos.Name}";
            Number = made[0].GetAllBelow<QorSkillBaseElement2>(inactive: true)
                .Where(element => element is StrikingElement || element is SpawningElement && !Names(element).Contains(cameo))
                .GroupBy(element => element is SpawningElement && Names(element) is [var thing, ..] ? thing : element.GetHashCode().ToString())
                .Select(same => same.Sum(NumberOf)).DefaultIfEmpty().Max();
            Damage = Array.Find(unit.Knacks, knack => knack.Worth != null) is { } own ? own.Worth!(level)
                // What is sent has a strength of its own, which the skill only shares out.
                : DamageOf(made[0]) is > 0 and var blows ? blows : Number * made[0].Get<QorSkill2>()!.sentShare;
        }

        public float Damage { get; }

        /// <summary>Of the blows, or of the things that it sends.</summary>
        public int Number { get; }

        /// <summary>Some things only fall to be seen, in turn with those that strike.</summary>
        int NumberOf(QorSkillBaseElement2 element)
        {
            var own = Started(element);
            var striking = own.Count(name => DamageOf(parts[name]) > 0);
            return striking == 0 ? TimesOf(element) : (int)MathF.Ceiling((float)TimesOf(element) * striking / own.Count);
        }

        static int TimesOf(QorSkillBaseElement2 element) => element is QorSkillSearchTargetsSpawnElement row ? row.m_MaxSpawnCount : element.runCount;

        /// <summary>To a single foe who stands near.</summary>
        float DamageOf(Template skill) => skill.GetAllBelow<QorSkillBaseElement2>(inactive: true).Sum(element => element switch
        {
            ChoosyStrikingElement { hitCustomTarget: { useData: true, hitFriend: true } } => 0,
            QorSkillAreaRangeTargetElement2 near => near.runCount * near.generateNormalSkills[0].atkPowerRate,
            StrikingElement blow => blow.runCount * blow.atkPowerRate,
            QorSkillChangeByDistanceElement way => DamageOf(way.m_NearSkillName),
            QorSkillSearchTargetsOneSpawnElement few => Math.Min(few.m_MaxSpawnCount, few.m_MaxLoopSpawnCount) * DamageOf(few.m_SpawnSkillName),
            QorSkillSearchTargetsSpawnElement row => row.m_MaxSpawnCount * DamageOf(row.m_SpawnSkillName) + DamageOf(row.m_2ndSpawnSkillName),
            _ => Started(element) is { Count: > 0 } own ? element.runCount * own.Average(DamageOf) : 0,
        });

        /// <summary>What reaches friends does them good.</summary>
        float DamageOf(string name) => parts.TryGetValue(name, out var part) && part.Get<QorSkill2>()?.hitFriend != true ? DamageOf(part) : 0;

        List<string> Started(QorSkillBaseElement2 element) => [.. Names(element).Distinct().Where(parts.ContainsKey)];

        static List<string> Names(QorSkillBaseElement2 element)
        {
            List<string> names = [];
            element.GetAssetBundles(names);
            return names;
        }
    }
}
