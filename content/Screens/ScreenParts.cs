using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Hud;

namespace Vantoria.Content.Screens;

/// <summary>Parts of screens, in addition to the kit.</summary>
internal static class ScreenParts
{
    /// <summary>Behind everything of a screen.</summary>
    const float SkyZ = 100;

    /// <summary>Stays at an edge of the screen; the game gives it the camera.</summary>
    public static SceneObject Edge(this SceneObject o, string name, AnchorSide side) => o.Child(name, edge => edge.With<Anchor>(a => a.Side = side));

    /// <summary>Higher by so much on an upright screen.</summary>
    public static void HighUpright(this Sprite part, float more)
    {
        var lying = part.Transform.LocalScale;
        part.Object.With<QorScreenRotationStretch>(fit =>
        {
            fit.scaleStretch = true;
            fit.scaleH = lying;
            fit.scaleV = lying + new Vector3(0, more, 0);
        });
    }

    /// <summary>A painting that is an atlas of its own.</summary>
    public static SceneObject Painting(this SceneObject o, string name, float x, float y, float w, float h, float z = 0) =>
        o.Child(name).At(x, y, z).Scaled(w, h).With<Sprite>(s => (s.Atlas, s.SpriteName) = (new() { Name = name }, name)).Object;

    /// <summary>The felt sky of the first screens; it covers every shape of screen.</summary>
    public static void Sky(this SceneObject o)
    {
        const float lying = 1.2f, upright = 2;
        o.Painting("logo_sky", 0, 0, LogoArt.SkyWidth * lying, LogoArt.SkyHeight * lying, SkyZ).With<QorScreenRotationStretch>(fit =>
            (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, Size(lying), Size(upright)));

        static Vector3 Size(float scale) => new(LogoArt.SkyWidth * scale, LogoArt.SkyHeight * scale, 1);
    }

    /// <summary>The label follows the player's language, as every label does that was made with the id of a text.</summary>
    public static Label Says(this Label label, int text)
    {
        var words = label.Get<QorTextController>() ?? label.Object.With<QorTextController>();
        (words.TextID, words.Label) = (text, label);
        return label;
    }

    /// <summary>The way back, in the upper left corner, with the name of the screen beside it.</summary>
    public static QorBackButton Heading(this SceneObject o, string name, Component target, string call)
    {
        var corner = o.Edge(name, AnchorSide.TopLeft);
        return corner.BackArrow(target, call).With<QorBackButton>(back =>
        {
            (back.DefaultTitleSize, back.DefaultTitleNum) = (56, 14);
            back.TitleBase = back.Object.Box("pill", 46, 0, 100, 48, 0, "Plate");
            back.TitleBase.Pivot = Pivot.Left;
            back.TitleLabel = back.Object.Text("Title", "", 72, 2, 26, Ink.White, pivot: Pivot.Left);
        });
    }

    /// <summary>A member or the player in a frame, with a level.</summary>
    public static QorBattleRouletteIcon Portrait(this SceneObject o, float size)
    {
        var icon = o.With<QorBattleRouletteIcon>();
        o.Box("slot", 0, 0, size, size);
        icon.iconSprite = o.Pic("", 0, 0, size - 8, size - 8, name: "Picture");
        icon.iconLabel = o.Text("Level", "", size / 2 - 4, 13 - size / 2, 20, Ink.Number, pivot: Pivot.Right);
        return icon;
    }

    /// <summary>With the sign of the attribute in a corner, once it counts.</summary>
    public static QorBattleRouletteIcon Signed(this QorBattleRouletteIcon face, float size)
    {
        face.iconAttribute = face.Object.Piece("sign_wood", 11 - size / 2, 11 - size / 2, 22, 22, 6, "Attribute");
        face.iconAttribute.Enabled = false;
        return face;
    }

    /// <summary>The small button that opens a page of help.</summary>
    public static QorHelpButton HelpButton(this SceneObject o, float x, float y, int help)
    {
        var opens = o.Child("Help").At(x, y).With<QorHelpButton>(b => b.HelpID = help);
        opens.bCollider = opens.Object.Button("Button", Look.Blue, "?", 0, 0, 56, opens, nameof(opens.TapHelpButton), 56).Get<BoxCollider>();
        return opens;
    }

    /// <summary>Shows where to tap, as soon as the game lets it.</summary>
    public static QorTutorialsArrow Finger(this SceneObject o) => o.With<QorTutorialsArrow>(finger =>
    {
        finger.SpriteName = ["hand_press", "hand_free"];
        finger.SpriteSize = [new(96, 108, 1), new(96, 108, 1)];
        // The tip is at the mark; then it lifts off.
        finger.SpritePos = [new(20, -36, 0), new(28, -52, 0)];
        finger.Arrow = finger.Object.Piece("hand_press", 0, 0, 60, 70, 9, "Picture");
        finger.Arrow.Atlas = HudArt.HandAlone();
        o.Off();
    });

    /// <summary>A mask behind a window that reacts to a tap beside it.</summary>
    public static QorMaskAnimation Mask(this SceneObject o, string name, float z, Component target, string call)
    {
        var mask = o.Mask(name, z);
        mask.Object.Hear(ButtonTrigger.OnClick, target, call);
        return mask;
    }

