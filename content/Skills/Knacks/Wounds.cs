using Vantoria.Content.World;
using Attribute = Vantoria.Content.World.Attribute;
using Strike = Vantoria.Game.Battle.Skills.Damage.QorSkillNewAttributeDamageElement2.NewAttributeChangeMode;
using Change = Vantoria.Game.Battle.Skills.Damage.QorSkillFeatureNewAttributeDamageElement.NewAttributeChangeMode;
using Rates = Vantoria.Game.Battle.Skills.Damage.Rates.BuffRates.BuffTypeDamage;
using Odds = Vantoria.Game.Battle.Skills.Damage.QorSkillRareTypeDeathDamageElement.DeathDamageRateSetting;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Blows that are more than damage. A companion has at most one of them.</summary>
internal static class Wounds
{
    /// <summary>Factors of the damage where the knack applies, and for knacks that always cost strength.</summary>
    const float More = 1.4f, Less = .85f;

    /// <summary>Percent by which defence gives way.</summary>
    const float Softer = 12;

    /// <summary>The sign above a unit that was felled at once.</summary>
    const DeadlyElement.NotifyTaeget Struck = DeadlyElement.NotifyTaeget.OwnersEnemy;

    const int Light = (int)NewAttributeType.Hikari, Dark = (int)NewAttributeType.Yami;

    public static readonly Knack SmothersFlames = Of<QorSkillAttributeTypeDamageElement>(("Smothers foes of flame in battles of attributes.",
        "属性の戦いで、炎の敵によく効く。"), null,
        blow => Against(Attribute.Flame, blow));

    public static readonly Knack DriesWater = Of<QorSkillAttributeTypeAndAddAtkPowerDamageElement>(
        ("Dries up foes of water in battles of attributes.", "属性の戦いで、水の敵によく効く。"), null, blow =>
        {
            Against(Attribute.Water, blow);
            blow.useTechnicalPowerRate = true;
            blow.technicalPowerRate = 1.1f;
            blow.useUltimatePowerRate = true;
            blow.ultimatePowerRate = 1.1f;
        }).Glowing(new(1, .55f, .1f));

    public static readonly Knack WearsWood = Of<QorSkillMustAttributeTypeDamageElement>(
        ("Strikes harder in battles of attributes, and wears down foes of wood.", "属性の戦いに強く、木の敵にはなおさら。"), null,
        blow =>
        {
            Against(Attribute.Wood, blow);
            blow.isAlwaysAdjustedOnTechStage = true;
        });

    public static readonly Knack KnowsItsOwn = Of<QorSkillWeakAttributeTypeDamageElement>(
        ("In battles of attributes harder still on whoever has the weaker one.", "属性の戦いで、有利な相手にはさらに強い。"), null,
        blow => blow.weakAttributeAttackPower = 1.25f);

    /// <summary>For any earlier attribute of the foe.</summary>
    public static readonly Knack ChangesColour = Of<QorSkillDamageElement2>(
        ("In battles of attributes it strikes in the colour that the foe likes least.", "属性の戦いでは、敵がいちばん苦手な色で打つ。"), null,
        blow => blow.attributeChangeMode = QorSkillDamageElement2.AttributeChangeMode.ToStrong).Glowing(new(1, .85f, .3f));

    /// <summary>Uses the player's attribute if it has an advantage, and never has a disadvantage.</summary>
    public static readonly Knack TakesYourSide = Of<QorSkillDamageElement2>(
        ("In battles of attributes it strikes in your own colour, unless that would be the weaker one.", "属性の戦いでは、あなたの色で打つ。不利な相手には無色で。"), null,
        blow => blow.attributeChangeMode = QorSkillDamageElement2.AttributeChangeMode.OnPlayersSide);

    /// <summary>These two are in the class of whoever has them.</summary>
    public static readonly Knack StrongWhileUnhurt = new(("The less she is hurt, the harder she strikes.", "傷が浅いほど強く打つ。")),
        StrongWhenHurt = new(("The weaker she gets, the harder she strikes.", "弱るほど強く打つ。"));

