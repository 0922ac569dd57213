/*
 * Shows the items that a stage costs in place of coins or tickets, and finds out whether the
 * player has enough of them. SetUp calls ShowMaterials once the mode is known; it resets the OK
 * button, looks up the stage's row and lets ShowMaterial fill one place after another. The result
 * stays in IsShortageMaterial, which TapOKButton reads later. A tap on an icon comes back through
 * IconClick and opens the route dialog.
 */
namespace Vantoria.Game.Screens.StagePopups;

// Event stages whose price is items.
public partial class QorNeedCoinPopUp
{
    const string Materials = "mst_stage_event_use_material";

    /// <summary>Takes the place of the price.</summary>
    public SceneObject MaterialInfo;

    /// <summary>A place for each material.</summary>
    public Transform[] MaterialIconTransform = [];

    /// <summary>Distance between two places.</summary>
    public float MaterialPitch;

    /// <summary>Over the OK button of a stage that can't be entered from here.</summary>
    public Sprite OKButtonCross;

    /// <summary>Tells where a material is found.</summary>
    public QorItemRoutePopUp? ItemRouteDialog;

    /// <summary>
    /// One short material is enough to set it, and a later one in good supply doesn't clear it;
    /// only ShowMaterials does.
    /// </summary>
    internal bool IsShortageMaterial;

    /// <summary>Number of pieces that the player can spend.</summary>
    internal static int CountFree(int item) => Math.Max(Rules.SpareOf(User.GetItemCategory(item), User.GetItemNumInfo(item)), 0);

    /// <summary>
    /// Shares its lock with the OK and cancel buttons, so a tap on an icon holds those back too.
    /// </summary>
    public void IconClick(SceneObject? gameobj)
    {
        if (WaitTapAction || gameobj == null)
            return;
        StartWaitTapAction(TapLock);
        if (gameobj.Get<QorItemIcon>() is not { } icon)
            return;
        QorSoundManager2.Instance.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        if (ItemRouteDialog == null)
            return;
        ItemRouteDialog.SetActive(true);
        ItemRouteDialog.SetMaterialSetDialog(icon.iconId, new QorMixedRouteTextData().getMixedItemRouteTextID(icon.iconId, 0));
    }

    void ShowMaterials()
    {
        var isNeeded = mode == Mode.Material;
        MaterialInfo.SetActive(isNeeded);
        PriceInfo.SetActive(!isNeeded);
        tInfoBG.SetActive(!isNeeded);
        // ShowMaterial only switches these the other way, so without the reset a blocked stage
        // would leave the next one blocked.
        OKButtonCross.Enabled = IsShortageMaterial = false;
        OkArea.Enabled = true;
        if (!isNeeded)
            return;
        foreach (var place in MaterialIconTransform)
            foreach (var icon in place)
                Destroy(icon.Object);
        if (Tables.GetTableData(Materials) is not { } table || table.ContainsIntData("stage_id", Run.SelectStageID) is not (>= 0 and var row))
            return;
        // Moves on only for columns that hold an item, which closes gaps: items 1 and 3 take
        // places 0 and 1. With 4 places, 2 items and a pitch of 100, the row then shifts by (4 -
        // 2) * 100 / 2 = 100.
        var slot = 0;
        for (var i = 1; i <= MaterialIconTransform.Length; i++)
            if (table.GetIntFromIndex(row, "item_id_" + i) is > 0 and var item)
                ShowMaterial(MaterialIconTransform[slot++], item, table.GetIntFromIndex(row, "item_num_" + i));
        // However many there are, they stand in the middle.
        MaterialInfo.Transform.LocalPosition =
            MaterialInfo.Transform.LocalPosition with { X = (MaterialIconTransform.Length - slot) * MaterialPitch / 2 };
    }

    void ShowMaterial(Transform place, int item, int needed)
    {
        var owned = CountFree(item);
        var isShort = owned < needed;
        // Noted before the icon is made, so a shortage counts even if no icon comes back.
        IsShortageMaterial |= isShort;
        if (QorIconPoolManager.Instance.CreateItemIcon(item, anime: false, newicon: false, level: 0, needed, owned, point: false, place,
                have_use_num_check: false, targetItem: false) is not { } o
            || o.Get<QorItemIcon>() is not { } icon)
            return;
        (o.Transform.LocalPosition, o.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        icon.DisableZIcon();
        icon.SetIconClick(Object, nameof(IconClick));
        icon.SetDisableUse(true);
        icon.DrawPart(owned, needed);
        icon.itemNumDraw.Alive()?.Color = isShort ? RoomColors.Worse : Color.White;
        icon.SetColor(isShort ? new(0.2f, 0.2f, 0.2f) : Color.White);
        // A single material outside these categories blocks OK for the whole stage, however many
        // pieces the player owns.
        if (Rules.UltimateMaterialCategoryCheck(icon.GetCategory()))
            return;
        OkArea.Enabled = false;
        OKButtonCross.Enabled = true;
    }
}
