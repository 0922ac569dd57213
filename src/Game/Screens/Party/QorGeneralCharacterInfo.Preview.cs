/*
 * Opens and closes the skill preview over the page, together with a dialog that explains the
 * skill. TapSkillPreview hides the figure, moves the picture into view and starts the battle;
 * TouchSkillPreviewPause takes this back. DrawSkillPreVirw is set in between and keeps a second
 * preview from starting.
 */
namespace Vantoria.Game.Screens.Party;

// The skill at work: a small battle in a part of the screen.
public partial class QorGeneralCharacterInfo
{
    /// <summary>
    /// The picture is moved far aside when closed, and its panels and touch areas are disabled
    /// separately.
    /// </summary>
    static readonly Vector3 previewPlace = new(0, 55, -2000), parkedPlace = new(5000, 0, -1000);

    /// <summary>The dialog with the skill's words is open.</summary>
    bool skillDetailDialog;
    SceneObject? SkillDetail;
    QorSkillDetailDialog? SkillDetailSrc;

    public void TapSkillPreview()
    {
        if (WaitBackEffect || DrawSkillPreVirw || Battle is not { } battle)
            return;
        DrawSkillPreVirw = true;
        ShowSkillName(ItemID, 0);
        SkillLabel.Transform.LocalScale = JobID switch { 269 or 288 => new(33, 33, 1), LongestSkillName => new(31, 33, 1), _ => new(34, 34, 1) };
        // The figure would stand before the picture.
        TopObject.SetActive(false);
        ShowPreviewParts(true);
        SkillPreViewTrans.LocalPosition = previewPlace;
        battle.StartSkillPreview(JobID, skillLV, npc: true, ItemID, SkillPreViewCollider.ElementAtOrDefault(1), SkillPreviewType.COLLECTION);
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(true);
        QorMaskManager.Instance.OpenMask(SkillPreViewma, OpenTime, MaskAlpha);
    }

    public void TouchSkillPreviewPause()
    {
        // Until the preview has loaded, a touch is ignored and the preview stays open.
        if (!SkillPreview.IsLoaded)
            return;
        DrawSkillPreVirw = false;
        TopObject.SetActive(true);
        BackButtonObject.SetActive(true);
        ShowPreviewParts(false);
        SkillPreViewTrans.LocalPosition = parkedPlace;
        Battle?.DestroyBattle(true);
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(false);
        QorMaskManager.Instance.CloseMask(SkillPreViewma, 0.0001f);
    }

    public void TapSkillDetailButton()
    {
        // Needs a running, loaded preview and no other dialog, as the fields hold just one.
        if (!DrawSkillPreVirw || skillDetailDialog || !SkillPreview.IsLoaded)
            return;
        SkillDetail = Instantiate(SkillDetailPrefab, Transform);
        SkillDetail.Transform.LocalScale = Vector3.One;
        SkillDetailSrc = SkillDetail.Get<QorSkillDetailDialog>()!;
        SkillDetailSrc.OpenSkillDetailPopUpText(skillDetailName, SkillPreviewRss.GetSkillPreviewTextIndention(), Object,
            nameof(CloseSkillDetailDialog));
        skillDetailDialog = true;
    }

    /// <summary>
    /// The dialog gets this method's name when it is opened. Clearing the flag lets the next tap
    /// open a new one.
    /// </summary>
    public void CloseSkillDetailDialog()
    {
        Destroy(SkillDetail);
        (SkillDetail, SkillDetailSrc, skillDetailDialog) = (null, null, false);
    }

    /// <summary>
    /// Job and skill level are not read from the arguments; ShowSkillName uses the page's own.
    /// </summary>
    public void OnUpdateSkillPreviewLabel(int jobId, int equipItemId, int previewLoopIndex, int skillLv) =>
        ShowSkillName(equipItemId, previewLoopIndex);

    void ShowSkillName(int equip, int variant)
    {
        // Kept in a field too, so that the dialog opens with the name of the variant shown last.
        skillDetailName = Rules.GetSkillNamePreview(JobID, equip, variant);
        SkillLabel.Text = $"{skillDetailName}  [FF6600]Lv.{skillLV}[-]";
    }

    void ShowPreviewParts(bool shown)
    {
        foreach (var panel in SkillPreViewPanel)
            panel.Enabled = shown;
        foreach (var area in SkillPreViewCollider)
            area.Enabled = shown;
    }
}
