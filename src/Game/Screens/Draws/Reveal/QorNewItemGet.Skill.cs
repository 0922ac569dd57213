using System.Collections;

namespace Vantoria.Game.Screens.Draws.Reveal;

// A new companion shows what it can do before the next one comes.
public partial class QorNewItemGet
{
    const float SkillWatch = 0.1f;

    /// <summary>For a screen that lies, and for one that stands.</summary>
    public Template skillPreviewH, skillPreviewV;

    QorNewItemGetSkillPreview? srcSkillPrevie;
    QorSceneManager.SCREEN_ACPECT ScreenAcpect;

    bool ShowsSkill => UseSkillPreviewFlag && IsCharacter && !isKnown && QorBattleManager.Instance.Alive() != null
        && !(QorSlotType == QorSlotTypes.RedrawSlotPlus && notPlaySkillVewItemIdList?.Contains(ItemInfo.itemId) == true);

    /// <summary>Ends what a companion shows of its skill.</summary>
    public void TapMaskScreen() => srcSkillPrevie.Alive()?.TouchSkillPreviewPause();

    protected override void CreationStep() => ScreenAcpect = QorSceneManager.Instance.Alive()?.ScreenAcpect ?? default;

    protected override void FrameStep()
    {
        if (QorSceneManager.Instance.Alive() is not { } scenes || scenes.ScreenAcpect == ScreenAcpect)
            return;
        ScreenAcpect = scenes.ScreenAcpect;
        ChangeScreenRotation();
    }

    IEnumerator ShowSkill()
    {
        CreateSkillPreview();
        while (srcSkillPrevie.Alive() is { PlaySkillPreviewFlag: true })
            yield return Wait.Seconds(SkillWatch);
        srcSkillPrevie.Alive()?.Release();
        srcSkillPrevie = null;
    }

    void CreateSkillPreview()
    {
        if (Instantiate(QorSceneManager.IsUpright ? skillPreviewV : skillPreviewH, Transform) is not { } made)
            return;
        srcSkillPrevie = made.Get<QorNewItemGetSkillPreview>();
        srcSkillPrevie.Alive()?.Init(ItemInfo.itemId);
    }

    /// <summary>The small battle fills a part of the screen that is somewhere else now, so it begins anew.</summary>
    void ChangeScreenRotation()
    {
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        if (srcSkillPrevie.Alive() is not { } shown)
            return;
        QorBattleManager.Instance.Alive()?.DestroyBattle(true);
        shown.Release();
        CreateSkillPreview();
    }
}
