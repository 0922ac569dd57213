/*
 * Fills the training page for one companion and routes its taps to the scene. The scene calls
 * UpdateFrame; the base stores the companion, works out the reachable level and hands it to the
 * rope through ShowReach. The level chosen on the rope returns as TargetLvNum, from which the base
 * derives price and strength.
 */
namespace Vantoria.Game.Screens.Party.Members;

/// <summary>The training of one companion: the chosen level, its price, and its effect.</summary>
public class QorNPCUpgradeFrame : TrainingFrame
{
    public QorNPCUpgradeEquipScene Parent;
    public LevelRope Rope;

    public IconPlace ItemIcon;
    public Label WeaponLabel, WeaponParam;

    /// <summary>Grey for companions who can't change their weapon.</summary>
    public ImageButton EquipChangeButton;

    public string CanChange = "", CannotChange = "";

    public QorCharacteristicInfo CharacteristicInfoScr, CharacteristicInfoPlusScr;

    /// <summary>Grey while he can't reach a higher level.</summary>
    public RestingButton Highest;

    public QorMaxLevelUpConfirmationDialog MaxLevelUpConfirmationDialog;

    internal override int TargetLvNum => Rope.Chosen;

    /// <summary>
    /// Counting the dialog here makes CanTap false while it is open, which also stops buying and
    /// leafing.
    /// </summary>
    internal override bool HasWindow => base.HasWindow || MaxLevelUpConfirmationDialog.isShowMove;

    private protected override TrainingScreen Screen => Parent;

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

    internal override void UpdateFrame(Trainee shown, bool isOther)
    {
        // Must come first: it sets member, which ShowWeapon reads.
        base.UpdateFrame(shown, isOther);
        ShowWeapon();
        ShowTraits(shown.JobID, Trainee.InHand(shown.Weapon));
    }

    internal override bool GoBack()
    {
        // The dialog is closed before any window of the base; true keeps the scene on this page.
        if (!MaxLevelUpConfirmationDialog.isShowMove)
            return base.GoBack();
        MaxLevelUpConfirmationDialog.TapCancelButton();
        return true;
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        // Neither this class nor its base calls ShowTarget directly, so price and strength depend
        // on this link.
        Rope.Climbed = ShowTarget;
        Rope.IsFree = () => CanTap;
    }

    protected override void DisableStep()
    {
        foreach (var traits in (ReadOnlySpan<QorCharacteristicInfo>)[CharacteristicInfoScr, CharacteristicInfoPlusScr])
        {
            traits.FoecrDeleateCharacteristicInfoText();
            traits.RecycleCharacteristicIcon();
        }
    }

    protected override void ShowReach(bool isOther)
    {
        Rope.Show(member.Level, top, isOther);
        // With 400 coins and a next level costing 500, top stays at his present level.
        Highest.Show(top == member.Level);
    }

    void ShowTraits(int job, int weapon)
    {
        // First becomes 3 after two ordinary traits, but 5 after five.
        const int oneRow = 3;
        CharacteristicInfoScr.RecycleCharacteristicIcon();
        // Cleared before the early return, or the previous companion's extra traits could stay.
        CharacteristicInfoPlusScr.RecycleCharacteristicIcon();
        CharacteristicInfoScr.CreateCharacteristicInfo(job, weapon, QorCharacteristicInfo.LIST_TYPE.TwoRows, false, true, false, false);
        if (!Rules.IsPuchiJobID(job))
            return;
        // On a row of their own, unless the others need a part of it.
        CharacteristicInfoPlusScr.First = Math.Max(CharacteristicInfoScr.QorCharacteristicIconScriptList.Count, oneRow);
        CharacteristicInfoPlusScr.CreateCharacteristicInfoPlus(job, weapon, QorCharacteristicInfo.LIST_TYPE.TwoRows, false, true, false, false, false);
    }

    void ShowWeapon()
    {
        // The entry is null for his first weapon, whose power is then read at level 0.
        var (weapon, thing) = (member.Weapon, member.Carried);
        WeaponLabel.Text = weapon == 0 ? "–" : Tables.GetItemNameFromID(weapon);
        WeaponParam.Text = weapon == 0 ? "–" : member.PowerAndLearned(weapon, thing?.itemLevel ?? 0);
        if (weapon == 0)
            ItemIcon.Clear();
        else
            ItemIcon.Show(weapon, thing);
        // Only the sprite changes: a tap still reaches the scene, which tells the reason.
        EquipChangeButton.NormalSprite = Parent.MayCarryOther(member) == null ? CanChange : CannotChange;
    }
}
