using Vantoria.Content.World;
using Vantoria.Server.Actions;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Effects of a skill on its owner or on friends, at the moment in which its pattern takes effect.</summary>
internal static class Aids
{
    /// <summary>A shield takes one blow. More than so many would make a companion invulnerable.</summary>
    const int MostShields = 3, WholeParty = 6;

    /// <summary>In percent: what he loses, and how often a friend finds jam.</summary>
    const int Burnt = 4, Jam = 5;

    /// <summary>Of the next attack.</summary>
    const float Drummed = 1.1f, Led = 1.3f, Rested = 1.1f;

    /// <summary>From which on the dew drop finds a second box.</summary>
    public const int GiftsForBox = 8;

    static readonly Words Stronger = ("Strikes harder with each plus.", "プラスごとに攻撃が強くなる。");

    /// <summary>The server plans it for parties with one of these.</summary>
    public static readonly Knack FindsSecondBox = new(("Extra bosses leave a second box.", "おまけのボスが、箱をもう一つ残す。"));

    /// <summary>What three reels can win, which differs between those who spin them.</summary>
    public static readonly Knack WinsExperience = new(("Wins boxes, coins, experience or nothing.", "宝箱・コイン・経験値が当たる。はずれもある。"))
    {
        Levels = (("{0} things in a prize", "賞品{0}個"), Crafts.Luck.ThingsWon),
    };

    public static readonly Knack WinsBoxes = new(("Wins boxes, coins or nothing.", "宝箱かコインが当たる。はずれもある。"))
    {
        Levels = (("{0} boxes in a prize", "賞品の宝箱{0}個"), Crafts.Luck.BoxesWon),
    };

    /// <summary>Its class counts the copies, and has nothing more to give for the last ones.</summary>
    public static readonly Knack GrowsWithGifts = new(
        Words.Around(("Strikes harder with each plus, up to plus {0}.", "プラス{0}まで、プラスごとに攻撃が強くなる。"), TraitRows.FullyGrown));

    /// <summary>The school play rehearses and marrows ripen: their classes count all copies.</summary>
    public static readonly Knack RisesWithGifts = new(("Gets up again when felled, once more with each plus.", "倒れても起き上がる。プラスごとに1回増える。")),
        BetterWithGifts = new(Stronger),
        HoldsNowAndThen = new(EffectWords.Unharmed(Painted)) { Levels = EffectWords.UnharmedByLevel(Painted) };

    /// <summary>Percent of blows that land on paint, by level.</summary>
    public static int[] Painted => [10, 15, 20, 25, 30];

    public static readonly Knack RaisesShield = Self<QorSkillLimitRepeatBuffElement>(EffectWords.StopsNext,
        shield =>
        {
            shield.Lays(BuffType.BehemothShield, 1);
            shield.defaultlimitbufftype = [new() { bufftype = BuffType.BehemothShield, maxrepeat = MostShields }];
        });

    public static readonly Knack CantBeStopped = Self<QorSkillMutekiElement>(("Nothing harms him while he strikes.", "攻撃のあいだ、ダメージを受けない。"), safe =>
        (safe.runTime, safe.keepTime, safe.isMuteki) = (0, 1.3f, true));

    /// <summary>He is invisible until it has rolled home.</summary>
    public static readonly Knack HidesInTheCup = new(("Nothing harms him while he strikes.", "攻撃のあいだ、ダメージを受けない。"))
    {
        Adds = (skill, _) =>
        {
            const float slipsIn = .1f, inside = .9f;
            skill.At<QorSkillChangeLayerElement>(slipsIn, cup =>
            {
                cup.keepTime = inside;
                cup.targetLayer = Layer.NoneDraw;
                cup.revertLayerAtEnd = true;
            });
            skill.At<QorSkillMutekiElement>(slipsIn, cup => (cup.keepTime, cup.isMuteki) = (inside, true));
            skill.Shows(slipsIn, "Puff", .2f);
            skill.Shows(slipsIn + inside, "Puff", .2f);
        },
    };

