/*
 * Lets the player move between decks by touch and opens the screens that hang on the party check.
 * SceneTap begins a press, the move handler shifts Offset with the finger, and a release, flick or
 * arrow ends in Step, which picks the new index and starts Slide. Taps consult the same DownInput
 * and isMoveList state, so that a drag or a running slide is not taken for a click. Leave has a
 * newly shown deck saved before GoTo changes screens. The touch handlers are attached in
 * EnableStep and detached in DisableStep.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Departure;

// The decks lie side by side: the player drags, flicks or taps from one to the next. The buttons lead to where the party is changed.
public partial class QorPartyVerification
{
    /// <summary>Seconds in which a deck leaves or comes, and how far away it is then.</summary>
    const float SlideTime = 0.3f, Away = 1500;

    /// <summary>Depth in front of the party and the back button.</summary>
    const float InfoDepth = -1000;

    /// <summary>A deck dragged farther than this is left.</summary>
    const float Turn = 100;

    const int EntryText = 2015117, TryText = 2015118;

    /// <summary>Parent of the parts that slide with the deck.</summary>
    public SceneObject Offset;

    public PositionTween BaseTween;
    public Template? SkillDetailPrefab, MemberInfoPrefab;

    /// <summary>Tells about a member.</summary>
    internal SceneObject? MemberInfo;

    /// <summary>The detail of a leader skill is open.</summary>
    internal bool skillDetailDialog;

    float MoveOffset;
    bool DownInput;
    Vector3 TapListPos;
    MOVE_TYPE MoveType;
    SceneObject? SkillDetail;

    protected override void EnableStep()
    {
        QorInputManager.inputTouchMoveDeltaEvent += inputTouchMoveDeltaEvent;
        QorInputManager.inputTouchUpEvent += inputTouchUpEvent;
        // A cancelled touch ends like a release; otherwise DownInput would stay set and the deck
        // would hang aside.
        QorInputManager.inputTouchCancelEvent += inputTouchUpEvent;
        QorInputManager.inputTouchFlickEvent += inputTouchFlickEvent;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchMoveDeltaEvent -= inputTouchMoveDeltaEvent;
        QorInputManager.inputTouchUpEvent -= inputTouchUpEvent;
        QorInputManager.inputTouchCancelEvent -= inputTouchUpEvent;
        QorInputManager.inputTouchFlickEvent -= inputTouchFlickEvent;
    }

    /// <summary>A press on the party may become a drag.</summary>
    public void SceneTap()
    {
        if (!IsInFront || isMoveList)
            return;
        // Offset rests at X 0 between slides, so the drag is summed from zero. TapListPos keeps
        // the resting place with which CheckListMove compares.
        DownInput = true;
        MoveOffset = 0;
        TapListPos = Offset.Transform.LocalPosition;
    }

    bool TapCheck() => IsTutorialOver && IsInFront && !isMoveList && DownInput;

    /// <summary>The finger has moved the party.</summary>
    bool CheckListMove() => DownInput && Vector3.Distance(TapListPos, Offset.Transform.LocalPosition) >= Run.ClickCheckVal;

    /// <summary>
    /// MoveToAtherScene refuses further clicks once PostChangeCurrentDeck has begun, so a second
    /// tap can't send the deck again.
    /// </summary>
    bool CheckClick() => !MoveToAtherScene && !isMoveList && IsTutorialOver && IsInFront;

    /// <summary>Every place is filled.</summary>
    public bool CheckNGDeck() => GetSelectDeck().NpcIDs.Take(Members).All(member => member >= 1);

    /// <summary>
    /// The object's name gives the direction: "ArrowR" leaves "R" and steps by 1, another name
    /// steps by -1.
    /// </summary>
    public void TapArrow(SceneObject arrow)
    {
        if (IsInFront && !isMoveList)
            Step(arrow.Name.Replace("Arrow", "") == "R" ? 1 : -1);
    }

    /// <summary>
    /// With Turn at 100, an offset of -130 steps to the next deck and 130 to the previous one; 60
    /// gives 0, which slides the same deck back to the middle.
    /// </summary>
    void CheckNextMove() => Step(MoveOffset < -Turn ? 1 : MoveOffset > Turn ? -1 : 0);

    public void TapMaskScreen()
    {
        if (!CheckListMove())
            sManager.GoBack();
    }

    public void EquipClick() => Leave(MOVE_TYPE.PARTY);

    public void PlayerClick() => Leave(MOVE_TYPE.EQUIP_PLAYER);

    public void PlayerInfoClick() => Leave(MOVE_TYPE.EQUIP_PRINCESS);

    /// <summary>The deck on screen becomes the player's; then he goes on.</summary>
    public void PostChangeCurrentDeck(MOVE_TYPE type)
    {
        MoveType = type;
        // Set before the request: an answer that cleared the flag at once would otherwise be
        // overwritten, and the routine would wait for good.
        sManager.WaitPosrChangeCurrentDeck = MoveToAtherScene = true;
        Run.SelectDeck = NowIndex + 1;
        sManager.PostChangeCurrentDeck2();
        StartRoutine(WaitPostChangeCurrentDeck());
    }

    /// <summary>Shows the helper.</summary>
    public bool HelperClick()
    {
        // A missing friend_flg reads as -1 and is refused, as is the 2 that
        // GetRecommendedBackerData writes.
        if (FriendData.Int("job_id") <= 0 || FriendData.Int("friend_flg", -1) is not (0 or 1) || !CheckClick())
            return false;
        DownInput = false;
        sManager.TapMenuButton("FriendInfo");
        return true;
    }

    /// <summary>A member was tapped or held.</summary>
    public void HoldMember(int job)
    {
        // Instantiate stands last, so nothing is created when an earlier check refuses the tap.
        if (job < 1 || MemberInfo != null || !CheckClick() || CheckListMove() || Instantiate(MemberInfoPrefab, sManager.Transform) is not { } made)
            return;
        DownInput = false;
        MemberInfo = made.At(0, 0, InfoDepth);
        var info = made.Get<QorGeneralCharacterInfo>()!;
        (info.EndTarget, info.EndFunction) = (Object, nameof(EndPreview));
        // The column follows the member's place in CharaIcon: the third icon reads chara_2_lv. An
        // item the player lacks counts as level 1.
        var lent = Rules.GetFixedDeckFriendLevel(User.GetItemInfo(job)?.itemLevel ?? 1,
            $"chara_{Array.FindIndex(CharaIcon, icon => icon.CharaID == job)}_lv", Run.SelectStageID, out var isLent);
        if (isLent)
            info.Lent = (lent, QorBattleCharacter.FixedDeckSkillLevel, Rules.GetNPCDefaultWeapon(job, lent));
        info.SetCharaInfo(job, QorGeneralCharacterInfo.INFO_TYPE.NOW);
    }

    public void EndPreview()
    {
        // Called by name through EndFunction. HoldMember opens no other preview until MemberInfo
        // is null again.
        Destroy(MemberInfo);
        MemberInfo = null;
    }

    public void HelperClickPrincess()
    {
        // Raised before the call so that it is already set while the friend screen opens; a
        // refused click then lowers it again.
        Run.FriendStatusDrawPrincessStatus = true;
        Run.FriendStatusDrawPrincessStatus = HelperClick();
    }

    public void TapFriendBoost() => OpenFriends();

    public void TapFriendBonus() => OpenFriends();

    public void TapSkillDetail() => ShowSkill(GetSelectDeck().WeaponID);

    public void TapSkillDetail2() => ShowSkill(GetSelectDeck().DressID);

    public void CloseSkillDetailDialog()
    {
        Destroy(SkillDetail);
        (SkillDetail, skillDetailDialog) = (null, false);
    }

    public void OnClickKaiTokuBtn() => QorKaiTokuDialogManager.Instance.InitTextPanel(
        string.Join('\n', PurchaseTerms.Lines(EntryText, received: TryText).Select(Tables.GetText))
            .Replace("%d", Run.NeedEventStageTicketNum.ToString()), null);

    void inputTouchMoveDeltaEvent(Vector2 delta)
    {
        if (!UiInput.IsDrag || !TapCheck())
            return;
        MoveOffset += QorSceneManager.InUnits(delta).X;
        // The whole sum is assigned rather than added, and Y and Z stay as they are.
        Offset.Transform.LocalPosition = Offset.Transform.LocalPosition with { X = MoveOffset };
    }

    void inputTouchUpEvent(Vector2 at)
    {
        if (TapCheck() && CheckListMove())
            CheckNextMove();
        // If the release started a slide, DownInput stays set until Slide ends; without one the
        // press is over here.
        DownInput &= isMoveList;
    }

    /// <summary>The player may have gone back while his finger held the party aside.</summary>
    void LetGo()
    {
        DownInput = false;
        Offset.Transform.LocalPosition = Offset.Transform.LocalPosition with { X = 0 };
    }

    void inputTouchFlickEvent(Vector2 velocity)
    {
        // A flick that has already stepped sets isMoveList, so the release after it fails TapCheck
        // and can't step a second time.
        if (TapCheck() && QorInputManager.IsSideways(velocity))
            Step(velocity.X < 0 ? 1 : -1);
    }

    /// <summary>The old deck leaves to one side, the new one comes from the other.</summary>
    void Step(int by)
    {
        // Adding MaxIndex keeps the remainder from being negative: with 3 decks, -1 from deck 0
        // gives (-1 + 3) % 3 = 2, and 1 from deck 2 gives 0.
        NowIndex = ((NowIndex + by) % MaxIndex + MaxIndex) % MaxIndex;
        isMoveList = true;
        MoveOffset = 0;
        StartRoutine(Slide(by));
    }

    IEnumerator Slide(int by)
    {
        // For by = 1 the old deck goes to -1500 and the new one starts at 1500; for 0 the target
        // is the middle and the block below is skipped.
        SlideTo(-by * Away, TweenMethod.EaseIn);
        yield return Wait.Seconds(SlideTime);
        if (by != 0)
        {
            Offset.Transform.LocalPosition = Offset.Transform.LocalPosition with { X = by * Away };
            // NowIndex changed back in Step, but the contents are swapped only now, while the deck
            // is out of sight.
            UpdatePartyData();
            UpdateNPCInfo();
            CharaIcon[5].RestartPercentLabelFlashing();
            CheckBattleStartButtonBanSpriteState();
            SlideTo(0, TweenMethod.EaseOut);
            yield return Wait.Seconds(SlideTime);
        }
        isMoveList = DownInput = false;
    }

    void SlideTo(float x, TweenMethod method)
    {
        (BaseTween.From, BaseTween.Method, BaseTween.Duration) = (Offset.Transform.LocalPosition, method, SlideTime);
        // The tween starts wherever the finger left the deck, so it doesn't jump first.
        BaseTween.To = BaseTween.From with { X = x };
        BaseTween.Restart();
    }

    void Leave(MOVE_TYPE type)
    {
        if (IsLesson || !CheckClick() || CheckListMove())
            return;
        DownInput = false;
        // A deck with an empty place isn't made current; the player goes on without saving it.
        // SelectDeck counts from 1, so SelectDeck 2 is the deck at NowIndex 1.
        if (Run.SelectDeck != NowIndex + 1 && CheckNGDeck())
            PostChangeCurrentDeck(type);
        else
            GoTo(type);
    }

    void OpenFriends()
    {
        if (IsLesson || !CheckClick())
            return;
        DownInput = false;
        sManager.TapMenuButton("FriendList");
    }

    void GoTo(MOVE_TYPE type)
    {
        // Both equipment types open the same screen and differ only in this flag, which therefore
        // has to be set first.
        Run.OpensLoftForPrincess = type == MOVE_TYPE.EQUIP_PRINCESS;
        sManager.TapMenuButton(type == MOVE_TYPE.PARTY ? "Party" : "EquipUpGrade");
    }

    IEnumerator WaitPostChangeCurrentDeck()
    {
        // Looks once a frame until the flag raised in PostChangeCurrentDeck is lowered elsewhere.
        while (sManager.WaitPosrChangeCurrentDeck)
            yield return null;
        GoTo(MoveType);
    }

    void ShowSkill(int item)
    {
        // Unlike the other taps this one doesn't go through CheckClick, so it also answers during
        // the tutorial.
        if (skillDetailDialog || SkillDetailPrefab == null || !IsInFront || isMoveList || CheckListMove()
            || QorPopUpManager.Instance.CheckDrawPopUp())
            return;
        SkillDetail = Instantiate(SkillDetailPrefab, Transform)!;
        SkillDetail.Get<QorSkillDetailDialog>()!.OpenSkillDetailPopUp(item, Object, nameof(CloseSkillDetailDialog));
        skillDetailDialog = true;
    }
}
