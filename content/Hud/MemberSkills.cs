/*
 * Builds one button for calling members and a separate window in which one of six icons is chosen
 * and then confirmed or cancelled. The button and window components receive the finished objects
 * in their fields and are called back by method name. Both follow the pattern of the dress skills
 * and share the helpers in SkillParts.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Content.Hud;

/// <summary>Skills for which members can be called: a button beside those of the dresses, and its window.</summary>
internal static class MemberSkills
{
    const int UseText = 2005024, BackText = 2002061;

    public static void Build(SceneObject screen)
    {
        // Passes 2 where the dresses pass 0, since their two buttons take up the first two places.
        var buttons = SkillParts.Buttons<QorBattleNpcSkillGUI>(screen, "MemberSkills", 2);
        var o = buttons.button = buttons.Object.Child("Call");
        (buttons.skillButton1, buttons.skillFlashTween) = o.Round(buttons, nameof(buttons.TapSkillButton1));
        // The flash picture is reached through the tween's target, so the tween must be returned
        // by Round first.
        buttons.skillFlashSprite = (Sprite)buttons.skillFlashTween.Target!;
        o.Piece("face_none", 0, 0, 80, 80, 2, "Back");
        buttons.iconSprite = o.Bare<Sprite>("", 0, 0, 74, 74, 3, "Sign");
        (buttons.additiveFlashIconSprite, buttons.flashIconTween) = o.Light();
        Window(screen.Child("MemberSkillWindow").At(0, 0, SkillParts.WindowZ));
    }

    static void Window(SceneObject o)
    {
        const float width = 540, buttonWidth = 200, step = 86;
        var window = o.With<QorBattleNpcSkillGUIWindow>();
        // The player, the helper and four members may all have one.
        string[] calls = [nameof(window.TapSkillButton1), nameof(window.TapSkillButton2), nameof(window.TapSkillButton3),
            nameof(window.TapSkillButton4), nameof(window.TapSkillButton5), nameof(window.TapSkillButton6)];
        window.Folded(nameof(window.OnSkillWindowTweenFinish)).Card(width, "", card =>
        {
            window.skillNameText = card.Heading;
            // The icons and the frame for the chosen one share this row. The window gets its
            // transform and the step, so it can place them anew with the same spacing.
            var members = card.Strip("Members", 124).Child("Row");
            (window.iconRow, window.iconStep) = (members.Transform, step);
            // Lies at the same height as the icons, 8 above the row's middle, so moving it
            // sideways is enough to frame another one. Hidden at first.
            window.selectObject = members.Child("Chosen").At(0, 8).Off();
            window.selectObject.Piece("face_brass", 0, 0, 88, 88, 5, "Frame");
            // Centres the row: with six icons the first is at (0 - 2.5) * 86 = -215 and the last
            // at 215, whose 80 wide face ends at 255, inside the card's half width of 270. A
            // seventh would end at 298 and stick out. Each index ties an icon to its own tap
            // method, so the order of the names matters.
            window.battleNpcSkillIcons = [.. calls.Select((call, i) =>
                Member(members.Child("Member" + i).At((i - (calls.Length - 1) / 2f) * step, 8), window, call))];
            window.SkillExplainText = card.Text("About", "", 3, 22);
            window.nextKickNum = card.Text("Next", "", 1, 22, Ink.Soft);
            var buttons = card.Strip("Buttons", 70);
            buttons.Press("Back", Look.Back, BackText, -buttonWidth / 2 - 12, 0, buttonWidth, window, nameof(window.TapCancelButton));
            (window.okButton, window.pekeSprite) =
                buttons.Choice("Use", Look.Go, UseText, buttonWidth / 2 + 12, 0, buttonWidth, window, nameof(window.TapOkButton));
        });
    }

    /// <summary>
    /// Builds one icon below the given object and returns the record through which the window
    /// reaches its parts. Touches go to the window rather than to the icon, under the method name
    /// in call.
    /// </summary>
    static QorBattleNpcSkillGUIWindow.BattleNpcSkillIcon Member(SceneObject o, Component window, string call)
    {
        // Count also returns the background of the number, which the record has no use for.
        var (number, _, count) = o.Count(26, -28);
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        o.Piece("face_none", 0, 0, 80, 80, 2, "Back");
        // Kept on an object of its own, so the friend's face can be switched without touching the
        // common one.
        var friend = o.Child("Friend");
        friend.Piece("face_water", 0, 0, 80, 80, 2, "Back");
        return new()
        {
            obj = o,
            button = o.Touch(84, 96, window, call),
            portrait = o.Bare<Sprite>("", 0, 0, 66, 66, 4, "Face"),
            icon = o.Bare<Sprite>("", -28, 26, 34, 34, 5, "Sign"),
            kickObj = number,
            kickNum = count,
            nameLabel = o.Text("Name", "", 0, -56, 18, Ink.Body, 78),
            friendObj = friend,
        };
    }
}
