/*
 * Builds the scene objects for a draw in code and hands them to the components that run it.
 * Furnish for a slot scene puts up the pull, its mask and the list of results, which Brought
 * makes; the other Furnish gives a ParcelPull its places, its sounds and the Parcel template. The
 * draw itself is not run here: the components receive references, method names and tweens to use
 * later. Several parts are read back from objects made a line earlier, so the order of statements
 * matters.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens;

/// <summary>Parts of a draw: parcels, and the list of results.</summary>
internal static class PullScreen
{
    /// <summary>Places for a single parcel, and for eleven.</summary>
    const int Places = 12;

    /// <summary>Distance between two rows of the list.</summary>
    const float Pitch = 67;

    /// <summary>Depth of the result's texts.</summary>
    public const float ListZ = -600;

    /// <summary>
    /// More negative is nearer to the viewer: the mask at -400, the list in front of it at -600,
    /// and the pull at -900 in front of both.
    /// </summary>
    const float MaskZ = -400, RevealZ = -900;

    public static void Furnish(QorSlotScene2 loft, SceneObject front)
    {
        loft.SlotRun = front.Child("Pull").At(0, 0, RevealZ).With<QorSlotRun>(run =>
        {
            run.SlotScene = loft;
            run.ma = front.Mask("PullMask", MaskZ);
            run.newItemGetPrefab = RevealScreen.Template;
            Furnish(run, run.Object);
        });
        loft.slotResultDialog = Brought(front.Child("Brought").At(0, 0, ListZ));
    }

    /// <summary>The parcels of any pull, and how they are heard.</summary>
    public static void Furnish(ParcelPull pull, SceneObject middle)
    {
        pull.Places = middle.Child("Places").Transform;
        // Place0 to Place11 keep their number as index in the array. They become children of
        // pull.Places, so that has to be set first.
        pull.itemPositions = [.. Enumerable.Range(0, Places)
            .Select(i => pull.Places.Object.Child("Place" + i).With<QorScreenRotationStretch>().Transform)];
        pull.slotItemPrefab = Parcel;
        pull.breathSound = "P_SE_Draw_Breath";
        pull.soundEndAssetPath = "P_SE_Draw_Open_1";
    }

    public static Template Parcel { get; } = Author.Template("PullParcel", o =>
    {
        const float icon = 92;
        o.With<Panel>();
        var card = o.With<QorSlotItem>();
        // The parcel is enlarged by LoftStage.Unit. It must exist before its sounds are set and
        // its turning part and thing are read.
        card.parcel = Parcels.Add(o.Child("Parcel").Scaled(LoftStage.Unit, LoftStage.Unit, LoftStage.Unit));
        card.parcel.dropSounds = Takes("Draw_Drop", 5);
        card.parcel.cordSounds = Takes("Draw_Cord", 4);
        card.parcel.openSounds = Takes("Draw_Open", 3);
        card.parcel.goldSound = "P_SE_Gift_4";
        card.rotationObject = card.parcel.turning;
        // Scaling by 1 / Unit cancels the parcel's Unit, so the picture's 92 counts in the same
        // measure as the marks, which hang outside the parcel.
        var thing = card.parcel.thing.Object.Child("Thing").Scaled(1 / LoftStage.Unit, 1 / LoftStage.Unit, 1 / LoftStage.Unit);
        card.frontItemSprite = thing.Pic("", 0, 0, icon, icon, name: "Picture");
        card.frontFrameSprite = thing.Pic("", 0, 0, 0, 0, name: "Worth");
        (card.parcel.faceShown, card.parcel.worthShown) = (card.frontItemSprite, card.frontFrameSprite);

        card.SubIcon = thing.Sparks(-46, 2, 18);
        // The marks hang on the card itself and not in the parcel, so turning the parcel leaves
        // them upright.
        var marks = o.Child("Marks").At(0, 0, -60);
        card.zIcon = marks.Piece("zicon_m_00", -44, 44, 34, 34, 4, "Element");
        (card.atlas01, card.atlas02) = (card.zIcon.Atlas, card.zIcon.Atlas);
        const int newText = 2005250;
        var mark = marks.Child("New").At(32, 50).Scaled(.001f, .001f);
        card.newSprite = mark.Box("badge_new", 0, 0, 96, 32, 6);
        mark.Text("Text", newText, 0, 1, 20, Ink.White, 86).Depth = 7;
        // The mark was made at a thousandth of its size, so it is not noticed until this tween
        // brings it to full size.
        card.newTween = mark.Grows(new(.001f), Vector3.One, .3f);
        card.ItemNum = marks.Text("Count", "", 52, -44, 32, Ink.Number, pivot: Pivot.BottomRight);
        card.endScaleTween = o.Grows(Vector3.One, new(0.001f), .25f);

        // Takes("Draw_Drop", 5) gives P_SE_Draw_Drop_1 to P_SE_Draw_Drop_5; takes count from 1.
        static string[] Takes(string sound, int count) => [.. Enumerable.Range(1, count).Select(take => $"P_SE_{sound}_{take}")];
    });

    /// <summary>Wide enough for ten things and one more at a glance.</summary>
    public static QorSlotResultDialog Brought(SceneObject o)
    {
        const float lying = 530, upright = 890, wide = 900, narrow = 540, rim = Room.Rim, head = 62, foot = 90;
        var list = o.With<QorSlotResultDialog>();
        list.ma = o.Mask("Mask", 30);
        var body = o.Child("Window");
        body.Sheet("mat", 0, 0, wide, lying, -12).Stretches(narrow, upright).Color = Kit.Rgb(RoomLook.BellLoft.Cloth);
        body.Sheet("sheet", 0, 0, wide - 2 * rim, lying - 2 * rim, -8).Stretches(narrow - 2 * rim, upright - 2 * rim);
        body.Child("Title").Both(0, lying / 2 - 38, 0, upright / 2 - 38).Text("Text", ("The bell brings", "鐘からの贈り物"), 0, 0, 29, width: 440);
        // Between head and foot remain 530 - 62 - 90 = 378 on a lying screen and 890 - 62 - 90 =
        // 738 on an upright one.
        list.List = body.Child("Things").Both(0, lying / 2 - head, 0, upright / 2 - head)
            .Rows("List", 0, 0, wide - 2 * rim - 4, lying - head - foot, upright - head - foot, Pitch);
        (list.List.Lying, list.List.Upright) = (Shape(2, .89f, lying), Shape(1, .98f, upright));
        // On an upright screen the list is narrower than its window.
        list.List.Bar!.Transform.Parent!.Object.Get<QorScreenRotationStretch>()!.positionV.X = narrow / 2 - rim - 6;
        body.Child("Foot").Both(0, 50 - lying / 2, 0, 50 - upright / 2)
            .Button("Next", Look.Go, ("On we go", "次へ"), 0, 0, 230, list, nameof(list.OnNextButton), 62);
        // The tween moves the window alone; the mask was put on o and stays where it is.
        list.dlgTween = body.WaitsBelow();
        return list;

        // Lying, a row is 67 * .89 = 59.63 high, so 530 gives 8 whole rows and 3 spare, 11 in all;
        // upright it is 13 + 3 = 16. Dividing by 2f keeps the half: two columns start half a step
        // left of the middle, where whole numbers would give 0.
        static GridShape Shape(int columns, float size, float height)
        {
            var (across, down) = ((ResultList.RowWidth + 12) * size, Pitch * size);
            return new()
            {
                Columns = columns, Rows = (int)(height / down) + 3, First = new((1 - columns) / 2f * across, -down / 2 - 4, 0),
                Pitch = new(across, down),
                Scale = size,
            };
        }
    }
}
