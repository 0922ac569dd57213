/*
 * Builds the knacks that give a skill's blow an effect beyond plain damage, such as a bonus
 * against some foes, a change of attribute or a chance to fell at once. Of puts a damage element
 * of a chosen type into the blow and sets its fields; Knows and Known instead go through the
 * damage elements that a blow already has and make them harder on some units; a few knacks carry
 * words only. The delegates hold the settings and run when called with a blow, while notes and
 * level rows are made as the static fields are set. Those fields are set from top to bottom, so a
 * table or knack that a later one reads must stay above it. Notes take their numbers from the
 * constants that the blows use, so that words and battle change together.
 */
using Vantoria.Content.World;
using Vantoria.Content.World.Families;
using Attribute = Vantoria.Content.World.Attribute;
using Strike = Vantoria.Game.Battle.Skills.Damage.QorSkillNewAttributeDamageElement2.NewAttributeChangeMode;
using Change = Vantoria.Game.Battle.Skills.Damage.QorSkillFeatureNewAttributeDamageElement.NewAttributeChangeMode;
using Rates = Vantoria.Game.Battle.Skills.Damage.Rates.BuffRates.BuffTypeDamage;
using Odds = Vantoria.Game.Battle.Skills.Damage.QorSkillRareTypeDeathDamageElement.DeathDamageRateSetting;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Blows that are more than damage. A companion has at most one of them.</summary>
internal static class Wounds
{
    /// <summary>Factor of the damage where the knack applies.</summary>
    const float More = 1.4f;

    /// <summary>What battles of the higher ranks add for whoever dries water.</summary>
    const float InRanks = 1.1f;

    /// <summary>For those that can't get up again, and for those that can.</summary>
    const float ToMortals = 1.15f, ToRisers = 1.5f;

    /// <summary>For those on whom something soft already sticks.</summary>
    const float ToStuck = 1.2f;

    /// <summary>Percent that each song adds for those of whom it tells.</summary>
    const int Verse = 20;

    /// <summary>For foes whose attribute loses anyway.</summary>
    const float ToWeaker = 1.25f;

    /// <summary>In the kick of a wave that suits its owner.</summary>
    const float Best = 1.6f;

    /// <summary>Of the attack of those whose own strength counts: while they have all of it, and when hardly any is left.</summary>
    public const float Unhurt = 1.25f, Hurt = 1.35f;

    /// <summary>Share of its HP below which a foe is blown out.</summary>
    const float Faint = .12f;

    /// <summary>Chance of a critical hit in parts of 10000, and percent of the hit points that are left.</summary>
    const int Gaps = 2000, Smothered = 30;

    /// <summary>What stops a blow also stops one that takes a share, and wears by it.</summary>
    public static readonly BuffType[] StopBlows = [BuffType.BehemothShield, BuffType.Onmyouji, BuffType.SuperOnmyouji];

    /// <summary>Percent of foes that are felled at once: by their kind, common ones first; and by the level of the skill.</summary>
    static readonly int[] Midnight = [8, 5, 3, 0, 0, 0, 0, 0, 0], Trapdoor = [3, 3, 4, 4, 5];

    /// <summary>Percent of foes, by the level of the skill, that are crossed out by a strong hand.</summary>
    static readonly float[] Pencil = [10, 12, 14, 16, 18];

    /// <summary>Percent by which defence gives way.</summary>
    const float Softer = 12;

    /// <summary>The sign above a unit that was felled at once.</summary>
    const DeadlyElement.NotifyTaeget Struck = DeadlyElement.NotifyTaeget.OwnersEnemy;

    /// <summary>
    /// Kept as int because newAttributeIdForChange takes the bare number of the attribute, not the
    /// enum.
    /// </summary>
    const int Light = (int)NewAttributeType.Hikari, Dark = (int)NewAttributeType.Yami;

    /// <summary>
    /// The factor 1.4 comes from Against, and the note's default factor is the same More, so it
    /// tells 1.4 - 1 = 40%.
    /// </summary>
    public static readonly Knack SmothersFlames = Of<QorSkillAttributeTypeDamageElement>(OfAttribute(("flame foes", "炎の敵")), null,
        blow => Against(Attribute.Flame, blow));

