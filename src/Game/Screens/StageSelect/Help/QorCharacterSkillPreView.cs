using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Help;

/// <summary>A character's skill at work, in a small battle that fills a part of the screen.</summary>
public class QorCharacterSkillPreView : SkillPreview
{
    const int AwakenedText = 2002179, FirstFormText = 2002180, HighestFormText = 2002497;

    /// <summary>An awakened job has the id of its first form and this.</summary>
    const int Awakened = QorDataTableManager.EVOLVE_JOB_ID_BASE;

    /// <summary>Depth in front of the picture's frame.</summary>
    const float DetailDepth = -14;

    public Label SkillNameLabel, TransButtonLabel;

    /// <summary>The part of the screen that the battle fills.</summary>
    public BoxCollider PreViewCollider;

    public SceneObject BackButton, SlotButton, TransButton;
    public QorTextController SlotButtonText;

    /// <summary>The weapon of the player's highest form; 0 when this job has none.</summary>
    internal int spWeaponItemID;

    QorCharacterHelp CharacterHelp;
    int JobId;
    bool isPlayer;

    /// <summary>0 for the one that the job begins with.</summary>
    int weaponItemID;

    PlayerPreviewMode playerPreviewMode;

    public enum PlayerPreviewMode
    {
        Normal = 0,
        Kakusei = 1,
        Shinkakusei = 2,
    }

    bool spWeaponPreview => spWeaponItemID > 0;

    protected override Label NameLabel => SkillNameLabel;

    protected override int ShownJob => JobId;

    /// <summary>The heroes of the highest rank know their skill from the start.</summary>
    int SkillLevel => Rules.IsSSSHeroJobID(JobId) ? 1 : Run.MaxSkillLevel;

    public void SetSkill(int job, QorCharacterHelp characterHelp, int btnTextId)
    {
        CharacterHelp = characterHelp;
        JobId = characterHelp.JobTransState ? AwakenedForm(job) : job;
        ShowSkillName(equip: 0, variant: 0, SkillLevel);
        SlotButtonText.TextID = btnTextId;
        SlotButtonText.UpdateText();
        // The player's own trades have no draw.
        SlotButton.SetActive(btnTextId != 0 && QorSceneManager.Instance.CanShow(SCENE.SLOT));

        var isAwakened = Rules.PlayerTransmigrationCategoryCheck(JobId);
        var canAwake = !isAwakened && Rules.PlayerTransmigrationCategoryCheck(JobId + Awakened) && Rules.getCalendarCollectOpenItem(JobId + Awakened);
        if (isAwakened || canAwake)
            characterHelp.JobTransState = isAwakened;
        TransButton.SetActive(isAwakened || canAwake);
        ShowNextForm();
        StartRoutine(SettleBackButton());
    }

    /// <param name="weapon">0 for the one that the job begins with.</param>
    public void StartPreView(bool isPlayer, int weapon)
    {
        (this.isPlayer, weaponItemID) = (isPlayer, weapon);
        if (isPlayer)
        {
            playerPreviewMode = !CharacterHelp.JobTransState ? PlayerPreviewMode.Normal
                : weapon > 0 ? PlayerPreviewMode.Shinkakusei
                : PlayerPreviewMode.Kakusei;
            ShowNextForm();
            if (playerPreviewMode == PlayerPreviewMode.Kakusei)
                weaponItemID = AwakenedWeapon(JobId);
        }
        Battle?.StartSkillPreview(JobId, SkillLevel, !isPlayer, weaponItemID, PreViewCollider, SkillPreviewType.CHARACTER);
        QorInputManager.inputBackButtonEvent += TapPreViewStopButton;
    }

    public void TapPreViewStopButton()
    {
        if (!IsLoaded || CharacterHelp.CurrentSkillPreView == null || CharacterHelp.NowFade)
            return;
        QorCharacterHelp.PlayBackSound();
        if (SkillDetail.Alive() is { } detail)
            detail.TapOK();
        else
            StopPreView();
    }

