using Vantoria.Content.World;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Effects on friends or foes that last for some turns. Their length, sum and end are rows in the table of effects.</summary>
internal static class Lasting
{
    /// <summary>Time after the blow or the help.</summary>
    const float After = .06f;

    const float Middle = CompanionSkills.Middle;

    /// <summary>In percent.</summary>
    const int Unseen = 40;

    /// <summary>By which each blow that she takes raises her attack.</summary>
    const float Remembered = .08f;

    /// <summary>By which each blow that he takes raises his defence.</summary>
    const float Firmer = .2f;

    /// <summary>Skills that such effects start on the units that have them.</summary>
    const string RisesAgain = "P_Common:RisesAgain", Helped = "P_Common:SecondHelping", OnceMore = "P_Common:ActsAgain",
        Popped = "P_Common:Pops", Melted = "P_Common:Melts";

    /// <summary>Sparks that go on smouldering hurt.</summary>
    public const string Burnt = "P_Common:Smoulders";

    /// <summary>Whoever has been freed of something is glad, and seen.</summary>
    public const string Cured = "P_Common:Cured";

    /// <summary>On a unit that an effect can't hold.</summary>
    public const string Unharmed = "P_Common:Unharmed";

    /// <summary>Skills for the common bundle.</summary>
    public static IEnumerable<Template> Skills =>
    [
        SkillKit.Skill("RisesAgain", 1.2f, skill =>
        {
            skill.Motion(.1f, "rise");
            skill.Face(0, QorAvatar.LooksType.Joy, 1.2f);
            skill.At<QorSkillRecoveryElement2>(.1f, heal => heal.recoveryRitu = .25f);
            skill.Shows(.1f, "Heal", Middle);
            skill.Shows(.1f, "Ring", Middle);
            skill.Sound(.1f, "P_SE_Heal");
        }, skill => skill.intervalTime = 1),
        SkillKit.Skill("SecondHelping", .8f, skill =>
        {
            skill.At<QorSkillRecoveryElement2>(0, heal =>
            {
                heal.recoveryRituMode = QorSkillRecoveryElement2.RecoveryRituMode.BuffValue;
                heal.recoveryRituBuffType = BuffType.Regenerator;
            });
            skill.Shows(0, "Heal", Middle);
            skill.Sound(0, "P_SE_Heal");
        }, skill => skill.intervalTime = .6f),
        SkillKit.Skill("ActsAgain", .5f, skill =>
        {
            skill.Motion(0, "win");
            skill.Shows(0, "Greeting", 1.5f);
            skill.Sound(0, "P_SE_Buff");
        }),
        SkillKit.Skill("Cured", 1.8f, skill =>
        {
            // Until then the healed hit points stand in front of it.
            const float seen = .8f;
            Signs.Show(skill, "cured", seen);
            skill.Shows(seen, "Ring", Middle);
            skill.Face(seen, QorAvatar.LooksType.Joy, .9f);
            skill.Sound(seen, "P_SE_Star_1");
        }),
        SkillKit.Skill("Unharmed", .5f, skill =>
        {
            skill.Shows(0, "Wave", Middle);
            skill.Sound(0, "P_SE_Bounce_Felt_1");
        }),
        Suffers("Smoulders", "Ember", "P_SE_Hit_Light_1", BuffType.Burn), Suffers("Pops", "Crack", "P_SE_Hit_Heavy_1", BuffType.Explosion),
        Suffers("Melts", "Venom", "P_SE_Wave", BuffType.IronHeartDamage, before: 0),
    ];

    /// <summary>Started with as much as the effect is worth.</summary>
    /// <param name="before">Towards the camera, where a large unit does not hide it.</param>
    static Template Suffers(string name, string seen, string sound, BuffType kind, float before = SkillKit.Front) => SkillKit.Skill(name, .9f, skill =>
    {
        skill.Shows(0, seen, .6f).offsetX = before;
        skill.Sound(0, sound);
        skill.At<QorSkillPercentDamageElement2>(.25f, hurt =>
        {
            hurt.percentType = PercentDamageType.Constant;
            hurt.useAtkPower = true;
            hurt.useBlock = false;
            hurt.invalidReflect = true;
            hurt.buffMetaData = kind;
        });
    }, skill => skill.intervalTime = CommonSkills.Suffering);