    /// <summary>Runs before any part of the skill asks for its target.</summary>
    public static readonly Knack LooksForTheGreatest = new(("Goes for bosses first.", "ボスを優先してねらう。"))
    {
        Adds = (skill, _) => skill.At<QorSkillTargetSelectorAddRareTypeElement>(0, eye =>
        {
            (eye.customPriority, eye.ignoreCoin) = (1, true);
            eye.targetRareTypes = [QorBattleHpGUI.RareType.Boss, QorBattleHpGUI.RareType.ExBoss, QorBattleHpGUI.RareType.MVPBoss];
            eye.m_SkillTargetSelector.areaWidth = 12;
            eye.m_SkillTargetSelector.targetSelectMode = QorSkillTargetSelector.TargetSelectMode.NearToFar;
        }),
    };

    /// <summary>The price is taken from his own hit points, but never all of them.</summary>
    public static readonly Knack BurnsHimself = Self<QorSkillOverloadElement>(Words.Around(("Loses {0}% of the HP he has left.", "自分も残りHPの{0}%を失う。"), Burnt), heat =>
        // After the blow, since damage interrupts the unit's attack.
        (heat.runTime, heat.percentType, heat.percentDamage) = (.8f, PercentDamageType.NowHP, Burnt));

    public static readonly Knack LeavesPie = Self<QorSkillItemSpawnElement>(("Leaves pies, also where a foe falls: they heal friends who touch them.", "パイを残す。倒した敵の所にも残り、パイにふれた仲間のHPを回復。"),
        pie =>
        {
            (pie.putItemType, pie.itemAssetName, pie.spawnAnimation) =
                (StageItem.HeartItem, Art.Toys.Treasures.Pie, QorSkillItemSpawnElement.SpawnAnimation.ScaleIn);
            // It would stick in the ground.
            pie.From(.6f);
        });

    /// <summary>Their baker leaves them whatever is in his hand.</summary>
    public static readonly Knack DropsPies =
        new(("Leaves a pie where a foe falls: it heals a friend who touches it.", "倒した敵の所にパイを残す。パイにふれた仲間のHPを回復。"));

    public static readonly Knack Shakes = Self<QorSkillBuffRemoveElement>(("Cures himself of all ailments.", "自分の状態異常をすべて治す。"), off =>
        (off.removeType, off.buffRemoveSKillName) = (QorSkillBuffRemoveElement.RemoveType.AllBadStatus, Lasting.Cured));

    public static readonly Knack LooksAfter =
        Self<QorSkillBuffSearchAndRemoveElement>(("Cures the nearest friend of poison and blindness.", "いちばん近い仲間の毒と目つぶしを治す。"), care =>
            (care.searchPlayer, care.areaRadius, care.targetBuffTypes, care.buffRemoveSKillName) =
                (true, SkillKit.WholeField, [BuffType.Poison, BuffType.DeadlyPoison, BuffType.HighDeadlyPoison, BuffType.Darkness], Lasting.Cured));

    public static readonly Knack GathersAll = Self<QorSkillItemHitElement2>(("Collects all that lies on the field.", "場に落ちているものをすべて集める。"),
        magnet => magnet.hitRadius = 9);

    public static readonly Knack GathersInWool = Self<QorSkillItemHitElement3>(("Collects what lies nearby.", "近くに落ちているものを集める。"),
        wool => wool.hitRadius = 5);

    public static readonly Knack FindsAhead = Self<QorSkillItemCapsuleHitElement2>(("Collects what lies ahead.", "前に落ちているものを集める。"), glass =>
        (glass.hitRadius, glass.hitLength) = (2, 7));

    /// <summary>The server knows the coins' value, too: it pays for the number that the client reports.</summary>
    public static readonly Knack WashesCoinsOut = new(Words.Around(("Drops {0} coins.", "コインを{0}枚落とす。"), WashedCoins.Count))
    {
        Adds = (skill, unit) => skill.At<QorSkillAddDropItemElement>(CompanionMove.BlowOf(unit.Pattern), splash =>
        {
            splash.theatCheckType = QorSkillAddDropItemElement.TheatCheckType.None;
            splash.addDropItemLists = [new()
            {
                addItemType = QorAddDropItemElementSystem.AddItemType.Coin,
                addNum = WashedCoins.Count,
                addCoinValue = WashedCoins.Worth,
            }];
        })
            .From(CompanionSkills.Middle, 1.4f),
    };