    /// <summary>
    /// The note counts two factors as one: 1.4 × 1.1 = 1.54, told as 54%. The blow gets them apart,
    /// More through Against and InRanks through the two rank rates, so a change to either constant
    /// reaches both the words and the blow.
    /// </summary>
    public static readonly Knack DriesWater = Of<QorSkillAttributeTypeAndAddAtkPowerDamageElement>(
        OfAttribute(("water foes", "水の敵"), More * InRanks), null, blow =>
        {
            // Sets only More; InRanks must not be multiplied in here as well, since the rates
            // below bring it.
            Against(Attribute.Water, blow);
            blow.useTechnicalPowerRate = true;
            blow.technicalPowerRate = InRanks;
            blow.useUltimatePowerRate = true;
            blow.ultimatePowerRate = InRanks;
        }).Glowing(new(1, .55f, .1f));

    /// <summary>
    /// The second number of the note counts the factor twice: 1.4 × 1.4 = 1.96, told as 96% for
    /// wood beside 40% for the rest.
    /// </summary>
    public static readonly Knack WearsWood = Of<QorSkillMustAttributeTypeDamageElement>(
        Words.Around(("In attribute battles, {0}% more damage, and {1}% to wood foes.", "属性の戦いで、ダメージ+{0}%、木の敵には+{1}%。"),
            EffectWords.Share(More - 1), EffectWords.Share(More * More - 1)), null,
        blow =>
        {
            // Against gives the wood factor alone; the flag after it is what sets this knack apart
            // from SmothersFlames.
            Against(Attribute.Wood, blow);
            blow.isAlwaysAdjustedOnTechStage = true;
        });

    /// <summary>
    /// Names no attribute, unlike the three above: which foes count depends on the attribute of the
    /// blow. 1.25 is told as 25%.
    /// </summary>
    public static readonly Knack KnowsItsOwn = Of<QorSkillWeakAttributeTypeDamageElement>(
        Words.Around(("In attribute battles, {0}% more damage to foes of the weaker attribute.", "属性の戦いで、不利な属性の敵へのダメージ+{0}%。"), EffectWords.Share(ToWeaker - 1)),
        null, blow => blow.weakAttributeAttackPower = ToWeaker);

    /// <summary>For any earlier attribute of the foe.</summary>
    public static readonly Knack ChangesColour = Of<QorSkillDamageElement2>(
        ("In attribute battles, always has the better attribute.", "属性の戦いで、いつも有利な属性で攻撃。"), null,
        blow => blow.attributeChangeMode = QorSkillDamageElement2.AttributeChangeMode.ToStrong).Glowing(new(1, .85f, .3f));

    /// <summary>Uses the player's attribute if it has an advantage, and never has a disadvantage.</summary>
    public static readonly Knack TakesYourSide = Of<QorSkillDamageElement2>(
        ("In attribute battles, has your own attribute, but is never at a disadvantage.", "属性の戦いで、あなたの属性で攻撃。不利にはならない。"), null,
        blow => blow.attributeChangeMode = QorSkillDamageElement2.AttributeChangeMode.OnPlayersSide);

    /// <summary>These two are in the class of whoever has them.</summary>
    public static readonly Knack StrongWhileUnhurt = new(EffectWords.HarderWhileUnhurt(Unhurt)),
        StrongWhenHurt = new(EffectWords.HarderWhenHurt(Hurt));

    /// <summary>
    /// Suffering tells of the same ailments that Sore lists, so a buff added to one needs its word
    /// in the other.
    /// </summary>
    public static readonly Knack FindsTheSore = Of<QorSkillBuffTypeDamageElement>(
        Suffering, null,
        blow => blow.byBuff.buffTypeDamages = Sore());

    /// <summary>
    /// Two effects in one element: the blow turns dark, and the ailments of Sore make it harder.
    /// The costume comes apart from the blow, through Adds, and so touches the whole skill.
    /// </summary>
    public static readonly Knack ComesAtDusk = Of<QorSkillBuffTypeNewAttributeDamageElement>(
        Words.Joined([("Strikes with dark.", "闇属性で攻撃。"), Suffering]), "dark", blow =>
        {
            (blow.attributeMode, blow.newAttributeIdForChange) = (Change.ChangeAttribute, Dark);
            // Sore makes a new list at each call, so no two blows share their rates.
            blow.byBuff.buffTypeDamages = Sore();
        }) with
    {
        // He is seen to be of the dusk for as long as it lasts.
        Adds = (skill, _) =>
        {
            // The costume put on here has to be taken off by the end element in the next step,
            // which names "init"; without that one nothing here would bring the usual look back.
            skill.At<QorSkillAvatarCostumeElement>(0, dusk => dusk.changeCostumeName = "dark");
            skill.At<QorSkillAvatarCostumeEndElement>(0, day => day.changeCostumeName = "init");
        },
    };

