/*
 * Shows one member's figure over a mask and lets a finger turn it. SetCharaInfo opens the mask,
 * plays both tweens and creates the figure. While the component is enabled, input events drive
 * Turn, LetGo and the back action; moves count only after TapScreen has set TapRotationArea.
 * Closing removes the figure at once and plays the tweens back, then NonActive closes the mask and
 * tells EndTarget.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Party;

/// <summary>Presents one member: the figure, which the player can turn, its strength, its traits and its skill at work.</summary>
public partial class QorGeneralCharacterInfo : Component
{
    const float OpenTime = 0.2f, MaskAlpha = 0.78f, LeaveTime = 0.31f;

    public Label JobTitle, Level, Atk, HP, SKillName, SkillLV;
    public new Label Name;
    public Sprite SkillIcon;

    /// <summary>The attribute, from one of two atlases.</summary>
    public Sprite zBG;
    public Atlas? atlas01, atlas02;

    public SceneObject PreViewMask, AvatarRoot, TopObject, BackButtonObject, CharacteristicInfoRoot, CharacteristicInfoPlusRoot;
    public SkillButton Skill;
    public Anchor BackButtonAnchor;
    public QorMaskAnimation ma;
    public PositionTween tweenPreview, tweenPreviewBackButton;
    public Template CharacteristicInfoPrafab;

    public float tapApprovalTime, tapApprovalDistance;

    /// <summary>Degrees a second for each unit that the finger moved.</summary>
    public float rotationSpeed = 200;

    internal int JobID;

    /// <summary>Levels and weapon of somebody whom a stage lends; the player's own things don't count for him.</summary>
    internal (int Level, int SkillLevel, int Weapon)? Lent;

    internal Vector2 pressPosition;

    /// <summary>Receiver of the closing message.</summary>
    internal SceneObject? EndTarget;
    internal string EndFunction = "";

    QorAvatar? ava;
    int ItemID, skillLV;
    /// <summary>
    /// Kept between touches, so a new drag goes on from the angle that the last one left.
    /// </summary>
    float rotAnglePlayer;

    /// <summary>Whether it is closing, or a finger turns the figure.</summary>
    bool WaitBackEffect, TapRotationArea;

    INFO_TYPE InfoType;
    bool isRankingScene;

    public enum INFO_TYPE
    {
        /// <summary>The member's initial state.</summary>
        DEFAULT = 0,

        /// <summary>The member as the player owns it.</summary>
        NOW = 1,
    }

    internal float pressTime { get; set; }

    public void SetCharaInfo(int jobID, INFO_TYPE type)
    {
        (JobID, InfoType) = (jobID, type);
        BackButtonAnchor.UiCamera = QorSceneManager.Instance.UICamera;
        PreViewMask.SetActive(true);
        QorMaskManager.Instance.OpenMask(ma, OpenTime, MaskAlpha);
        tweenPreview.Play();
        tweenPreviewBackButton.Play();
        CreateAvatar();
    }

    public void SetRakingSceneFlg(bool flg) => isRankingScene = flg;

    /// <summary>A finger takes the figure.</summary>
    public void TapScreen() => (TapRotationArea, pressPosition, pressTime) = (true, Input.Pointer, Time.RealNow);

    public void TapMaskScreen() => inputBackButtonEvent();

    /// <summary>
    /// False without a figure, so the back action is also held off once Close has removed it.
    /// </summary>
    public bool CheckModelLoading() => ava.Alive() is { } model && model.CheckLoading();

    void DeleteAvatar()
    {
        QorAvatarManager.Instance.DestroyAvatar(ava.Alive());
        ava = null;
    }

    protected override void CreationStep() => PreViewMask.SetActive(false);

    protected override void EnableStep()
    {
        // The events belong to the class, not to this object: DisableStep must remove the same
        // four handlers, or a disabled screen would still react to input.
        QorInputManager.inputTouchMoveDeltaEvent += Turn;
        QorInputManager.inputTouchUpEvent += LetGo;
        QorInputManager.inputTouchCancelEvent += LetGo;
        QorInputManager.inputBackButtonEvent += inputBackButtonEvent;
    }

    protected override void DisableStep()
    {
        QorInputManager.inputTouchMoveDeltaEvent -= Turn;
        QorInputManager.inputTouchUpEvent -= LetGo;
        QorInputManager.inputTouchCancelEvent -= LetGo;
        QorInputManager.inputBackButtonEvent -= inputBackButtonEvent;
    }

    void inputBackButtonEvent()
    {
        // Mask tap and back key both end here. Closing needs a figure whose CheckLoading returns
        // true.
        if (!CheckModelLoading() || WaitBackEffect || Skill.IsAtWork || QorPopUpManager.Instance.CheckDrawPopUp())
            return;
        QorSoundManager2.Instance.PlayAssetSe(ButtonSounds.No, 1, 1);
        Close();
    }

    void Close()
    {
        // Set before anything else, so that a second back press can't start NonActive again and
        // send the closing message twice.
        WaitBackEffect = true;
        DeleteAvatar();
        DropTraits(ref CharacteristicInfoScr);
        DropTraits(ref CharacteristicInfoPlusScr);
        tweenPreview.Play(false);
        tweenPreviewBackButton.Play(false);
        StartRoutine(NonActive());
    }

    IEnumerator NonActive()
    {
        yield return Wait.Seconds(LeaveTime);
        QorMaskManager.Instance.CloseMask(ma, OpenTime);
        // Sent as the mask begins to close, not once it has gone. Without a living receiver or a
        // function name nothing is sent.
        if (EndTarget.Alive() != null && EndFunction != "")
            EndTarget!.Send(EndFunction, Object);
    }

    void Turn(Vector2 way)
    {
        if (!TapRotationArea || ava.Alive() is not { } model)
            return;
        // A positive rotation value lowers the angle: with a value of 1, a speed of 200 and a
        // frame of 0.02 s, the goal lies 1 * 200 * 0.02 = 4 degrees below.
        var goal = rotAnglePlayer - Run.GetModelRotationVal(way.X) * rotationSpeed * Time.Frame;
        // Starts at zero for each move event, so no speed carries over from the one before.
        float velocity = 0;
        rotAnglePlayer = Maths.SmoothDamp(rotAnglePlayer, goal, ref velocity, 0.1f);
        model.Transform.LocalEuler = new(0, rotAnglePlayer, 0);
    }

    void LetGo(Vector2 at) => TapRotationArea = false;
}
