using Vantoria.Content.Skills.Knacks;

namespace Vantoria.Content.Skills;

/// <summary>
/// Helpers for writing skills: <c>skill.At&lt;QorSkillSoundElement2&gt;(0.2f, sound => sound.audioName = "P_SE_Heal")</c> plays a sound after a fifth
/// of a second. The fields of each element describe its options.
/// </summary>
internal static class SkillKit
{
    /// <summary>Towards the camera, in front of all figures, for any direction of a skill's owner.</summary>
    public const float Front = 7;

    /// <summary>What shines behind a unit.</summary>
    public const string Light = "Light";

    /// <summary>Radius that reaches the whole party, from wherever a unit has flown.</summary>
    public const float WholeField = 30;

    static readonly (string First, string[] Others)[] takes =
    [
        TakesOf("P_SE_Kick", 3), TakesOf("P_SE_Whoosh", 3), TakesOf("P_SE_Hit_Light", 3), TakesOf("P_SE_Hit_Heavy", 3),
        TakesOf("P_SE_Hit_Critical", 2),
        TakesOf("P_SE_Hush_Gone", 3), TakesOf("P_SE_Bounce_Felt", 3), TakesOf("P_SE_Bounce_Wood", 3), TakesOf("P_SE_Coin", 3),
    ];

    /// <param name="name">Name of a bundle, or of an asset in one.</param>
    /// <param name="seconds">Length of the skill.</param>
    public static Template Skill(string name, float seconds, Action<SceneObject> elements, Action<QorSkill2>? set = null) =>
        Skill<QorSkill2>(name, seconds, elements, set);

    /// <summary>One of another kind.</summary>
    /// <inheritdoc cref="Skill(string, float, Action{SceneObject}, Action{QorSkill2}?)"/>
    public static Template Skill<T>(string name, float seconds, Action<SceneObject> elements, Action<T>? set = null) where T : QorSkill2, new() =>
        Author.Template(name, o =>
        {
            o.With<T>(skill =>
            {
                skill.endTime = seconds;
                set?.Invoke(skill);
            });
            elements(o);
        });

    /// <summary>An element that runs once, at a second of the skill's clock.</summary>
    public static T At<T>(this SceneObject skill, float time, Action<T>? set = null) where T : QorSkillBaseElement2 =>
        skill.Child(typeof(T).Name).With<T>(element =>
        {
            element.runTime = time;
            set?.Invoke(element);
            TakeTurn(element);
        });

    /// <summary>Leaves an effect. A critical hit makes it no stronger.</summary>
    public static T Lays<T>(this T element, BuffType effect, float power) where T : QorSkillBuffElement2
    {
        (element.buffType, element.buffPower, element.noCritical) = (effect, power, true);
        return element;
    }

    /// <summary>Leaves it by chance.</summary>
    /// <param name="sign">Seen above the head as long as it lasts; the bar tells for how long.</param>
    public static T Lays<T>(this T element, BuffType effect, float power, int percent, string? sign = null) where T : QorSkillPercentBuffElement
    {
        element.buffPercent = percent;
        if (sign != null)
            element.buffIdleSkillName = Signs.WornOf(sign);
        return element.Lays(effect, power);
    }

    /// <summary>Whoever is held would act as ever if its effect had no act of its own, which takes the place of the unit's.</summary>
    static void TakeTurn(QorSkillBaseElement2 element)
    {
        switch (element)
        {
            case StunningElement { buffAttackSkillName: "" } stun:
                stun.buffAttackSkillName = CommonSkills.Dazed;
                break;
            case QorSkillBuffElement2 { buffType: BuffType.Stun or BuffType.Curse, buffAttackSkillName: "" } held:
                held.buffAttackSkillName = CommonSkills.Dazed;
                break;
        }
    }

