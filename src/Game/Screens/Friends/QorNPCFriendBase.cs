namespace Vantoria.Game.Screens.Friends;

/// <summary>
/// The helper whom the game recommends. They can help a limited number of times a day, but always on the stage where they are awakened.
/// </summary>
public class QorNPCFriendBase : Component
{
    const int Title = 10000;

    /// <summary>Depth in front of the list.</summary>
    const float PreviewDepth = -2000;

    public QorFriendBase FriendBase;
    public Label RemainingNumber, JobName;

    // For ordinary stages, and for stages that awaken a companion.
    public Label? HelpLabel, OsusumeLabel, KakuseiHelpLabel, KakuseiOsusumeLabel, NokoriCountText;

    /// <summary>Further advice for a player who has lost the stage several times.</summary>
    public Label? Advice;

    public Sprite HelpPanelBG;

    /// <summary>Covers a helper who has reached the limit for today.</summary>
    public SceneObject MaskRoot;

    public Template? SkillPreviewPrefab;

    internal QorSelectBacker? SelectBacker;

    /// <summary>Preview of the helper's skill.</summary>
    internal QorCollectionSkillPreview? srcSkillPrevie;

    internal string FunctionName = "";

    int FriendCode, FriendFlag, JobID, ItemID;
    JsonTable npcData = [];
    bool isKakuseiStage;

    internal bool DrawSkillPreView => srcSkillPrevie != null;

    public void SetMyData(JsonTable ht, int hID)
    {
        isKakuseiStage = hID != 0;
        foreach (var label in (ReadOnlySpan<Label?>)[HelpLabel, OsusumeLabel, NokoriCountText, RemainingNumber])
            label.Alive()?.Enabled = !isKakuseiStage;
        foreach (var label in (ReadOnlySpan<Label?>)[KakuseiHelpLabel, KakuseiOsusumeLabel])
            label.Alive()?.Enabled = isKakuseiStage;
        Advice.Alive()?.Enabled = isKakuseiStage && DefeatsInRow.HelperAt(Run.SelectStageID) > 0;
        HelpPanelBG.SpriteName = isKakuseiStage ? "fr_member_panel_kakusei_osusume01" : "fr_member_panel_osusume01";

        ht["title_name_id"] = Title;
        npcData = ht;
        (FriendCode, FriendFlag, JobID, ItemID) = (ht.Int("friend_cd"), ht.Int("friend_flg"), ht.Int("job_id"), ht.Int("weapon_id"));
        FriendBase.SetMyData(ht);
        FriendBase.EnabledSet();
        RemainingNumber.Text = Run.RecommendedBackerRemainingNumber.ToString();
        JobName.Text = Rules.GetJobCategoryText(JobID);
    }

    public void UpdateMaskPanel(bool isShow) => MaskRoot.SetActive(isShow);

    public void TapBase()
    {
        if (isKakuseiStage || Run.RecommendedBackerRemainingNumber >= 1)
            QorFriendBase.Choose(SelectBacker, npcData, FriendCode, FriendFlag, FunctionName, this, FriendBase.BanKakuseiSPrite.Enabled);
    }

    public void TapResetButton()
    {
        if (SelectBacker == null || SelectBacker.sManager.WaitBattlePanelTween)
            return;
        SelectBacker.StopBaseMove();
        QorSoundManager2.Instance.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        SelectBacker.TapNpcFriendResetButton();
    }

    public void TapSkillPreviewButton()
    {
        if (SelectBacker == null || SelectBacker.sManager.WaitBattlePanelTween || DrawSkillPreView
            || Instantiate(SkillPreviewPrefab, SelectBacker.sManager.Transform) is not { } made)
            return;
        SelectBacker.StopBaseMove();
        made.At(0, 0, PreviewDepth).Transform.LocalScale = Vector3.One;
        srcSkillPrevie = made.Get<QorCollectionSkillPreview>()!;
        srcSkillPrevie.Init(JobID, Math.Max(npcData.Int("skill_level"), 1), QorBattleRouletteIcon.LooksLikeMember(JobID), ItemID, Object,
            nameof(EndSkillPreview));
    }

    public void EndSkillPreview()
    {
        srcSkillPrevie = null;
        SelectBacker.Alive()?.StartBaseMove();
    }

    public void ChangeScreenRotation() => Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
}
