namespace Vantoria.Game.Screens.Draws.Reveal;

/// <summary>A new companion shows its skill until the player has seen enough.</summary>
public class QorNewItemGetSkillPreview : SkillPreview
{
    public Label SkillName;

    /// <summary>The part of the screen that the battle fills.</summary>
    public BoxCollider skillPreviewScreenBox;

    int m_JobId;

    public bool PlaySkillPreviewFlag { get; private set; }

    protected override Label NameLabel => SkillName;

    protected override int ShownJob => m_JobId;

    public void Init(int itemId)
    {
        (m_JobId, PlaySkillPreviewFlag) = (itemId, true);
        ShowSkillName(0, 0, Run.MaxSkillLevel);
        // The words of the skill lie over the picture, which the first camera can't draw over.
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(true);
        Battle?.StartSkillPreview(itemId, Run.MaxSkillLevel, true, 0, skillPreviewScreenBox, SkillPreviewType.NEW_ITEM_GET);
    }

    public void Release()
    {
        QorSceneManager.Instance.Alive()?.UICamera2.Alive()?.SetActive(false);
        Destroy(Object);
    }

    /// <summary>First the words close, then the picture.</summary>
    public void TouchSkillPreviewPause()
    {
        if (!IsLoaded || !PlaySkillPreviewFlag)
            return;
        if (SkillDetail.Alive() is { } words)
        {
            words.TapOK();
            return;
        }
        PlaySkillPreviewFlag = false;
        Battle?.DestroyBattle(true);
    }
}