    public static readonly Knack FindsTheSore = Of<QorSkillBuffTypeDamageElement>(
        ("Harder on the poisoned, the stunned and the blinded.", "毒、気絶、暗闇の敵によく効く。"), null,
        blow => blow.byBuff.buffTypeDamages = Sore());

    public static readonly Knack ComesAtDusk = Of<QorSkillBuffTypeNewAttributeDamageElement>(
        ("Strikes with the dark, and harder on whoever can't see.", "闇で打ち、目の見えない敵によく効く。"), "dark", blow =>
        {
            (blow.attributeMode, blow.newAttributeIdForChange) = (Change.ChangeAttribute, Dark);
            blow.byBuff.buffTypeDamages = Sore();
        }) with
    {
        // He is seen to be of the dusk for as long as it lasts.
        Adds = (skill, _) =>
        {
            skill.At<QorSkillAvatarCostumeElement>(0, dusk => dusk.changeCostumeName = "dark");
            skill.At<QorSkillAvatarCostumeEndElement>(0, day => day.changeCostumeName = "init");
        },
    };

    public static readonly Knack TakesShields = Of<QorSkillBuffRemoveDamageElement>(
        ("Sweeps shields and borrowed strength away.", "盾や強化をはらい落とす。"), "broken", blow =>
            (blow.m_RunDamageElement, blow.m_RemoveBuffs) = (true, [BuffType.Guard, BuffType.ReduceDamage, BuffType.BehemothShield, BuffType.AttackUp,
                BuffType.PermanentAttackUp, BuffType.PermanentDefenceUp, BuffType.CounterShield, BuffType.ATField, BuffType.Onmyouji,
                BuffType.SuperOnmyouji]));

    public static readonly Knack FellsForGood = Of<QorSkillCounterToRevivalAttributeTypeDamageElement>(
        ("Harder on whoever has one life only.", "命がひとつだけの敵によく効く。"), null, blow => blow.counterToRevivalAttackPowerRate = 1.15f);

    public static readonly Knack KnowsOldCostumes = Of<QorSkillFeatureDamageElement>(("Harder on whatever came out of a trunk.", "鞄から出てきた相手によく効く。"),
        null,
        blow => (blow.targetUnitFeature, blow.attackPowerRate) = (UnitFeature.FairyTailAcnologia, More));

    public static readonly Knack SingsOfThem = Of<QorSkillFeatureDamageElement>(
        ("It is about coats, scarves and muffs: they take it to heart, more with each verse.", "外套とマフラーとマフの歌。本人たちの胸にしみ、くり返すほどよく効く。"), null,
        blow => (blow.targetUnitFeature, blow.attackPowerRate) = (UnitFeature.Douwa, More)) with
    {
        Leaves = blow => blow.At<QorSkillTargetUnitFeatureBuffElement2>(.06f, verse =>
        {
            verse.targetUnitFeature = UnitFeature.Douwa;
            verse.buffType = BuffType.DowaPowerRateUp;
            verse.buffPower = 20;
            verse.noCritical = true;
        }),
    };

    public static readonly Knack KnowsWetBlankets = Knows(UnitFeature.SevenSinRedDemon, ("Harder on wet blankets.", "ぬれ毛布によく効く。"));

    public static readonly Knack KnowsLostParcels = Knows(UnitFeature.MagiYorishiro, ("Harder on parcels that nobody collected.", "迷子の小包によく効く。"));

    /// <summary>Whoever has one of these four says so on the isle where such foes are at home (<see cref="Finds"/>).</summary>
    public static readonly Knack KnowsTheReeds = Knows(UnitFeature.Zedure, ("Harder on whoever lives among reeds.", "葦のあいだに棲む相手によく効く。")),
        KnowsNoises = Knows(UnitFeature.ReZero, ("Harder on whatever keeps guests awake.", "お客の眠りをじゃまする相手によく効く。")),
        KnowsScribbles = Knows(UnitFeature.Inucurry, ("Harder on scribbles.", "落書きによく効く。")),
        KnowsNightVisitors = Knows(UnitFeature.Lilith, ("Harder on night visitors.", "夜の客によく効く。"));