    /// <summary>Another place or size on a screen held upright.</summary>
    public static SceneObject Upright(this SceneObject o, Vector3? place = null, Vector3? size = null)
    {
        o.With<QorScreenRotationStretch>(fit =>
        {
            (fit.positoinStretch, fit.positionH, fit.positionV) = (place != null, o.Transform.LocalPosition, place ?? default);
            (fit.scaleStretch, fit.scaleH, fit.scaleV) = (size != null, o.Transform.LocalScale, size ?? default);
        });
        return o;
    }

    /// <summary>A tap between the buttons of a window is none beside it.</summary>
    /// <param name="more">By so much the window is higher on a screen held upright.</param>
    public static void Shield(this SceneObject o, float w, float h, float more = 0)
    {
        var shield = o.Child("Shield").At(0, 0, 2);
        shield.With<BoxCollider>(area => area.Size = new(w, h, 1));
        if (more > 0)
            shield.Upright(size: new(1, 1 + more / h, 1));
    }

    /// <summary>Waits below the screen, however it is held, until the tween is played.</summary>
    public static PositionTween WaitsBelow(this SceneObject o)
    {
        var slide = o.SlideIn(0, -1100, 0.24f);
        o.Transform.LocalPosition = slide.From;
        return slide;
    }

    /// <summary>The fields for the codes of another device, and the button that sends them.</summary>
    public static void Codes(this TakeoverFields fields, SceneObject o, Component target, string call)
    {
        const int friendCode = 2000000207, passCode = 2000000208, takeOver = 2090013;
        o.Text("FriendCode", friendCode, 0, 116, 22, Ink.Soft, 460);
        fields.inputLabelFriendCode = o.Input("FriendCodeField", 0, 74, 420, 11, target, "");
        o.Text("PassCode", passCode, 0, 22, 22, Ink.Soft, 460);
        fields.inputLabelFriendPassCode = o.Input("PassCodeField", 0, -20, 420, 32, target, "");
        var run = fields.inputLabelFriendPassCode.EnterButton = o.Button("Run", Look.Go, takeOver, 0, -112, 260, target, call);
        (fields.buttonBoxRun, fields.labelRun, fields.backRun) = (run.Get<BoxCollider>()!, run.GetBelow<Label>()!, run.GetBelow<SlicedSprite>());
        run.Get<ImageButton>()!.DisabledSprite = "btn_off";
    }

    /// <summary>A scrolled area. Its parts need <see cref="DragContents"/> to be draggable.</summary>
    /// <param name="more">An upright screen shows so much more of it, upwards and downwards alike.</param>
    public static DraggablePanel Scrolled(this SceneObject o, string name, float x, float y, float width, float height, float more = 0)
    {
        if (more != 0)
            o = o.Child(name + "Place").Both(0, 0, 0, more / 2);
        var panel = o.Child(name).At(x, y).Cuts(new(0, 0, width, height), new(0, 12));
        var drag = panel.Object.With<DraggablePanel>(d => d.OnlyIfNeeded = true);
        o.Child(name + "Drag").At(x, y, 1)
            .With<BoxCollider>(area => (area.Center, area.Size) = (new(0, -more / 2, 0), new(width - 40, height + more, 1)))
            .Object.With<DragContents>(c => c.Panel = drag);
        if (more != 0)
            panel.Object.With<QorScreenRotationPanelStretch>(turn => (turn.clipingStretch, turn.clipPositionAndSizeH, turn.clipPositionAndSizeV) =
                (true, new(0, 0, width, height), new(0, -more / 2, width, height + more)));
        return drag;
    }

    /// <summary>A scroll bar, for the edge of a scrolled area.</summary>
    public static ScrollBar ScrollBar(this SceneObject o, float x, float y, float height) => o.Child("Bar").At(x, y).With<ScrollBar>(bar =>
    {
        bar.Direction = BarDirection.Vertical;
        bar.Background = bar.Object.Box("track", 0, 0, 14, height - 20);
        bar.Foreground = bar.Object.Box("thumb", 0, 0, 14, height / 2, 1);
        bar.Object.With<BoxCollider>(area => area.Size = new(36, height, 1));
    });

    /// <summary>Announces a discount; the game shows it when there is one.</summary>
    public static QorCostOffPopUp CostOff(this SceneObject o, float x, float y, float w = 116) =>
        o.Child("CostOff").At(x, y).With<QorCostOffPopUp>(badge =>
        {
            badge.OneObject = badge.Object.Child("One").Off();
            badge.BG = badge.OneObject.Box("badge", 0, 0, w, 38, 2);
            badge.OffLabel = badge.OneObject.Text("Text", "", 0, 1, 26, Ink.White, w - 16);
        });

    /// <summary>Such a badge for recipes, which say more than a price does.</summary>
    public const float RecipeBadge = 162;

    public static SceneObject BackArrow(this SceneObject corner, Component target, string call) =>
        corner.Button("Back", Look.Back, "◀", 64, -42, 76, target, call);
}