    /// <summary>
    /// The blow still does damage, since m_RunDamageElement is set beside the list. The list holds
    /// all three buffs of StopBlows but is written out apart from it, so a new kind of shield has
    /// to be added to both.
    /// </summary>
    public static readonly Knack TakesShields = Of<QorSkillBuffRemoveDamageElement>(
        ("Removes foes' shields and raised attack or defence.", "敵の盾と、攻撃・防御アップを消す。"), "broken", blow =>
            (blow.m_RunDamageElement, blow.m_RemoveBuffs) = (true, [BuffType.Guard, BuffType.ReduceDamage, BuffType.BehemothShield, BuffType.AttackUp,
                BuffType.PermanentAttackUp, BuffType.PermanentDefenceUp, BuffType.CounterShield, BuffType.ATField, BuffType.Onmyouji,
                BuffType.SuperOnmyouji]));

    /// <summary>
    /// ToMortals goes to the note and to the blow. Left out of the note, MoreTo would fall back on
    /// More and promise 40% where the blow gives 15%.
    /// </summary>
    public static readonly Knack FellsForGood = Of<QorSkillCounterToRevivalAttributeTypeDamageElement>(
        MoreTo(("foes in their last life", "もう起き上がらない敵"), ToMortals), null, blow => blow.counterToRevivalAttackPowerRate = ToMortals);

    /// <summary>
    /// MoreTo is called without a factor and so tells More, the same that the blow gets; another
    /// rate here would have to be handed to the note too.
    /// </summary>
    public static readonly Knack KnowsOldCostumes = Of<QorSkillFeatureDamageElement>(MoreTo(("foes from the costume attic", "衣装の屋根裏の敵")),
        null,
        blow => (blow.targetUnitFeature, blow.attackPowerRate) = (UnitFeature.FairyTailAcnologia, More));

    /// <summary>
    /// Two bonuses work together: the element's own factor of 1.4 for foes with this feature, and a
    /// buff of 20 that each blow leaves behind for the following ones.
    /// </summary>
    public static readonly Knack SingsOfThem = Of<QorSkillFeatureDamageElement>(
        Words.Around(("{0}% more damage to foes that are coats, scarves or muffs, and {1}% more after each blow.",
            "外套・マフラー・マフの姿の敵へのダメージ+{0}%、攻撃するたびに+{1}%。"), EffectWords.Share(More - 1), Verse), null,
        blow => (blow.targetUnitFeature, blow.attackPowerRate) = (UnitFeature.Douwa, More)) with
    {
        Leaves = blow => blow.At<QorSkillTargetUnitFeatureBuffElement2>(.06f, verse =>
        {
            // The same feature as in the blow itself; if the two differed, the verses would gather
            // on other foes than those of whom the note tells.
            verse.targetUnitFeature = UnitFeature.Douwa;
            verse.Lays(BuffType.DowaPowerRateUp, Verse);
        }),
    };

    /// <summary>
    /// The note names the foe by its EnemyDef, but the battle goes by UnitFeature. Nothing here
    /// ties them, so the bonus is true to its words only while that foe carries this feature.
    /// </summary>
    public static readonly Knack KnowsWetBlankets = Knows(UnitFeature.SevenSinRedDemon, Harder(Visitors.WetBlanket));

    /// <summary>
    /// Works as the one above, and the same tie between foe and feature has to hold.
    /// </summary>
    public static readonly Knack KnowsLostParcels = Knows(UnitFeature.MagiYorishiro, Harder(Visitors.Undelivered));

    /// <summary>Whoever has one of these four says so on the isle where such foes are at home (<see cref="Finds"/>).</summary>
    public static readonly Knack KnowsTheReeds = Knows(UnitFeature.Zedure, MoreTo(("foes from the reeds", "葦に棲む敵"))),
        KnowsNoises = Knows(UnitFeature.ReZero, MoreTo(("foes from the inn", "宿屋の敵"))),
        KnowsScribbles = Knows(UnitFeature.Inucurry, Harder(Enemies.Scribble)),
        KnowsNightVisitors = Knows(UnitFeature.Lilith,
            MoreTo(Words.Around(("the foes “{0}” and “{1}”", "敵「{0}」と「{1}」"), Enemies.Wickmoth.Name, Enemies.Sootwing.Name)));