    // Effects on friends.

    public static readonly Knack WrapsThemUp = Helps(null, "life",
        35, BuffType.Resurrection, 1,
        bandage => bandage.buffInvalidSkillName = RisesAgain);

    public static readonly Knack SecondHelping = Helps(null, "healing", 40,
        BuffType.Regenerator, .1f,
        soup => soup.buffTurnEndSkillName = Helped);

    /// <summary>Also stops effects that come later.</summary>
    public static readonly Knack KeepsBadAway = Helps(("Cures all friends of their ailments.", "仲間全員の状態異常を治す。"), null, 100,
        BuffType.InvalidBadStatus, 1,
        roof =>
        {
            Signs.Show(roof.Transform.Parent!.Object, "ward");
            roof.buffInvalidSkillName = Unharmed;
            roof.Transform.Parent!.Object.At<QorSkillBuffRemoveElement>(.05f,
                all => all.removeType = QorSkillBuffRemoveElement.RemoveType.AllBadStatus);
        });

    public static readonly Knack DrumsThemTwice = Aids.Friends<QorSkillPercentBuffElement>(null, "Twice",
        beat => beat.Lays(BuffType.OneMoreAttack, 1, 20, "again").buffInvalidSkillName = OnceMore, areWaiting: false);

    public static readonly Knack HandsOutLuck = Aids.Friends<QorSkillPercentBuffElement>(null,
        "Lucky",
        luck => Tell(luck, "critical", BuffType.CriticalUp, 1500));

    public static readonly Knack Tailwind = Aids.Friends<QorSkillPercentBuffElement>(null, "Blown",
        wind => Tell(wind, "attack_up", BuffType.PowerBooster, 1.2f), areWaiting: false);

    public static readonly Knack ThreadsNeedles = Aids.Friends<QorSkillPercentBuffElement>(
        null, "Threaded",
        thread => Tell(thread, "pierce", BuffType.PenetrateUp, 1));

    public static readonly Knack HalvesTheDark = Aids.Friends<QorSkillPercentBuffElement>(null, "Lit",
        shine => Tell(shine, "spirit", BuffType.ReduceAttribute, .5f).newAttributeType = NewAttributeType.Yami);

    // Effects on the owner.

    public static readonly Knack StaysUnseen =
        Aids.Self<QorSkillPercentBuffElement>(EffectWords.Of(BuffType.AvoidanceUp, Unseen), leaf =>
            leaf.Lays(BuffType.AvoidanceUp, 1, Unseen));

    public static readonly Knack SettlesFirmly =
        Aids.Self<QorSkillBuffElement2>(Words.Around(("Each blow taken: Defence +{0}%, at most +{1}%.", "攻撃を受けるたび、防御+{0}%（最大+{1}%）。"),
            EffectWords.Share(Firmer), EffectWords.Most(BuffType.AccumDefenceUp)), stone =>
            stone.Lays(BuffType.AccumDefenceUp, Firmer));

    public static readonly Knack ForgetsNothing =
        Aids.Self<QorSkillBuffElement2>(Words.Around(("Each blow taken: Attack +{0}%, at most +{1}%.", "攻撃を受けるたび、攻撃+{0}%（最大+{1}%）。"),
            EffectWords.Share(Remembered), EffectWords.Most(BuffType.AccumAttackUp)), pot =>
            pot.Lays(BuffType.AccumAttackUp, Remembered));

    // Effects on foes.

    public static readonly Knack BreaksColours =
        Leaves(mallet =>
        {
            mallet.Lays(BuffType.AttributeBreak, 1, 50, "broken");
            // Units of light or darkness have no other attribute.
            mallet.Transform.Parent!.Object.At<QorSkillPercentBuffElement>(After).Lays(BuffType.NewAttributeBreak, 1, 50, "broken");
        });

