/*
 * Builds the pause button of a battle, the dark mask, the menu and the list of missions, each by
 * its own method on an object the caller gives. A method first puts the window component on that
 * object, then makes the parts and stores in the component those it must reach later, and calls
 * Finish last. Mask, Menu and Missions hand Finish a tween; the button has none. Taps are bound to
 * the component by method name.
 */
namespace Vantoria.Content.Screens;

/// <summary>The pause button of a battle, and what it opens.</summary>
internal static class PauseWindows
{
    const float MenuWidth = 300, MissionWidth = 440;

    public static void Button(SceneObject o)
    {
        var window = o.With<QorBattlePauseGUI>();
        var button = o.Edge("Corner", AnchorSide.TopRight).Child("Button").At(-51, -51);
        button.Pic("ic_pause", 0, 0, 56, 56);
        button.Touch(72, 72, window, nameof(window.TapPauseButton));
        button.With<ButtonScale>();
        button.With<QorUIButtonSound>(sound => sound.sePath = "P_SE01_003");
        window.Finish();
    }

    public static void Mask(SceneObject o)
    {
        // The dark sheet and the touch area share this size, so whatever is dimmed also catches
        // the tap. Change them together.
        const float size = 3000;
        var window = o.With<QorBattleMenuMaskGUI>();
        var sheet = o.Pic("white", 0, 0, size, size);
        sheet.Color = Kit.Rgb(0x2B1B2E);
        var area = o.Child("Touch");
        area.Touch(size, size, window, nameof(window.TapMaskScreen));
        area.Hear(ButtonTrigger.OnPress, window, nameof(window.SceneTap));
        // The tween is made disabled, so the sheet does not fade in by itself; once started it
        // goes from 0 to 0.6 alpha in 0.2 seconds.
        window.Finish(sheet.Object.With<AlphaTween>(t => (t.From, t.To, t.Duration, t.Enabled) = (0, 0.6f, 0.2f, false)));
    }

    public static void Menu(SceneObject o, bool upright)
    {
        var window = o.With<QorBattleMenuGUI>();
        window.targetScreenRotation = upright ? QorBattleGUIBase.ScreenRotation.V : QorBattleGUIBase.ScreenRotation.H;
        // On an upright screen the menu is centred and 170 below the middle; on a lying one it is
        // 270 to the right at middle height. The side is chosen once, here, from the argument.
        var body = o.Child("Window").At(upright ? 0 : 270, upright ? -170 : 0);
        body.Card(MenuWidth, 2005201, card =>
        {
            card.Heading.Says(2005201);
            const float width = 220;
            card.Strip("Resume", 64).Press("Button", Look.Go, 2005202, 0, 0, width, window, nameof(window.TapResumeButton));
            (window.retryButtonCollider, window.retryCrossObject) =
                card.Strip("Retry", 64).Choice("Button", Look.Blue, 2005203, 0, 0, width, window, nameof(window.TapRetryButton));
            (window.worldButtonCollider, window.worldCrossObject) =
                card.Strip("World", 64).Choice("Button", Look.Quiet, 2005204, 0, 0, width, window, nameof(window.TapWorldButton));
        });
        window.Finish(body.PopIn());
    }

    public static void Missions(SceneObject o)
    {
        var window = o.With<QorBattleMenuMissionGUI>();
        // Has to be set before the next line, which reads its Y as the upright height. The lying
        // place takes its X from the component's own NormalMissionPosition.
        window.savepositionV = new(0, 190, 0);
        var root = o.Child("Root").Both(window.NormalMissionPosition.X, 0, 0, window.savepositionV.Y);
        // Get only looks the component up, so this must stay after the root has been made and
        // placed.
        window.battlePauseMenuRoot = root.Get<QorScreenRotationStretch>();
        var body = root.Child("Window");
        body.Card(MissionWidth, "", card =>
        {
            window.stageLabel = card.Heading;
            var line = card.Strip("Line", 34);
            window.waveLabel = line.Text("Wave", "", 0, 0, 24, Ink.Soft, card.Inner);
            window.stageBuffLabel = line.Text("Bonus", "", 0, 0, 24, Ink.Number, card.Inner);
            window.BGNA = card.Strip("Caption", 30).Text("Text", 2005206, 0, 0, 22, Ink.Soft, card.Inner).Says(2005206).Object;
            (window.MissionObject1, window.MissionSprite1, window.MissionLabel1) = card.Mission("Mission1");
            (window.MissionObject2, window.MissionSprite2, window.MissionLabel2) = card.Mission("Mission2");
            (window.MissionObject3, window.MissionSprite3, window.MissionLabel3) = card.Mission("Mission3");
        });
        window.Finish(body.PopIn());
    }

    /// <summary>A star, and what has to be done for it.</summary>
    public static (SceneObject Row, Sprite Star, Label Text) Mission(this Card card, string name)
    {
        var row = card.Strip(name, 48);
        row.Box("well", 0, 0, card.Inner, 46);
        // Places count from the left edge, which is -Inner / 2. The star is centred at 26 and 36
        // wide, so it covers 8 to 44; the text starts at 52 and, being Inner - 68 wide, ends 16
        // before the right edge.
        return (row, row.Pic(MissionText.UnlitStar, 26 - card.Inner / 2, 0, 36, 36), row.Text("Text", "", 52 - card.Inner / 2, 0, 21, Ink.Body, card.Inner - 68, 2, Pivot.Left));
    }
}
