namespace Vantoria.Game.Screens.Party.PlusOne;

/// <summary>The traits that a companion will have after opening the box. New ones pulse.</summary>
public class QorPlusOneCharacteristicPopup : SlidingDialog
{
    public Label Title;
    public RowList List;

    /// <summary>Knows the tables.</summary>
    public QorCharacteristicInfo Info;

    internal void ShowWindow(int characterId)
    {
        Title.Text = Tables.GetItemNameFromID(characterId);
        var traits = Info.TraitsAfterGift(characterId, Rules.GetNPCWeapon(characterId, User.GetItemLevel(characterId)));
        List.Make = place =>
        {
            var row = List.Take<QorCharacteristicPopupListItem>();
            row.Show(traits[place].Trait, traits[place].IsNew);
            return row;
        };
        List.Show(traits.Count, fromTop: true);
        // What is new may stand below.
        List.Turn(-Math.Max(traits.FindIndex(trait => trait.IsNew), 0));
        Open();
    }

    public void TapCancelButton()
    {
        if (CanTap)
            Close();
    }
}
