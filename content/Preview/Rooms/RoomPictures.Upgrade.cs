using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Screens;

namespace Vantoria.Content.Preview.Rooms;

// What the forge asks before it begins.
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
        Make("UpgradeHammer", RoomLook.ForgeShed, (room, _) => Open(room.Front.Child("Question").At(0, 0, -500), UpgradeQuestions.Hammer)),
    ];

    static void Open(SceneObject front, Func<SceneObject, SlidingDialog> build)
    {
        var dialog = build(front);
        front.With<OpenedWindow>(open => (open.Shown, open.Slides) = ([dialog.ma!.Object], [dialog.dlgTween]));
    }
}
