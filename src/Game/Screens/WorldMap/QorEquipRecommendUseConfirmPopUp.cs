/*
 * Asks for consent before recommended items are used, and decides whether a second question about
 * the party follows. ShowDialog remembers the party option, the setter of IsWanted changes it
 * together with this question's own option, and TapOkButton reads the result. Intrusion battles
 * have their own pair of options.
 */
namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Asks whether the recommended items shall be used.</summary>
public class QorEquipRecommendUseConfirmPopUp : AdviceNotice
{
    const int BoxText = 2017073, IntruderText = 2017077, CompanionText = 2095772;

    /// <summary>As it was before the player ticked the box: he may take that back.</summary>
    bool askedForParty;

    /// <summary>Disabled questions are skipped for the party, too.</summary>
    protected override bool IsWanted
    {
        get => IsIntruder ? Options.GetEquipRecommendIntrusionBattleItemNotice() : Options.GetEquipRecommendItemDropNotice();
        set
        {
            if (IsIntruder)
                Options.SetEquipRecommendIntrusionBattleItemNotice(value ? 1 : 0);
            else
                Options.SetEquipRecommendItemDropNotice(value ? 1 : 0);
            // Switching this question off switches the party question off as well. Switching it on
            // again restores only what was set at ShowDialog, so a party question that was off
            // stays off.
            AsksForParty = value && askedForParty;
        }
    }

    static bool AsksForParty
    {
        get => IsIntruder ? Options.GetEquipRecommendIntrusionBattleDeckNotice() : Options.GetEquipRecommendItemDropDeckNotice();
        set
        {
            if (IsIntruder)
                Options.SetEquipRecommendIntrusionBattleDeckNotice(value ? 1 : 0);
            else
                Options.SetEquipRecommendItemDropDeckNotice(value ? 1 : 0);
        }
    }

    public override void ShowDialog()
    {
        // Has to be read before the setter of IsWanted can run, as that overwrites the option.
        askedForParty = AsksForParty;
        MessageLabel.Text = Tables.GetText(!IsIntruder ? BoxText : Run.IsEquipRecommendIntrusionBattleNpc ? CompanionText : IntruderText);
        base.ShowDialog();
    }

    public void TapOkButton()
    {
        if (AsksForParty)
            Close(() => Advice.Ask(STAGE_PHASE.EQUIP_RECOMMEND_DECK_CONFIRM));
        else
            GoToUse();
    }

    public void TapNoButton() => Close(Advice.GoOn);
}
