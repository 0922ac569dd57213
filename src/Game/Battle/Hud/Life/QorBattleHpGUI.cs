/*
 * Ties a bar to a unit and decides when it is seen. Init looks the unit up by its id, sets name,
 * rarity, colours and width, and ends with the first Show; ReInit gives a bar that is already
 * built to another unit, or refreshes it for the same one. Show keeps isDisp and dispEndTime,
 * FrameStep ends a showing whose time is up, and the unit is told when its bar appears or goes.
 * The content itself is moved by hpAnimation.
 */
namespace Vantoria.Game.Battle.Hud.Life;

/// <summary>The bar of a unit's hit points, with its name and effects. One without a unit is the gauge of a whole wave.</summary>
public partial class QorBattleHpGUI : Component
{
    /// <summary>Shorter showings have no end.</summary>
    const float ShortestTime = 0.1f;

    /// <summary>
    /// HalfWidth counts a name as at least this wide before scaling.
    /// </summary>
    const float ShortestWidth = 100;

    const float InFront = -10, AttributeMarkOverRarity = 40;

    /// <summary>
    /// Where a bar goes to be hidden when it has no panel that could be disabled.
    /// </summary>
    internal static readonly Vector3 OffScreen = new(0, -3000, 0);

    public Panel? panel;
    public Label? nameLabel, rareLabel;
    public QorBattleHpAnimation? hpAnimation, anniv17HpAnimation;
    public Transform? offsetTransform;

    /// <summary>Levels above the player from which on the name warns, and warns more.</summary>
    public int lvDifferenceLow = 5, lvDifferenceHigh = 10;

    public Color colorLvDifferenceLow = Color.White, colorLvDifferenceHigh = Color.White;
    public Color colorThirdForce = new(0, 1, 0);

    /// <summary>Colours of the bar's fill, by the unit's side.</summary>
    public Color colorOwnSide = Color.White, colorOtherSide = Color.White;

    // Parts of a wave's gauge.
    public Transform? hpSliderTransform, labelObjectTransform, messageBoardTransform;

    public SceneObject? objectNoDamageIcon;
    public QorBattleAttributeUpDown? attributeUpDown;

    /// <summary>Height above its usual place, where others are in the way.</summary>
    internal float lift;

    /// <summary>
    /// True from the start, so that a first Show with false really hides the bar and is not taken
    /// for a repeat.
    /// </summary>
    bool isDisp = true;

    /// <summary>End of the display time; 0 for no limit.</summary>
    float dispEndTime;

    public enum HpType
    {
        Player = 0,
        Enemy = 1,
        Boss = 2,
        BossMVP = 3,

        /// <summary>Units that belong to neither side.</summary>
        ThirdForce = 4,
    }

    /// <summary>Rarity of an enemy.</summary>
    public enum RareType : byte
    {
        None = 0,
        Rare = 1,
        Boss = 2,
        ExBoss = 3,
        ZakoBoss = 4,
        MVPBoss = 5,
        TreasureBox = 6,
        RaidBoss = 7,
        Undead = 8,
    }

    [field: NotStored]
    public QorBattleController2? myBattleController { get; set; }

    protected override void FrameStep()
    {
        // When the time is up, a player for whom IsShot holds keeps the bar: Show with true and 0
        // merely removes the limit. For others the bar is hidden.
        if (isDisp && dispEndTime > ShortestTime && Time.Now >= dispEndTime)
            Show(myBattleController.Alive() is QorPlayerBattleController2 player && player.IsShot(), 0);
    }

    public void Init(int bcID, string name, HpType htype, bool disp, RareType rare, int levelDifference, AttributeType attrType,
        QorBuffIconData? buffIconData, int nAttr)
    {
        SetName(name);
        EnableRare(rare != RareType.None);
        if (rare != RareType.None)
            SetRare(QorDataTableManager.Instance.Alive()?.GetText(RareText(rare)) ?? "");
        // No manager or no controller for the id leaves the bar without a unit; it is set up all
        // the same.
        var unit = QorSkillPoolManager.Instance.Alive()?.GetSkillManager(bcID)?.GetBattleController();
        if (hpAnimation != null)
        {
            // Measured from the label, so the name must have been set before. The bar needs the
            // width to place the columns beside it.
            var nameWidth = nameLabel != null ? (int)(nameLabel.Transform.LocalScale.X * nameLabel.RelativeSize.X) : 0;
            hpAnimation.Init(nameWidth, BarWidth(htype), attrType, buffIconData, nAttr, unit);
            hpAnimation.hpSlicedSprite.Alive()?.Color = htype == HpType.Player ? colorOwnSide : colorOtherSide;
        }
        var isThird = htype == HpType.ThirdForce;
        // A unit of neither side shows this icon in place of a bar.
        objectNoDamageIcon.Alive()?.SetActive(isThird);
        hpAnimation.Alive()?.Object.SetActive(!isThird);
        if (isThird)
            MarkThirdForce(name);
        else if (htype != HpType.Player)
        {
            // With limits of 5 and 10, a difference of 4 stays white, 5 to 9 takes the low colour
            // and 10 the high one.
            nameLabel.Alive()?.Color = levelDifference >= lvDifferenceHigh ? colorLvDifferenceHigh
                : levelDifference >= lvDifferenceLow ? colorLvDifferenceLow : Color.White;
        }
        (myBattleController, shownChange) = (unit, ChangeStateType.None);
        // From here on the unit must be known, as both the mark and the notice in Show go to
        // myBattleController.
        if (QorBattleManager.HasAttributes)
            ShowAttributeMark();
        else
            attributeUpDown.Alive()?.Object.SetActive(false);
        Show(disp, 0);
    }

