using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills;

/// <summary>Something that a blow of the Hush leaves on a companion.</summary>
/// <param name="Name">Of the blow that carries it.</param>
/// <param name="Sign">Above the foe that is about to do it, and above whoever has it.</param>
/// <param name="Leaves">Null where the blow is made elsewhere.</param>
/// <param name="Told">To whoever meets it: what it does, and what helps.</param>
internal sealed record Ailment(string Name, string Sign, BuffType Effect, Words Told, Action<SceneObject>? Leaves)
{
    /// <summary>It also settles on somebody of the party who may not have been thrown yet: it costs a throw then, unless another one goes first.</summary>
    public bool Drifts { get; init; }

    /// <summary>Only small things carry it.</summary>
    public bool IsLight { get; init; }
}

/// <summary>Which foes do more than hurt. Each shows its sign before the kick after which it acts: felled, stunned or left alone, it ails nobody.</summary>
internal static class Ailing
{
    const int Texts = 901000000;

    /// <summary>Time after the damage.</summary>
    const float After = .06f;

    static readonly Ailment
        tangles = new("Tangles", "attack_down", BuffType.AttackDown,
            ("Attack down: blows do less! A cure helps.", "攻撃ダウン！治す技で治る。"),
            blow => Lay(blow, "attack_down", 100, BuffType.AttackDown, 20)),
        blinds = new("Blinds", "dark", BuffType.Darkness,
            ("Blind: half of the blows miss! A cure helps.", "目つぶし：攻撃の半分が外れる！治す技で治る。"),
            blow => Lay(blow, "dark", 45, BuffType.Darkness, .5f)),
        stings = new("Stings", "poison", BuffType.Poison,
            ("Poison: HP falls each turn! A cure helps.", "毒：毎ターンHPが減る！治す技で治る。"),
            blow => blow.At<QorSkillPoisonBuffElement2>(After, juice =>
            {
                juice.poisonType = QorBattlePoisonTable.PoisonType.NormalPoison;
                juice.buffIdleSkillName = Signs.WornOf("poison");
                juice.buffTurnEndSkillNameS = juice.buffTurnEndSkillNameM = juice.buffTurnEndSkillNameL = CommonSkills.Poisoned;
            })),
        soaks = new("Soaks", "defence_down", BuffType.DefenceDown,
            ("Defence down: blows hurt more! A cure helps.", "防御ダウン！治す技で治る。"),
            blow => Lay(blow, "defence_down", 70, BuffType.DefenceDown, 25)),
        lulls = new("Lulls", "sleep", BuffType.NonStopStun,
            ("Sleep: a turn is lost! A cure helps.", "眠り：1ターン休み！治す技で治る。"),
            blow => blow.At<QorSkillNonStopStunBuffElement2>(After, song => Direct(song, 50, "sleep"))),
        deafens = new("Deafens", "stun", BuffType.Stun,
            ("Stun: a turn is lost! A cure helps.", "気絶：1ターン休み！治す技で治る。"),
            blow => blow.At<QorSkillStunBuffElement2>(After, ring => Direct(ring, 40, "stun"))),
        scorches = new("Scorches", "burn", BuffType.Burn,
            ("Burn: HP falls each turn! A cure helps.", "やけど：毎ターンHPが減る！治す技で治る。"),
            blow =>
            {
                var spark = Lay(blow, "burn", 50, BuffType.Burn, .45f);
                (spark.buffTurnEndSkillName, spark.buffPowerBase) = (Lasting.Burnt, QorSkillBuffElement2.BuffPowerBase.OwnerAttackPower);
            }),
        silts = new("Silts", "unhealed", BuffType.NotRecoveryHp,
            ("No healing: HP don't come back! A cure helps.", "回復不可：HPが戻らない！治す技で治る。"),
            blow => Lay(blow, "unhealed", 70, BuffType.NotRecoveryHp, 1)) { IsLight = true },
        // Nothing is left to tell whom it took.
        silences = new("Silences", "no_life", BuffType.None, default, blow => blow.At<QorSkillDeathDamageElement3>(After, breath =>
            (breath.useNormalDamage, breath.checkType, breath.directPercent) = (false, QorSkillDeathDamageElement2.CheckType.Direct, 40))),
        snuffs = new("Snuffed", "no_life", BuffType.None, default, null);

    /// <summary>From the second isle on.</summary>
    static readonly Ailment soot = blinds with { Drifts = true };

    static readonly Ailment[] ailments = [tangles, blinds, stings, soaks, lulls, deafens, scorches, silts, silences, snuffs];

