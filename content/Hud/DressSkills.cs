using Vantoria.Content.Screens;
using PrincessType = Vantoria.Game.Battle.Units.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Content.Hud;

/// <summary>The skills of the dresses: two buttons at the right edge, and the window that they open.</summary>
internal static class DressSkills
{
    /// <summary>In front of the mask that the battle lays under it.</summary>
    const float WindowZ = -720;

    const float Step = 92, Sign = 74;

    const int UseText = 2005024, BackText = 2002061;

    public static void Build(SceneObject screen)
    {
        // Held upright the strip of the stage lies higher up at this edge.
        var place = screen.Edge("DressSkillEdge", AnchorSide.TopRight).Child("Place").Both(-56, -150, -56, -390);
        var buttons = place.Child("DressSkills").With<QorBattlePrincessSkillGUI>();
        var o = buttons.Object;
        buttons.playerButton = Button(buttons, "Own", PrincessType.Player, 0, nameof(buttons.TapSkillButton1));
        buttons.friendButton = Button(buttons, "Friend", PrincessType.Friend, -Step, nameof(buttons.TapSkillButton2));
        // Each button knows by itself when it takes touches.
        buttons.autoColliderOnOff = false;
        buttons.panelTween = o.SlideIn(240, 0, 0.25f);
        (buttons.panelTween.EventReceiver, buttons.panelTween.CallWhenFinished) = (o, nameof(buttons.OnOpenFinish));
        o.At(240, 0);
        Window(screen.Child("DressSkillWindow").At(0, 0, WindowZ));
    }

    static DressSkillButton Button(QorBattlePrincessSkillGUI buttons, string name, PrincessType side, float y, string call) =>
        buttons.Object.Child(name).At(0, y).With<DressSkillButton>(button =>
        {
            var o = button.Object;
            button.side = side;
            button.touchArea = o.Touch(84, 84, buttons, call);
            o.With<ButtonScale>();
            o.With<QorUIButtonSound>(sound => sound.sePath = "P_SE01_003");
            button.skillFlash = o.Piece("face_brass", 0, 0, 92, 92, 1, "Ring");
            button.skillFlashTween = button.skillFlash.Object.With<QorTweenValuToOnUpdate>(ring =>
            {
                ring.Target = button.skillFlash;
                (ring.UseScale, ring.ScaleFrom, ring.ScaleTo, ring.ScaleTime, ring.ScaleLooptype) = (true, 84, 122, 1.2f, QorTweenValuToOnUpdate.Looptype.Loop);
                (ring.UseAlpha, ring.AlphaFrom, ring.AlphaTo, ring.AlphaTime, ring.AlphaLooptype) = (true, 1, 0, 1.2f, QorTweenValuToOnUpdate.Looptype.Loop);
            });
            o.Piece(side == PrincessType.Player ? "face_none" : "face_water", 0, 0, 80, 80, 2, "Back");
            button.skillIcon = o.Bare<Sprite>("", 0, 0, Sign, Sign, 3, "Sign");
            (button.waitScale, button.execScale) = (new(62, 62, 1), new(Sign, Sign, 1));
            button.attributeIcon = o.Piece("sign_wood", 28, 28, 24, 24, 4, "Attribute");
            (button.waitScaleAttri, button.execScaleAttri) = (new(36, 36, 1), new(42, 42, 1));

            button.kickNumObj = o.Child("Number").At(24, -26);
            button.kickNumBG = button.kickNumObj.Piece("bead_cream", 0, 0, 44, 44, 5, "Back");
            button.kickNumBG.Color = Kit.Rgb(0x4E3348);
            button.kickNum = button.kickNumObj.Text("Count", "", 0, 1, 26, Ink.Number);
            button.kickNum.Depth = 6;
            button.kickNumTween = button.kickNum.Object.With<QorTweenValuToOnUpdate>(fade => fade.Target = button.kickNum);
            // Until the battle knows the dress.
            o.Off();
        });

    static void Window(SceneObject o)
    {
        const float width = 520, buttonWidth = 200;
        var window = o.With<QorBattlePrincessSkillGUIWindow>();
        window.autoColliderOnOff = false;
        var body = o.Child("Window").Off();
        window.panelTweenScale = body.With<ScaleTween>(t => (t.From, t.To, t.Duration, t.Method, t.Enabled, t.EventReceiver, t.CallWhenFinished) =
            (new(1, 0.01f, 1), Vector3.One, 0.2f, TweenMethod.EaseOut, false, o, nameof(window.OnPrincessSkillWindowTweenFinish)));
        body.Card(width, "", card =>
        {
            window.skillNameTxt = card.Heading;
            var sign = card.Strip("Sign", 92);
            window.PrincessSkillWaku = sign.Piece("face_none", 0, 0, 88, 88, 2, "Frame");
            window.PrincessSkillIcon = sign.Bare<Sprite>("", 0, 0, 78, 78, 3, "Picture");
            window.PrincessSkillAttri = sign.Piece("sign_wood", 32, 30, 26, 26, 4, "Attribute");
            window.SkillExplainTxt = card.Text("About", "", 3, 22);
            window.nextKickNum = card.Text("Next", "", 1, 22, Ink.Soft);
            var buttons = card.Strip("Buttons", 70);
            buttons.Press("Back", Look.Back, BackText, -buttonWidth / 2 - 12, 0, buttonWidth, window, nameof(window.TapCancelButton));
            (window.okButton, window.pekeSprite) = buttons.Choice("Use", Look.Go, UseText, buttonWidth / 2 + 12, 0, buttonWidth, window, nameof(window.TapOkButton));
            window.okButtonLabel = window.okButton.GetBelow<Label>(inactive: true);
        });
        body.Transform.LocalScale = new(1, 0.01f, 1);
    }
}
