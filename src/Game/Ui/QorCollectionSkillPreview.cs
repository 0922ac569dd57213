namespace Vantoria.Game.Ui;

/// <summary>A skill preview in a frame over the calling screen.</summary>
public partial class QorCollectionSkillPreview : SkillPreview
{
    public Label SkillName;

    /// <summary>The part of the screen that the battle fills.</summary>
    public BoxCollider skillPreviewScreenBox;

    int job;

    /// <summary>The player went back before there was anything to see.</summary>
    bool isUnwanted;

    /// <summary>True from the start until the player closes it.</summary>
    public bool PlaySkillPreviewFlag { get; set; }

    /// <summary>Told when the player ends it.</summary>
    SceneObject? CallObject { get; set; }

    string CallMethod { get; set; } = "";

    protected override Label NameLabel => SkillName;

    protected override int ShownJob => job;

    /// <param name="equipItemID">The weapon, which may change the skill; 0 for none.</param>
    public void Init(int job, int skillLv, bool npc, int equipItemID, SceneObject callObject, string callMethod)
    {
        (this.job, CallObject, CallMethod, PlaySkillPreviewFlag) = (job, callObject, callMethod, true);
        ShowSkillName(equipItemID, 0, skillLv);
        // The words of the skill lie over the picture, which the first camera can't draw over.
        QorSceneManager.Instance.UICamera2.Alive()?.SetActive(true);
        Battle?.StartSkillPreview(job, skillLv, npc, equipItemID, skillPreviewScreenBox, SkillPreviewType.COLLECTION);
    }

    /// <summary>First the words close, then the picture.</summary>
    public void TouchSkillPreviewPause()
    {
        if (!PlaySkillPreviewFlag || QorPopUpManager.Instance.CheckDrawPopUp())
            return;
        isUnwanted = !IsLoaded;
        if (isUnwanted)
            return;
        if (SkillDetail.Alive() is { } words)
        {
            words.TapOK();
            return;
        }
        CallObject.Alive()?.Send(CallMethod, null);
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        Release();
    }

    protected override void FrameStep()
    {
        if (isUnwanted && IsLoaded)
            TouchSkillPreviewPause();
    }

    protected override void EnableStep()
    {
        base.EnableStep();
        QorInputManager.inputBackButtonEvent += TouchSkillPreviewPause;
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        QorInputManager.inputBackButtonEvent -= TouchSkillPreviewPause;
    }

    /// <summary>Also when its screen goes without closing it, as after a lost connection: the small battle is no part of the screen.</summary>
    protected override void DestructionStep()
    {
        if (PlaySkillPreviewFlag)
            End();
    }

    void Release()
    {
        End();
        Destroy(Object);
    }

    void End()
    {
        PlaySkillPreviewFlag = false;
        Battle?.DestroyBattle(true);
        QorSceneManager.Instance.Alive()?.UICamera2.Alive()?.SetActive(false);
    }
}
