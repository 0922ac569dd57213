using Vantoria.Content.World;
using Odds = Vantoria.Game.Battle.Skills.Status.Ailments.QorSkillStunBuffElement2.ODDS_TYPE;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Effects of a blow besides its damage. Most of them work by chance; a sign above the target shows them as long as they last.</summary>
internal static class Marks
{
    /// <summary>Time after the damage.</summary>
    const float After = .06f;

    /// <summary>Share of its HP below which a foe is shown out.</summary>
    const float Tired = .08f;

    /// <summary>Poison that copies beside the first add to a blow: each brings the next row of the table nearer.</summary>
    static readonly List<int> spicier = [0, 108, 146, 197, 266, 359, 484, 654, 883, 1192, 1609, 2172];

    /// <summary>Percent by gifts in which a thin spot is found.</summary>
    static readonly int[] thin = [35, 40, 45, 50, 60, 63, 66, 69, 72, 75, 78, 81];

    /// <summary>In percent, and behind a shield.</summary>
    const int Hole = 25, ShieldedHole = 80;

    /// <summary>Factors of each blow at whoever has got a weak spot.</summary>
    const float Marked = 1.3f, Thin = 1.4f;

    public static readonly Knack Stuns = new Knack
    {
        Leaves = blow => blow.At<QorSkillStunBuffElement2>(After, stars => ByKind(stars, "stun")),
    }.Told();

    public static readonly Knack Deafens = new Knack
    {
        Leaves = blow => blow.At<QorSkillFaintBuffElement2>(After, faint => ByKind(faint, "stun")),
    }.Told();

    /// <summary>The sleep also continues in the foe's next life.</summary>
    public static readonly Knack Lulls = new Knack
    {
        Leaves = blow => blow.At<QorSkillNonStopStunBuffElement2>(After, sleep => ByKind(sleep, "sleep")),
    }.Told();

    public static readonly Knack MakesDrowsy = new Knack
    {
        Leaves = blow => blow.At<QorSkillStunWeakBuffElement>(After, drowsy => drowsy.buffIdleSkillName = Signs.WornOf("sleep")),
    }.Told();

    public static readonly Knack Enchants = new Knack
    {
        Leaves = blow => blow.At<QorSkillHypnosisBuffElement2>(After, shapes =>
        {
            (shapes.DamageRate, shapes.oddsType) = (.25f, QorSkillHypnosisBuffElement2.ODDS_TYPE.LOAD_TABLE);
            shapes.buffIdleSkillName = Signs.WornOf("sleep");
        }),
    }.Told();

    public static readonly Knack Blinds = new Knack
    {
        Leaves = blow => blow.At<QorSkillDarknessBuffElement2>(After, dark => dark.Lays(BuffType.Darkness, .5f, 60, "dark")),
    }.Told();

    public static readonly Knack Itches = Poison<QorSkillPoisonBuffElement3>(("The poison grows with each plus.", "毒はプラスごとに強くなる。"),
        QorBattlePoisonTable.PoisonType.NormalPoison, spice => (spice.UsePlusNum, spice.PoisonAddPlusList) = (true, spicier))
        .Glowing(new(.95f, .3f, .1f));

    public static readonly Knack Pricks = Poison<QorSkillPoisonBuffElement4>(null,
        QorBattlePoisonTable.PoisonType.DeadlyPoison, thorn => thorn.NoCriticalGUI = true);

    public static readonly Knack Nibbles = Poison<QorSkillPoisonBuffElement5>(null,
        QorBattlePoisonTable.PoisonType.HighDeadlyPoison, moths => moths.atkPowerRate = .6f);

    public static readonly Knack LooksBack = new Knack
    {
        Leaves = blow => blow.At<QorSkillTWCurseBuffElement>(After, look =>
        {
            look.buffCountRate = [.2f, .3f, .42f, .56f];
            look.buffTurnEndSkillNameS = CommonSkills.Cursed;
            look.buffTurnEndSkillNameM = CommonSkills.Cursed;
            look.buffTurnEndSkillNameL = CommonSkills.Cursed;
            look.buffIdleSkillName = Signs.WornOf("curse");
        }),
    }.Told();

    public static readonly Knack Steals = new Knack
    {
        Leaves = blow => blow.At<QorSkillStealBuffElement2>(0, theft =>
        {
            theft.buffTurnEndSkillNameS = CommonSkills.Stolen;
            theft.buffTurnEndSkillNameM = CommonSkills.Stolen;
            theft.buffTurnEndSkillNameL = CommonSkills.Stolen;
        }),
    }.Told();

    public static readonly Knack ChalksThem = new(WeakSpot(null, Marked))
    {
        Leaves = blow => blow.At<QorSkillBuffGenerateWeaknessesElement>(After, chalk =>
        {
            chalk.weakRate = Marked;
            chalk.buffIdleSkillName = Signs.WornOf("clash");
        }),
    };

