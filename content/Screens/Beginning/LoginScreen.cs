/*
 * Builds the login template around one QorLoginScene, which receives the labels, buttons and
 * tweens made here and handles most of the taps. Slots lays out the records, while Names and
 * Takeover prepare windows that wait outside their final places until their tweens bring them in.
 * Arrays for the records are sized by QorUserData.SLOTS and share one index per record, counted
 * from 0, while object names count from 1. Taps are bound by method name, through nameof, so a
 * renamed handler stays connected.
 */
using Vantoria.Content.Hud;

namespace Vantoria.Content.Screens.Beginning;

/// <summary>Three records on cards under the felt sky; over them the window for a new name, and the one for codes of another device.</summary>
internal static class LoginScreen
{
    const int YourName = 2000000204, OtherName = 2000000205, Begin = 2000000206, TakeOver = 2090013;
    const int ChooseSlot = 2000000209, LongestName = 20000011;

    /// <summary>
    /// Lower z is nearer: the mask lies in front of the records and the windows in front of the
    /// mask. Swapped, the mask would cover the windows.
    /// </summary>
    const float MaskZ = -800, WindowZ = -900;

    public static Template Template() => Author.Template(nameof(QorLoginScene), o =>
    {
        var login = o.With<QorLoginScene>();
        o.Sky();
        login.BackButton = o.Heading("Heading", login, nameof(login.TapBackButton));
        Slots(o.Child("Slots"), login);
        login.mTapTakeoverButtonObject = o.Edge("BottomRight", AnchorSide.BottomRight)
            .Button("Takeover", Look.Quiet, TakeOver, -106, 40, 164, login, nameof(login.TapTakeover), 50);
        login.mOutTapTakeoverButton = true;

        login.ma = o.Mask("Mask", MaskZ);
        login.ma.Object.Hear(ButtonTrigger.OnClick, login, nameof(login.TapMask));
        Names(o.Child("Names").At(0, 0, WindowZ), login);
        Takeover(o.Child("TakeoverTop").At(0, 0, WindowZ), login);
        // The map's fingers and the battle are made of this sheet, which is large.
        login.preloadPrefab = [o.Child("Ahead").Off().Piece("dial", 0, 0, 1, 1).Object];
        // Comes after all the children are made, so that the whole tree is there to take the
        // layer.
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Slots(SceneObject o, QorLoginScene login)
    {
        // A little smaller on a screen that stands.
        o.With<QorScreenRotationStretch>(fit => (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, Vector3.One, new(0.9f, 0.9f, 1)));
        var count = QorUserData.SLOTS;
        login.SLotName = new Label[count];
        login.NoDataName = new Label[count];
        login.SlotUI = new Sprite[count];
        login.SlotImageButton = new ImageButton[count];
        (login.SlotStarObj, login.DeleteButtons) = (new SceneObject[count], new SceneObject[count]);
        login.Button = new BoxCollider[count];
        for (var i = 0; i < count; i++)
        {
            // Cards are 140 high and 146 apart, which leaves a gap of 6: the first three stand at
            // y = 128, -18 and -164.
            var slot = o.Child($"Button{i + 1}").At(0, 128 - 146 * i);
            login.Button[i] = slot.Touch(630, 136, login, nameof(login.TapSlotButton));
            login.SlotUI[i] = slot.Box("bt_dataslot01_1_c", 0, 0, 590, 140, name: "Card");
            // NormalSprite has to name the picture the card is drawn with, or the button's normal
            // state would look different from the card as built.
            login.SlotImageButton[i] = slot.With<ImageButton>(b => (b.Target, b.NormalSprite) = (login.SlotUI[i], "bt_dataslot01_1_c"));
            slot.With<ButtonScale>();
            slot.Text("Number", (i + 1).ToString(), -250, 2, 44, Ink.Number);
            // This label and the one for an empty record share one place, so only one of them
            // should hold text at a time.
            login.SLotName[i] = slot.Text("Name", "", 0, 2, 38, Ink.Body, 380);
            login.NoDataName[i] = slot.Text("Empty", "", 0, 2, 28, Ink.Soft, 380);
            login.SlotStarObj[i] = slot.Pic("star", -196, 0, 44, 44).Object;
            // Beside the card's own area, so that nobody enters a record that is to go.
            login.DeleteButtons[i] = slot.Button($"Delete{i + 1}", Look.Quiet, "×", 262, 0, 56, login, nameof(login.TapDeleteButton), 56);
        }
    }

    static void Names(SceneObject o, QorLoginScene login)
    {
        login.NameInputTop = o;
        var window = o.Child("Window").At(0, 40);
        // The tween is made while the window stands at its final place, y = 40. The move to its
        // start, 40 - 800 = -760, follows at the end and must use the same -800.
        login.NameTween = window.SlideIn(0, -800);
        window.Window(560, 260, YourName);
        window.Shield(560, 260);
        login.NameInput = window.Input("Name", 0, 50, 420, 12, login, "").Refuses();
        window.Text("Limit", LongestName, 0, 4, 18, Ink.Soft, 500);
        login.NameChangeLabel = login.NameInput.Label!;
        window.Button("Other", Look.Blue, OtherName, -126, -62, 230, login, nameof(login.NameRandom));
        login.NameInput.EnterButton = window.Button("Begin", Look.Go, Begin, 126, -62, 230, login, nameof(login.NameChangeOK));
        var back = o.Edge("NameBack", AnchorSide.TopLeft).BackArrow(login, nameof(login.CloseNameInput));
        login.BackNameTween = back.SlideIn(0, 100);
        // Both wait out of sight.
        window.At(0, 40 - 800);
        // Added to the position the screen's edge gave the arrow, which At would overwrite; the
        // 100 matches the SlideIn above.
        back.Transform.LocalPosition += new Vector3(0, 100, 0);
    }

    /// <summary>
    /// Makes two windows, one to choose a record and one for the codes, each with its own tween
    /// from 1700 to the right. The colliders are gathered at the very end, inactive ones too,
    /// because the list is a snapshot that would miss buttons added later.
    /// </summary>
    static void Takeover(SceneObject o, QorLoginScene login)
    {
        login.mTakeoverTop = o;
        var slots = o.Child("SlotSelect");
        login.mSlotSelectTween = slots.SlideIn(1700, 0);
        slots.Window(560, 300, ChooseSlot);
        slots.Shield(560, 300);
        login.TakeoverSlotNames = new Label[QorUserData.SLOTS];
        // Counts from 1 for the names and captions, so the array takes i - 1. The first three
        // buttons stand at y = 66, -10 and -86. The label inside each button is kept so that its
        // caption can be replaced.
        for (var i = 1; i <= QorUserData.SLOTS; i++)
            login.TakeoverSlotNames[i - 1] = slots.Button("Slot" + i, Look.Blue, i.ToString(), 0, 142 - 76 * i, 400, login,
                nameof(login.TapSlotSelect)).GetBelow<Label>()!;

        var codes = login.mTakeoverRoot = o.Child("Codes");
        login.mTakeoverTweenIn = codes.SlideIn(1700, 0);
        codes.Window(560, 360, TakeOver);
        codes.Shield(560, 360);
        login.mTakeoverLogin = codes.With<QorTakeoverLogin>(input =>
        {
            input.mLoginScene = login;
            // Must run before the colliders are gathered below, where fields.buttonBoxRun is left
            // out by comparison. The tap goes to input, not to login, which input reaches through
            // mLoginScene.
            input.fields.Codes(codes, input, nameof(input.TapTakeover2));
        });

        var heading = o.Edge("Back", AnchorSide.TopLeft).BackArrow(login, nameof(login.TapTakeoverBack));
        login.TakeoverBackButtonTween = heading.SlideIn(0, 100);
        heading.Transform.LocalPosition += new Vector3(0, 100, 0);
        slots.At(1700, 0);
        codes.At(1700, 0);
        // The button for sending depends on the typed text, so it isn't in the list.
        login.mTakeoverCollider = [.. o.GetAllBelow<BoxCollider>(inactive: true).Where(area => area != login.mTakeoverLogin.fields.buttonBoxRun)];
    }
}