    /// <summary>By their models, with the number of the act that does it. On the first isle nothing stays that hurts.</summary>
    static readonly Dictionary<string, (int Act, Ailment What)> all = new()
    {
        ["P_Knotling"] = (1, tangles),
        ["P_Scribble"] = (2, blinds),
        ["P_OldMuffler"] = (3, blinds),
        ["P_Wickmoth"] = (1, soot),
        ["P_Pithling"] = (1, stings),
        ["P_Soapling"] = (1, soaks),
        ["P_Reedling"] = (1, soaks),
        ["P_Snuffer"] = (2, snuffs),
        ["P_EndlessScarf"] = (2, snuffs),
        ["P_Siltback"] = (1, silts),
        ["P_NaptimeCat"] = (1, lulls),
        ["P_Emberling"] = (1, scorches),
        ["P_Claybell"] = (1, deafens),
        ["P_Sootwing"] = (2, soot),
        ["P_StraySheet"] = (1, soot),
        ["P_OldPump"] = (1, soaks),
        ["P_BellowsJack"] = (1, scorches),
        ["P_TheGreatHush"] = (4, silences),
    };

    /// <summary>For the bundle that all of the Hush share: the blows, and things that fall with them.</summary>
    public static IEnumerable<Template> Skills =>
    [
        .. ailments.Where(ailment => ailment.Leaves != null).Select(ailment => CommonSkills.Blow(ailment.Name, "P_SE_Hit_Light_1", .075f, .25f, blow =>
        {
            if (ailment.IsLight)
                CommonSkills.Scratches(blow);
            else
                blow.At<QorSkillDamageElement2>(0);
            ailment.Leaves!(blow);
        })),
        Drifting(soot), SkillKit.Skill("Settled" + soot.Name, .4f, settled => soot.Leaves!(settled)), .. FoeSkills.Carrying("Loop", tangles), .. FoeSkills.Carrying("Drop", soaks), .. FoeSkills.Carrying("Split", silts),
        .. FoeSkills.Carrying("Ember", scorches),
    ];

    /// <summary>Lets the blows of an act leave what it is known for.</summary>
    /// <param name="act">From 1.</param>
    public static void AddTo(SceneObject skill, string model, int act)
    {
        if (!all.TryGetValue(model, out var habit) || habit.Act != act)
            return;
        var blow = $"{CommonSkills.Foes}:{habit.What.Name}";
        foreach (var hit in skill.GetAllBelow<StrikingElement>())
            hit.normalHitSkillAssetName = hit.weakHitSkillAssetName = blow;
        foreach (var thrown in skill.GetAllBelow<QorSkillAreaTargetElement2>())
            thrown.generateSkillAssetNames = Array.ConvertAll(thrown.generateSkillAssetNames, thing => thing + habit.What.Name);
        foreach (var crack in skill.GetAllBelow<QorSkillGroundFitSpawnElement2>())
            crack.spawnAssetNames = Array.ConvertAll(crack.spawnAssetNames, thing => thing + habit.What.Name);
        if (habit.What.Drifts)
            skill.At<QorSkillAreaTargetElement2>(FoeSkills.Touch + .4f, cloud =>
            {
                (cloud.reachesWaiting, cloud.areaLength, cloud.generateSkillAssetNames) = (true, SkillKit.WholeField, [$"{CommonSkills.Foes}:Drift{habit.What.Name}"]);
                cloud.targetSelectMode = QorSkillAreaTargetElement2.TargetSelectMode.Random2;
            });
    }

    /// <summary>By the order of its acts; none for those that only hurt.</summary>
    public static string[] WarningsOf(string model) => all.TryGetValue(model, out var habit)
        ? [.. Enumerable.Range(1, FoeSkills.Names(model).Count()).Select(act => act == habit.Act ? Signs.WarningOf(habit.What.Sign) : "")] : [];

    public static void Write(TextBook texts)
    {
        foreach (var ailment in ailments.Where(ailment => ailment.Effect != BuffType.None))
            texts.Add(Texts + (int)ailment.Effect, ailment.Told, $"Ailing.cs, {ailment.Name}");
    }

    /// <summary>Without damage: whoever still waits can't be hurt.</summary>
    static Template Drifting(Ailment ailment) => SkillKit.Skill("Drift" + ailment.Name, .9f, cloud =>
    {
        cloud.Shows(0, "Dust", .2f);
        cloud.At<QorSkillSphereHitElement2>(.2f, settles =>
        {
            (settles.reachesWaiting, settles.hitRadius) = (true, .3f);
            settles.normalHitSkillAssetName = settles.weakHitSkillAssetName = $"{CommonSkills.Foes}:Settled{ailment.Name}";
            settles.hitSkillPosition = HitSkillPos.HitCharacterCenter;
        });
    }, cloud => cloud.hitEnemy = true);

    static QorSkillPercentBuffElement Lay(SceneObject blow, string sign, int percent, BuffType effect, float power) =>
        blow.At<QorSkillPercentBuffElement>(After, worn => worn.Lays(effect, power, percent, sign));

    static void Direct(QorSkillStunBuffElement2 stun, int percent, string sign) =>
        (stun.oddsType, stun.stunOddsDirect, stun.buffIdleSkillName) = (QorSkillStunBuffElement2.ODDS_TYPE.DIRECT, percent, Signs.WornOf(sign));
}