    public static readonly Knack FindsThinSpots = new(WeakSpot(Words.Around(("{0}%, more with each plus", "確率{0}%、プラスごとに増える"), thin[0]), Thin))
    {
        FindsWeakSpots = true,
        Leaves = blow => blow.At<QorSkillBuffGenerateWeaknessesPercentElement>(After, spot =>
            (spot.weakRate, spot.buffPercent, spot.buffIdleSkillName) =
                (Thin, thin, Signs.WornOf("clash"))),
    };

    public static readonly Knack FindsHoles = new(Words.Around(("Weak spot ({0}): damage taken +{1}%.", "弱点（{0}）：受けるダメージ+{1}%。"),
        Limits(Words.Around(("{0}%, shielded foes {1}%", "確率{0}%、盾のある敵{1}%"), Hole, ShieldedHole)), EffectWords.Share(Marked - 1)))
    {
        Leaves = blow =>
        {
            foreach (var isShielded in (ReadOnlySpan<bool>)[true, false])
                blow.At<QorSkillBuffGenerateWeaknessesPercentForBarrierElement>(After, hole =>
                {
                    hole.weakRate = Marked;
                    hole.isTargetBarrierEnemy = isShielded;
                    hole.buffPercentPlayer = isShielded ? ShieldedHole : Hole;
                    hole.buffPercent = [hole.buffPercentPlayer];
                    hole.buffIdleSkillName = Signs.WornOf("clash");
                });
        },
    };

    public static readonly Knack WidensThem = new Knack
    {
        Leaves = blow => blow.At<QorSkillWeakNessDamageUpBuffElement2>(After, wide =>
            (wide.buffType, wide.buffPower, wide.buffIdleSkillName) = (BuffType.WeaknessDamageUp, .5f, Signs.WornOf("clash"))),
    }.Told();

    /// <summary>At a weak spot it may leave a foe a single hit point: so seldom that no words promise it.</summary>
    public static readonly Knack UndoesThem = new()
    {
        Leaves = blow => blow.At<QorSkillRuleBreakerElement>(After, thread =>
        {
            thread.execRates = [1, 1, 2, 2, 3];
            thread.checkRates = [1, 1, 1, 2, 2];
            // They have so many hit points because nobody may beat them in a few blows.
            thread.invalidEnemyIDlist = [.. Enemies.All.Where(foe => foe.HpTimes > 1).Select(foe => foe.Id)];
        }),
    };

    public static readonly Knack Unpicks = new(("Takes a life from foes that get up again.", "起き上がる敵の命をひとつ奪う。"))
    {
        Leaves = blow =>
        {
            blow.At<QorSkillDownReviveCountElement>(After, life =>
            {
                (life.downCountSkillName, life.isUseIronHeart) = (CommonSkills.Undone, true);
                // The first blow opens the seam, and the life has to come before that.
                (life.unlessHas, life.priority) = (BuffType.ResurrectionPenetrate, 90);
            });
            blow.At<QorSkillResurrectionPenetrateBuffElement>(After, seam => (seam.buffPower, seam.buffIdleSkillName) = (1, Signs.Through));
        },
    };

    public static readonly Knack CutsTheThread = new(("Foes that can get up again lose a life at once, and one more each turn.", "起き上がれる敵は、すぐに命をひとつ、その後も毎ターンひとつ失う。"))
    {
        Leaves = blow =>
        {
            blow.At<QorSkillDownReviveBuffDamageElement>(After, cut => cut.useAtkPower = false);
            blow.At<QorSkillDownReviveCountBuffElement>(After, cut =>
            {
                cut.buffTurnEndSkillNameS = CommonSkills.Unravels;
                cut.buffTurnEndSkillNameM = CommonSkills.Unravels;
                cut.buffTurnEndSkillNameL = CommonSkills.Unravels;
            });
        },
    };

    /// <summary>It washes wool clean: a share of all that a foe can bear, independent of its defence.</summary>
    public static readonly Knack Washes = Washing(4);

    /// <summary>For skills that strike a foe several times.</summary>
    public static readonly Knack WashesOften = Washing(2) with
    {
        Note = Words.Around(("Also takes {0}% of common foes' HP.", "ふつうの敵のHPも{0}%けずる。"), EffectWords.Washed(2)),
    };

    public static readonly Knack WashesOut = new(("In attribute battles, foes lose their attribute.", "属性の戦いでは、敵の属性が消える。"))
    {
        Leaves = blow =>
            blow.At<QorSkillAttributeChangeElement>(After, colour => colour.changeMode = QorSkillAttributeChangeElement.ChangeMode.ToNone),
    };

    /// <summary>Whoever is shown out does not get up again.</summary>
    public static readonly Knack ShowsThemOut = new(Words.Around(
        ("Foes below {0}% of their HP leave for good.", "残りHP{0}%未満の敵は去り、もう起き上がらない。"), EffectWords.Share(Tired)))
    {
        Leaves = blow => blow.At<QorSkillHpPercentSpawnElement>(.3f, tired => tired.SpawnSkillList =
            [new() { limitHPRate = 1 }, new() { limitHPRate = Tired, isDirectSkill = true, m_GenerateSkillName = CommonSkills.ShownOut }]),
    };