    public static readonly Knack PullsAtTheStuck =
        Known<QorSkillTargetUnitFeatureDataEx>(("Pinches harder where something sticks.", "くっついたところは、もっと痛い。"), stuck =>
            (stuck.targetBuffTypes, stuck.addAtkPowerToTargetBuff) = ([BuffType.DefenceDown], 1.2f));

    public static readonly Knack Dazzles = Of<QorSkillCounterToRevivalNewAttributeTypeDamageElement>(
        ("A flash that no attribute resists.", "どの属性も防げない閃光。"), "spirit", blow =>
            (blow.attributeMode, blow.newAttributeIdForChange, blow.counterToRevivalAttackPowerRate) = (Change.ChangeAttribute, Light, 1.15f));

    public static readonly Knack Sticks = Of<QorSkillDamageAndBuffElement>(("Often sticks where it lands: defence falls.", "よくくっついて、防御を下げる。"), "soft",
        blow =>
        {
            blow.buffType = BuffType.DefenceDown;
            blow.buffPower = Softer;
            blow.buffPercent = 70;
            blow.buffIdleSkillName = Signs.WornOf("defence_down");
        }).Covering("Puff");

    public static readonly Knack BlowsOut = new(("Blows out whoever has little left.", "HPが残りわずかな敵を吹き消す。"))
    {
        Leaves = blow => blow.At<QorSkillHpPercentSpawnElement>(.1f, faint => faint.SpawnSkillList =
            [new() { limitHPRate = 1 }, new() { limitHPRate = .12f, m_GenerateSkillName = CommonSkills.BlownOut }]),
    };

    public static readonly Knack CrossesOut =
        Of<QorSkillDeathDamageElement2>(("Now and then crosses somebody out, and goes on to the next one.", "ときどき一人を線で消し、そのまま次の一人へ。"), null, pencil =>
        {
            pencil.checkRates = [60, 70, 80, 90, 100];
            pencil.oddsLimits = [10, 12, 14, 16, 18];
            pencil.notifyTarget = DeadlyElement.NotifyTaeget.SkillOwner;
            pencil.callMethodName = nameof(Game.Battle.Families.LostProperty.QorGoemonBattleController.NotifyExecDeathDamage);
            pencil.skillTarget = Struck;
            pencil.deathDamageSkillName = CommonSkills.Undone;
        });

    public static readonly Knack StrikesTwelve = Of<QorSkillDeathDamageElement3>(
        ("Once in a while it is past bedtime for a small foe.", "まれに小さな敵を寝かしつける。"), null, blow =>
        {
            blow.checkType = QorSkillDeathDamageElement2.CheckType.Direct;
            blow.useEnemyTypeRate = true;
            blow.enemyTypeRateTable = [8, 5, 3, 0, 0, 0, 0, 0, 0];
            blow.skillTarget = Struck;
            blow.deathDamageSkillName = CommonSkills.Undone;
        });

    public static readonly Knack DropsThemOut = Of<QorSkillRareTypeDeathDamageElement>(
        ("Once in a while the floor opens below a common foe.", "まれに並の敵の足もとが抜ける。"), null, blow => (blow.baseSetting, blow.rareTypeSettings) =
            (Sure(QorBattleHpGUI.RareType.None, 3, 3, 4, 4, 5), [Sure(QorBattleHpGUI.RareType.Boss, 0), Sure(QorBattleHpGUI.RareType.ExBoss, 0)]));

    public static readonly Knack Sips = Of<QorSkillDrainDamageElement2>(("Sips a little strength with each bite.", "敵から少しずつ力をすする。"), "life",
        blow => blow.skillDrainParticleName = CommonSkills.Sipped);

    public static readonly Knack Feeds = Of<QorSkillDrainAttributeTypeDamageElement>(("What foes lose feeds the light.", "敵の失った力が灯を育てる。"), "life",
        blow => blow.skillDrainParticleName = CommonSkills.Sipped);

