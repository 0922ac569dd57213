/*
 * Makes knacks that show pictures before the camera while a companion acts: its face sliding in,
 * two faces with a sign, or three reels. Each is built by Of, whose Adds makes the acting skill
 * spawn a second skill at its start, and whose Needs builds that second skill, with one cut-in
 * element linked to the battle camera. The function handed to Of fills in the element, with Plane,
 * FaceOf and Fades as helpers. In, Shown and Out time the pictures and also the length of the
 * skill.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Managers;
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using static Vantoria.Game.Battle.Skills.Words.QorSkillBattleCutInElementBase;
using Three = Vantoria.Game.Battle.Skills.Words.QorSkillBattleCutInElement3;

namespace Vantoria.Content.Skills.Knacks;

/// <summary>Pictures that come before the field for a moment, beside the acting companion.</summary>
internal static class Cameos
{
    /// <summary>
    /// Used twice in Of, to build the skill and, after the colon, to spawn it; the two must agree.
    /// </summary>
    public const string Name = "Cameo";

    /// <summary>Of a picture, in the battle's units, and how far from the eye.</summary>
    const float Size = 2.1f, Before = 9;

    /// <summary>Seconds on the way in, there, and on the way out.</summary>
    const float In = .16f, Shown = .75f, Out = .2f;

    /// <summary>Position of the first one: above the party, beside the announcements at the top.</summary>
    static readonly Vector3 place = new(-3.8f, .95f, 0);

    /// <summary>The camera tilts towards the unit with a great skill, and its face comes in from the side.</summary>
    public static readonly Knack IsWatched = Of<QorSkillBattleCutInElement>((skill, unit, face) =>
    {
        (face.planeRenderer, face.dispTime) = (Plane(skill, "Face", FaceOf(unit)), Shown);
        Fades(face);
        // The face slides from x -7.8 to -3.8, drifts to -3.5 while it waits, and leaves towards
        // -7.8. The drift lasts as long as dispTime, so it fills the whole stay.
        face.dispPlaneMoveInfo = new()
        {
            planeStartPosition = place + new Vector3(-4, 0, 0), planeCenterPosition = place, planeEndPosition = place + new Vector3(-4, 0, 0),
            planeMoveTime = In, planeMoveEaseInType = EaseType.easeOutBack, planeMoveEaseOutType = EaseType.easeInQuad,
            // The picture drifts on slowly while it is shown.
            WaitTYpe = QorSkillBattleCutInElement.WAIT_TYPE.MOVE, planeCenterEndPosition = place + new Vector3(.3f, 0, 0), planeWaitTime = Shown,
        };
    }, Gestures.Leans);

    /// <summary>
    /// Shows the unit's face on two planes that share one material. The scales rise to 2.52 in .15
    /// seconds and return to 2.1 on the way out. Of gets no second function here, so this knack
    /// adds no gesture to the acting skill.
    /// </summary>
    public static readonly Knack ActTogether = Of<QorSkillBattleCutInElement2>((skill, unit, two) =>
    {
        var face = FaceOf(unit);
        (two.planeRenderer, two.planeRenderer2, two.dispTime) = (Plane(skill, "One", face), Plane(skill, "Other", face), Shown);
        Fades(two);
        (two.dispPlaneMoveInfo.planeStartPosition, two.dispPlaneMoveInfo.planeMoveTime, two.dispPlaneMoveInfo.planeMoveEaseInType) =
            (new(-5, 0, 0), In * 1.5f, EaseType.easeInQuad);
        (two.dsipPlaneWaitScaleInfo.planeEndScale, two.dsipPlaneWaitScaleInfo.planeScaleTime, two.dsipPlaneWaitScaleInfo.planeScaleEaseInType) =
            (new(Size * 1.2f), .15f, EaseType.easeOutBack);
        (two.dsipPlaneEndScaleInfo.planeEndScale, two.dsipPlaneEndScaleInfo.planeScaleTime) = (new(Size), Out);
        (two.dsipPlaneWaitShakeScaleInfo.planeShakeScale, two.dsipPlaneWaitShakeScaleInfo.planeShakeScaleTime) = (new(.15f, .15f, 0), .3f);
        // The sign appears when both pictures have met.
        two.StartWordEffectTime = In * 1.5f;
        // The sign hangs under the element's own object, so it goes along with the camera as the
        // faces do.
        two.wordCutInWordEffect = [skill.Child("Sign").At(0, -.9f, -.2f).With<QorCutInWordEffect>(sign =>
        {
            sign.wordRenderer = Plane(sign.Object, "Bond", BattleEffects.Ink("cameo_bond", HudArt.LargeSign("bond")), .2f);
            (sign.dispWordOnInfo.planeAlphaTime, sign.dispWordOffInfo.planeAlphaTime, sign.dispWordOffInfo.planeeEndAlpha) = (.05f, Out, 0);
            // Plane made it at .2 of Size, which is .42; it springs up to 1.155.
            sign.dsipWordStartScaleInfo.planeEndScale = new(Size * .55f);
            sign.dsipWordStartScaleInfo.planeScaleTime = .2f;
            sign.dsipWordStartScaleInfo.planeScaleEaseInType = EaseType.easeOutBack;
        })];
    });

    /// <summary>The reels stop one after the other.</summary>
    public static readonly Knack ShowsReels = Of<Three>((skill, _, reels) =>
    {
        // Each word picks both a material's name and its art. Keep three of them, as Each gives
        // three settings to every array below.
        string[] signs = ["critical", "spirit", "life"];
        reels.planeRenderer = [.. signs.Select((sign, i) =>
            Plane(skill, "Reel" + i, BattleEffects.Ink("reel_" + sign, HudArt.LargeSign(sign)), .7f))];
        reels.isEnabledHitStop = true;
        reels.dispPlaneOnInfo = Each(_ => Fade(1, .05f));
        // Later reels take longer to come in, .1, .23 and .36 seconds, so they wait less: .75, .65
        // and .55.
        reels.dispPlaneWaitInfo = Each(i => Fade(1, Shown - i * .1f));
        reels.dispPlaneOffInfo = Each(_ => Fade(0, Out));
        (reels.dispPlaneInMoveInfo, reels.dispPlaneOutMoveInfo) = (Each(i => Moves(i, 3, 0, .1f + i * .13f)), Each(i => Moves(i, 0, 3, Out)));

        static T[] Each<T>(Func<int, T> make) => [make(0), make(1), make(2)];

        // Fits only ends of 0 and 1: to 1 starts from 0, and to 0 starts from 1.
        static FadeInfo Fade(float to, float time) => new() { planeStartAlpha = 1 - to, planeeEndAlpha = to, planeAlphaTime = time };

        static Three.PlaneMoveInfo Moves(int i, float from, float to, float time) => new()
        {
            planeStartPosition = At(i, from), planeEndPosition = At(i, to), planeMoveTime = time, planeMoveEaseInType = EaseType.easeOutBack,
        };

        // The reels stand at x -1.7, 0 and 1.7.
        static Vector3 At(int i, float height) => new((i - 1) * 1.7f, height, 0);
    }, Gestures.Leans);

    /// <summary>In a skill of its own, which stays with the eye and ends by itself.</summary>
    static Knack Of<T>(Action<SceneObject, UnitDef, T> set, Action<SceneObject, UnitDef>? adds = null) where T : QorSkillBaseElement2 =>
        new()
        {
            Adds = (skill, unit) =>
            {
                skill.At<QorSkillSpawnElement2>(0, shows => shows.spawnAssetNames = [$"{CompanionSkills.Bundle(unit.Job)}:{Name}"]);
                adds?.Invoke(skill, unit);
            },
            Needs = unit =>
            [
                SkillKit.Skill(Name, In + Shown + Out + .3f, skill =>
                {
                    var shown = skill.At<T>(0);
                    // The single face has its height in place already; the other pictures are laid
                    // out around 0 and lifted by 1.8 here.
                    shown.Transform.LocalPosition = new(0, typeof(T) == typeof(QorSkillBattleCutInElement) ? 0 : 1.8f, Before);
                    set(shown.Object, unit, shown);
                }, skill => (skill.linkMode, skill.linkNodeName) = (LinkMode.CameraTrace, "BattleMainCamera")),
            ],
        };

    static void Fades(QorSkillBattleCutInElementBase face)
    {
        (face.dispPlaneOnInfo.planeAlphaTime, face.dispPlaneOffInfo.planeAlphaTime, face.dispPlaneOffInfo.planeeEndAlpha) = (In, Out, 0);
    }

    static MeshRenderer Plane(SceneObject o, string name, Material picture, float size = 1)
    {
        // A share of Size, not a length: .7 for a reel gives 1.47.
        var plane = o.Child(name).Scaled(Size * size, Size * size, Size * size);
        plane.With<MeshHolder>(holder => holder.SharedMesh = FadeCover.Quad);
        return plane.With<MeshRenderer>(renderer => renderer.SharedMaterials = [picture]);
    }

    static Material FaceOf(UnitDef unit) => BattleEffects.Ink("face_" + unit.Job, IconSteps.Bust(unit));
}