    public static readonly Knack Weakens = new Knack
    {
        Leaves = blow => blow.At<QorSkillPercentBuffElement>(After, soft =>
        {
            soft.buffType = BuffType.AttackDown;
            soft.buffPower = 15;
            soft.buffPercent = 50;
            soft.buffIdleSkillName = Signs.WornOf("attack_down");
        }),
    }.Told();

    public static readonly Knack Loosens = new Knack
    {
        Leaves = blow => blow.At<QorSkillTargetUnitFeatureBuffElement2>(After, loose =>
        {
            loose.targetUnitFeature = UnitFeature.Enemy;
            loose.buffType = BuffType.DefenceDownOneTurn;
            loose.buffPower = 15;
            loose.buffIdleSkillName = Signs.WornOf("defence_down");
        }),
    }.Told();

    /// <summary>One that is laid on a foe is all over it, so that any blow lands there.</summary>
    /// <param name="odds">None when it always succeeds.</param>
    static Words WeakSpot(Words? odds, float rate) =>
        Words.Around(("Weak spot ({0}) on foes that have none: damage taken +{1}%.", "弱点のない敵に弱点（{0}）：受けるダメージ+{1}%。"),
            Limits(odds), EffectWords.Share(rate - 1));

    static Words Limits(Words? odds)
    {
        Words turns = Words.Around(("{0} turn(s)", "{0}ターン"), EffectWords.Turns(BuffType.ForceWeakness));
        return odds is { } chance ? Words.List([chance, turns]) : turns;
    }

    /// <param name="level">Row of the table of poisons, which tells how large the share is.</param>
    static Knack Washing(int level) => new(Words.Around(
        ("Also takes {0}% of a common foe's HP, less in later turns.", "ふつうの敵のHPも{0}%けずる。以降のターンでは少ない。"), EffectWords.Washed(level)))
    {
        Sign = "spirit",
        Leaves = blow => blow.At<QorSkillCleanDamageElement>(After, foam => (foam.cleanLevel, foam.blockBuffs) = (level, Wounds.StopBlows)),
    };

    static Knack Poison<T>(Words? more, QorBattlePoisonTable.PoisonType type, Action<T> set) where T : QorSkillPoisonBuffElement3 => new Knack(more)
    {
        Leaves = blow => blow.At<T>(After, poison =>
        {
            poison.poisonType = type;
            poison.buffTurnEndSkillNameS = CommonSkills.Poisoned;
            poison.buffTurnEndSkillNameM = CommonSkills.Poisoned;
            poison.buffTurnEndSkillNameL = CommonSkills.Poisoned;
            set(poison);
            // Where a skill is shown without a battle, no turn ends.
            blow.At<QorSkillPreviewEffectElement2>(.4f, turn => turn.skillAssetName = CommonSkills.Poisoned);
        }),
    }.Told();

    /// <summary>The outline of the target takes a colour for a moment.</summary>
    public static Knack Glowing(this Knack knack, Color edge) => knack with
    {
        // It is only seen.
        Tells = knack.Tells,
        Leaves = blow =>
        {
            knack.Leaves?.Invoke(blow);
            blow.At<QorSkillAvatarEdgeColorElement>(0, glow => (glow.changeColorA, glow.changeTime) = (edge, .05f));
            blow.At<QorSkillAvatarEdgeColorElement>(.3f, plain => plain.changeTime = .15f);
        },
    };

    /// <summary>It covers the whole target, so a large one gets more of it.</summary>
    public static Knack Covering(this Knack knack, string effect) => knack with
    {
        Leaves = blow =>
        {
            knack.Leaves?.Invoke(blow);
            blow.At<QorSkillParticleToAvatarBodyEement2>(.02f, drops => (drops.particleName, drops.effectSize, drops.offsetX) =
                ($"{BattleEffects.Bundle}:{effect}", new(0, .9f, .9f), 3));
        },
    };

    /// <summary>Each foe loses a turn. A boss withstands more often than not, and is seen to.</summary>
    public static void Holds(SceneObject blow, float time) => blow.At<QorSkillStunBuffElement2>(time, held =>
    {
        // By how well a kind resists, alike at all levels.
        (held.oddsType, held.IDStunOddsLevel) = (Odds.LOAD_TABLE, new int[CompanionSkills.Levels]);
        (held.buffIdleSkillName, held.buffFailedSkillName) = (Signs.WornOf("stun"), Lasting.Unharmed);
    });

    /// <summary>By chances that rise with the attacker's level, and are smaller for foes of the greater kinds.</summary>
    public static void ByKind(QorSkillStunBuffElement2 stun, string sign, bool isStrong = false) =>
        (stun.oddsType, stun.buffIdleSkillName) = (isStrong ? Odds.HIGH : Odds.LOAD_TABLE, Signs.WornOf(sign));
}