    /// <summary>
    /// Asks for the buff that Sticks lays, DefenceDown, whoever laid it. Known adds this beside the
    /// blow's own effects, so the damage elements keep their type. 1.2 is told as 20%.
    /// </summary>
    public static readonly Knack PullsAtTheStuck =
        Known<QorSkillTargetUnitFeatureDataEx>(MoreTo(("foes with lowered defence", "防御の下がった敵"), ToStuck), stuck =>
            (stuck.targetBuffTypes, stuck.addAtkPowerToTargetBuff) = ([BuffType.DefenceDown], ToStuck));

    /// <summary>
    /// Must stay above IsOfLight and Dazzles, which read it while the static fields are being set;
    /// below them it would still be null.
    /// </summary>
    static readonly Words unresisted = ("Strikes with light: no attribute resists it.", "光属性で攻撃。どの属性も防げない。");

    /// <summary>Of those who are of light or of the dark themselves, as all their blows are.</summary>
    public static readonly Knack IsOfLight = new(unresisted),
        IsOfTheDark = new(("Strikes with dark: no attribute resists it.", "闇属性で攻撃。どの属性も防げない。"));

    /// <summary>The classes of their owners know which waves have one.</summary>
    public static readonly Knack PricksGiants = OnBosses(Isles.Pricked), StrikesGreatOnes = new(Words.Around(
            ("{0}% more damage to bosses, with each plus {1}% more.", "ボスへのダメージ+{0}%。プラスごとにさらに+{1}%。"),
            Terraces.AgainstBosses - 100, Terraces.WithEachGift)) { Tells = Knack.Part.HowMuch },
        ClapsAtBosses = OnBosses(Matinee.Clapped), OpensOntoBosses = OnBosses(Matinee.Opened), KnocksOnGreatDoors = OnBosses(Crafts.Lodging.OnGreatDoors);

    /// <summary>
    /// Its factor of 1.15 is written out, so a change to ToMortals does not reach it.
    /// </summary>
    public static readonly Knack Dazzles = Of<QorSkillCounterToRevivalNewAttributeTypeDamageElement>(
        unresisted, "spirit", blow =>
            (blow.attributeMode, blow.newAttributeIdForChange, blow.counterToRevivalAttackPowerRate) = (Change.ChangeAttribute, Light, 1.15f));

    /// <summary>
    /// Has no note of its own when it is made, unlike nearly all the others, and shows "soft" above
    /// the target.
    /// </summary>
    public static readonly Knack Sticks = Of<QorSkillDamageAndBuffElement>(null, "soft",
        blow =>
        {
            // Lowers defence by Softer, 12, with a buffPercent of 70. Smothers lowers attack by
            // the same constant, so changing it alters both.
            blow.buffType = BuffType.DefenceDown;
            blow.buffPower = Softer;
            blow.buffPercent = 70;
            blow.buffIdleSkillName = Signs.WornOf("defence_down");
        }).Covering("Puff").Told();

    /// <summary>
    /// Leaves the damage of the blow as it is and adds a check of the foe's HP; Faint, .12, serves
    /// both as the limit and as the 12% in the note.
    /// </summary>
    public static readonly Knack BlowsOut = new(Words.Around(("Fells foes with less than {0}% of their HP.", "残りHP{0}%未満の敵を倒す。"), EffectWords.Share(Faint)))
    {
        // The two limits are shares of full HP. The entry for 1 is given no skill to spawn, and
        // only the one for .12 names BlownOut: a foe with 110 of 1000 HP left is below the limit
        // of 120, one with 130 is not.
        Leaves = blow => blow.At<QorSkillHpPercentSpawnElement>(.1f, faint => faint.SpawnSkillList =
            [new() { limitHPRate = 1 }, new() { limitHPRate = Faint, m_GenerateSkillName = CommonSkills.BlownOut }]),
    };

