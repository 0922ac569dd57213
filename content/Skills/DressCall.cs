using Vantoria.Engine.Physics;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Content.Skills;

/// <summary>
/// Before the helper whom her dress has called is kicked, the warden has the whole picture: another figure of her plays that, far from the battle,
/// before an eye of its own.
/// </summary>
internal static class DressCall
{
    const string Eye = "CutIn", Clip = "leans";

    const float Seconds = 1.15f;

    /// <summary>From her to the eye, and to what shines behind her.</summary>
    const float Before = 8, Behind = -3;

    static readonly Color dusk = new(.17f, .30f, .48f);

    public static void AddEye(SceneObject figure, PrincessType whose)
    {
        figure.Get<QorPrincessBattleController2>()!.m_PrincessType = whose;
        var eye = figure.Child(Eye).At(Before, 1, 0).Turned(0, 270, 0);
        eye.With<Camera>(camera => (camera.Orthographic, camera.Size, camera.Far, camera.Clear, camera.Background, camera.Enabled) =
            (true, 1.5f, 2 * Before, ClearMode.Color, dusk, false));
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

    public static IEnumerable<Template> All =>
    [
        SkillKit.Skill("DressCall", Seconds, skill =>
        {
            skill.At<QorSkillPrincessSkillCameraElement2>(0, view =>
                (view.cameraName, view.playAnimationName, view.wrapMode, view.useMainCameraSetting) = (Eye, Clip, WrapMode.ClampForever, true));
            skill.At<QorSkillPrincessSkillVoiceElement2>(.1f);
            skill.Motion(0, "win", WrapMode.Loop, 0);
            skill.Face(0, QorAvatar.LooksType.Joy, Seconds);
            skill.Sound(0, "P_SE_Whoosh_3");
            skill.Sound(.22f, "P_SE_Gift_Ring");
            skill.Shows(0, CommonSkills.Players + ":DressLight", 1.1f).offsetX = Behind;
            skill.Shows(.22f, "Greeting", 1.3f, .5f);
        }),
        SkillKit.Effect("DressLight", 1.3f * Seconds, o =>
        {
            // Everything from side to side, and rings that leave her.
            BattleEffects.Add(o, "Star", Blows.Star, 1, 2 * Seconds, 5.2f, p => (p.StartColor, p.StartColor2, p.Spin) = (new(.95f, .74f, .3f), new(.95f, .74f, .3f), 40));
            BattleEffects.Add(o.Child("Near").At(.2f, 0), "Rings", BattleEffects.Loop, 1, .7f, 7, p =>
            {
                p.Bursts = [.. Enumerable.Range(0, 4).Select(i => new Burst { Min = 1, Max = 1, Time = .15f + i * .2f })];
                (p.StartColor, p.SizeOverLife, p.ColorOverLife) = (new(1, .96f, .8f), BattleEffects.Grows(), BattleEffects.Fades());
            });
        }),
    ];
}