    /// <summary>The bar goes to another unit, or its unit has changed.</summary>
    public void ReInit(QorBattleController2? bc)
    {
        if (bc == null)
            return;
        myBattleController = bc;
        SetName(bc.GetCharacterName());
        // Lets the next update set the sign of a change again, even if it is the same change as
        // before.
        shownChange = ChangeStateType.None;
        // Hides the former unit's counters; those that apply come back with the next update. Width
        // and hit points are not touched here.
        hpAnimation.Alive()?.InitLeftSide();
        hpAnimation.Alive()?.SetAttribute(bc.GetDefAttribute(), bc.GetNewAttributeHP());
        ShowAttributeMark();
    }

    /// <param name="dispTime">Seconds; 0 for no end.</param>
    public void Show(bool sw, float dispTime)
    {
        // Hiding a hidden bar must not go on, or the unit would be told again.
        if (sw == isDisp && !sw)
            return;
        // Done before the check for a repeat, so a bar that is already shown can get more time.
        // Times are extended and not cut: 3 seconds from 10 end at 13, and 1 more second asked for
        // at 11 leaves 13. A showing without end clears the limit.
        dispEndTime = dispTime > ShortestTime ? Math.Max(dispEndTime, Time.Now + dispTime) : 0;
        if (sw == isDisp)
            return;
        isDisp = sw;
        if (panel != null)
            panel.Enabled = sw;
        else
            offsetTransform.Alive()?.LocalPosition = sw ? Vector3.Zero : OffScreen;
        if (!sw)
        {
            myBattleController.Alive()?.NotifyHideHPGUI();
            return;
        }
        // Comes after the move back to zero above, which would undo it. The bar of the unit that
        // shoots stands 10 in front of the others, so they don't cover it.
        if (offsetTransform != null && QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive() is { } shooter)
            offsetTransform.LocalPosition = offsetTransform.LocalPosition with { Z = shooter == myBattleController ? InFront : 0 };
        myBattleController.Alive()?.NotifyShowHPGUI();
    }

    public void SetHp(float percent, bool immediate) =>
        hpAnimation.Alive()?.SetHp(percent, immediate ? QorBattleHpAnimation.AnimeType.None : QorBattleHpAnimation.AnimeType.EaseOut);

    public void FlashHp() => hpAnimation.Alive()?.FlashHp();

    public bool CheckDisp() => isDisp;

    /// <summary>From the middle to the end of the name, or of the bar under a short one.</summary>
    internal float HalfWidth =>
        MathF.Max(nameLabel != null ? nameLabel.Transform.LocalScale.X * nameLabel.RelativeSize.X : 0, ShortestWidth) / 2 * Transform.LocalScale.X;

    /// <summary>Height of what stands over the name.</summary>
    internal float AboveName => rareLabel.Alive() is { Object.Active: true } ? AttributeMarkOverRarity * Transform.LocalScale.Y : 0;

    public void SetName(string name)
    {
        // An empty name keeps the text that is there.
        if (name != "")
            nameLabel.Alive()?.Text = name;
    }

    void EnableRare(bool enable) => rareLabel.Alive()?.Object.SetActive(enable);

    public void SetRare(string text) => rareLabel.Alive()?.Text = text;

    /// <summary>Moves the labels to the left end of a wave's gauge.</summary>
    public void SetStageInfoAdjust(float width)
    {
        if (hpSliderTransform == null)
            return;
        foreach (var part in (ReadOnlySpan<Transform?>)[labelObjectTransform, messageBoardTransform])
        {
            // The slider's position is the right end from which the width is taken: a slider at
            // 300 and a width of 200 put the labels at 100.
            if (part != null)
                part.LocalPosition = part.LocalPosition with { X = hpSliderTransform.LocalPosition.X - width };
        }
    }

    /// <summary>
    /// Numbers of texts in the data table. Init doesn't ask for None, which would give 0.
    /// </summary>
    static int RareText(RareType rare) => rare switch
    {
        RareType.Rare => 500000001,
        RareType.Boss or RareType.ZakoBoss => 500000002,
        RareType.ExBoss or RareType.MVPBoss or RareType.RaidBoss => 500000003,
        RareType.TreasureBox or RareType.Undead => 500000004,
        _ => 0,
    };

    static float BarWidth(HpType type) => type switch { HpType.Enemy => 100, HpType.Boss => 150, HpType.BossMVP => 200, _ => 80 };

    void MarkThirdForce(string name)
    {
        const int shortName = 4;
        const float character = 12.5f;
        nameLabel.Alive()?.Color = colorThirdForce;
        if (name == "" || objectNoDamageIcon == null)
            return;
        var icon = objectNoDamageIcon.Transform;
        // The icon moves left by 12.5 for each character beyond the fourth, so a name of 7
        // characters moves it by 37.5 and one of 4 or fewer not at all.
        icon.LocalPosition -= new Vector3(Math.Max(0, name.Length - shortName) * character, 0, 0);
    }

    void ShowAttributeMark()
    {
        if (attributeUpDown == null || myBattleController == null)
            return;
        attributeUpDown.Object.SetActive(true);
        // The mark goes 40 higher when the rarity stands over the name, so the rarity label has to
        // be switched before this runs.
        attributeUpDown.Init(myBattleController, new(0, rareLabel.Alive() is { Object.Active: true } ? AttributeMarkOverRarity : 0, 0));
    }
}