    /// <summary>
    /// The note tells the first level's limit, 10%, and Levels tells the whole row 10/12/14/16/18.
    /// Pencil is read while this field is set, so it must stay above.
    /// </summary>
    public static readonly Knack CrossesOut =
        Of<QorSkillDeathDamageElement2>(Words.Around(("Fells a foe at once (up to {0}%), and then strikes the next one.", "敵を一撃で倒し（確率{0}%まで）、次の敵も攻撃。"), (int)Pencil[0]), null, pencil =>
        {
            // Above turns the limits into 11, 13, 15, 17 and 19, one for each entry of Pencil. The
            // owner, not the foe, is notified, and by the name of a method: nameof lets the
            // compiler catch a renaming that a plain string would hide.
            pencil.checkRates = [60, 70, 80, 90, 100];
            pencil.oddsLimits = Array.ConvertAll(Pencil, Above);
            pencil.notifyTarget = DeadlyElement.NotifyTaeget.SkillOwner;
            pencil.callMethodName = nameof(Game.Battle.Families.LostProperty.QorGoemonBattleController.NotifyExecDeathDamage);
            pencil.skillTarget = Struck;
            pencil.deathDamageSkillName = CommonSkills.Undone;
        }) with { Levels = FelledByLevel([.. Pencil.Select(percent => (int)percent)]) };

    /// <summary>
    /// The chance goes by the kind of foe and not by level, so there is no Levels row. The note
    /// tells only the highest chance, 8% for the commonest kind.
    /// </summary>
    public static readonly Knack StrikesTwelve = Of<QorSkillDeathDamageElement3>(
        FellsAtOnce(Midnight[0]), null, blow =>
        {
            // With useEnemyTypeRate set, the table below counts. Above makes 9, 6 and 4 of 8, 5
            // and 3, and leaves the zeros at 0, so that those kinds cannot be felled. The order of
            // Midnight has to follow that of the kinds.
            blow.checkType = QorSkillDeathDamageElement2.CheckType.Direct;
            blow.useEnemyTypeRate = true;
            blow.enemyTypeRateTable = [.. Midnight.Select(percent => (int)Above(percent))];
            blow.skillTarget = Struck;
            blow.deathDamageSkillName = CommonSkills.Undone;
        });

    /// <summary>
    /// The chance goes by level for foes without a rare type, while Boss and ExBoss get settings of
    /// their own with 0, which keeps the note's promise about bosses.
    /// </summary>
    public static readonly Knack DropsThemOut = Of<QorSkillRareTypeDeathDamageElement>(
        FellsAtOnce(Trapdoor[0]), null, blow => (blow.baseSetting, blow.rareTypeSettings) =
            (Sure(QorBattleHpGUI.RareType.None, Trapdoor), [Sure(QorBattleHpGUI.RareType.Boss, 0), Sure(QorBattleHpGUI.RareType.ExBoss, 0)]))
            with { Levels = FelledByLevel(Trapdoor) };

    /// <summary>
    /// Only the particle that brings the HP home is set; how much comes back is left to the
    /// element. Feeds has the same words and particle but another type of element.
    /// </summary>
    public static readonly Knack Sips = Of<QorSkillDrainDamageElement2>(("Gets HP back for each foe struck.", "敵に当てるたびHPを回復。"), null,
        blow => blow.skillDrainParticleName = CommonSkills.BroughtHome);

    public static readonly Knack Feeds = Of<QorSkillDrainAttributeTypeDamageElement>(("Gets HP back for each foe struck.", "敵に当てるたびHPを回復。"), null,
        blow => blow.skillDrainParticleName = CommonSkills.BroughtHome);

    /// <summary>
    /// Gaps is in parts of 10000, so 2000 stands for 20%.
    /// </summary>
    public static readonly Knack FindsTheGap = Of<QorSkillExtraDamageElement2>(
        EffectWords.MorePiercingCriticals(Gaps), "critical", blow =>
        {
            // The mode Add puts the 20% on top of the chance that is there already, instead of
            // taking its place. Penetration is set apart from it, and both are in the note.
            blow.isPenetration = true;
            blow.critical.m_CriticalRateMode = Game.Battle.Skills.Damage.Rates.CriticalChoice.CriticalRateMode.Add;
            blow.critical.m_CriticalRate = Gaps;
        });

