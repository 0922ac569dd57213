using Vantoria.Content.World;
using Odds = Vantoria.Game.Battle.Skills.Status.Ailments.QorSkillStunBuffElement2.ODDS_TYPE;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Effects of a blow besides its damage. Most of them work by chance; a sign above the target shows them as long as they last.</summary>
internal static class Marks
{
    /// <summary>Time after the damage.</summary>
    const float After = .06f;

    /// <summary>Poison that copies beside the first add to a blow: each brings the next row of the table nearer.</summary>
    static readonly List<int> spicier = [0, 108, 146, 197, 266, 359, 484, 654, 883, 1192, 1609, 2172];

    public static readonly Knack Stuns = new(("Some lose a turn.", "ときどき敵を一回休ませる。"))
    {
        Leaves = blow => blow.At<QorSkillStunBuffElement2>(After, stars => ByKind(stars, "stun")),
    };

    public static readonly Knack Deafens = new(("Whoever hears it too well faints, and is soft meanwhile.", "まともに聞いた敵は気を失い、そのあいだ打たれ弱い。"))
    {
        Leaves = blow => blow.At<QorSkillFaintBuffElement2>(After, faint => ByKind(faint, "stun")),
    };

    /// <summary>The sleep also continues in the foe's next life.</summary>
    public static readonly Knack Lulls = new(("Some go on sleeping, even if they get up.", "起き上がっても眠りつづける敵がいる。"))
    {
        Leaves = blow => blow.At<QorSkillNonStopStunBuffElement2>(After, sleep => ByKind(sleep, "sleep")),
    };

    public static readonly Knack MakesDrowsy = new(("Makes foes drowsy: they are stunned twice as easily.", "敵をねむくする。気絶しやすさ二倍。"))
    {
        Leaves = blow => blow.At<QorSkillStunWeakBuffElement>(After, drowsy => drowsy.buffIdleSkillName = Signs.WornOf("sleep")),
    };

    public static readonly Knack Enchants = new(("Some follow the shapes instead of fighting, and are soft meanwhile.", "影に見とれて戦わない敵がいる。そのあいだ打たれ弱い。"))
    {
        Leaves = blow => blow.At<QorSkillHypnosisBuffElement2>(After, shapes =>
        {
            (shapes.DamageRate, shapes.oddsType) = (.25f, QorSkillHypnosisBuffElement2.ODDS_TYPE.LOAD_TABLE);
            shapes.buffIdleSkillName = Signs.WornOf("sleep");
        }),
    };

    public static readonly Knack Blinds = new(("Blinds some foes: they miss half of their blows.", "ときどき目つぶし。敵は半分ほど空振りする。"))
    {
        Leaves = blow => blow.At<QorSkillDarknessBuffElement2>(After, dark =>
        {
            dark.buffType = BuffType.Darkness;
            dark.buffPower = .5f;
            dark.buffPercent = 60;
            dark.noCritical = true;
            dark.buffIdleSkillName = Signs.WornOf("dark");
        }),
    };

    public static readonly Knack Itches = Poison<QorSkillPoisonBuffElement3>(("Itches a little each turn, and more with each gift.",
        "毎ターンむずがゆい。贈り物が多いほど。"),
        QorBattlePoisonTable.PoisonType.NormalPoison, spice => (spice.UsePlusNum, spice.PoisonAddPlusList) = (true, spicier))
        .Glowing(new(.95f, .3f, .1f));

    public static readonly Knack Pricks = Poison<QorSkillPoisonBuffElement4>(("A thorn stays, and hurts each turn.", "とげが残り、毎ターン痛む。"),
        QorBattlePoisonTable.PoisonType.DeadlyPoison, thorn => thorn.NoCriticalGUI = true);

    public static readonly Knack Nibbles = Poison<QorSkillPoisonBuffElement5>(("Moths stay and nibble each turn.", "蛾が残り、毎ターンかじる。"),
        QorBattlePoisonTable.PoisonType.HighDeadlyPoison, moths => moths.atkPowerRate = .6f);

    public static readonly Knack LooksBack = new(("Her last look stays: it hurts each turn, more and more.", "最後のまなざしが残り、毎ターンだんだん強く傷つける。"))
    {
        Leaves = blow => blow.At<QorSkillTWCurseBuffElement>(After, look =>
        {
            look.buffCountRate = [.2f, .3f, .42f, .56f];
            look.buffTurnEndSkillNameS = CommonSkills.Cursed;
            look.buffTurnEndSkillNameM = CommonSkills.Cursed;
            look.buffTurnEndSkillNameL = CommonSkills.Cursed;
            look.buffIdleSkillName = Signs.WornOf("curse");
        }),
    };

    public static readonly Knack Steals = new(("Pulls something out of their wool: more falls from them.", "毛の中から何か抜き取る。落とし物が増える。"))
    {
        Leaves = blow => blow.At<QorSkillStealBuffElement2>(0, theft =>
        {
            theft.buffTurnEndSkillNameS = CommonSkills.Stolen;
            theft.buffTurnEndSkillNameM = CommonSkills.Stolen;
            theft.buffTurnEndSkillNameL = CommonSkills.Stolen;
        }),
    };

    public static readonly Knack ChalksThem = new(("Chalks a weak spot on those who have none.", "弱点のない敵に印をつける。"))
    {
        Leaves = blow => blow.At<QorSkillBuffGenerateWeaknessesElement>(After, chalk =>
        {
            chalk.weakRate = 1.3f;
            chalk.buffIdleSkillName = Signs.WornOf("clash");
        }),
    };

