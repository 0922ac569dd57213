/*
 * Builds the forge's confirmation dialogs as templates, filled with fixed sample values so that
 * they need no game state. Each entry of Forging opens a room through Make and places a "Question"
 * object at its front, and Open runs a builder on that object. The cost question is filled inside
 * its own builder, while the two pool dialogs pass through Filled on their way to Open. All, in
 * the other half of the class, spreads these templates into its list.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Screens;
using Vantoria.Game.Screens.Upgrade.Pool;

namespace Vantoria.Content.Preview.Rooms;

// Confirmations of the forge.
internal static partial class RoomPictures
{
    static IEnumerable<Template> Forging() =>
    [
        Make("UpgradeCost", RoomLook.ForgeShed, (room, _) => Open(room.Front.Child("Question").At(0, 0, -500), front =>
        {
            var question = UpgradeQuestions.Cost(front);
            question.Text.Text = ((ScreenText)("Three whetstones are used up.", "砥石を3つ使います。")).ToString();
            question.ItemIconBase.Object.Owned(250001, 0, 0, 96);
            question.ItemName.Text = "Lucky Copper";
            question.Level.Show(2, 3);
            question.Coin.Show(1_200, 12_340);
            question.CurrentCoin.Text = "12,340";
            return question;
        })),
        Make("PoolFill", RoomLook.DressingLoft,
            (room, _) => Open(room.Front.Child("Question").At(0, 0, -500), front => Filled(PoolWindow.Build(front)))),
        Make("PoolFillTurned", RoomLook.DressingLoft,
            (room, _) => Open(room.Front.Child("Question").At(0, 0, -500), front => Filled(PoolWindow.BuildTurned(front)))),
        Make("UpgradeHammer", RoomLook.ForgeShed, (room, _) => Open(room.Front.Child("Question").At(0, 0, -500), UpgradeQuestions.Hammer)),
    ];

    /// <summary>
    /// Returns the dialog it was given, so that it can wrap either pool builder and both layouts
    /// show the same numbers.
    /// </summary>
    static SlidingDialog Filled(QorItemGrantUpgradeCheckDialog dialog)
    {
        dialog.Icon.Object.Owned(970010, 0, 0, 96);
        (dialog.ItemName.Text, dialog.EXPLabel.Text, dialog.Jar.Count!.Text) = ("Oriane's Knot", "1,200/4,000", "12,340");
        (dialog.Jar.Inside.Color, dialog.Player.levelLabel.Text, dialog.Player.expLabel.Text) = (dialog.Jar.Colors[1], "24", "820/1,300");
        // The shares follow the printed numbers and must change with them: 1,200 of 4,000 is .3.
        dialog.ItemEXPBar.Show(.3f, 0, atOnce: true);
        // 820 of 1,300 is about .63.
        dialog.Player.CharaEXPBar.Show(.63f, 0, atOnce: true);
        dialog.Text.Text = ((ScreenText)("Shall Oriane's Knot learn from the jar?", "オリアーヌの結び目に、びんの経験値をあげますか？")).ToString();
        dialog.Answer.Off();
        return dialog;
    }

    /// <summary>
    /// The dialog must be built first, because the window needs its object and its tween; a builder
    /// therefore has to leave ma set.
    /// </summary>
    static void Open(SceneObject front, Func<SceneObject, SlidingDialog> build)
    {
        var dialog = build(front);
        front.With<OpenedWindow>(open => (open.Shown, open.Slides) = ([dialog.ma!.Object], [dialog.dlgTween]));
    }
}