    /// <summary>The farthest unit is served first.</summary>
    public static readonly Knack BowlByBowl = new(Words.Joined([("Heals all friends, one after another.", "仲間全員のHPを、次々に回復。"), SkillPatterns.Splashes]))
    {
        Moves = move =>
        {
            var bowl = move.Brings("Served", 1, served =>
            {
                served.Keeps(move.Own("Bowl"), .7f).rotationFix = true;
                served.At<QorSkillSphereHitElement2>(.4f, eats =>
                {
                    eats.reachesWaiting = true;
                    // Reaches nobody else, but her own figure stands nearer to the camera while she serves.
                    eats.hitRadius = 4;
                    eats.normalHitSkillAssetName = move.Own(move.Helping);
                    eats.weakHitSkillAssetName = move.Own(move.Helping);
                    eats.hitSkillPosition = HitSkillPos.HitCharacterCenter;
                });
            }, served => served.hitFriend = true);
            move.Skill.Motion(0, "attack2");
            move.Skill.Shows(.2f, move.Own("Cast"), CompanionSkills.Middle);
            move.Skill.Every<QorSkillAreaTargetElement2>(.14f, 6, .3f, ladle =>
            {
                // Some still wait in the line when she has flown past the foes.
                ladle.reachesWaiting = true;
                ladle.areaLength = SkillKit.WholeField;
                ladle.generateSkillAssetNames = [bowl];
                ladle.targetSelectMode = QorSkillAreaTargetElement2.TargetSelectMode.FarToNear;
                ladle.limmitOfTargetHitCounts = true;
            });
        },
        Needs = unit =>
        [
            SkillKit.Effect("Bowl", 0, o =>
            {
                var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
                score.Piece("Thing", unit.Name.En + " Bowl", .8f, [new(0, 0, 4.4f, 0), new(.1f, 0, 4.2f, 1.1f), new(.2f, 0, 4, 1),
                    new(.38f, 0, 1.1f, 1, 0, .8f),
                    new(.48f, 0, 1.4f, 1.1f, 30), new(.6f, 0, 1.3f, 0, 60)]);
                score.Play(.7f);
            }),
        ],
    };

    /// <summary>The next companion gets the effect, too.</summary>
    public static readonly Knack LeadsTheNext = Friends<QorSkillPowerStarterBuffElement>(EffectWords.ForTheNext(Led), "Led",
        horn => horn.Lays(BuffType.PowerStarter, Led));

    /// <summary>A blow at one of them is answered by him. He keeps one himself: whoever strikes him finds nobody there.</summary>
    public static readonly Knack HandsOutCrumbs = AlsoForItself<QorSkillBuffElement2>(Friends<QorSkillBuffElement2>(
        ("Strikes back when he or a friend is struck. Blows at him miss.", "自分や仲間が攻撃されると、お返しする。自分への攻撃は当たらない。"), "Crumbed", Crumbs), Crumbs);

    /// <summary>High up, and down with both feet.</summary>
    public static readonly Knack AllHop = Friends<QorSkillForceElement3>(("All friends on the field hop, and strike foes right beside them.", "場の仲間もみんな跳び、すぐそばの敵を攻撃。"),
        "Hop", hop =>
        {
            (hop.runTime, hop.forcePower, hop.inWorldSpace) = (.02f, 7, true);
            hop.Transform.Parent!.Object.At<QorSkillSetSecondForceElement>(0, stamp =>
            {
                stamp.forceEnhancePower = 1.1f;
                stamp.forceZEnhancePower = 0;
                stamp.secondForcePower = 1;
                stamp.secondForceZPower = 0;
                stamp.secondForceWaitTime = .3f;
            });
            var skill = hop.Transform.Parent!.Object;
            skill.Get<QorSkill2>()!.hitEnemy = true;
            // They do it in each of its turns, and several of them at once.
            skill.Strikes(.5f, 1.5f, .25f, CommonSkills.Scratched, CommonSkills.Scratched).From(.3f);
        });

