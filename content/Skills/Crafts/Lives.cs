using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Content.World.Families;
using Vantoria.Game.Battle.Units.Traits;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Companions who revive, and the effects of that.</summary>
internal static class Lives
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Of whoever has <see cref="GettingUp"/>.</summary>
    public static readonly Words NeverStaysDown = ("When felled, always gets up again at the end of the turn.", "倒れても、ターンの終わりに必ず起き上がる。");

    /// <summary>Of whoever has spare lives.</summary>
    public static readonly Words GetsUpAgain = ("Gets up again {0} time(s) when felled.", "倒れても{0}回起き上がる。");

    /// <summary>Of whoever does something for himself after each attack.</summary>
    public static readonly Words FeelsBetter =
        Words.Around(("Gets {0}% of HP back after each attack.", "攻撃のあとHPの{0}%を回復。"), EffectWords.Share(BetterAt(1)));

    public static readonly Knack ChangesMask = new(MasksOf(new KabukimonoReviveSystem()));

    /// <summary>The player and his helper have more of them in this trade than a companion.</summary>
    public static Words MasksOf(KabukimonoReviveSystem lives) => Words.Around(
        ("Gets up again {0} time(s), as own trade or helper {1}.", "倒れても{0}回起き上がる。自分の職か助っ人なら{1}回。"),
        lives.npcReviveCount, lives.playerReviveCount);

    /// <summary>For those who get up a single time.</summary>
    public const int Once = 1;

    /// <summary>Spare lives by skill level: in the forge, and on the barrels.</summary>
    public static readonly int[] Hammered = [1, 1, 2, 2, 3], Barrels = [1, 1, 1, 2, 2];

    /// <summary>Of her attack, for each step of coins that people have thrown to her, also with the mask that is made for her, and the number of steps.</summary>
    public const float Thrown = .05f, ThrownToMasks = .08f;

    public const int Throws = 6;

    /// <summary>The classes of their owners know how.</summary>
    public static readonly Knack HardToFell = new(LaterTrait.Survives), CountsCoins = new(EffectWords.HarderWithCoins(Throws * Thrown));

    public static readonly Knack StandsOnBarrels = GetsUpMore(Barrels), MendsHimself = GetsUpMore(Hammered);

    /// <summary>So much is left to him by a blow that would have felled him.</summary>
    const int Last = 1;

    /// <summary>Factors of his attack when hardly any HP are left, in any shoes and in those that are made for him. A companion has none.</summary>
    const float Angry = 1.5f, Indomitable = 1.7f;

    public static readonly Knack KeepsOnHisFeet =
        new(Words.Joined([Words.Around(("No blow fells him while he has more than {0} HP.", "HPが{0}より多ければ、どんな攻撃でも倒れない。"), Last), WhenHurt(Angry)]));

    /// <summary>In place of that, with the weapon that is made for him.</summary>
    public static readonly Words WithBrassClappers = Words.Joined([EffectWords.HarderOnBosses(Danced), WhenHurt(Indomitable)]);

    static Words WhenHurt(float most) =>
        Words.Around(("As own trade or helper, up to +{0}% attack when hurt.", "自分の職か助っ人なら、傷つくほど攻撃アップ（最大+{0}%）。"), EffectWords.Share(most - 1));

    public static readonly Knack TeachesThreeWays =
        new(("When a foe is close, strikes harder in place of healing.", "敵がそばにいると、回復せずにより強く攻撃。"));

    public static readonly Knack TiesWhoeverStrikes =
        new(Words.Around(("Foes that strike her: {0}", "攻撃してきた敵：{0}"), EffectWords.Of(BuffType.TWCurse)));

    public static readonly Knack AnswersWithLetters =
        new(("Strikes back at every blow. With the weapon made for him, dodges the first blow of each turn.", "攻撃されると必ずお返し。専用の武器なら、ターンごとに最初の攻撃をよける。"));

    static Knack GetsUpMore(int[] times) => new(Words.Around(GetsUpAgain, times[0])) { Levels = (("gets up {0} times", "起き上がり{0}回"), times) };

    /// <param name="chance">In percent, of a blow that also hurts.</param>
    public static Words StrikesBack(int chance) =>
        Words.Around(("Strikes back at {0}% of blows.", "攻撃されると、確率{0}%でお返し。"), chance);

    /// <summary>Whoever can't act because of one of these doesn't strike back, either.</summary>
    public static readonly BuffType[] Held = [BuffType.Stun, BuffType.Curse, BuffType.Faint, BuffType.Hypnosis, BuffType.NonStopStun];

    /// <param name="skills">By level.</param>
    /// <param name="chance">In percent.</param>
    public static void Answers(QorCounterSkillSystem counter, string[] skills, float chance = 100) =>
        (counter.m_CounterSkillNames, counter.m_CounterRate, counter.m_CannotUseCounterByBuffTypes) = ([.. skills], chance, [.. Held]);

    public static float BetterAt(int level) => .07f + .01f * level;

    /// <summary>Of whoever has <see cref="FeelsBetter"/>.</summary>
    public static (Words, int[]) BetterByLevel =>
        (("HP back {0}%", "HP回復{0}%"), [.. Enumerable.Range(1, CompanionSkills.Levels).Select(level => EffectWords.Share(BetterAt(level)))]);

    public static void GetsUp(ReviveSystem lives, UnitDef who, QorReviveController.SpriteRevivalTypes icon)
    {
        var revival = lives.reviveController;
        (revival.m_RevivalSkillName, revival.m_SpriteRevivalType) = (Wards.Own(who, "Rises"), icon);
    }

    /// <summary>Once more from every second level on.</summary>
    public static void Hammers(SuperRobotReviveSystem lives, UnitDef who)
    {
        GetsUp(lives, who, QorReviveController.SpriteRevivalTypes.SuperRobot);
        (lives.reviveCountAsSkillLevel, lives.specialReviveCountAsSkillLevel) = (Hammered, [2, 2, 3, 3, 4]);
        lives.exReviveSkillInfo =
        [
            new() { skillName = Wards.Own(who, "Sparks"), execRate = 60 }, new() { skillName = Wards.Own(who, "Hardened"), execRate = 40 },
        ];
        lives.specialExReviveSkill = Wards.Own(who, "Rings");
    }

    /// <summary>Percent of his strength against bosses, and against all great ones in the shoes that are made for him.</summary>
    public const int Stamped = 120, Danced = 150;

    public static readonly Knack StampsOnBosses = new(EffectWords.HarderOnBosses(Stamped)) { Tells = Knack.Part.HowMuch };

    /// <summary>No hit point is left but one, and he dances on.</summary>
    public static void Dances(QorOuenBanchoPlayerBattleController unit, UnitDef who)
    {
        unit.Object.With<QorGutsSystemComponent>(guts =>
            (guts.ReviveValue, guts.gutsReviveSkillName, guts.gutsHealSkillName) = (Last + .01f, Wards.Own(who, "StaysUp"), CommonSkills.Heal));
        // Only the player and his helper in this trade get these bonuses.
        unit.Object.With<QorAdversitySystemComponent>(anger => anger.adversitySystem.atkUpRateSettings = [From(.5f, 1.2f), From(.2f, Angry)]);
        unit.Object.With<QorIndomitableSpiritSystemComponent>(spirit => spirit.spiritSystem.atkUpRateSettings =
        [
            From(.7f, 1.2f), From(.5f, 1.4f), From(.2f, Indomitable),
        ]);
        unit.Object.With<QorGiantKillingSystemComponent>(giants =>
            (giants.giantKillingSystem.atkUpPercent, giants.giantKillingSystem.targetRareType) = (Stamped, [QorBattleHpGUI.RareType.Boss]));
        unit.attackSkillWaitTime = .05f;
        unit.spAtkUpPercent = Danced;
        unit.addTargetRareType = [QorBattleHpGUI.RareType.ExBoss, QorBattleHpGUI.RareType.MVPBoss];
        unit.endSkillName = Wards.Own(who, "Stamps");
        unit.endSpecialSkillName = Wards.Own(who, "Bow");
        unit.endSkillWaitTime = .7f;
        unit.endSpecialSkillWaitTime = 1;

        static AttackByHitPoints.AtkUpRateAsHP From(float left, float rate) => new() { limitHPRate = left, atkUpRate = rate };
    }

    public static IEnumerable<Template> Steps(UnitDef unit) =>
    [
        Wards.Shown(unit, "StaysUp", "P_SE_Bounce_Wood_2", 1, skill =>
        {
            skill.Motion(.1f, "rise");
            skill.Face(0, QorAvatar.LooksType.Attack, 1);
        }), Wards.Leaps(unit, "StaysUpShown", .7f, 1.8f, .4f),
        SkillKit.Skill("Stamps", .9f, skill =>
        {
            skill.Motion(0, "attack2");
            skill.Shows(.5f, "Ring", .3f);
            skill.Quake(.5f, .3f);
            skill.Sound(.5f, "P_SE_Hit_Heavy_2");
            skill.Strikes(.5f, 5, .5f, CommonSkills.StruckHard).From(Middle);
        }, skill => (skill.hitEnemy, skill.hitGimmick) = (true, true)),
        SkillKit.Skill("Bow", 1.3f, skill =>
        {
            skill.Motion(0, "win");
            skill.Face(0, QorAvatar.LooksType.Joy, 1.2f);
            skill.Shows(.1f, "Confetti", 1.6f);
            skill.Sound(.1f, "P_SE_Gift_Ring");
        }),
    ];

    /// <summary>The values by which the game knows his strength after no sip, one and more.</summary>
    const int Sipped = 800000929;

    /// <summary>His class counts the sips. With a tool that is no cup they only make him stronger.</summary>
    public static readonly Knack GrowsWithSips = GrowsBySips(("After striking a foe: one blow more, Attack +{0}%.", "敵に当てたあとは、攻撃が1回増え、攻撃+{0}%。")),
        KeepsHisSips = GrowsBySips(("After striking a foe: Attack +{0}%.", "敵に当てたあとは、攻撃+{0}%。"));

    static Knack GrowsBySips(Words note)
    {
        int[] most = [.. Enumerable.Range(1, CompanionSkills.Levels).Select(sips => EffectWords.Share(EffectWords.Setting(Sipped, sips) - 1))];
        return new(Words.Around(note, most[0])) { Levels = (("up to Attack +{0}%", "攻撃+{0}%まで"), most) };
    }

    public static void GathersBats(QorVampirePlayerBattleController2 unit, UnitDef who)
    {
        Wards.Surround(unit.Object, unit.bats, who.Name.En, .26f, 1.25f, 80);
        (unit.AtkDrainPowerCounts, unit.horizonLockDrag) = ([1, 2, 3, 4, 5], 3);
        // With a count of 0 he uses his usual skills.
        (unit.VampireTapSkillName, unit.VampireNormalSkillName) =
            ([.. who.SkillNames("Tap"), Wards.Own(who, "Full5")], [.. who.SkillNames("Turn"), who.SkillNames("Turn")[^1]]);
    }

    public static IEnumerable<Template> Full(UnitDef unit)
    {
        const float greater = 1.3f;
        return CompanionSkills.Again(unit, "Full", CompanionSkills.Tap * greater, 1.2f, move =>
        {
            move.Fill();
            // His bats fly with a strength of their own.
            move.Skill.Get<QorSkill2>()!.sentShare = greater;
        });
    }

    public static void Teaches(QorIemotoPlayerBattleController unit, UnitDef who)
    {
        Isles.PricksGiants(unit, who);
        foreach (var reeds in (QorOnmyoujiSystem[])[unit.onmyoujiSystem, unit.onmyoujiSystem2])
            Plants(reeds, unit.Object, who);
        var own = unit.onmyoujiSystem2;
        own.ofudaMaxHitPoint = [150, 200, 300, 400, 600];
        own.ReflectPowerRate = [1, 1.2f, 1.4f, 1.6f, 1.8f];
        own.reflectDamageSkillName = Wards.Own(who, "Bends");
        (unit.closeRangeTapSkillNames, unit.fixDamageTapSkillNames) = (who.SkillNames("Raps"), who.SkillNames("Cracks"));
        (unit.closeRangeSkillNames, unit.fixDamageSkillNames) = (unit.closeRangeTapSkillNames, unit.fixDamageTapSkillNames);
        (unit.closeRangeLine, unit.fixDamageDefense) = (2, 50);
        (unit.Landing.fieldOutRecovery, unit.Landing.outLandingMoveTime) = (true, .7f);
    }

    /// <summary>The ring of reeds around the teacher.</summary>
    public static void Plants(QorOnmyoujiSystem reeds, SceneObject unit, UnitDef who)
    {
        Wards.Surround(unit, reeds, "Reed stalk", .42f, 1.2f, 0, from: 82);
        (reeds.ofudaCounts, reeds.archStep, reeds.buffBreakSkillName) = (Walls.Charms, 38, Wards.Own(who, "Bends"));
    }

    public static void TeachesMore(QorEvolvedPlayerSpecialWeaponData flute, UnitDef who) => flute.m_ExpansionSkillNames =
        [new() { m_SkillNames = who.SkillNames(CompanionSkills.OwnSkill) }, new(), new() { m_SkillNames = who.SkillNames("Drills") }];

    /// <summary>
    /// Raps nearby enemies, and goes through the shells of hard ones. With his own flute he raps hard ones, too, and has to be no worse at it.
    /// </summary>
    public static IEnumerable<Template> Lessons(UnitDef unit)
    {
        yield return Wards.Shown(unit, "Bends", "P_SE_Whoosh_1", .7f);
        yield return Wards.Leaps(unit, "BendsShown", .6f, 1.2f, 1, "Reed stalk");
        for (var level = 1; level <= 5; level++)
        {
            var power = 3.1f * (.85f + .15f * level);
            foreach (var (name, harder) in ((string, float)[])[("Raps", 1), ("Drills", 1.35f)])
                yield return Lesson(name + level, "attack1", 3, 3.4f,
                    blow => blow.Strikes(.35f, 3.4f, power * harder, CommonSkills.Struck).From(Middle, .6f));
            yield return Lesson("Cracks" + level, "attack2", 1, 2.6f, blow =>
            {
                // A share of what is left fells nobody.
                blow.Strikes(.35f, 3.4f, power, CommonSkills.Struck).From(Middle, .6f);
                blow.Strikes(.6f, 2.6f, 1, Wards.Own(unit, "Cracked"), Wards.Own(unit, "Cracked")).From(Middle, .8f);
            });
        }
        yield return SkillKit.Skill("Cracked", .8f, skill =>
        {
            skill.At<QorSkillPercentDamageElement2>(0, hurt => (hurt.percentType, hurt.percentDamage) = (PercentDamageType.NowHP, 15));
            skill.Shows(0, "Crack");
            skill.Sound(0, "P_SE_Hit_Critical_1");
        });

        Template Lesson(string name, string clip, int beats, float reach, Action<SceneObject> blow) => SkillKit.Skill(name, 1.1f, skill =>
        {
            skill.TurnsBackPastAll();
            skill.Face(0, QorAvatar.LooksType.Attack, 1);
            skill.Motion(0, clip);
            skill.Sound(0, "P_SE_Skill_" + (int)unit.Attribute);
            skill.Every<QorSkillParticleElement2>(.12f, beats, .3f, note => note.particleName = BattleEffects.Bundle + ":Knock")
                .From(Middle, reach * .4f);
            blow(skill);
        }, skill => (skill.hitEnemy, skill.hitGimmick, skill.intervalTime) = (true, true, .8f));
    }

    public static void Delivers(QorSuperManPlayerBattleController unit, UnitDef who)
    {
        unit.extraDamageSkillName = who.SkillNames("Scatters");
        (unit.Letters.TeleportStartSkillName, unit.Letters.TeleportEndSkillName) = (Wards.Own(who, "Gone"), Wards.Own(who, "There"));
        (unit.Letters.TeleportStartIntervalTime, unit.Letters.TeleportEndIntervalTime, unit.Letters.TeleportWaitTime) = (.12f, .2f, .25f);
        (unit.Letters.TeleportIntervalTime, unit.Letters.TeleportMutekiTime) = (3, .5f);
    }

    /// <summary>
    /// The answer of his hushed self. It takes the same share from everybody: with a strength of its own, a few quick blows cost whoever bears little
    /// all of it.
    /// </summary>
    public const string Returns = "Returns";

    /// <summary>More of them with each level.</summary>
    public static IEnumerable<Template> Letters(UnitDef unit) =>
    [
        .. Enumerable.Range(1, 5).SelectMany(level => (Template[])
        [
            Scatters(unit, "Scatters" + level, "Letter" + level),
            SkillKit.Skill("Letter" + level, .4f, letter =>
            {
                letter.Shows(0, "Knock");
                letter.Answers(0, .8f, .25f + .1f * level, CommonSkills.Struck);
            }, letter => letter.hitEnemy = true),
        ]),
        Scatters(unit, Returns, "Returned"),
        SkillKit.Skill("Returned", .4f, letter =>
        {
            letter.Shows(0, "Knock");
            letter.Answers(0, .8f, 1, Wards.Own(unit, "Cut"), Wards.Own(unit, "Cut"));
        }, letter => letter.hitEnemy = true),
        SkillKit.Skill("Cut", .4f, skill => skill.At<QorSkillPercentDamageElement2>(0, paper =>
            (paper.percentType, paper.percentDamage, paper.invalidReflect) = (PercentDamageType.MaxHP, 6, true))),
        Wards.Leaps(unit, "ScattersShown", .5f, 1.6f, .8f, "Quill"),
        SkillKit.Skill("Gone", .3f, skill => Heap(skill, "P_SE_Whoosh_1")), SkillKit.Skill("There", .3f, skill => Heap(skill, "P_SE_Page")),
    ];

    static Template Scatters(UnitDef unit, string name, string letter) => SkillKit.Skill(name, .7f, skill =>
    {
        skill.Motion(0, "hurt");
        skill.Face(0, QorAvatar.LooksType.Hurt, .5f);
        skill.Keeps(Wards.Own(unit, "ScattersShown"), .7f).offsetX = 6;
        skill.Sound(0, "P_SE_Page");
        skill.At<QorSkillAreaTargetElement2>(.1f, back => (back.areaMode, back.generateSkillAssetNames) =
            (QorSkillAreaTargetElement2.AreaMode.MyTarget, [Wards.Own(unit, letter)]));
    }, skill => skill.hitEnemy = true);

    static void Heap(SceneObject skill, string sound)
    {
        skill.Shows(0, "Puff", Middle, 1.2f);
        skill.Sound(0, sound);
    }

    /// <summary>One mask falls off, and there is another below.</summary>
    public static IEnumerable<Template> Masks(UnitDef unit) =>
    [
        Wards.Shown(unit, "Rises", "P_SE_Page", 1, skill =>
        {
            skill.Motion(.1f, "attack3");
            skill.Face(.1f, QorAvatar.LooksType.Joy, 1);
            skill.Sound(.5f, "P_SE_Star_2");
        }),
        SkillKit.Effect("RisesShown", 0, o =>
        {
            var dye = BattleEffects.Dye.Of(unit.Attribute);
            var score = new SkillScore(o, dye);
            score.Piece("Old", unit.Name.En, .5f, [new(0, .35f, 1.35f, .8f), new(.1f, .6f, 1.6f, 1, 30), new(.3f, 1.5f, .9f, .9f, 160),
                new(.42f, 1.9f, .2f, .7f, 230), new(.5f, 2, .1f, 0, 250)]);
            score.Ribbon(score.Piece("New", unit.Name.En, .9f, [new(0, -.2f, 3.6f, 0), new(.12f, 0, 3.5f, 1.3f, -30), new(.26f, 0, 3.4f, 1, 0),
                new(.48f, .3f, 1.45f, .75f, 360),
                new(.56f, .3f, 1.45f, .95f, 360, .9f), new(.74f, .3f, 1.45f, .7f, 360), new(.8f, .3f, 1.45f, 0, 360)]), .26f, .5f, .25f);
            score.Play(.9f);
            BattleEffects.Add(o.Child("Where").At(0, 1.45f, .3f), "Scraps", BattleEffects.Wool, 14, .6f, .4f, p =>
            {
                BattleEffects.Scatter(p, .8f, SkillThings.ScrapsOf(unit.Name.En));
                p.StartDelay = .5f;
            });
        }),
    ];

    /// <summary>His scraps lie about until the hammer has been over them three times. Then the forge is hot enough for its second skill.</summary>
    public static IEnumerable<Template> Mends(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Apart", 1.7f, 1.25f),
        Wards.Shown(unit, "Rises", "P_SE_Bounce_Brass_1", 1, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Attack, .9f);
            foreach (var time in (ReadOnlySpan<float>)[.2f, .4f, .6f])
            {
                skill.Sound(time, "P_SE_Bounce_Brass_2");
                skill.Quake(time, .12f);
            }
        }),
        SkillKit.Effect("RisesShown", 0, o =>
        {
            var dye = BattleEffects.Dye.Of(unit.Attribute);
            var score = new SkillScore(o, dye);
            score.Piece("Hammer", unit.Name.En, .8f, [new(0, -.9f, 2.4f, 0, -60), new(.1f, -.9f, 2.7f, 1.1f, -70), new(.2f, -.2f, 1.5f, 1, 40, .85f),
                new(.3f, -.8f, 2.6f, 1, -60),
                new(.4f, -.2f, 1.4f, 1, 45, .85f), new(.5f, -.8f, 2.7f, 1, -70), new(.6f, -.1f, 1.4f, 1.1f, 50, .8f), new(.74f, -.7f, 2.5f, 1, -20),
                new(.82f, -.7f, 2.7f, 0)]);
            score.Play(.9f);
            // He lies about, and comes together.
            foreach (var (i, (z, y)) in new[] { (-1.3f, .3f), (1.4f, .25f), (-.7f, 1.9f), (.9f, 1.7f) }.Index())
                score.Piece("Part" + i, "Flint part", .26f, [new(0, z * .3f, Middle), new(.12f, z, y, 1.1f, 140 * (i + 1)),
                    new(.2f + .1f * i, z, y - .1f, 1, 150 * (i + 1)),
                    new(.4f + .08f * i, 0, Middle, .8f), new(.44f + .08f * i, 0, Middle, 0)]);
            for (var i = 0; i < 3; i++)
            {
                var delay = .2f * (i + 1);
                BattleEffects.Add(o.Child("Blow" + i).At(0, 1.2f, .2f), "Sparks", Blows.Star, 10, .4f, .5f, p =>
                {
                    BattleEffects.Scatter(p, 1, new(1, .8f, .3f));
                    p.StartDelay = delay;
                });
            }
        }),
        SkillKit.Skill("Sparks", .8f, skill =>
        {
            skill.Shows(.1f, "Ring", Middle, 0);
            skill.Sound(.1f, "P_SE_Skill_" + (int)unit.Attribute);
            skill.Strikes(.15f, 5, 1, CommonSkills.Struck).From(Middle);
        }, skill => (skill.hitEnemy, skill.hitGimmick) = (true, true)),
        SkillKit.Skill("Hardened", .8f, skill =>
        {
            skill.At<QorSkillLimitRepeatBuffElement>(.1f, steel =>
            {
                steel.Lays(BuffType.BehemothShield, 1);
                steel.defaultlimitbufftype = [new() { bufftype = BuffType.BehemothShield, maxrepeat = 1 }];
            });
            skill.Shows(.1f, "Rise", Middle);
            skill.Sound(.1f, "P_SE_Buff");
        }),
        SkillKit.Skill("Rings", 1, skill =>
        {
            skill.Shows(.1f, "Toll", Middle);
            skill.Sound(.1f, "P_SE_Hit_Heavy_3");
            skill.Quake(.1f, .4f);
            skill.Strikes(.15f, 8, 2, CommonSkills.StruckHard).From(Middle);
        }, skill => (skill.hitEnemy, skill.hitGimmick) = (true, true)),
    ];
}
