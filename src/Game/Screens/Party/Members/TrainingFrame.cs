namespace Vantoria.Game.Screens.Party.Members;

/// <summary>Shows the trained companion, his values at higher levels, and their price.</summary>
public abstract class TrainingFrame : Component
{
    const int ChooseText = 2095987, CoinsLastText = 20000173;

    public Label JobTitle, MemberName;

    /// <summary>The attribute; none before its stages have opened.</summary>
    public Sprite zBG;

    /// <summary>Lead to the previous and the next companion.</summary>
    public SceneObject ArrowL, ArrowR;

    /// <summary>Name and trade. They take the place of the arrow when there is none.</summary>
    public Transform Words;
    public float ArrowWidth;

    /// <summary>Does the same as the arrows.</summary>
    public CardSwipe Swipe;

    public ValueChange Atk, HP;

    /// <summary>The reason why he can't reach a higher level now.</summary>
    public Label Reason;

    public Sprite SkillIcon;
    public Label SkillLabel, SkillLV;
    public SkillButton Skill;

    public PriceButton BuyButton;
    public QorCostOffPopUp CostOffPopUp;
    public QorStatusPopup StatusPopupScr;

    /// <summary>Numbers roll: they must not be set anew.</summary>
    bool isSettling;

    /// <summary>The highest level that he can reach now, and the reason for that limit.</summary>
    private protected int top;

    /// <inheritdoc cref="top"/>
    private protected TrainingPrice.Limit limit;

    private protected Trainee member;

    long NeedGold { get; set; }

    /// <summary>A skill is shown, or a window has to be closed first.</summary>
    internal virtual bool HasWindow => Skill.IsAtWork || StatusPopupScr.showing;

    /// <summary>The level for which the button stands.</summary>
    internal abstract int TargetLvNum { get; }

    private protected abstract TrainingScreen Screen { get; }

    protected bool CanTap => !Screen.IsBusy && !HasWindow;

    protected override void CreationStep()
    {
        Skill.Screen = Screen.WindowBase!.Transform;
        Swipe.Swept = Leaf;
    }

    public void ArrowButtonTap(SceneObject arrow) => Leaf(arrow == ArrowR ? 1 : -1);

    /// <summary>Buys the chosen levels; when none is chosen, it tells how, or why there are none to choose.</summary>
    public void ButtonTap()
    {
        if (!CanTap)
            return;
        if (TargetLvNum > member.Level)
            Screen.FinLevelUpNPC(TargetLvNum, NeedGold);
        else if (top == member.Level)
            Screen.Tell(limit);
        else
            QorPopUpManager.Instance.Hint(ChooseText);
    }

    public void ShowStatusPopupWindow()
    {
        if (CanTap)
            StatusPopupScr.ShowWindow(member.JobID, member.Level);
    }

    /// <summary>Shows a companion, or his new state after training.</summary>
    internal virtual void UpdateFrame(Trainee shown, bool isOther)
    {
        member = shown;
        MemberName.Text = shown.Plus > 0 ? $"{shown.Name}[f05f05]+{shown.Plus}[-]" : shown.Name;
        JobTitle.Text = Rules.GetJobCategoryText(shown.JobID);
        zBG.Enabled = Rules.CheckOpenRank6();
        zBG.SpriteName = Rules.GetCharaAttributeIconByJobAndWeapon(shown.JobID, shown.Weapon);
        QorSkillIconManager.Instance.Alive()?.ApplyIcon(SkillIcon, shown.JobID, shown.Weapon);
        SkillLabel.Text = Rules.GetSkillName(shown.JobID, shown.Weapon);
        var percent = TrainingPrice.PercentOff(shown.JobID);
        if (percent > 0)
            CostOffPopUp.SetPercent(percent, false);
        else
            CostOffPopUp.ErasePercent();
        ArrowL.SetActive(Screen.CanLeaf);
        ArrowR.SetActive(Screen.CanLeaf);
        Words.LocalPosition = new(Screen.CanLeaf ? 0 : -ArrowWidth, 0, 0);
        Reach(isOther);
    }

    /// <summary>After the training: the numbers count up to the new values.</summary>
    internal virtual void Settle(int oldLevel)
    {
        // Some buttons haven't shown the new values before.
        ShowStrength(oldLevel, member.Level);
        Atk.Settle();
        HP.Settle();
        isSettling = true;
        Reach(isOther: false);
        isSettling = false;
    }

    /// <summary>Closes the front window; false when there is none.</summary>
    internal virtual bool GoBack() => Skill.IsAtWork || StatusPopupScr.GoBack();

    /// <summary>Called when the highest possible level is known.</summary>
    protected abstract void ShowReach(bool isOther);

    protected void ShowTarget()
    {
        var (now, target) = (member.Level, TargetLvNum);
        NeedGold = TrainingPrice.Between(member, now, target);
        if (!isSettling)
            ShowStrength(now, target);
        var (skill, newSkill) = (member.SkillLevelAt(now), member.SkillLevelAt(target));
        SkillLV.Text = newSkill > skill ? $"Lv{skill} → [3E9A3A]{newSkill}[-]" : $"Lv{skill}";
        Skill.Offer(new(member.JobID, skill, IsMember: true, Trainee.InHand(member.Weapon)));

        // "Not enough coins" would deny the price beside it, which can be paid.
        var reason = target > now && limit == TrainingPrice.Limit.Coins ? CoinsLastText : (int)limit;
        Reason.Text = target == top ? Tables.GetText(reason).Replace("%p0", $"{Run.NPCLvUpperLimit}") : "";
        if (target > now)
            BuyButton.Show(NeedGold, Screen.NowGold);
        else if (top == now && limit == TrainingPrice.Limit.Coins)
            BuyButton.Show(TrainingPrice.At(member, now), Screen.NowGold);
        else
            BuyButton.Rest();
    }

    /// <summary>Shows his strength now and at the target level.</summary>
    protected virtual void ShowStrength(int now, int target)
    {
        member.StatusAt(now, out var attack, out var health);
        if (target == now)
        {
            Atk.Show(attack);
            HP.Show(health);
            return;
        }
        member.StatusAt(target, out var newAttack, out var newHealth);
        Atk.Show(attack, newAttack);
        HP.Show(health, newHealth);
    }

    void Leaf(int by)
    {
        if (CanTap)
            Screen.Leaf(by);
    }

    void Reach(bool isOther)
    {
        (top, limit) = TrainingPrice.Reach(member, Screen.NowGold);
        ShowReach(isOther);
    }
}
