using System.Collections;

namespace Vantoria.Game.Screens.Draws.Reveal;

// A new companion shows the skill before the reveal goes on.
public partial class QorNewItemGet
{
    const float SkillWatch = 0.1f;

    /// <summary>Where skills are shown. Without it among the downloads the small battle would never begin, nor end.</summary>
    const string SkillStages = "P_PreViewStage";

    /// <summary>For the wide and the upright aspect.</summary>
    public Template skillPreviewH, skillPreviewV;

    QorNewItemGetSkillPreview? srcSkillPrevie;

    bool ShowsSkill => UseSkillPreviewFlag && IsCharacter && !isKnown && QorBattleManager.Instance.Alive() != null
        && QorPatchManager.Instance.Alive()?.file2version.ContainsKey(SkillStages) == true
        && !(QorSlotType == QorSlotTypes.RedrawSlotPlus && notPlaySkillVewItemIdList?.Contains(ItemInfo.itemId) == true);

    /// <summary>Ends the skill preview.</summary>
    public void TapMaskScreen() => srcSkillPrevie.Alive()?.TouchSkillPreviewPause();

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
    protected override void ChangeScreenRotation()
    {
        base.ChangeScreenRotation();
        if (srcSkillPrevie.Alive() is not { } shown)
            return;
        QorBattleManager.Instance.Alive()?.DestroyBattle(true);
        shown.Release();
        CreateSkillPreview();
    }
}
