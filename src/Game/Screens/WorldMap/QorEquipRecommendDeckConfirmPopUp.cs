using System.Text;

namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Asks which party shall wear the recommended items.</summary>
public class QorEquipRecommendDeckConfirmPopUp : AdviceNotice
{
    /// <summary>A long name has a line of its own.</summary>
    const int LongNameText = 2017096, ShortNameText = 2017097, LongName = 11;

    protected override bool IsWanted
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
        var name = User.LoadDeckNamePlayerPrefs(Run.SelectDeck - 1);
        MessageLabel.Text = Tables.GetText(WidthOf(name) < LongName ? ShortNameText : LongNameText).Put("%d", name);
        base.ShowDialog();
    }

    public void TapOkButton() => GoToParty();

    public void TapNoButton()
    {
        Run.IsEquipRecommendSkipDeckChange = true;
        GoToUse();
    }

    /// <summary>Letters beyond the Latin ones are twice as wide.</summary>
    static int WidthOf(string name) => name.EnumerateRunes().Sum(letter => Math.Min(letter.Utf8SequenceLength, 2));
}
