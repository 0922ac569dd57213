namespace Vantoria.Game.Figures;

/// <summary>The model of a figure. Units, screens and skills keep a reference to it, while its body and equipment may be replaced.</summary>
public partial class QorAvatar : Component
{
    /// <summary>A body inside the template, shown before any other is loaded.</summary>
    public QorAvatarBody? presetBody;

    /// <summary>Body asset that is loaded at creation.</summary>
    public string initBodyAssetName = "";

    public string[] initEquipAssetNames = [];

    /// <summary>Prepared, as all below: colliders outside the loaded body. Entries of weak points are empty.</summary>
    public Collider?[] myColliders = [];

    public QorSkillManager2? mySkillManager;

    /// <summary>Clip player on the avatar itself, not on its body.</summary>
    public ClipPlayer? myBodyAnimation;

    /// <summary>
    /// Key of the figure in its manager. Things on a stage have theirs from the beginning, others get one when they are registered.
    /// </summary>
    public string avatarName = "";

    protected override void CreationStep()
    {
        edgeBaseScaleSize = 1;
        if (presetBody != null)
        {
            nowEquip = MakeRequest();
            (nowEquip.bodyObject, nowEquip.bodyScr) = (presetBody.Object, presetBody);
            ChangeCostume(null);
        }
        LoadAvatar(initBodyAssetName, initEquipAssetNames);
    }

    // Also when it comes back from being parked, which ends all routines.
    protected override void EnableStep() => StartBlink();

    protected override void FrameStep()
    {
        if (IsHitStop())
            return;
        UpdateLoading();
        PlayBaseAnimation();
        AdvanceGivingWay();
        KeepOffset();
        AdvanceColors();
        AdvanceBlendWeight();
    }

    protected override void LateStep()
    {
        KeepOffset();
        TargetPoint?.Lean(Transform.Position.Z + givenWay, isStruckFromBehind && Time.Now < reelsUntil);
        if (!updateEdgeSize)
            return;
        updateEdgeSize = false;
        AdjustEdgeSizeNow(false);
    }

    protected override void DestructionStep()
    {
        if (avatarName != "")
            QorAvatarManager.Instance.Alive()?.DestroyAvatar(this);
    }

    void editorSetup()
    {
        mySkillManager = Object.Get<QorSkillManager2>();
        myBodyAnimation = Object.Get<ClipPlayer>();
        myColliders = QorAvatarBody.CollidersWithoutPoints(Object);
        presetBody = Object.GetBelow<QorAvatarBody>(inactive: true);
    }

    /// <summary>A name also becomes that of the object.</summary>
    public void SetAvatarName(string? name)
    {
        avatarName = name ?? "";
        if (avatarName != "")
            Object.Name = avatarName;
    }

    public string GetAvatarName() => avatarName;

    // The second name is that of the form into which the unit changes.
    public bool IsPlayer() => avatarName is "player" or "playerT";

    public bool IsFriend() => avatarName is "friend" or "friendT";

    public void ResetData()
    {
        edgeBaseScaleSize = bodyScaleAnime = 1;
        ClearTowards(1, 1);
        mySkillManager.Alive()?.ResetData();
    }

    public QorSkillManager2? GetSkillManager() => mySkillManager.Alive();

    public QorBattleController2? GetBattleController() => mySkillManager.Alive()?.myBattleController.Alive();

    /// <summary>The whole unit stands still.</summary>
    bool IsHitStop() => mySkillManager.Alive()?.GetTopBattleController()?.mySkillManager.Alive()?.IsHitStop() == true;
}