    public static readonly Knack CuresOne = Friend<QorSkillRecoveryBuffElement>(("Cures each friend of one ailment.", "仲間の状態異常をひとつずつ治す。"), herb =>
        (herb.m_RecoveryType, herb.m_SuccessSkillName) = (QorSkillRecoveryBuffElement.RecoveryType.RandomOne, Lasting.Cured));

    public static readonly Knack CuresAll = Friend<QorSkillBuffRemoveElement>(("Cures all friends of their ailments.", "仲間全員の状態異常を治す。"), all =>
        (all.removeType, all.buffRemoveSKillName) = (QorSkillBuffRemoveElement.RemoveType.AllBadStatus, Lasting.Cured));

    public static readonly Knack SometimesGrows = Friend<QorSkillStageItemProbabilityElement2>(Words.Around(("Each friend may grow large ({0}%) and strike harder.", "仲間がそれぞれ大きくなり（確率{0}%）、攻撃が強くなる。"), Jam), jam =>
        (jam.itemType, jam.probability, jam.audioName) = (StageItem.SweetsItem, 100 * Jam, "P_SE_Buff"));

    public static readonly Knack WakesThem = Friends<QorSkillRecoveryElement3>(("Fallen friends get up again.", "倒れた仲間も起き上がらせる。"),
        "Woken", areFallen: true, clip: "rise", set: wake =>
        {
            wake.recoveryRitu = .2f;
            wake.m_TargetMode = QorSkillRecoveryElement3.TargetMode.DeadOnly;
            wake.m_ResurrectionMode = QorSkillRecoveryElement3.ResurrectionMode.Resurrection;
            // A unit that is just reviving takes no other effect.
            wake.Transform.Parent!.Object.At<QorSkillBuffForDeadElement2>(.05f, rested => rested.Lays(BuffType.PowerStarter, Rested));
        });

    /// <summary>They all stamp their feet; whoever acts next strikes harder.</summary>
    public static readonly Knack DrumsThemOn = new(EffectWords.ForTheNext(Drummed))
    {
        IsForFriends = true,
        Adds = (skill, unit) => skill.At<QorSkillSurpriseUnitElement2>(CompanionMove.BlowOf(unit.Pattern), beat =>
            beat.surpriseSkillName = $"{CompanionSkills.Bundle(unit.Job)}:Stamp"),
        Needs = _ =>
        [
            SkillKit.Skill("Stamp", .7f, stamp =>
            {
                stamp.Motion(0, "win");
                stamp.Face(0, QorAvatar.LooksType.Joy, .7f);
                stamp.Shows(.2f, "Puff", .1f);
                stamp.At<QorSkillPowerStarterBuffElement>(0, beat => beat.Lays(BuffType.PowerStarter, Drummed));
            }),
        ],
    };

    public static readonly Knack TendsTheWorst = new(("Cures all friends of their ailments.", "仲間全員の状態異常を治す。"))
    {
        // The next one goes to whoever still suffers.
        Adds = (skill, unit) => skill.Every<QorSkillSearchHitElement>(.12f, WholeParty, CompanionMove.BlowOf(unit.Pattern), crumb =>
        {
            crumb.m_SearchType = QorSkillSearchHitElement.SearchType.UnitPlayerNearestBadStatus;
            crumb.m_HitSkillName = $"{CompanionSkills.Bundle(unit.Job)}:Crumb";
        }),
        Needs = _ =>
        [
            SkillKit.Skill("Crumb", .7f, crumb =>
            {
                // Before the next one looks for somebody, or that would go to the same friend.
                crumb.At<QorSkillBuffRemoveElement>(0, bad =>
                    (bad.removeType, bad.buffRemoveSKillName) = (QorSkillBuffRemoveElement.RemoveType.AllBadStatus, Lasting.Cured));
                crumb.Shows(0, "Rise", CompanionSkills.Middle);
                crumb.Sound(0, "P_SE_Heal");
            }),
        ],
    };

