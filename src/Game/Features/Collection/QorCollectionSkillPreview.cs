namespace Vantoria.Game.Features.Collection;

/// <summary>Somebody's skill at work, in a frame over the screen that asked for it.</summary>
public class QorCollectionSkillPreview : Component
{
    public Label SkillName;

    /// <summary>The part of the screen that the battle fills.</summary>
    public BoxCollider skillPreviewScreenBox;

    /// <summary>Tells what the skill does.</summary>
    public QorRssGUI SkillPreviewRss;

    public Template SkillDetailPrefab;

    internal QorSkillDetailDialog? SkillDetailSrc;
    internal string skillDetailName = "";

    int job;

    /// <summary>From its beginning until the player ends it.</summary>
    public bool PlaySkillPreviewFlag { get; set; }

    /// <summary>Told when the player ends it.</summary>
    public SceneObject? CallObject { get; set; }

    public string CallMethod { get; set; } = "";

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    /// <summary>Whoever stops a battle while it loads leaves half of it behind.</summary>
    static bool IsLoaded => Battle is not { InitSkillPreView: false };

    /// <param name="equipItemID">The weapon, which may change the skill; 0 for none.</param>
    public void Init(int job, int skillLv, bool npc, int equipItemID, SceneObject callObject, string callMethod)
    {
        (this.job, CallObject, CallMethod, PlaySkillPreviewFlag) = (job, callObject, callMethod, true);
        ShowSkillName(equipItemID, 0, skillLv);
        Battle?.StartSkillPreview(job, skillLv, npc, equipItemID, skillPreviewScreenBox, SkillPreviewType.COLLECTION);
    }

    /// <summary>First the words close, then the picture.</summary>
    public void TouchSkillPreviewPause()
    {
        if (!IsLoaded || !PlaySkillPreviewFlag || QorPopUpManager.Instance.CheckDrawPopUp())
            return;
        if (SkillDetailSrc.Alive() is { } words)
        {
            words.TapOK();
            return;
        }
        CallObject.Alive()?.Send(CallMethod, null);
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        Release();
    }

    /// <summary>The screen below is built anew.</summary>
    public void DestroySkillPreview()
    {
        if (!QorPopUpManager.Instance.CheckDrawPopUp())
            Release();
    }

    public void TapSkillDetailButton()
    {
        if (!IsLoaded || SkillDetailSrc != null || Instantiate(SkillDetailPrefab, Transform) is not { } made)
            return;
        made.Transform.LocalScale = Vector3.One;
        SkillDetailSrc = made.Get<QorSkillDetailDialog>()!;
        SkillDetailSrc.OpenSkillDetailPopUpText(skillDetailName, SkillPreviewRss.GetSkillPreviewTextIndention(), Object, nameof(CloseSkillDetailDialog));
    }

    public void CloseSkillDetailDialog()
    {
        Destroy(SkillDetailSrc.Alive()?.Object);
        SkillDetailSrc = null;
    }

    public void OnUpdateSkillPreviewLabel(int jobId, int equipItemId, int previewLoopIndex, int skillLv) => ShowSkillName(equipItemId, previewLoopIndex, skillLv);

    protected override void EnableStep()
    {
        QorInputManager.inputBackButtonEvent += TouchSkillPreviewPause;
        if (Battle is { } battle)
            battle.UpdateSkillPreviewLabelCallback += OnUpdateSkillPreviewLabel;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputBackButtonEvent -= TouchSkillPreviewPause;
        if (Battle is { } battle)
            battle.UpdateSkillPreviewLabelCallback -= OnUpdateSkillPreviewLabel;
    }

    void ShowSkillName(int equip, int variant, int level)
    {
        skillDetailName = QorGenericFunction.Instance.GetSkillNamePreview(job, equip, variant);
        SkillName.Text = $"{skillDetailName}  [FF6600]Lv.{level}[-]";
    }

    void Release()
    {
        PlaySkillPreviewFlag = false;
        Battle?.DestroyBattle(true);
        Destroy(Object);
    }
}