    /// <summary>
    /// Others may act as soon as the last blow was seen, if that is sooner. What only is to be seen or heard goes on meanwhile, and what was thrown has
    /// nearly arrived.
    /// </summary>
    /// <param name="seen">Seconds after that blow.</param>
    /// <param name="overlaps">The next one strikes out before it, so that its own falls soon after.</param>
    /// <param name="isAwaited">What was thrown has arrived by then, and the next one strikes out no sooner than the last blow falls.</param>
    public static void GivesWay(this SceneObject skill, float seen, bool overlaps = false, bool isAwaited = false)
    {
        // A little less than the quickest needs from striking out to its first blow. What falls from above does so later than it is called.
        const float shortest = .4f, lead = .3f, leadOfFalling = .1f;
        var flight = isAwaited ? BattleEffects.ThrowTime : .15f;
        var own = skill.Get<QorSkill2>()!;
        var elements = skill.GetAllBelow<QorSkillBaseElement2>(inactive: true);
        own.intervalTime = MathF.Min(own.intervalTime, MathF.Max(elements.Max(End), shortest) + seen);
        if (overlaps)
            own.leadTime = isAwaited ? seen : elements.Any(IsThrown) ? leadOfFalling : lead;

        static bool IsThrown(QorSkillBaseElement2 element) =>
            element is not QorSkillRunCharacterSkillElement && element.GetType().Namespace!.Contains(".Targets", StringComparison.Ordinal);

        float End(QorSkillBaseElement2 element)
        {
            // The last blow falls on landing.
            if (element is QorSkillFlyingMoveElement2 { moveEndSkillName: not "" } loop)
                return loop.runTime + loop.moveTime;
            if (!IsThrown(element) && element is not (StrikingElement or LastingEffectElement or DamagingElement))
                return 0;
            return element.runCount < 0 ? float.MaxValue : element.runTime + (element.runCount - 1) * element.runIntervalTime
                + (IsThrown(element) ? flight : element is QorSkillMovingHitElement2 ? element.keepTime : 0);
        }
    }

    /// <summary>An element that runs several times.</summary>
    public static T Every<T>(this SceneObject skill, float interval, int count, float from, Action<T>? set = null) where T : QorSkillBaseElement2 =>
        skill.At<T>(from, element =>
        {
            (element.runIntervalTime, element.runCount) = (interval, count);
            set?.Invoke(element);
        });

    /// <summary>Moves an element away from its owner's feet: z is ahead.</summary>
    public static T From<T>(this T element, float y, float z = 0) where T : QorSkillBaseElement2
    {
        element.Transform.LocalPosition = new(0, y, z);
        return element;
    }

    /// <summary>The owner plays a clip.</summary>
    public static void Motion(this SceneObject skill, float time, string clip, WrapMode wrap = WrapMode.Once, float blend = .1f) =>
        skill.At<QorSkillMotionElement2>(time, motion => (motion.playAnimationName, motion.wrapMode, motion.hokanTime) = (clip, wrap, blend));

    /// <summary>A tap in flight finds its owner looking to the right, wherever the foes are.</summary>
    public static void TurnsToTarget(this SceneObject skill) =>
        skill.At<QorSkillCharacterDirectionElement>(0, look => look.skillDirectionMode = QorSkill2.SkillDirectionMode.Target);

    /// <summary>Past the last foe, a tap in flight would strike nobody ahead.</summary>
    public static void TurnsBackPastAll(this SceneObject skill) => skill.At<QorSkillCharacterDirectionElement>(0, look =>
        (look.skillDirectionMode, look.onlyPastAll) = (QorSkill2.SkillDirectionMode.Target, true));

    /// <summary>Carries whoever was struck along with the blow, or to the one who struck, however it stands itself.</summary>
    public static void Carries(this SceneObject blow, float time, float along, float seconds) => blow.At<QorSkillTargetMovingElement2>(time, way =>
    {
        (way.movingLength, way.hokanTime, way.isNotCopySkillScale) = (along, seconds, true);
        way.upRangeAngle = way.downRangeAngle = 0;
        way.towardsStriker = along < 0;
    });

    public static void Face(this SceneObject skill, float time, QorAvatar.LooksType face, float seconds) =>
        skill.At<QorSkillFaceElement2>(time, element => (element.toFace, element.duration) = (face, seconds));

    static (string First, string[] Others) TakesOf(string sound, int count) =>
        ($"{sound}_1", [.. Enumerable.Range(2, count - 1).Select(take => $"{sound}_{take}")]);

    /// <summary>
    /// Adds a sound. Sounds of every turn have several variants: the name of the first plays any of them, the others only themselves.
    /// </summary>
    public static void Sound(this SceneObject skill, float time, string name)
    {
        if (Array.Find(takes, sound => sound.First == name) is { Others: { } others })
            skill.At<QorSkillSoundElement3>(time, sound => (sound.audioName, sound.m_AudioExtensionNames) = (name, [.. others]));
        else
            skill.At<QorSkillSoundElement2>(time, sound => sound.audioName = name);
    }