    /// <summary>
    /// The note says "twice" in words, not through a placeholder, so the factor 2 and both
    /// languages must be changed together.
    /// </summary>
    public static readonly Knack ClearsTheWay = Of<QorSkillFeatureDamageElement>(("Twice the damage to crates and other things in the way.", "木箱など、道をふさぐ物へのダメージ2倍。"),
        null, blow => (blow.targetUnitFeature, blow.attackPowerRate) = (UnitFeature.Gimmick, 2));

    /// <summary>
    /// The note is joined from two parts because the element does two things: it changes the
    /// attribute for all foes, and hits harder only those that get up again, 1.5 told as 50%.
    /// </summary>
    public static readonly Knack ShinesOnRisers = Of<QorSkillFeatureNewAttributeDamageElement>(
        Words.Joined([InLight, MoreTo(("foes that get up again", "起き上がる敵"), ToRisers)]), null, blow =>
        {
            // Without this mode the attribute id below would have no effect, so the two always go
            // together.
            blow.attributeMode = Change.ChangeAttribute;
            blow.newAttributeIdForChange = Light;
            blow.targetRevivalHp = true;
            blow.attackPowerRate = ToRisers;
        });

    /// <summary>
    /// The one knack here for which Of sets GoesThroughDefence, since that flag asks for exactly
    /// this type of element.
    /// </summary>
    public static readonly Knack Pierces = Of<QorSkillInvalidDeffenceDamageElement>(("Ignores defence.", "防御を無視。"), "pierce",
        blow => blow.InvalidDeffenct = true);

    /// <summary>
    /// The limit of 1 lets the damage go into one further life and no farther; GoesOn is the one
    /// that reaches more with each plus.
    /// </summary>
    public static readonly Knack ThroughTwoLives = Of<QorSkillDamageElement2>(("Damage goes on into a foe's next life.", "敵の次の命までダメージが届く。"), "pierce",
        blow => (blow.nonStopRevival, blow.nonStopRevivalLimitCount) = (true, 1));

    /// <summary>
    /// Ignores defence as Pierces does and strikes with light as Sunlight does, in one element,
    /// because a blow gets only one from Of.
    /// </summary>
    public static readonly Knack ShinesThrough = Of<QorSkillInvalidDeffenceNewAttributeDamageElement>(
        ("Strikes with light: ignores defence and attributes.", "光属性で攻撃。防御も属性も無視。"), "pierce", blow => (blow.InvalidDeffenct, blow.attributeMode,
            blow.newAttributeIdForChange) = (true, Change.ChangeAttribute, Light));

    /// <summary>
    /// This element has its own mode field and enum, attributeChangeMode with Strike, where the
    /// other light knacks use attributeMode with Change. The two enums share a name, which is why
    /// both have an alias.
    /// </summary>
    public static readonly Knack Sunlight = Of<QorSkillNewAttributeDamageElement2>(InLight, "spirit",
        blow => (blow.attributeChangeMode, blow.newAttributeIdForChange) = (Strike.ChangeAttribute, Light));

    public static readonly Knack Starlight = DrivesDarkAway(Words.Joined([InLight, MoreTo(("dark foes", "闇の敵"))]));

    /// <summary>
    /// The share is of what is left, not of full HP: a foe with 1000 HP goes to 700 and then to
    /// 490. It is the same at each level, so LevelWords tells no damage row for this knack.
    /// </summary>
    public static readonly Knack Smothers = Of<QorSkillPercentDamageAndBuffElement>(
        Words.Around(("Each blow only takes {0}% of the HP that a foe has left, less in later turns, and little from bosses.",
            "攻撃ごとに、敵の残りHPの{0}%だけを奪う。以降のターンでは少なく、ボスからはわずか。"), Smothered), "soft", blow =>
        {
            (blow.percentType, blow.percentDamage) = (PercentDamageType.NowHP, Smothered);
            // Hands over the shared array itself, so nothing may change its entries for one blow
            // alone.
            blow.blockBuffs = StopBlows;
            blow.buffType = BuffType.AttackDown;
            blow.buffPower = Softer;
            blow.buffPercent = 60;
            blow.buffIdleSkillName = Signs.WornOf("attack_down");
        }).Told();

    /// <summary>
    /// The limits 1 and 5 bound how many further lives the damage can reach: at least one without
    /// any plus, at most five with many.
    /// </summary>
    public static readonly Knack GoesOn = Of<QorSkillRevivalPlusNumDamageElement>(
        ("Damage goes on into a foe's next life, farther with each plus.", "敵の次の命までダメージが届く。プラスごとに、さらに先の命まで。"), "life",
        blow => (blow.m_OverwriteNonStopRevivalLimitMin, blow.m_OverwriteNonStopRevivalLimitMax) = (1, 5));