    public static readonly Knack FindsThinSpots = new(("Finds thin spots, and more often with each gift.", "薄いところを見つける。贈り物が多いほど。"))
    {
        FindsWeakSpots = true,
        Leaves = blow => blow.At<QorSkillBuffGenerateWeaknessesPercentElement>(After, spot =>
            (spot.weakRate, spot.buffPercent, spot.buffIdleSkillName) =
                (1.4f, [35, 40, 45, 50, 60, 63, 66, 69, 72, 75, 78, 81], Signs.WornOf("clash"))),
    };

    public static readonly Knack FindsHoles = new(("Finds weak spots now and then, and nearly always behind a hedge or a scarf.",
        "ときどき弱点を見つける。生け垣やマフラーごしなら、たいてい見つかる。"))
    {
        Leaves = blow =>
        {
            foreach (var isShielded in (ReadOnlySpan<bool>)[true, false])
                blow.At<QorSkillBuffGenerateWeaknessesPercentForBarrierElement>(After, hole =>
                {
                    hole.weakRate = 1.3f;
                    hole.isTargetBarrierEnemy = isShielded;
                    hole.buffPercent = isShielded ? [80] : [25];
                    hole.buffPercentPlayer = isShielded ? 80 : 25;
                    hole.buffIdleSkillName = Signs.WornOf("clash");
                });
        },
    };

    public static readonly Knack WidensThem = new(("Weak spots hurt more for two turns.", "弱点が2ターンのあいだ広がる。"))
    {
        Leaves = blow => blow.At<QorSkillWeakNessDamageUpBuffElement2>(After, wide =>
            (wide.buffType, wide.buffPower, wide.buffIdleSkillName) = (BuffType.WeaknessDamageUp, .5f, Signs.WornOf("clash"))),
    };

    public static readonly Knack UndoesThem = new(("On a weak spot, a thread may come out, and with it all but the last stitch.",
        "弱点なら糸が抜け、ひと針だけ残ることも。"))
    {
        Leaves = blow => blow.At<QorSkillRuleBreakerElement>(After, thread =>
        {
            thread.execRates = [1, 1, 2, 2, 3];
            thread.checkRates = [1, 1, 1, 2, 2];
            // They have so many hit points because nobody may beat them in a few blows.
            thread.invalidEnemyIDlist = [.. Enemies.All.Where(foe => foe.HpTimes > 1).Select(foe => foe.Id)];
        }),
    };

    public static readonly Knack Unpicks = new(("Unpicks a life of whoever has several.", "いくつもある命をひとつほどく。"))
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

    public static readonly Knack CutsTheThread = new(("Each turn another life comes undone.", "毎ターン命がひとつほどける。"))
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
    public static readonly Knack WashesOften = Washing(2);

    public static readonly Knack WashesOut = new(("In battles of attributes their colour comes out.", "属性の戦いでは敵の色が落ちる。"))
    {
        Leaves = blow =>
            blow.At<QorSkillAttributeChangeElement>(After, colour => colour.changeMode = QorSkillAttributeChangeElement.ChangeMode.ToNone),
    };

    /// <summary>Bosses and units immune to instant death may stay.</summary>
    public static readonly Knack ShowsThemOut = new(("Whoever has next to nothing left is shown out.", "力の尽きかけた敵は外へ出される。"))
    {
        Leaves = blow => blow.At<QorSkillHpPercentSpawnElement>(.3f, tired => tired.SpawnSkillList =
            [new() { limitHPRate = 1 }, new() { limitHPRate = .08f, isDirectSkill = true, m_GenerateSkillName = CommonSkills.ShownOut }]),
    };

    public static readonly Knack Weakens = new(("Some strike more softly afterwards.", "敵の攻撃が弱まることがある。"))
    {
        Leaves = blow => blow.At<QorSkillPercentBuffElement>(After, soft =>
        {
            soft.buffType = BuffType.AttackDown;
            soft.buffPower = 15;
            soft.buffPercent = 50;
            soft.buffIdleSkillName = Signs.WornOf("attack_down");
        }),
    };

    public static readonly Knack Loosens = new(("Foes give way for a turn.", "敵の防御が1ターン下がる。"))
    {
        Leaves = blow => blow.At<QorSkillTargetUnitFeatureBuffElement2>(After, loose =>
        {
            loose.targetUnitFeature = UnitFeature.Enemy;
            loose.buffType = BuffType.DefenceDownOneTurn;
            loose.buffPower = 15;
            loose.buffIdleSkillName = Signs.WornOf("defence_down");
        }),
    };

    /// <param name="level">Row of the table of poisons, which tells how large the share is.</param>
    static Knack Washing(int level) => new(("Washes a share of all strength out.", "力の一部を洗い流す。"))
    {
        Sign = "spirit",
        Leaves = blow => blow.At<QorSkillCleanDamageElement>(After, foam => foam.cleanLevel = level),
    };

    static Knack Poison<T>(Words note, QorBattlePoisonTable.PoisonType type, Action<T> set) where T : QorSkillPoisonBuffElement3 => new(note)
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
    };

    /// <summary>The outline of the target takes a colour for a moment.</summary>
    public static Knack Glowing(this Knack knack, Color edge) => knack with
    {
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