    public void StopPreView()
    {
        CharacterHelp.CurrentSkillPreView = null;
        EndBattle();
        Destroy(Object);
    }

    /// <summary>Switches to the next form of the same character.</summary>
    public void TapTransButton()
    {
        if (!IsLoaded || CharacterHelp.NowFade || SkillDetail != null)
            return;
        CharacterHelp.JobTransState = !CharacterHelp.JobTransState;
        if (isPlayer)
        {
            playerPreviewMode = playerPreviewMode switch
            {
                PlayerPreviewMode.Kakusei => spWeaponPreview ? PlayerPreviewMode.Shinkakusei : PlayerPreviewMode.Normal,
                PlayerPreviewMode.Normal when !Rules.CheckTransJobCategory(JobId) => PlayerPreviewMode.Normal,
                _ => PlayerPreviewMode.Kakusei,
            };
        }
        StartRoutine(ChangeForm());
    }

    /// <summary>Opens the draw in which this character can be won.</summary>
    public void MoveSlotScene()
    {
        if (!IsLoaded || CharacterHelp.NowFade)
            return;
        StopPreView();
        Run.Handover.NextAddScene = SCENE.SLOT;
        var character = Run.CharacterMovieList?.Tables().FirstOrDefault(one => one.Int("id") == CharacterHelp.Job);
        Run.EventSlotMainFrameIndex = character?.Int("slot_id") ?? -1;
        CharacterHelp.TapBackButton();
    }

    protected override void PlaceDetail(SceneObject detail) => detail.GetBelow<Anchor>().Alive()?.DepthOffset = DetailDepth;

    protected override void DestructionStep() => QorInputManager.inputBackButtonEvent -= TapPreViewStopButton;

    static int AwakenedForm(int job) => Rules.CheckTransJobCategory(job) ? job : job + Awakened;

    static int AwakenedWeapon(int job) =>
        Tables.GetIntFromLabel("mst_character_help_player_weaponsetting", job, "weapon_id") is > 0 and var weapon ? weapon : job * 10000 + 400;

    /// <summary>The button names the form to which it leads.</summary>
    void ShowNextForm()
    {
        var text = isPlayer
            ? playerPreviewMode switch
            {
                PlayerPreviewMode.Kakusei => spWeaponPreview ? HighestFormText : FirstFormText,
                _ => AwakenedText,
            }
            : CharacterHelp.JobTransState ? FirstFormText : AwakenedText;
        TransButtonLabel.Text = Tables.GetText(text);
    }

    IEnumerator ChangeForm()
    {
        CharacterHelp.NowFade = true;
        yield return QorFadeSingleton.Instance.WaitBlackOut(Run.FadeTime);

        var firstForm = Rules.ChangeTransJobIDtoNormalJobID(JobId);
        var (job, weapon) = isPlayer
            ? playerPreviewMode switch
            {
                PlayerPreviewMode.Shinkakusei => (firstForm + Awakened, spWeaponItemID),
                PlayerPreviewMode.Kakusei => (AwakenedForm(JobId), 0),
                _ => (firstForm, 0),
            }
            : (CharacterHelp.JobTransState ? AwakenedForm(JobId) : firstForm, 0);
        SetSkill(job, CharacterHelp, SlotButtonText.TextID);
        EndBattle();
        StartPreView(isPlayer, weapon);
        SkillPreviewRss.StartRSS();
        QorFadeSingleton.Instance.FadeIn(Run.FadeTime);
        yield return Wait.Seconds(Run.FadeTime);
        CharacterHelp.NowFade = false;
    }

    void EndBattle()
    {
        QorInputManager.inputBackButtonEvent -= TapPreViewStopButton;
        Battle?.DestroyBattle(true);
    }

    /// <summary>Waits until its anchor has moved it together with the overlay.</summary>
    IEnumerator SettleBackButton()
    {
        yield return null;
        BackButton.Transform.LocalPosition = Vector3.Zero;
    }
}
