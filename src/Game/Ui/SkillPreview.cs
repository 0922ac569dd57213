namespace Vantoria.Game.Ui;

/// <summary>Preview of a skill: a small battle in a part of the screen, the skill's name, and its description on demand.</summary>
public abstract class SkillPreview : Component
{
    /// <summary>Explains the skill.</summary>
    public QorRssGUI SkillPreviewRss;

    public Template SkillDetailPrefab;

    internal QorSkillDetailDialog? SkillDetail;
    internal string detailSkillName = "";

    /// <summary>The preview must not be closed before: a battle stopped while it loads leaves objects behind.</summary>
    internal static bool IsLoaded => Battle is not { InitSkillPreView: false };

    protected static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    protected abstract Label NameLabel { get; }

    protected abstract int ShownJob { get; }

    public void TapSkillDetailButton()
    {
        // The words are there before the picture.
        if (Battle is not { nowStageID: > 0 } || SkillDetail != null || Instantiate(SkillDetailPrefab, Transform) is not { } made)
            return;
        made.Transform.LocalScale = Vector3.One;
        PlaceDetail(made);
        SkillDetail = made.Get<QorSkillDetailDialog>()!;
        SkillDetail.OpenSkillDetailPopUpText(detailSkillName, SkillPreviewRss.GetSkillPreviewTextIndention(), Object, nameof(CloseSkillDetailDialog));
    }

    public void CloseSkillDetailDialog()
    {
        Destroy(SkillDetail.Alive()?.Object);
        SkillDetail = null;
    }

    /// <summary>Heard from the battle: a skill with several forms shows them in turn.</summary>
    public void OnUpdateSkillPreviewLabel(int jobId, int equipItemId, int previewLoopIndex, int skillLv) =>
        ShowSkillName(equipItemId, previewLoopIndex, skillLv);

    protected override void EnableStep()
    {
        if (Battle is { } battle)
            battle.UpdateSkillPreviewLabelCallback += OnUpdateSkillPreviewLabel;
    }

    protected override void DisableStep()
    {
        if (Battle is { } battle)
            battle.UpdateSkillPreviewLabelCallback -= OnUpdateSkillPreviewLabel;
    }

    protected virtual void PlaceDetail(SceneObject detail) { }

    protected void ShowSkillName(int equip, int variant, int level)
    {
        detailSkillName = Rules.GetSkillNamePreview(ShownJob, equip, variant);
        NameLabel.Text = $"{detailSkillName}  [FF6600]{LevelText(level)}[-]";
    }

    protected virtual string LevelText(int level) => $"Lv.{level}";
}
