/*
 * Gives three kinds of soldier their skills: one gets up again after falling, one throws his arm,
 * and one strikes harder the more he is hurt. Each has a Knack holding the words shown for him, a
 * method that sets up his battle controller, and a method that yields the skill templates.
 * Controller and templates meet only by name: a name passed to Wards.Own or SkillNames in a set-up
 * has to be built as a template for the same unit. The arm needs one more step, HasLooseArm, which
 * gives the body the thread that HangsByAThread switches.
 */
using Vantoria.Content.Art.Clothing;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.ToyGuard;
using Vantoria.Game.Battle.Units.Traits;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the soldiers of the Moth-Eaten Guard.</summary>
internal static class Guardsmen
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Seconds until the arm is off.</summary>
    const float Off = .22f;

    /// <summary>Factor of his attack when hardly anything of him is left.</summary>
    const float Fiercest = 2;

    /// <summary>Nodes of a body: the arm, and the loose thread that replaces it.</summary>
    const string Arm = "ArmR", Thread = "LooseThread";

    public static readonly Knack StandsAgain = new(Words.Around(Lives.GetsUpAgain, Lives.Once));

    /// <summary>The arm flies at its target, and back.</summary>
    public static readonly Knack ThrowsHisArm = new(Whom.OnTheWay)
    {
        Sight = 12,
        Worth = FistOf,
        Moves = move =>
        {
            move.Skill.Motion(0, "attack3");
            // The whoosh starts at .12, a tenth of a second before the arm leaves at Off.
            move.Skill.Sound(Off - .1f, "P_SE_Whoosh_3");
            move.Skill.At<QorSkill2WayTargetSpawnElement>(Off, throws =>
            {
                // Arms builds "Arm1" to "Arm5", so a level outside 1 to 5 would name an arm that
                // it does not build. The same one goes into both lists of the spawner.
                var arm = move.Own("Arm" + move.Level);
                (throws.spawnAssetNames, throws.spawnMultiHitAssetNames, throws.isEnabledTargetSelector) = ([arm], [arm], true);
                (throws.setTargetType, throws.upRangeAngle, throws.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 90, 90);
            }).From(1.1f, .5f);
        },
    };

    /// <summary>Strength of the arm, by level.</summary>
    static float FistOf(int level) => 3.4f + .7f * level;

    /// <summary>
    /// The words quote Fiercest, and the last step in WearsThin uses it too, so text and effect
    /// change together.
    /// </summary>
    public static readonly Knack ThinnerAndFiercer =
        new(Words.Joined([EffectWords.HarderWhenHurt(Fiercest), Lives.FeelsBetter])) { Levels = Lives.BetterByLevel };

    /// <summary>
    /// Sets up the soldier who gets up again. Both skills named here, Salutes and Polishes, are
    /// built by the method Salutes.
    /// </summary>
    public static void Polishes(QorVerozaGilBattleController unit, UnitDef who)
    {
        (unit.winSkillName, unit.FadeInTimeOnWinSkillEnd) = (Wards.Own(who, "Salutes"), .2f);
        unit.Object.With<QorGutsSystemComponent>(guts =>
        {
            guts.MaxReviveCount = Lives.Once;
            guts.gutsReviveSkillName = Wards.Own(who, "Polishes");
            // Reaches past the recovery at .9 in the Polishes skill, and ends before that skill's
            // 1.6 seconds are over.
            guts.gutsReviveMutekiTime = 1.4f;
            guts.IconType = QorGutsSystemComponent.ICON_TYPE.LUCKY;
        });
    }

    public static IEnumerable<Template> Salutes(UnitDef unit) =>
    [
        Shines("Polishes", 1.6f, skill =>
        {
            // The blow that felled him may also have forbidden healing, and he would fall again at a touch.
            skill.At<QorSkillDeleteBuffElement>(.85f, rub => rub.DeleteBuffs = [BuffType.NotRecoveryHp]);
            // Has to come after the deletion at .85: the other way round, the ban on healing could
            // still be in force when he is healed.
            skill.At<QorSkillRecoveryElement2>(.9f, well => well.recoveryRitu = .5f);
        }),
        Shines("Salutes", 2.6f, skill => skill.Shows(1, "Confetti", 1.6f)),
    ];

    /// <summary>Hardly there, a rub, and as good as new.</summary>
    static Template Shines(string name, float seconds, Action<SceneObject> more) => SkillKit.Skill(name, seconds, skill =>
    {
        // He fades to .12 by .3, is rubbed while hardly visible, and fades back from .75 to .9.
        // The times are fixed, so the skill must last longer than .9 seconds.
        Fades(0, .12f, .3f);
        skill.Motion(0, "attack3");
        foreach (var time in (ReadOnlySpan<float>)[.25f, .45f, .65f])
            skill.Sound(time, "P_SE_Whoosh_1");
        Fades(.75f, 1, .15f);
        skill.Shows(.8f, "Spark", 1.3f, .3f);
        skill.Sound(.8f, "P_SE_Star_2");
        skill.Motion(.85f, "win", WrapMode.Loop);
        // Holds the face until .05 before the end: for 1.6 seconds it lasts .7, from .85 to 1.55.
        skill.Face(.85f, QorAvatar.LooksType.Joy, seconds - .9f);
        more(skill);

        void Fades(float time, float alpha, float within) =>
            skill.At<QorSkillAvatarAlphaFadeElement2>(time, fade => (fade.targetAlpha, fade.alphaAnimationTime) = (alpha, within));
    }, skill => skill.stopAnimationAtTheEnd = true);

    /// <summary>
    /// Sets which nodes are switched when he enters. The names have to be those in the body: Arm is
    /// part of it, and Thread is added by HasLooseArm.
    /// </summary>
    public static void HangsByAThread(QorVerozaShirouBattleController unit, UnitDef who)
    {
        unit.onEnterEnableNodeNames = [Arm];
        unit.onEnterDisableNodeNames = [Thread];
    }

    public static void HasLooseArm(SceneObject body)
    {
        // Inactive nodes are searched too. A body without a node called ArmR fails on the next
        // line, as the result would be null.
        var arm = Array.Find(body.GetAllBelow<Transform>(inactive: true), node => node.Name == Arm)!;
        var at = arm.LocalPosition;
        // Hung on the arm's parent and not on the arm, so hiding or shrinking the arm leaves the
        // thread alone. At a thousandth of its size it can't be seen until something enlarges it.
        var thread = arm.Parent!.Object.Child(Thread).At(at.X, at.Y, at.Z).Scaled(.001f, .001f, .001f);
        Model model = new(null, 200);
        ToyBox.LooseThread(model);
        thread.With<MeshHolder>(holder => holder.SharedMesh = model.Build().ToMesh(Thread));
        thread.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
    }

    /// <summary>
    /// Yields two templates for each of five levels: the arm that flies, and the Boxes skill that
    /// it carries and that does the striking.
    /// </summary>
    public static IEnumerable<Template> Arms(UnitDef unit) => Enumerable.Range(1, 5).SelectMany(level => (Template[])
    [
        Author.Template("Arm" + level, o =>
        {
            Sent.Show(o, unit, .8f);
            o.With<QorKanshoBakuyaBulletBattleController>(arm =>
            {
                (arm.moveType, arm.moveSpeed, arm.rotationMode) = (Flight.MoveType.Homing100, 9, Flight.RotationMode.MoveDirection);
                // Out for at most 1.6 seconds and back for 1.2 makes 2.8, which the 3 seconds of
                // Boxes and its keepTime cover. With longer flights the blow would end before the
                // arm is home. At speed 9 the way out can be 14.4, more than the knack's Sight of
                // 12.
                arm.maxMoveTime = 1.6f;
                arm.moveEndRadius = .1f;
                arm.moveEndMode = Flight.MoveEndMode.BackToOwner;
                arm.moveEndOwnerDirection = Flight.MoveEndOwnerDirection.None;
                (arm.backMaxMoveTime, arm.backHomingPower, arm.backMoveEndRadius) = (1.2f, .4f, .9f);
                arm.enterWaitTime = 0;
                arm.exitFadeOutTime = -1;
                arm.exitWaitTime = .05f;
                arm.normalSkillNames = [Wards.Own(unit, "Boxes" + level)];
            });
        }),
        SkillKit.Skill("Boxes" + level, 3, skill => skill.At<QorSkillMovingHitElement2>(0, fist =>
        {
            (fist.keepTime, fist.itemHit, fist.hitRadius) = (3, false, 1.35f);
            // FistOf gives 4.1 at level 1 and 6.9 at level 5. The knack's Worth reads the same
            // method, so the two stay in step.
            fist.atkPowerRate = FistOf(level) * SkillWeights.Of(unit);
            fist.normalHitSkillAssetName = CommonSkills.Struck;
            fist.weakHitSkillAssetName = CommonSkills.StruckWeak;
            fist.hitSkillPosition = HitSkillPos.HitPoint;
        }),
            skill => (skill.hitEnemy, skill.linkMode) = (true, LinkMode.RootTrace)),
    ]);

    public static void WearsThin(QorVerozaVadirolGirlBattleController unit, UnitDef who)
    {
        unit.regenerateSkillNames = who.SkillNames("Brushes");
        // Steps run from light wounds to grave ones: .8 of his health goes with 1.2, .5 with 1.5,
        // and .25 with Fiercest.
        unit.Object.With<QorAdversitySystemComponent>(thin => thin.adversitySystem.atkUpRateSettings =
        [
            From(.8f, 1.2f), From(.5f, 1.5f), From(.25f, Fiercest),
        ]);

        static AttackByHitPoints.AtkUpRateAsHP From(float left, float rate) => new() { limitHPRate = left, atkUpRate = rate };
    }

    /// <summary>
    /// Builds "Brushes1" to "Brushes5", the names that WearsThin gives to regenerateSkillNames.
    /// Only the share healed differs between them.
    /// </summary>
    public static IEnumerable<Template> BrushesUp(UnitDef unit) =>
        Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Brushes" + level, .5f, skill =>
        {
            skill.Motion(0, "attack3");
            skill.Shows(.1f, "Puff", Middle, .5f);
            foreach (var time in (ReadOnlySpan<float>)[.05f, .2f])
                skill.Sound(time, "P_SE_Whoosh_1");
            skill.At<QorSkillRecoveryElement2>(.1f, better => better.recoveryRitu = Lives.BetterAt(level));
        }));
}