    /// <summary>
    /// Takes its note from GoesOn and so must stay below it. Its limits are written out again and
    /// have to match those of GoesOn, or the shared words would no longer fit both.
    /// </summary>
    public static readonly Knack GoesOnShining = Of<QorSkillRevivalPlusNumNewAttributeDamageElement>(GoesOn.Note, "life", blow =>
        {
            // The same change to light as in ShinesOnRisers, set field by field beside the limits.
            blow.attributeMode = Change.ChangeAttribute;
            blow.newAttributeIdForChange = Light;
            blow.m_OverwriteNonStopRevivalLimitMin = 1;
            blow.m_OverwriteNonStopRevivalLimitMax = 5;
        }) with
    {
        // Most of her blows fall on the way along her scarf, and have her own colour.
        StrikesWithLight = false,
    };

    /// <summary>
    /// Made just like Starlight, with the same words and the same helper, so a change to
    /// DrivesDarkAway reaches both.
    /// </summary>
    public static readonly Knack LampLight = DrivesDarkAway(Words.Joined([InLight, MoreTo(("dark foes", "闇の敵"))]));

    /// <summary>
    /// Best, 1.6, is told as 60%. Which kick counts is decided by the type of the element, not by a
    /// setting.
    /// </summary>
    public static readonly Knack FirstOfAll = Of<QorSkillWaveFirstAttackDamageElement>(Words.Around(("{0}% more damage in the first kick of a wave.", "ウェーブの最初のキックではダメージ+{0}%。"), EffectWords.Share(Best - 1)),
        null, blow => blow.WaveFirstAttackPowerRate = Best);

    /// <summary>
    /// The rate field is called WaveFirstAttackPowerRate here as well; it is the element's type
    /// that makes it count for the second kick.
    /// </summary>
    public static readonly Knack OnceMore = Of<QorSkillWaveSecondAttackDamageElement>(Words.Around(("{0}% more damage in the second kick of a wave.", "ウェーブの2回目のキックではダメージ+{0}%。"), EffectWords.Share(Best - 1)),
        null, blow => blow.WaveFirstAttackPowerRate = Best);

    /// <param name="sign">Sign above the target; none for knacks that apply to some foes only, since it would hide the others.</param>
    static Knack Of<T>(Words? note, string? sign, Action<T> set) where T : QorSkillBaseElement2 =>
        new(note)
        {
            // The settings wait in Wounds until a blow is handed in. The two flags below follow
            // from T alone, not from what is set: StrikesWithLight takes types derived from the
            // first one too, but only the second one itself. A knack that they don't fit overrides
            // them using "with", as GoesOnShining does.
            Sign = sign,
            Wounds = blow => blow.At(0, set),
            StrikesWithLight = typeof(T).IsAssignableTo(typeof(QorSkillFeatureNewAttributeDamageElement))
                || typeof(T) == typeof(QorSkillNewAttributeDamageElement2),
            GoesThroughDefence = typeof(T) == typeof(QorSkillInvalidDeffenceDamageElement),
        };

    /// <param name="percent">Of the attack.</param>
    static Knack OnBosses(int percent) => new(EffectWords.HarderOnBosses(percent)) { Tells = Knack.Part.HowMuch };

    /// <summary>A number from 1 to 100 is drawn, and has to be below the chance.</summary>
    static float Above(float percent) => percent > 0 ? percent + 1 : 0;

    /// <summary>
    /// Takes the plain percent, not the result of Above, which is one higher and would promise too
    /// much.
    /// </summary>
    static Words FellsAtOnce(int percent) =>
        Words.Around(("Fells foes at once ({0}%), but no bosses.", "敵を一撃で倒す（確率{0}%）。ボスには効かない。"), percent);

    /// <param name="percent">Of foes that are felled at once.</param>
    static (Words, int[]) FelledByLevel(int[] percent) => (("felled at once {0}%", "一撃{0}%"), percent);

    /// <summary>
    /// A property and not a field, so the knacks above can use it in their notes whatever the order
    /// of the fields.
    /// </summary>
    static Words Suffering => MoreTo(("foes with poison, stun or blindness", "毒・気絶・目つぶしの敵"));

