using Vantoria.Content.Skills.Knacks;
using Vantoria.Engine.Physics;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Content.Skills;

/// <summary>
/// The warden's call for the helper of her dress fills the whole picture: another figure of her plays it, far from the battle, in front of a camera
/// of its own.
/// </summary>
internal static class DressCall
{
    const string Eye = "CutIn", Clip = "leans";

    const float Seconds = 1.15f;

    /// <summary>Distance from her to the camera, and to the light behind her.</summary>
    const float Before = 8, Behind = -3;

    static readonly Color dusk = new(.17f, .30f, .48f);

    public static void AddEye(SceneObject figure, PrincessType whose)
    {
        figure.Get<QorPrincessBattleController2>()!.m_PrincessType = whose;
        var eye = figure.Child(Eye).At(Before, 1, 0).Turned(0, 270, 0);
        eye.With<Camera>(camera =>
        {
            camera.Orthographic = true;
            camera.Size = 1.5f;
            camera.Far = 2 * Before;
            camera.Clear = ClearMode.Color;
            camera.Background = dusk;
            camera.Enabled = false;
        });
        eye.With<WholeWidth>(view => view.side = 1.2f);
        eye.With<ClipPlayer>(player =>
        {
            player.Clips = [player.Default = new()
            {
                Name = Clip,
                Length = Seconds,
                Wrap = WrapMode.ClampForever,
                Tracks =
                [
                    new() { Target = "position", Curves = [Curve.Constant(Before), Curve.Of((0, 1.5f), (.22f, 1.25f), (Seconds, 1.2f)),
                        Curve.Of((0, -2.4f), (.22f, -.1f), (Seconds, .15f))] },
                    new() { Target = $"{nameof(Camera)}.{nameof(Camera.Size)}", Curves = [Curve.Of((0, 2.6f), (.22f, 1.6f), (Seconds, 1.45f))] },
                ],
            }];
            (player.Enabled, player.PlayAtStart) = (false, false);
        });
    }

    public const string Dream = CommonSkills.Players + ":Dream", GreatDream = CommonSkills.Players + ":GreatDream";

    public const string MoonDream = CommonSkills.Players + ":MoonDream", GreatMoonDream = CommonSkills.Players + ":GreatMoonDream";

    public const string HarvestDream = CommonSkills.Players + ":HarvestDream", GreatHarvestDream = CommonSkills.Players + ":GreatHarvestDream";

    /// <summary>What a dream does for each of the party.</summary>
    /// <param name="Heals">Share of their hit points.</param>
    /// <param name="Lasts">None for one that only heals.</param>
    sealed record Deed(string Name, float Heals, BuffType Lasts = BuffType.None, float Power = 0);

    static readonly Dictionary<string, Deed> deeds = new()
    {
        [Dream] = new("Dreamt", .5f), [GreatDream] = new("GreatlyDreamt", 1, BuffType.AttackUp, 1.5f),
        [MoonDream] = new("Moonlit", 0, BuffType.ReduceDamage, .7f), [GreatMoonDream] = new("BrightlyMoonlit", .5f, BuffType.ReduceDamage, .45f),
        // It does not raise what gifts and clothes add: with them all are twice as strong.
        [HarvestDream] = new("Reaps", 0, BuffType.AttackUp, 1.4f), [GreatHarvestDream] = new("Feasts", 0, BuffType.AttackUp, Doubles),
    };

    const float Doubles = 2.45f;

    /// <summary>The dreaming unit stands so far away that it has to reach everywhere.</summary>
    const float Everywhere = 1000;

