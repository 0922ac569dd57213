/*
 * Builds the screen for one member and ties its objects to the fields and tap methods of
 * QorGeneralCharacterInfo. Template wraps Build, which makes the mask and then lets Figure and
 * Facts fill the part under Top; both store what they make in the panel they are given. The mask
 * and the back arrow call the same method, so both ways out behave alike. The arrow hangs on its
 * own anchor with its own tween and therefore moves apart from Top.
 */
using Vantoria.Content.Hud;

namespace Vantoria.Content.Screens;

/// <summary>One member: the figure, which can be turned, and its data.</summary>
internal static class MemberPanel
{
    /// <summary>In front of the screen that opens it; the bubbles of the traits come still nearer.</summary>
    const float Z = -700;

    /// <summary>
    /// Left is the text's left edge, 32 inside the card: 32 - 500 / 2 = -218. Its mirror -Left =
    /// 218 is the right edge, so a full line has -2 * Left = 436.
    /// </summary>
    const float Width = 500, Height = 448, Left = 32 - Width / 2;

    public static Template Template { get; } = Author.Template(nameof(QorGeneralCharacterInfo), o =>
    {
        Build(o);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>
    /// Sets no layer; the template does that afterwards, when the whole tree exists. Another caller
    /// has to see to the layer itself.
    /// </summary>
    public static QorGeneralCharacterInfo Build(SceneObject o)
    {
        var panel = o.With<QorGeneralCharacterInfo>();
        panel.ma = o.Mask("Mask", Z, panel, nameof(panel.TapMaskScreen));
        panel.TopObject = o.Child("Top").At(0, 0, Z - 10);
        Figure(panel.TopObject, panel);
        Facts(panel.TopObject.Child("Card").Both(186, 0, 0, -190), panel);
        panel.tweenPreview = panel.TopObject.WaitsBelow();

        panel.BackButtonAnchor = o.Child("Corner").At(0, 0, Z - 20).With<Anchor>(corner => corner.Side = AnchorSide.TopLeft);
        panel.BackButtonObject = panel.BackButtonAnchor.Object.BackArrow(panel, nameof(panel.TapMaskScreen));
        // The panel itself makes the sound of leaving.
        panel.BackButtonObject.Get<QorUIButtonSound>()!.Enabled = false;
        panel.tweenPreviewBackButton = panel.BackButtonObject.SlideIn(0, 120);
        // Put at the start of its slide, so that the arrow does not stand in its final place
        // before the tween runs.
        panel.BackButtonObject.Transform.LocalPosition = panel.tweenPreviewBackButton.From;
        return panel;
    }

    static void Figure(SceneObject o, QorGeneralCharacterInfo panel)
    {
        // The first pair of numbers is for a wide screen, the second for an upright one. Wide, the
        // touch area ends at -264 + 170 = -94, left of the card's edge at 186 - 250 = -64;
        // upright, the figure stands above the card.
        var place = o.Child("Figure").Both(-264, 10, 0, 300);
        place.Pic("pill", 0, -166, 230, 40, 0, "Ground").Alpha = .35f;
        panel.AvatarRoot = place.Child("Avatar");
        // Turning it needs room for a finger.
        panel.PreViewMask = place.Child("Turn").At(0, -40, 2);
        panel.PreViewMask.Touch(340, 400, panel, nameof(panel.TapScreen), ButtonTrigger.OnPress);
    }

    static void Facts(SceneObject o, QorGeneralCharacterInfo panel)
    {
        o.Window(Width, Height, ("Companion", "仲間"));
        // Behind its buttons, so that a tap beside them does not close it.
        o.Child("Back").At(0, 0, 3).With<BoxCollider>(area => area.Size = new(Width, Height, 1));
        const float top = Height / 2;
        panel.zBG = o.Piece("zicon_m_01", -Left - 18, top - 62, 36, 36, name: "Attribute");
        // The name may reach from -218 to 12, the trade from 24 to 174, and the sign from 182 to
        // 218, so the three share a line without touching.
        panel.Name = o.Text("Name", "", Left, top - 62, 28, Ink.Body, 230, pivot: Pivot.Left);
        panel.JobTitle = o.Text("Trade", "", -Left - 44, top - 62, 20, Ink.Soft, 150, pivot: Pivot.Right);
        // Three columns 150 apart and 130 wide leave gaps of 20; the outer ones end at 215, just
        // inside the edge at 218.
        panel.Level = Value("Level", ("Level", "レベル"), -150);
        panel.Atk = Value("Attack", ("Attack", "攻撃"), 0);
        panel.HP = Value("Health", "HP", 150);

        var skill = o.Child("Skill").At(0, top - 186);
        skill.Box("well", 0, 0, -2 * Left, 80);
        panel.SkillIcon = skill.Pic("", Left + 40, 0, 60, 60, name: "Sign");
        panel.SKillName = skill.Text("Name", "", Left + 80, 12, 22, Ink.Body, 220, pivot: Pivot.Left);
        panel.SkillLV = skill.Text("Level", "", Left + 80, -16, 19, Ink.Soft, pivot: Pivot.Left);
        panel.Skill = skill.Child("Show").With<SkillButton>(button => button.Demonstration = SkillShowWindow.Template);
        panel.Skill.Object.Button("Button", Look.Blue, ("Show", "見る"), -Left - 66, 0, 112, panel.Skill, nameof(panel.Skill.TapSkillPreview), 56);

        o.Text("TraitCaption", ("Hold one down to read about it", "長くおさえると説明が出ます"), 0, top - 244, 17, Ink.Soft, -2 * Left);
        // Up to two rows of three, and one more of those that open with further copies.
        const float size = .93f, first = top - 280, x = -TraitParts.InRow * size;
        // The root's place is in the card's units while its content is scaled, so the offset to
        // the left is multiplied by the same size.
        panel.CharacteristicInfoRoot = o.Child("Traits").At(x, first).Scaled(size, size);
        panel.CharacteristicInfoPlusRoot = o.Child("LaterTraits").At(x, first - 86).Scaled(size, size);
        panel.CharacteristicInfoPrafab = TraitParts.List;

        Label Value(string name, ScreenText caption, float x)
        {
            o.Text(name + "Caption", caption, x, top - 98, 18, Ink.Soft, 130);
            return o.Text(name, "", x, top - 124, 26, Ink.Body, 130);
        }
    }
}
