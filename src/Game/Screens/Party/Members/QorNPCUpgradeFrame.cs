namespace Vantoria.Game.Screens.Party.Members;

/// <summary>The training of one companion: how far he climbs, what that costs, and what he gains by it.</summary>
public class QorNPCUpgradeFrame : Component
{
    public QorNPCUpgradeEquipScene Parent;

    public Label JobTitle, MemberName;

    /// <summary>The attribute; none before its stages have opened.</summary>
    public Sprite zBG;

    /// <summary>To the companions before and behind this one.</summary>
    public SceneObject ArrowL, ArrowR;

    /// <summary>As the arrows do.</summary>
    public CardSwipe Swipe;

    public LevelRope Rope;
    public ValueChange Atk, HP;

    /// <summary>Why he climbs no higher now.</summary>
    public Label Reason;

    public Sprite SkillIcon;
    public Label SkillLabel, SkillLV;
    public SkillButton Skill;

    public IconPlace ItemIcon;
    public Label WeaponLabel, WeaponParam;

    /// <summary>Grey for those who keep what they came with.</summary>
    public ImageButton EquipChangeButton;

    public string CanChange = "", CannotChange = "";

    public QorCharacteristicInfo CharacteristicInfoScr;

    public PriceButton BuyButton;
    public QorCostOffPopUp CostOffPopUp;
    public QorStatusPopup StatusPopupScr;
    public QorMaxLevelUpConfirmationDialog MaxLevelUpConfirmationDialog;

    Trainee member;
    TrainingPrice.Limit limit;

    /// <summary>Numbers roll: they must not be set anew.</summary>
    bool isSettling;

    internal int TargetLvNum => Rope.Chosen;

    internal long NeedGold { get; private set; }

    /// <summary>A skill is shown, or a window has to be closed first.</summary>
    internal bool HasWindow => Skill.IsAtWork || StatusPopupScr.showing || MaxLevelUpConfirmationDialog.isShowMove;

    bool CanTap => !Parent.IsBusy && !HasWindow;

    /// <summary>Shows somebody, or what has become of him.</summary>
    internal void UpdateFrame(Trainee shown, bool isOther)
    {
        member = shown;
        MemberName.Text = shown.Plus > 0 ? $"{shown.Name}[f05f05]+{shown.Plus}[-]" : shown.Name;
        JobTitle.Text = Rules.GetJobCategoryText(shown.JobID);
        zBG.Enabled = Rules.CheckOpenRank6();
        zBG.SpriteName = Rules.GetCharaAttributeIconByJobAndWeapon(shown.JobID, shown.Weapon);
        QorSkillIconManager.Instance.Alive()?.ApplyIcon(SkillIcon, shown.JobID, shown.Weapon);
        SkillLabel.Text = Rules.GetSkillName(shown.JobID, shown.Weapon);
        ShowWeapon();
        CharacteristicInfoScr.RecycleCharacteristicIcon();
        CharacteristicInfoScr.CreateCharacteristicInfo(shown.JobID, Trainee.InHand(shown.Weapon), QorCharacteristicInfo.LIST_TYPE.TwoRows, false, true, false, false);
        var percent = TrainingPrice.PercentOff(shown.JobID);
        if (percent > 0)
            CostOffPopUp.SetPercent(percent, false);
        else
            CostOffPopUp.ErasePercent();
        ArrowL.SetActive(Parent.CanLeaf);
        ArrowR.SetActive(Parent.CanLeaf);
        ShowReach(isOther);
    }

    /// <summary>After he has climbed: the numbers roll to where they were promised to be.</summary>
    internal void Settle()
    {
        Atk.Settle();
        HP.Settle();
        isSettling = true;
        ShowReach(isOther: false);
        isSettling = false;
    }

    public void ArrowButtonTap(SceneObject arrow) => Leaf(arrow == ArrowR ? 1 : -1);

    /// <summary>Pays what is chosen; with nothing to choose, it tells why.</summary>
    public void ButtonTap()
    {
        if (!CanTap)
            return;
        if (TargetLvNum > member.Level)
            Parent.FinLevelUpNPCOther(TargetLvNum, NeedGold);
        else if (Rope.Top == member.Level)
            Parent.Tell(limit);
    }

    /// <summary>Asks for all levels that can be had.</summary>
    public void MaxButtonTap()
    {
        if (CanTap)
            MaxLevelUpConfirmationDialog.DrawMaxLevelUpConfirmationDialog(member);
    }

    public void TapEquipChangeButton()
    {
        if (CanTap)
            Parent.TapEquipChangeButton();
    }

    public void ShowStatusPopupWindow()
    {
        if (CanTap)
            StatusPopupScr.ShowWindow(member.JobID, member.Level);
    }

    /// <summary>Closes what lies in front; false when nothing does.</summary>
    internal bool GoBack()
    {
        if (MaxLevelUpConfirmationDialog.isShowMove)
        {
            MaxLevelUpConfirmationDialog.TapCancelButton();
            return true;
        }
        return Skill.IsAtWork || StatusPopupScr.GoBack();
    }

    protected override void CreationStep()
    {
        Skill.Screen = Parent.WindowBase!.Transform;
        Swipe.Swept = Leaf;
        Rope.Climbed = ShowTarget;
        Rope.IsFree = () => CanTap;
    }

    protected override void DisableStep()
    {
        CharacteristicInfoScr.FoecrDeleateCharacteristicInfoText();
        CharacteristicInfoScr.RecycleCharacteristicIcon();
    }

    void Leaf(int by)
    {
        if (CanTap)
            Parent.Leaf(by);
    }

    void ShowWeapon()
    {
        var (weapon, level) = (member.Weapon, member.WeaponLevel);
        WeaponLabel.Text = weapon == 0 ? "–" : Tables.GetItemNameFromID(weapon);
        WeaponParam.Text = weapon == 0 ? "–" : $"+{Trainee.PowerOf(weapon, level)}";
        if (weapon == 0)
            ItemIcon.Clear();
        else
            ItemIcon.Show(weapon, level);
        EquipChangeButton.NormalSprite = Parent.MayCarryOther(member) == null ? CanChange : CannotChange;
    }

    void ShowReach(bool isOther)
    {
        (var top, limit) = TrainingPrice.Reach(member, Parent.NowGold);
        Rope.Show(member.Level, top, isOther);
    }

    void ShowTarget()
    {
        var (now, target) = (member.Level, TargetLvNum);
        NeedGold = TrainingPrice.Between(member, now, target);
        if (!isSettling)
        {
            member.StatusAt(now, out var attack, out var health);
            if (target > now)
            {
                member.StatusAt(target, out var newAttack, out var newHealth);
                Atk.Show(attack, newAttack);
                HP.Show(health, newHealth);
            }
            else
            {
                Atk.Show(attack);
                HP.Show(health);
            }
        }
        var (skill, newSkill) = (member.SkillLevelAt(now), member.SkillLevelAt(target));
        SkillLV.Text = newSkill > skill ? $"Lv{skill} → [3E9A3A]{newSkill}[-]" : $"Lv{skill}";
        Skill.Offer(Rules.CanEquipElementWeapons(member.JobID, member.Weapon) ? null : new(member.JobID, skill, IsMember: true, Trainee.InHand(member.Weapon)));

        Reason.Text = target == Rope.Top ? Tables.GetText((int)limit) : "";
        if (target > now)
            BuyButton.Show(NeedGold, Parent.NowGold);
        else if (Rope.Top == now && limit == TrainingPrice.Limit.Coins)
            BuyButton.Show(TrainingPrice.At(member, now), Parent.NowGold);
        else
            BuyButton.Rest();
    }
}
