using System.Collections;

namespace Vantoria.Game.Screens.Draws.Pulls;

/// <summary>One drawn thing in its parcel: turns, tells its worth, and opens with half a turn.</summary>
public class QorSlotItem : Component
{
    /// <summary>Companions have smaller numbers, and come with the show of the rarest things.</summary>
    const int FirstThing = 1000, RankOfCompanions = 5;

    /// <summary>The best that a cord can be made of.</summary>
    const int Gold = 3;

    /// <summary>Seconds of the half turn that opens the parcel, and for how long its worth is seen before.</summary>
    const float HalfTurn = .75f, Suspense = 2.05f;

    /// <summary>How much larger than in a list the mark of a dress is.</summary>
    const float MarkScale = 1.3333f;

    /// <summary>Above an open parcel, by its corner.</summary>
    static readonly Vector3 markPlace = new(63, -63, 1);

    /// <summary>Follows the rotation and the pictures of this object.</summary>
    public Parcel? parcel;

    /// <summary>The item, and the frame that shows its rank.</summary>
    public Sprite? frontItemSprite, frontFrameSprite;

    /// <summary>Marks on the open parcel.</summary>
    public Sprite? newSprite, SubIcon, zIcon;

    public Atlas? atlas01, atlas02;
    public Transform? rotationObject;
    public Label? ItemNum;
    public ScaleTween? endScaleTween, newTween;
    public QorSkillManager2? mySkillManager;

    /// <summary>Of the long turn: seconds, degrees, and how much faster it begins than it ends.</summary>
    public float rotationTime = 3, rotationTarget = 3600, rotationSpeed = 2;

    /// <summary>The same for the eleventh of ten.</summary>
    public float rotationTimePlus = 3, rotationTargetPlus = 3600, rotationSpeedPlus = 2;

    /// <summary>Effects of the turning, by rank; the last one is for the eleventh of ten.</summary>
    public string openSkillAssetPath = "", openSkillAssetPath1 = "", openSkillAssetPath2 = "", openSkillAssetPath3 = "", openSkillAssetPath4 = "";

    /// <summary>When the eleventh of ten opens, on a lying and on an upright screen.</summary>
    public string endRotationSkillName_H = "", endRotationSkillName_V = "";

    /// <summary>Effects that must not outlive the card.</summary>
    public List<string> m_DeleteParticleNames = ["Slot_Omake", "Slot_Omake_02", "Slot_Omake_03"];

    int itemRank, slotType, itemNumber;
    bool m_IsAdditional, isNew, rotationFlag;
    float targetRot, endTime, nowTime, easing;

    public int ItemId { get; private set; }

    internal bool IsGolden => parcel != null && parcel.worth == Gold;

    bool IsLong => IsLongAnimation(slotType);

    /// <summary>Whether parcels of such a bell tell their worth before they open.</summary>
    internal static bool IsLongAnimation(int slotType) =>
        HasCords(slotType) || Run.SlotType == QorSlotScene2Paramater.SLOT_TYPE.ENJOY;

    public void Init(int itemId, float stime, bool newFlag, int type) => Init(itemId, stime, newFlag, type, false);

    /// <param name="stime">Seconds until it drops.</param>
    /// <param name="type">A value of <see cref="QorSlotTypes"/>.</param>
    /// <param name="isAdditional">The eleventh of ten.</param>
    public void Init(int itemId, float stime, bool newFlag, int type, bool isAdditional)
    {
        (ItemId, isNew, slotType, m_IsAdditional) = (itemId, newFlag, type, isAdditional);
        itemRank = itemId < FirstThing ? RankOfCompanions : User.GetItemRank(itemId);
        if (parcel != null)
            (parcel.worth, parcel.turnsRound) = (IsLong ? WorthOf(itemId) : 0, IsLong);
        itemNumber = (ItemCategory)User.GetItemCategory(itemId) is ItemCategory.ContinueTicket or ItemCategory.FriendTicket
            or ItemCategory.PremiumTicket
            or ItemCategory.NAVIGATING_TICKET or ItemCategory.SLOT_REDRAW_TICKET ? User.GetItemClearance(itemId) : 0;

        if (QorIconManager2.Instance is { } icons)
        {
            icons.ApplyIcon(frontItemSprite, User.GetIconID(itemId));
            icons.ApplyFrameIcon(frontFrameSprite, itemRank);
        }
        foreach (var later in (ReadOnlySpan<Widget?>)[frontItemSprite, frontFrameSprite, newSprite, SubIcon, zIcon, ItemNum])
            later.Alive()?.Enabled = false;
        // After half a turn they are seen from behind.
        if (IsLong)
            foreach (var turned in (ReadOnlySpan<Widget?>)[frontItemSprite, SubIcon])
                turned.Alive()?.Transform.LocalEuler = new(0, 180, 0);
        StartRoutine(nameof(startEvent), startEvent(stime));
    }