    public static readonly Knack FindsTheGap = Of<QorSkillExtraDamageElement2>(
        ("Often finds the gap: many critical blows, through all defence.", "すき間を突く。クリティカルが出やすく、防御を貫く。"), "critical", blow =>
        {
            blow.isPenetration = true;
            blow.critical.m_CriticalRateMode = Game.Battle.Skills.Damage.Rates.CriticalChoice.CriticalRateMode.Add;
            blow.critical.m_CriticalRate = 2000;
        });

    public static readonly Knack ClearsTheWay = Of<QorSkillFeatureDamageElement>(("Twice as hard on things that stand in the way.", "道をふさぐ物には二倍効く。"),
        null, blow => (blow.targetUnitFeature, blow.attackPowerRate) = (UnitFeature.Gimmick, 2));

    public static readonly Knack ShinesOnRisers = Of<QorSkillFeatureNewAttributeDamageElement>(
        ("Its light is hard on whoever would get up again.", "起き上がる敵には光がよく効く。"), null, blow =>
        {
            blow.attributeMode = Change.ChangeAttribute;
            blow.newAttributeIdForChange = Light;
            blow.targetRevivalHp = true;
            blow.attackPowerRate = 1.5f;
        });

    public static readonly Knack Pierces = Of<QorSkillInvalidDeffenceDamageElement>(("No armour is thick enough for it.", "どんな防御も貫く。"), "pierce",
        blow => (blow.InvalidDeffenct, blow.byAttribute.attributeAttackPowerRate) = (true, Less));

    public static readonly Knack ThroughTwoLives = Of<QorSkillDamageElement2>(("Goes through two lives at once.", "ふたつの命をいちどに貫く。"), "pierce",
        blow => (blow.nonStopRevival, blow.nonStopRevivalLimitCount) = (true, 1));

    public static readonly Knack ShinesThrough = Of<QorSkillInvalidDeffenceNewAttributeDamageElement>(
        ("Light goes through every defence.", "光はどんな防御も通り抜ける。"), "pierce", blow => (blow.InvalidDeffenct, blow.attributeMode,
            blow.newAttributeIdForChange) = (true, Change.ChangeAttribute, Light));

    public static readonly Knack Sunlight = Of<QorSkillNewAttributeDamageElement2>(("Sunlight, which no attribute resists.", "どの属性も防げない日の光。"),
        "spirit", blow => (blow.attributeChangeMode, blow.newAttributeIdForChange) = (Strike.ChangeAttribute, Light));

    public static readonly Knack Starlight = DrivesDarkAway(("Starlight, above all for creatures of the dark.", "闇の生き物によく効く星の光。"));

    public static readonly Knack Smothers = Of<QorSkillPercentDamageAndBuffElement>(
        ("Soft and heavy: takes a share of what is left, and often strength with it.", "やわらかく重い。残りのHPの一部を奪い、よく攻撃力も下げる。"), "soft", blow =>
        {
            (blow.percentType, blow.percentDamage) = (PercentDamageType.NowHP, 30);
            // What stops a blow stops this one, too, and wears by it.
            blow.blockBuffs = [BuffType.BehemothShield, BuffType.Onmyouji];
            blow.buffType = BuffType.AttackDown;
            blow.buffPower = Softer;
            blow.buffPercent = 60;
            blow.buffIdleSkillName = Signs.WornOf("attack_down");
        });

    public static readonly Knack GoesOn = Of<QorSkillRevivalPlusNumDamageElement>(
        ("Goes on through the next life, and farther with each gift.", "次の命まで届く。贈り物が多いほど遠くまで。"), "life",
        blow => (blow.m_OverwriteNonStopRevivalLimitMin, blow.m_OverwriteNonStopRevivalLimitMax) = (1, 5));