    /// <summary>By which each attack raises the next ones.</summary>
    const float Heat = .1f;

    /// <summary>The owner's new attack counts for this skill at once.</summary>
    public static readonly Knack HeatsUp = new(Words.Around(("Own attack +{0}% with each attack, and with each blow he takes: at most +{1}%.",
        "攻撃するたび、攻撃を受けるたび、自分の攻撃+{0}%（最大+{1}%）。"), EffectWords.Share(Heat), EffectWords.Most(BuffType.AccumAttackUp)))
    {
        Adds = (skill, _) =>
        {
            skill.At<QorSkillBuffElement2>(0, heat => heat.Lays(BuffType.AccumAttackUp, Heat));
            skill.At<QorSkillSetParameterElement>(.05f, heat => heat.m_AtkBattleControllerToSkill = true);
        },
    };

    public static Knack Self<T>(Words note, Action<T> set) where T : QorSkillBaseElement2 => new(note)
    {
        Adds = (skill, unit) => skill.At<T>(CompanionMove.BlowOf(unit.Pattern), set),
    };

    /// <summary>For skills that strike foes, and do something for all friends on the way.</summary>
    /// <param name="note">Without one the effect that <paramref name="set"/> leaves is told.</param>
    /// <param name="name">Name of the skill that runs on each friend.</param>
    /// <param name="areFallen">It runs on those who have fallen, and on nobody else.</param>
    /// <param name="areWaiting">Also on those who still wait for their throw.</param>
    /// <param name="clip">What they do then: they are glad, as a rule.</param>
    public static Knack Friends<T>(Words? note, string name, Action<T> set, bool areFallen = false, bool areWaiting = true, string clip = "win")
        where T : QorSkillBaseElement2 => new(note ?? EffectWords.ForFriends(EffectWords.Of(help => help.At(0, set)), areWaiting))
    {
        IsForFriends = true,
        Adds = (skill, unit) => skill.At<QorSkillSphereHitElement3>(CompanionMove.BlowOf(unit.Pattern) - .1f, wave =>
        {
            wave.reachesWaiting = areWaiting;
            // Whoever has fallen is hidden: its good sign would be seen over the empty ground.
            wave.checkNoneDrawLayer = areFallen;
            wave.hitRadius = SkillKit.WholeField;
            wave.ignoreSkillOwner = true;
            wave.hitSkillPosition = HitSkillPos.HitCharacterCenter;
            wave.normalHitSkillAssetName = wave.weakHitSkillAssetName = $"{CompanionSkills.Bundle(unit.Job)}:{name}";
            (wave.hitCustomTarget.useData, wave.hitCustomTarget.hitFriend, wave.hitCustomTarget.deadOnly) = (true, true, areFallen);
        }),
        Needs = _ =>
        [
            SkillKit.Skill(name, .6f, help =>
            {
                help.At(0, set);
                // A friend may be busy, or defeated.
                help.At<QorSkillMotionElement3>(0, hop =>
                {
                    hop.playAnimationName = clip;
                    hop.wrapMode = WrapMode.Once;
                    hop.disableIfDead = true;
                    hop.noRestart = true;
                });
                help.Shows(0, "Rise", CompanionSkills.AboveCenter);
            }),
        ],
    };

    /// <summary>The companion has the effect of its friends, too.</summary>
    static Knack AlsoForItself<T>(Knack knack, Action<T> set) where T : QorSkillBaseElement2 => knack with
    {
        Adds = (skill, unit) =>
        {
            knack.Adds!(skill, unit);
            skill.At(CompanionMove.BlowOf(unit.Pattern), set);
        },
    };

    static void Crumbs(QorSkillBuffElement2 crumbs) => (crumbs.buffType, crumbs.noCritical) = (BuffType.CounterShield, true);

    /// <summary>For skills that reach friends.</summary>
    static Knack Friend<T>(Words note, Action<T> set) where T : QorSkillBaseElement2 => new(note) { Leaves = help => help.At<T>(.05f, set) };
}