    public static IEnumerable<Template> All =>
    [
        .. deeds.SelectMany(dream => (Template[])
            [Dreams(dream.Key.Split(':')[1], dream.Value.Name, dream.Key.Contains("Great") ? 1 : .5f), Dreamt(dream.Value)]),
        SkillKit.Skill("DressCall", Seconds, skill =>
        {
            Beckons(skill);
            skill.Sound(.22f, "P_SE_Gift_Ring");
            skill.Shows(.22f, "Greeting", 1.3f, .5f);
        }),
        SkillKit.Effect("DressLight", 1.3f * Seconds, o =>
        {
            // Everything from side to side, and rings that leave her.
            BattleEffects.Add(o, "Star", Blows.Star, 1, 2 * Seconds, 5.2f, p =>
            {
                p.StartColor = new(.95f, .74f, .3f);
                p.StartColor2 = new(.95f, .74f, .3f);
                p.Spin = 40;
            });
            BattleEffects.Add(o.Child("Near").At(.2f, 0), "Rings", BattleEffects.Loop, 1, .7f, 7, p =>
            {
                p.Bursts = [.. Enumerable.Range(0, 4).Select(i => new Burst { Min = 1, Max = 1, Time = .15f + i * .2f })];
                (p.StartColor, p.SizeOverLife, p.ColorOverLife) = (new(1, .96f, .8f), BattleEffects.Grows(), BattleEffects.Fades());
            });
        }),
    ];

    /// <summary>Her animation in front of that camera, with its own light.</summary>
    static void Beckons(SceneObject skill)
    {
        skill.At<QorSkillPrincessSkillCameraElement2>(0, view =>
        {
            view.cameraName = Eye;
            view.playAnimationName = Clip;
            view.wrapMode = WrapMode.ClampForever;
            view.useMainCameraSetting = true;
        });
        skill.At<QorSkillPrincessSkillVoiceElement2>(.1f);
        skill.Motion(0, "win", WrapMode.Loop, 0);
        skill.Face(0, QorAvatar.LooksType.Joy, Seconds);
        skill.Sound(0, "P_SE_Whoosh_3");
        skill.Shows(0, CommonSkills.Players + ":DressLight", 1.1f).offsetX = Behind;
    }

    /// <summary>The animation of a dream in front of her camera, like that for a helper; its effect is shown on the party.</summary>
    static Template Dreams(string name, string dreamt, float grandeur) => SkillKit.Skill(name, Seconds, skill =>
    {
        Beckons(skill);
        skill.Sound(.2f, grandeur < 1 ? "P_SE_Gift_Ring" : "P_SE_LevelUp");
        skill.Shows(.22f, "Confetti", 1.3f, .5f);
        // The party is seen again a moment later.
        skill.At<QorSkillSphereHitElement2>(Seconds - .1f, wave =>
        {
            (wave.hitRadius, wave.hitSkillPosition) = (Everywhere, HitSkillPos.HitCharacterCenter);
            wave.reachesWaiting = true;
            wave.normalHitSkillAssetName = wave.weakHitSkillAssetName = $"{CommonSkills.Players}:{dreamt}";
            (wave.hitCustomTarget.useData, wave.hitCustomTarget.hitFriend) = (true, true);
        });
    }, skill => skill.hitFriend = true);

    static Template Dreamt(Deed deed) => SkillKit.Skill(deed.Name, 1, skill =>
    {
        if (deed.Heals > 0)
            skill.At<QorSkillRecoveryElement2>(0, heal => heal.recoveryRitu = deed.Heals);
        skill.Shows(0, "Heal", CompanionSkills.AboveCenter);
        skill.Sound(0, "P_SE_Heal");
        if (deed.Lasts != BuffType.None)
            skill.At<QorSkillBuffElement2>(.2f, strength => strength.Lays(deed.Lasts, deed.Power));
    });

    /// <summary>For players.</summary>
    public static Words Told(string dream)
    {
        var deed = deeds[dream];
        List<Words> told = [];
        if (deed.Heals > 0)
            told.Add(Words.Around(("heals {0}% of HP", "HPの{0}%を回復"), EffectWords.Share(deed.Heals)));
        if (deed.Lasts == BuffType.ReduceDamage)
            told.Add(Words.Around(("{0}% less damage for {1} turn(s)", "{1}ターン受けるダメージ-{0}%"), EffectWords.Share(1 - deed.Power), EffectWords.Turns(deed.Lasts)));
        else if (deed.Lasts == BuffType.AttackUp)
            told.Add(Words.Around(deed.Power == Doubles ? ("attack doubled for {0} turn(s)", "{0}ターン攻撃2倍") : ("attack up for {0} turn(s)", "{0}ターン攻撃アップ"),
                EffectWords.Turns(deed.Lasts)));
        return Words.Around(("All friends: {0}.", "仲間全員：{0}。"), Words.List(told));
    }
}