    public static readonly Knack GoesOnShining = Of<QorSkillRevivalPlusNumNewAttributeDamageElement>(
        ("Its yellow shines on into the next life.", "黄色い光は次の命まで届く。"), "life", blow =>
        {
            blow.attributeMode = Change.ChangeAttribute;
            blow.newAttributeIdForChange = Light;
            blow.m_OverwriteNonStopRevivalLimitMin = 1;
            blow.m_OverwriteNonStopRevivalLimitMax = 5;
        }) with
    {
        // Most of her blows fall on the way along her scarf, and have her own colour.
        StrikesWithLight = false,
    };

    public static readonly Knack LampLight = DrivesDarkAway(("Lamplight drives the dark away.", "灯の光が闇をはらう。"));

    public static readonly Knack FirstOfAll = Of<QorSkillWaveFirstAttackDamageElement>(("Hardest in the first kick of a wave.", "ウェーブの最初のキックで最も強い。"),
        null, blow => blow.WaveFirstAttackPowerRate = 1.6f);

    public static readonly Knack OnceMore = Of<QorSkillWaveSecondAttackDamageElement>(("Hardest in the second kick of a wave.", "ウェーブの二回目のキックで最も強い。"),
        null, blow => blow.WaveFirstAttackPowerRate = 1.6f);

    /// <param name="sign">Sign above the target; none for knacks that apply to some foes only, since it would hide the others.</param>
    static Knack Of<T>(Words note, string? sign, Action<T> set) where T : QorSkillBaseElement2 =>
        new(note)
        {
            Sign = sign,
            Wounds = blow => blow.At(0, set),
            StrikesWithLight = typeof(T).IsAssignableTo(typeof(QorSkillFeatureNewAttributeDamageElement))
                || typeof(T) == typeof(QorSkillNewAttributeDamageElement2),
            GoesThroughDefence = typeof(T) == typeof(QorSkillInvalidDeffenceDamageElement),
        };

    static Knack Knows(UnitFeature whom, Words note) => new(note)
    {
        Leaves = blow =>
        {
            foreach (var damage in DamageOf(blow))
            {
                // These ask by themselves whom they strike.
                if (damage is FeatureDamagingElement picky)
                    (picky.targetUnitFeature, picky.attackPowerRate) = (whom, More);
                else
                    damage.Object.With<QorSkillTargetUnitFeatureData>(known => (known.TargetUnitFeature, known.m_AddAttackPowerRate) = (whom, More));
            }
        },
    };

    /// <summary>Harder on some units, beside the other effects of the blow.</summary>
    static Knack Known<T>(Words note, Action<T> set) where T : QorSkillTargetUnitFeatureData => new(note)
    {
        Leaves = blow =>
        {
            foreach (var damage in DamageOf(blow))
                damage.Object.With(set);
        },
    };

    static IEnumerable<QorSkillBaseElement2> DamageOf(SceneObject blow) =>
        blow.GetAllBelow<QorSkillBaseElement2>().Where(element => element is DamagingElement or QorSkillDamageAndBuffElement);

    /// <summary>Light, and harder on whom light beats.</summary>
    static Knack DrivesDarkAway(Words note) => Of<QorSkillNewAttributeTypeDamageElement>(note, null, blow =>
    {
        blow.attributeMode = Change.ChangeAttribute;
        blow.newAttributeIdForChange = blow.targetAttributeType = Light;
        blow.byAttribute.attributeAttackPowerRate = More;
    });

    static void Against(Attribute prey, QorSkillAttributeTypeDamageElement blow) =>
        (blow.targetAttributeType, blow.byAttribute.attributeAttackPowerRate) = ((AttributeType)prey, More);

    static List<Rates> Sore() => [.. ((BuffType[])
        [BuffType.Poison, BuffType.DeadlyPoison, BuffType.HighDeadlyPoison, BuffType.Stun, BuffType.Faint, BuffType.Darkness])
        .Select(buff => new Rates { selectBuffType = buff, attackRateOverlap = false, powerRate = More })];

    static Odds Sure(QorBattleHpGUI.RareType rare, params int[] percentByLevel) => new()
        { targetRareType = rare, checkValues = percentByLevel, skillTarget = Struck, deathDamageSkillName = CommonSkills.Undone };
}
