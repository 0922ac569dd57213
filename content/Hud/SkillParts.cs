using Vantoria.Content.Rooms;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>Shared by the buttons of skills at the lower right, and by their windows.</summary>
internal static class SkillParts
{
    /// <summary>Distance between two buttons.</summary>
    public const float Step = 92;

    /// <summary>In front of the mask that the battle lays under it.</summary>
    public const float WindowZ = -720;

    /// <summary>A row of buttons that comes in from the right, low enough not to cover units.</summary>
    /// <param name="place">Number of buttons before them.</param>
    public static T Buttons<T>(SceneObject screen, string name, int place) where T : SkillButtons
    {
        // On a screen that lies they are smaller: the last foe stands right above them.
        const float outside = 340, lying = .84f;
        var buttons = screen.Edge(name + "Edge", AnchorSide.BottomRight).Child("Place")
            .Both(-48 - lying * Step * place, 40, -56 - Step * place, 70, upright: 1, lying)
            .Child(name).With<T>();
        // Each button knows by itself when it takes touches.
        buttons.autoColliderOnOff = false;
        buttons.panelTween = buttons.Object.SlideIn(outside, 0, 0.25f);
        buttons.Object.At(outside, 0);
        return buttons;
    }

    /// <summary>A round button with a ring that runs outwards while a skill is ready.</summary>
    public static (Collider Area, QorTweenValuToOnUpdate Ring) Round(this SceneObject o, Component target, string call)
    {
        var area = o.Touch(84, 84, target, call);
        o.With<ButtonScale>();
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        var flash = o.Piece("face_brass", 0, 0, 92, 92, 1, "Ring");
        flash.Alpha = 0;
        return (area, flash.Object.With<QorTweenValuToOnUpdate>(ring =>
        {
            ring.Target = flash;
            ring.UseScale = true;
            ring.ScaleFrom = 84;
            ring.ScaleTo = 122;
            ring.ScaleTime = 1.2f;
            ring.ScaleLooptype = QorTweenValuToOnUpdate.Looptype.Loop;
            ring.UseAlpha = true;
            ring.AlphaFrom = 1;
            ring.AlphaTo = 0;
            ring.AlphaTime = 1.2f;
            ring.AlphaLooptype = QorTweenValuToOnUpdate.Looptype.Loop;
        }));
    }

    /// <summary>Lights up over the sign when the skill is ready.</summary>
    public static (Sprite Light, ColorTween Flash) Light(this SceneObject o)
    {
        var light = o.Bare<Sprite>("bead_cream", 0, 0, 92, 92, 5, "Light");
        (light.Additive, light.Alpha) = (true, 0);
        return (light, light.Object.With<ColorTween>(t =>
        {
            t.From = Color.White;
            t.To = Color.White with { A = 0 };
            t.Duration = 0.6f;
            t.Method = TweenMethod.EaseOut;
            t.Enabled = false;
        }));
    }

    /// <summary>The number of kicks that a skill still needs.</summary>
    public static (SceneObject Whole, Sprite Back, Label Number) Count(this SceneObject o, float x, float y)
    {
        var whole = o.Child("Number").At(x, y);
        var back = whole.Piece("bead_cream", 0, 0, 44, 44, 5, "Back");
        back.Color = Kit.Rgb(0x4E3348);
        var number = whole.Text("Count", "", 0, 1, 26, Ink.Number);
        number.Depth = 6;
        return (whole, back, number);
    }

    /// <summary>The body of a window that unfolds, still folded up.</summary>
    /// <param name="finished">Called after each way.</param>
    public static SceneObject Folded(this SkillWindow window, string finished)
    {
        window.autoColliderOnOff = false;
        var (o, folded) = (window.Object, new Vector3(1, 0.01f, 1));
        var body = o.Child("Window").Scaled(folded.X, folded.Y).Off();
        window.panelTweenScale = body.With<ScaleTween>(t =>
        {
            t.From = folded;
            t.To = Vector3.One;
            t.Duration = 0.2f;
            t.Method = TweenMethod.EaseOut;
            t.Enabled = false;
            t.EventReceiver = o;
            t.CallWhenFinished = finished;
        });
        return body;
    }
}
