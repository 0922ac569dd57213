/*
 * Builds the two skill buttons and, as a separate child of the screen, the window with the skill's
 * explanation and its two choices. The code here only lays out objects and fills the fields of the
 * battle's components; those components do the work later. Touches and finished tweens reach them
 * by method name, which is why the names are passed with nameof.
 */
using Vantoria.Content.Screens;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Content.Hud;

/// <summary>The skills of the dresses: two buttons at the lower right, and the window that they open.</summary>
internal static class DressSkills
{
    /// <summary>
    /// Size of the skill's picture as built, and again its scale in execScale, so the two stay
    /// equal when this changes.
    /// </summary>
    const float Sign = 74;

    const int UseText = 2005024, BackText = 2002061;

    public static void Build(SceneObject screen)
    {
        var buttons = SkillParts.Buttons<QorBattlePrincessSkillGUI>(screen, "DressSkills", 0);
        // The player's button stands at the group's origin and the friend's one SkillParts.Step to
        // its left, as Button negates the step.
        buttons.playerButton = Button(buttons, "Own", PrincessType.Player, 0, nameof(buttons.TapSkillButton1));
        buttons.friendButton = Button(buttons, "Friend", PrincessType.Friend, SkillParts.Step, nameof(buttons.TapSkillButton2));
        (buttons.panelTween!.EventReceiver, buttons.panelTween.CallWhenFinished) = (buttons.Object, nameof(buttons.OnOpenFinish));
        Window(screen.Child("DressSkillWindow").At(0, 0, SkillParts.WindowZ));
    }

    static DressSkillButton Button(QorBattlePrincessSkillGUI buttons, string name, PrincessType side, float step, string call) =>
        buttons.Object.Child(name).At(-step, 0).With<DressSkillButton>(button =>
        {
            var o = button.Object;
            button.side = side;
            (button.touchArea, button.skillFlashTween) = o.Round(buttons, call);
            // Round returns the tween, and the picture it flashes is the tween's target. The cast
            // fails while building if that target is ever something other than a sprite.
            button.skillFlash = (Sprite)button.skillFlashTween.Target!;
            o.Piece(side == PrincessType.Player ? "face_none" : "face_water", 0, 0, 80, 80, 2, "Back");
            button.skillIcon = o.Bare<Sprite>("", 0, 0, Sign, Sign, 3, "Sign");
            (button.additiveFlashIconSprite, button.additiveFlashIconTween) = o.Light();
            (button.spriteNameFlash, button.spriteNameIconFlash) = (["face_brass", "face_flame"], ["bead_cream", "bead_gold"]);
            (button.waitScale, button.execScale) = (new(62, 62, 1), new(Sign, Sign, 1));
            button.attributeIcon = o.Piece("sign_wood", 28, 28, 24, 24, 4, "Attribute");
            (button.waitScaleAttri, button.execScaleAttri) = (new(36, 36, 1), new(42, 42, 1));

            (button.kickNumObj, button.kickNumBG, button.kickNum) = o.Count(24, -26);
            // The tween sits on the object of the count and also fades that count, so it needs the
            // label that Count has just returned.
            button.kickNumTween = button.kickNum.Object.With<QorTweenValuToOnUpdate>(fade => fade.Target = button.kickNum);
            // Hidden until the battle knows the dress.
            o.Off();
        });

    static void Window(SceneObject o)
    {
        const float width = 520, buttonWidth = 200;
        var window = o.With<QorBattlePrincessSkillGUIWindow>();
        var body = window.Folded(nameof(window.OnPrincessSkillWindowTweenFinish));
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
            // The centres lie at -112 and 112. With 200 for each button that leaves 24 between
            // them and takes 424 of the card's 520.
            buttons.Press("Back", Look.Back, BackText, -buttonWidth / 2 - 12, 0, buttonWidth, window, nameof(window.TapCancelButton));
            (window.okButton, window.pekeSprite) =
                buttons.Choice("Use", Look.Go, UseText, buttonWidth / 2 + 12, 0, buttonWidth, window, nameof(window.TapOkButton));
            // Searched for with inactive objects included, so the label is found even if it or its
            // parent is switched off at this point. It has to follow Choice, which creates the
            // button.
            window.okButtonLabel = window.okButton.GetBelow<Label>(inactive: true);
        });
    }
}