    /// <summary>
    /// Puts the foe's name into both languages first, and then the whole into the sentence of
    /// MoreTo.
    /// </summary>
    static Words Harder(EnemyDef foe) => MoreTo(Words.Around(("the foe “{0}”", "敵「{0}」"), foe.Name));

    /// <summary>
    /// Also a property, so that it is ready for any field that reads it.
    /// </summary>
    static Words InLight => ("Strikes with light.", "光属性で攻撃。");

    /// <summary>
    /// Wraps one sentence in another: for flame foes it gives "In attribute battles, 40% more
    /// damage to flame foes."
    /// </summary>
    static Words OfAttribute(Words whom, float more = More) => Words.Around(("In attribute battles, {0}", "属性の戦いで、{0}"), MoreTo(whom, more));

    /// <summary>
    /// Expects a factor, not a percent: 1.4 becomes .4 and then 40. Japanese names the foes first,
    /// so its placeholders stand the other way round.
    /// </summary>
    static Words MoreTo(Words whom, float more = More) => Words.Around(("{0}% more damage to {1}.", "{1}へのダメージ+{0}%。"), EffectWords.Share(more - 1), whom);

    /// <summary>
    /// Keeps the element that the blow has and changes or extends it, so it can go with any way of
    /// striking, where Of needs a type of its own.
    /// </summary>
    static Knack Knows(UnitFeature whom, Words note) => new(note)
    {
        Tells = Knack.Part.HowMuch,
        Leaves = blow =>
        {
            // A skill may strike through several elements, and each of them needs the bonus, or
            // some of its blows would go without. Those that ask for a feature themselves have
            // their feature and rate overwritten.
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
        // Unlike Knows, it treats all damage elements alike: the data is put beside each of them,
        // and none has its own feature or rate changed.
        Tells = Knack.Part.HowMuch,
        Leaves = blow =>
        {
            // The same set runs for each element, so it must depend on nothing but the data it is
            // given.
            foreach (var damage in DamageOf(blow))
                damage.Object.With(set);
        },
    };

    /// <summary>
    /// Finds the elements that Knows and Known make harder. QorSkillDamageAndBuffElement, which
    /// Sticks uses, is asked for by name beside DamagingElement; an element of neither kind is
    /// passed over and gets no bonus.
    /// </summary>
    static IEnumerable<QorSkillBaseElement2> DamageOf(SceneObject blow) =>
        blow.GetAllBelow<QorSkillBaseElement2>().Where(element => element is DamagingElement or QorSkillDamageAndBuffElement);

    /// <summary>Light, and harder on whom light beats.</summary>
    static Knack DrivesDarkAway(Words note) => Of<QorSkillNewAttributeTypeDamageElement>(note, null, blow =>
    {
        blow.attributeMode = Change.ChangeAttribute;
        blow.newAttributeIdForChange = blow.targetAttributeType = Light;
        blow.byAttribute.attributeAttackPowerRate = More;
    });

    /// <summary>
    /// The cast goes by number, so each Attribute used here must have the same value as its
    /// counterpart in AttributeType.
    /// </summary>
    static void Against(Attribute prey, QorSkillAttributeTypeDamageElement blow) =>
        (blow.targetAttributeType, blow.byAttribute.attributeAttackPowerRate) = ((AttributeType)prey, More);

    /// <summary>
    /// Each ailment gets the factor 1.4 and is marked not to overlap, so that a foe with poison and
    /// stun counts for 1.4 and not for 1.96. The cast gives the list a type, without which Select
    /// could not be called on it.
    /// </summary>
    static List<Rates> Sore() => [.. ((BuffType[])
        [BuffType.Poison, BuffType.DeadlyPoison, BuffType.HighDeadlyPoison, BuffType.Stun, BuffType.Faint, BuffType.Darkness])
        .Select(buff => new Rates { selectBuffType = buff, attackRateOverlap = false, powerRate = More })];

    /// <summary>
    /// One setting for one rare type. A table such as Trapdoor is passed on as the same array,
    /// while a single 0 becomes a new array with one entry.
    /// </summary>
    static Odds Sure(QorBattleHpGUI.RareType rare, params int[] percentByLevel) => new()
        { targetRareType = rare, checkValues = percentByLevel, skillTarget = Struck, deathDamageSkillName = CommonSkills.Undone };
}
