using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Rooms;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens;

/// <summary>What a pull at a bell's rope needs: parcels, and the list of what was in them.</summary>
internal static class PullScreen
{
    /// <summary>For one parcel, and for ten and one more.</summary>
    const int Places = 12;

    const float MaskZ = -400, ListZ = -600, RevealZ = -900;

    /// <summary>A row of the list, and how much larger it is on an upright screen.</summary>
    const float RowWidth = 424, RowHeight = 60, Larger = 1.1f;

    public static void Furnish(QorSlotScene2 loft, SceneObject front)
    {
        loft.SlotRun = front.Child("Pull").At(0, 0, RevealZ).With<QorSlotRun>(run =>
        {
            run.SlotScene = loft;
            run.ma = front.Mask("PullMask", MaskZ);
            run.Places = run.Object.Child("Places").Transform;
            run.itemPositions = [.. Enumerable.Range(0, Places).Select(i => run.Places.Object.Child("Place" + i).With<QorScreenRotationStretch>().Transform)];
            run.slotItemPrefab = parcel;
            run.breathSound = "P_SE_Draw_Breath";
            run.soundEndAssetPath = "P_SE_Draw_Open_1";
        });
        loft.slotResultDialog = List(front.Child("Brought").At(0, 0, ListZ));
    }

    /// <summary>A thing that was drawn, in a list.</summary>
    public static Template Row { get; } = Author.Template(nameof(QorSlotResultItem), o =>
    {
        const float left = 70 - RowWidth / 2;
        var row = o.With<QorSlotResultItem>();
        o.Sheet("tray", 0, 0, RowWidth, RowHeight, -6);
        o.Touch(RowWidth, RowHeight, row, "");
        row.IconBG = o.Pic("", 34 - RowWidth / 2, 0, 54, 54, name: "Icon");
        row.iconSprite = row.IconBG;
        row.labelItemName = o.Text("Name", "", left, 11, 21, width: 250, pivot: Pivot.Left);
        row.labelCategory = o.Text("Kind", "", left, -14, 16, Ink.Soft, 250, pivot: Pivot.Left);
        row.labelLevel = o.Text("Copies", "", RowWidth / 2 - 82, 0, 26, Ink.Number, 50);
        row.New = o.Box("badge_new", RowWidth / 2 - 34, 0, 54, 26, 2, "New");
        o.SetLayerTree((int)Layer.UI2D);
    });

    static readonly Template parcel = Author.Template("PullParcel", o =>
    {
        const float icon = 92;
        o.With<Panel>();
        var card = o.With<QorSlotItem>();
        card.parcel = Parcels.Add(o.Child("Parcel").Scaled(LoftStage.Unit, LoftStage.Unit, LoftStage.Unit));
        card.rotationObject = card.parcel.turning;
        var thing = card.parcel.thing.Object.Child("Thing").Scaled(1 / LoftStage.Unit, 1 / LoftStage.Unit, 1 / LoftStage.Unit);
        card.frontItemSprite = thing.Pic("", 0, 0, icon, icon, name: "Picture");
        card.frontFrameSprite = thing.Pic("", 0, 0, 0, 0, name: "Worth");
        (card.parcel.faceShown, card.parcel.worthShown) = (card.frontItemSprite, card.frontFrameSprite);

        var marks = o.Child("Marks").At(0, 0, -60);
        var mark = marks.Child("New").At(46, 52);
        card.newSprite = mark.Box("badge_new", 0, 0, 66, 32, 6);
        card.newTween = mark.Grows(new(0.001f), Vector3.One, .3f);
        card.ItemNum = marks.Text("Count", "", 52, -44, 32, Ink.Number, pivot: Pivot.BottomRight);
        card.endScaleTween = o.Grows(Vector3.One, new(0.001f), .25f);
    });

    static QorSlotResultDialog List(SceneObject o)
    {
        const float width = 930, lying = 548, upright = 908, rim = 13, head = 66, foot = 92;
        var list = o.With<QorSlotResultDialog>();
        list.ma = o.Mask("Mask", 30);
        var body = o.Child("Window");
        body.Sheet("mat", 0, 0, width, lying, -12).Stretches(540, upright).Color = Kit.Rgb(Art.Rooms.RoomLook.BellLoft.Cloth);
        body.Sheet("sheet", 0, 0, width - 2 * rim, lying - 2 * rim, -8).Stretches(540 - 2 * rim, upright - 2 * rim);
        body.Child("Title").Both(0, lying / 2 - 36, 0, upright / 2 - 36).Text("Text", ("The bell gave you", "鐘からの贈りもの"), 0, 0, 30, width: 460);
        list.List = body.Child("Things").Both(0, lying / 2 - head, 0, upright / 2 - head)
            .Rows("List", 0, 0, width - 2 * rim - 20, lying - head - foot, upright - head - foot, RowHeight + 5);
        (list.List.Lying, list.List.Upright) = (Shape(2, 1, lying), Shape(1, Larger, upright));
        body.Child("Foot").Both(0, 50 - lying / 2, 0, 50 - upright / 2)
            .Button("Next", Look.Go, ("Go on", "つぎへ"), 0, 0, 220, list, nameof(list.OnNextButton), 62);
        list.dlgTween = body.WaitsBelow();
        return list;

        static GridShape Shape(int columns, float size, float height)
        {
            var (across, down) = ((RowWidth + 12) * size, (RowHeight + 5) * size);
            return new()
            {
                Columns = columns, Rows = (int)(height / down) + 3, First = new((1 - columns) / 2f * across, -down / 2 - 4, 0), Pitch = new(across, down),
                Scale = size,
            };
        }
    }
}