    /// <summary>Opens at once.</summary>
    public void EndEffect()
    {
        rotationFlag = false;
        StopRoutine(nameof(startEvent));
        mySkillManager.Alive()?.EndSkill();
        DeleteParticle();
        parcel.Alive()?.Drop();
        ShowThing();
        ShowMarks();
        rotationObject.Alive()?.LocalEuler = new(0, IsLong ? 180 : 0, 0);
    }

    /// <summary>Shrinks and goes.</summary>
    public void Release()
    {
        DeleteParticle();
        StopRoutine(nameof(startEvent));
        StartRoutine(endEvent());
    }

    protected override void FrameStep()
    {
        if (!rotationFlag)
            return;
        nowTime += Time.Frame;
        var t = Math.Min(nowTime / endTime, 1);
        rotationObject.Alive()?.LocalEuler = new(0, targetRot * (1 - MathF.Pow(1 - t, easing)), 0);
        rotationFlag = t < 1;
    }

    static bool HasCords(int slotType) => (QorSlotTypes)slotType
        is QorSlotTypes.PremiumSlot or QorSlotTypes.EventSlot or QorSlotTypes.PremiumSlotPlus or QorSlotTypes.EventSlotPlus
            or QorSlotTypes.RedrawSlotPlus;

    /// <summary>A companion is dearer than a thing of its rank, or a bell that gives only companions would never ring for gold.</summary>
    static int WorthOf(int item) => Math.Clamp(User.GetItemRank(item) - (item < FirstThing ? 0 : 1), 0, Gold);

    IEnumerator startEvent(float delay)
    {
        if (delay > .01f)
            yield return Wait.Seconds(delay);
        parcel.Alive()?.Drop();
        if (m_IsAdditional)
            Turn(rotationTimePlus, rotationTargetPlus, rotationSpeedPlus);
        else
            Turn(rotationTime, rotationTarget, rotationSpeed);
        PlaySkill(OpenSkill());
        yield return Wait.Seconds(endTime * .6f);

        if (IsLong)
        {
            yield return Wait.Seconds(.2f);
            frontFrameSprite.Alive()?.Enabled = true;
            yield return Wait.Seconds(Suspense);
            Turn(HalfTurn, 180, 1);
            yield return Wait.Seconds(HalfTurn / 2);
            if (m_IsAdditional)
                PlaySkill(QorSceneManager.Instance.ScreenAcpect == SCREEN_ACPECT.HORIZONTAL ? endRotationSkillName_H : endRotationSkillName_V);
            ShowThing();
            yield return Wait.Seconds(HalfTurn / 2);
        }
        else
        {
            ShowThing();
            yield return Wait.Seconds(.45f);
        }
        ShowMarks();
    }

    IEnumerator endEvent()
    {
        if (endScaleTween != null)
        {
            endScaleTween.Play();
            yield return Wait.Seconds(endScaleTween.Duration + .1f);
        }
        Destroy(Object);
    }

    void Turn(float seconds, float degrees, float easing) =>
        (nowTime, endTime, targetRot, this.easing, rotationFlag) = (0, seconds, degrees, easing, true);

    string OpenSkill() => !HasCords(slotType) ? openSkillAssetPath : m_IsAdditional ? openSkillAssetPath4 : itemRank switch
    {
        < 2 => openSkillAssetPath,
        2 => openSkillAssetPath1,
        3 => openSkillAssetPath2,
        _ => openSkillAssetPath3,
    };

    void PlaySkill(string path)
    {
        if (path != "")
            mySkillManager.Alive()?.ExecParallelAssetSkill(path);
    }

    void ShowThing()
    {
        frontFrameSprite.Alive()?.Enabled = false;
        frontItemSprite.Alive()?.Enabled = true;
        if (SubIcon == null)
            return;
        Rules.UpdateDressSubParamIcon(ItemId, SubIcon, MarkScale);
        SubIcon.Transform.LocalPosition = IsLong ? markPlace : markPlace with { X = -markPlace.X, Z = -1 };
    }

    void ShowMarks()
    {
        // The weapons of companions tell nothing that their owner does not.
        var category = User.GetItemCategory(ItemId);
        if (zIcon != null && Rules.CheckOpenRank6() && !(Rules.WeaponCategoryCheck(category) && category <= Run.MaxOriginalNPCID))
            QorItemIcon.ShowAttribute(zIcon, atlas01, atlas02, ItemId);
        if (isNew)
        {
            newSprite.Alive()?.Enabled = true;
            newTween.Alive()?.Play();
        }
        if (itemNumber == 0 || ItemNum == null)
            return;
        ItemNum.Text = $"×{itemNumber}";
        ItemNum.Enabled = true;
    }

    void DeleteParticle()
    {
        foreach (var name in m_DeleteParticleNames)
            if (name != "")
                QorSkillPoolManager.Instance.Alive()?.RemoveParticleManager(name, QorSkillPoolManager.ParticleStopMode.Delete);
    }
}