    /// <summary>An effect that all share, or with its bundle's name one of the skill's own.</summary>
    public static QorSkillParticleElement2 Shows(this SceneObject skill, float time, string effect, float y = 0, float z = 0) =>
        skill.At<QorSkillParticleElement2>(time,
            particles => particles.particleName = effect.Contains(':') ? effect : $"{BattleEffects.Bundle}:{effect}").From(y, z);

    /// <summary>An effect that the battle pools. Its own duration must be 0.</summary>
    /// <param name="seconds">Seconds until it returns to the pool.</param>
    public static KeptEffectElement Keeps(this SceneObject skill, string effect, float seconds, float y = 0) =>
        skill.At<KeptEffectElement>(0, kept => (kept.particleName, kept.seconds) =
            (effect.Contains(':') ? effect : $"{BattleEffects.Bundle}:{effect}", seconds)).From(y);

    /// <summary>Another skill begins at the owner's target.</summary>
    public static QorSkillVectorSpawnElement StartsAtTarget(this SceneObject skill, float time, string started) =>
        skill.At<QorSkillVectorSpawnElement>(time, begins =>
    {
        (begins.spawnAssetNames, begins.minVectorLength, begins.maxVectorLength) = ([started], 0, 0);
        // Beyond the edge of a great foe no blow would reach it.
        begins.addTargetRadius = false;
        (begins.spawnBasePosition, begins.spawnDirectionMode) =
            (QorSkillVectorSpawnElement.SpawnBasePosition.ParentCharacterTargetPosition, QorSkillVectorSpawnElement.SpawnDirectionMode.None);
    });

    public static void Quake(this SceneObject skill, float time, float range, float seconds = .4f) =>
        skill.At<QorSkillQuakeElement2>(time, quake => (quake.quakeRange, quake.quakeTime) = (range, seconds));

    /// <summary>Strikes all in a ball.</summary>
    /// <param name="struck">The skill that runs on the target.</param>
    /// <param name="struckWeak">The same where it hurts most.</param>
    public static QorSkillSphereHitElement2 Strikes(this SceneObject skill, float time, float radius, float power, string struck,
        string struckWeak = CommonSkills.StruckWeak) => skill.Strikes<QorSkillSphereHitElement2>(time, radius, power, struck, struckWeak);

    /// <summary>An answer also has to find a foe that struck by running: nothing else touches it before it is home again.</summary>
    public static QorSkillSphereHitElement3 Answers(this SceneObject skill, float time, float radius, float power, string struck,
        string struckWeak = CommonSkills.StruckWeak) => skill.Strikes<QorSkillSphereHitElement3>(time, radius, power, struck, struckWeak);

    static T Strikes<T>(this SceneObject skill, float time, float radius, float power, string struck, string struckWeak)
        where T : QorSkillSphereHitElement2 =>
        skill.At<T>(time, blow =>
        {
            blow.hitRadius = radius;
            blow.atkPowerRate = power;
            blow.normalHitSkillAssetName = struck;
            blow.weakHitSkillAssetName = struckWeak;
            blow.hitSkillPosition = HitSkillPos.HitPoint;
        });

    /// <summary>An effect that goes by itself.</summary>
    /// <param name="seconds">For which it makes particles; after as many again the last one is gone.</param>
    /// <param name="fitsOwner">Around a unit, and as large as it. A part named <see cref="Light"/> stays behind a large one.</param>
    public static Template Effect(string name, float seconds, Action<SceneObject> particles, bool fitsOwner = false) => Author.Template(name, o =>
    {
        particles(o);
        foreach (var system in fitsOwner ? o.GetAllBelow<ParticleSystem>(inactive: true) : [])
            system.Scale = ParticleScale.All;
        // Its clips pause together with its particles.
        if (o.GetBelow<ParticleSystem>() == null)
            o.With<QorParticleModelManager>(Lasts);
        else if (o.GetBelow<ClipPlayer>() != null)
            o.With<QorParticleManagerEx>(Lasts);
        else
            o.With<QorParticleManager>(Lasts);

        void Lasts(QorParticleManager effect)
        {
            effect.playTime = effect.fadeOutTime = seconds;
            (effect.fitsOwner, effect.glow) = (fitsOwner, fitsOwner ? o.Transform.Find(Light) : null);
        }
    });
}