    public static readonly Knack DriesThemOut = Leaves(heat =>
            heat.Lays(BuffType.NotRecoveryHp, 1, 80, "unhealed"));

    public static readonly Knack GoesToTheHeart = Leaves(rue =>
        rue.Lays(BuffType.HeartBreak, 1.4f, 60, "no_life"));

    public static readonly Knack Smoulders = Leaves(ember =>
    {
        ember.Lays(BuffType.Burn, .35f, 40, "burn").buffTurnEndSkillName = Burnt;
        ember.buffPowerBase = QorSkillBuffElement2.BuffPowerBase.OwnerAttackPower;
    });

    public static readonly Knack LastGrain = Leaves(grain =>
        {
            grain.Lays(BuffType.Explosion, .4f, 60, "fuse").buffTurnEndSkillName = Popped;
            grain.buffPowerBase = QorSkillBuffElement2.BuffPowerBase.OwnerAttackPower;
        });

    /// <summary>Nobody chooses her for it: a single kind of foe is frozen in, and only while it is soft.</summary>
    public static readonly Knack MeltsTheFrozen = new()
    {
        Leaves = blow => blow.At<QorSkillPercentBuffElement>(After, pan =>
        {
            pan.Lays(BuffType.IronHeartDamage, .5f, 100).buffTurnEndSkillName = Melted;
            pan.buffPowerBase = QorSkillBuffElement2.BuffPowerBase.OwnerAttackPower;
        }),
    };

    /// <summary>Five times, and nothing is left to press.</summary>
    public static readonly Knack PressesThemFlat =
        Leaves(iron =>
        {
            iron.Lays(BuffType.PursuitZeroDefence, 20, 100, "defence_down");
            iron.Transform.Parent!.Object.At<QorSkillPercentBuffElement>(After).Lays(BuffType.PursuitUpDamage, .25f, 100);
        });

    public static readonly Knack Lathers = Leaves(foam =>
        foam.Lays(BuffType.DefenceDownUnlimitOneTurn, 12, 100, "defence_down"));

    public static readonly Knack PinchesStrength = Leaves(pinch =>
        pinch.Lays(BuffType.AttackDownUnlimitOneTurn, 6, 100, "attack_down"));

    public static readonly Knack SlapsThemSilly = Leaves(leaf => leaf.Lays(BuffType.AttackDownOneTurn, 25, 60, "attack_down"));

    // Blows that some things can't stop.

    public static readonly Knack CracksShells = Blows(("Strikes through shells.", "殻を貫く。"), AttackFeature.InvalidClashGauge);

    public static readonly Knack SnipsPaper = Blows(("Strikes through paper shields.", "紙の盾を貫く。"), AttackFeature.InvalidSuperOnmyouji);

    public static readonly Knack GoneTooSoon = Blows(("No foe strikes back.", "敵に反撃されない。"),
        AttackFeature.InvalidCounterAttackSkill);

    static Knack Blows(Words note, AttackFeature feature) => new(note)
    {
        Leaves = blow =>
        {
            foreach (var damage in blow.GetAllBelow<BlowElement>())
                damage.attackFeature = feature;
        },
    };

    static Knack Helps(Words? more, string? sign, int percent, BuffType kind, float power, Action<QorSkillPercentBuffElement> set) => new Knack(more)
    {
        Leaves = help => set(help.At<QorSkillPercentBuffElement>(After).Lays(kind, power, percent, sign)),
    }.Told(isForFriends: true);

    static Knack Leaves(Action<QorSkillPercentBuffElement> set) => new Knack { Leaves = blow => blow.At(After, set) }.Told();

    /// <summary>On all friends: one sign for each is enough, the bar tells the rest.</summary>
    static QorSkillPercentBuffElement Tell(QorSkillPercentBuffElement laid, string sign, BuffType kind, float power)
    {
        Signs.Show(laid.Transform.Parent!.Object, sign);
        return laid.Lays(kind, power, 100);
    }
}
