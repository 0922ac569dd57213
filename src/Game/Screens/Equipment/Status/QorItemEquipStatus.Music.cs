namespace Vantoria.Game.Screens.Equipment.Status;

// Some goods bring the map music of their own, out of which the player chooses here.
public partial class QorItemEquipStatus
{
    /// <summary>There while such goods are worn in the deck in use.</summary>
    public SceneObject SpecialEquipBGMButton;

    public SpecialMusicList SpecialEquipBGMList;

    static QorSpecialItemBGMManager? Music => QorSpecialItemBGMManager.Instance.Alive();

    public void TapSpecialEquipBGMButton()
    {
        if (EquipScene.IsBusy)
            return;
        EquipScene.Rest();
        SpecialEquipBGMList.Show(Array.Find(Deck.PrincessAccesID, goods => Music!.CheckEquipSpecialBGMItem(goods)));
    }

    void UpdateMusicButton() =>
        SpecialEquipBGMButton.SetActive(EquipScene.SelectDeckIndex == Run.SelectDeck - 1
            && Music?.CheckEquipSpecialBGMItemFlag(Deck.PrincessAccesID) == true);

    bool CloseMusic()
    {
        if (!SpecialEquipBGMList.isShowMove)
            return false;
        SpecialEquipBGMList.TapClose();
        return true;
    }
}
