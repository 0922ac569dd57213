/*
 * Fills a notice with the recommendations that are both enabled and advised, and words its message
 * by how they may be combined. ShowDialog does the whole set-up, while IsWanted ties the notice to
 * one of two player options, depending on whether the battle is against an intruder. OK closes it
 * and hands over to Advice.OfferUse.
 */
using static Vantoria.Game.Screens.WorldMap.QorEquipRecommendController;

namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Shows the recommendations for a stage.</summary>
public class QorEquipRecommendItemListPopUp : AdviceNotice
{
    const int BoxText = 2017069, OneThingText = 2095991, WholeSetText = 2095989, IntruderText = 2017076,
        CompanionText = 2095771, AnyCompanionText = 2095992;

    /// <summary>Distance between two entries.</summary>
    const float Pitch = 118;

    /// <summary>Centred side by side for any number. More are found in the loft.</summary>
    public AdvisedThing[] Things = [];

    protected override bool IsWanted
    {
        get => IsIntruder ? Options.GetEquipRecommendIntrusionBattleNotice() : Options.GetEquipRecommendItemListNotice();
        set
        {
            if (IsIntruder)
                Options.SetEquipRecommendIntrusionBattleNotice(value ? 1 : 0);
            else
                Options.SetEquipRecommendItemListNotice(value ? 1 : 0);
        }
    }

    public override void ShowDialog()
    {
        var told = Run.EquipRecommendItemList.FindAll(thing => thing is { Enableflg: true, Advflg: true });
        var isOne = told.Count == 1;
        // The count is tested before the check method, so a single thing marked AND still gets
        // OneThingText.
        MessageLabel.Text = Tables.GetText(
            IsIntruder ? !Run.IsEquipRecommendIntrusionBattleNpc ? IntruderText : isOne ? CompanionText : AnyCompanionText
            : isOne ? OneThingText : told.TrueForAll(thing => thing.CheckMethod == CheckMethod.AND) ? WholeSetText : BoxText);
        base.ShowDialog();
        // Things beyond Things.Length count for the text but get no place. Three shown give last =
        // 2 and x = -118, 0, 118; two give -59 and 59.
        var last = Math.Min(told.Count, Things.Length) - 1;
        for (var i = 0; i < Things.Length; i++)
        {
            Things[i].Transform.LocalPosition = new((i - last / 2f) * Pitch, 0, 0);
            // Places past the end of the list are given null here.
            Things[i].Show(told.ElementAtOrDefault(i));
        }
    }

    public void TapOkButton() => Close(Advice.OfferUse);
}
