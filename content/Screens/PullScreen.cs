using Vantoria.Content.Art.Pictures;

namespace Vantoria.Content.Screens;

/// <summary>What a pull at a bell's rope needs: parcels, and the list of what was in them.</summary>
internal static class PullScreen
{
    /// <summary>For one parcel, and for ten and one more.</summary>
    const int Places = 12;

    const float MaskZ = -400, ListZ = -600, RevealZ = -900;

    public static void Furnish(QorSlotScene2 loft, SceneObject front)
    {
        loft.SlotRun = front.Child("Pull").At(0, 0, RevealZ).With<QorSlotRun>(run =>
        {
            run.SlotScene = loft;
            run.ma = front.Mask("PullMask", MaskZ);
            run.Places = run.Object.Child("Places").Transform;
            run.itemPositions = [.. Enumerable.Range(0, Places).Select(i => run.Places.Object.Child("Place" + i).With<QorScreenRotationStretch>().Transform)];
            run.slotItemPrefab = parcel;
            run.newItemGetPrefab = RevealScreen.Template;
            run.breathSound = "P_SE_Draw_Breath";
            run.soundEndAssetPath = "P_SE_Draw_Open_1";
        });
        loft.slotResultDialog = ResultList.Build<QorSlotResultDialog>(front.Child("Brought").At(0, 0, ListZ), (_, _) => { });
    }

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
}
