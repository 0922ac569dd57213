namespace Vantoria.Game.Ui.Rooms;

// The figure tries on the selected item. Items that can't be worn float above the rug.
public partial class RoomFigure
{
    const float Floating = 120;

    /// <summary>Shows items that can't be worn; null in rooms without such items.</summary>
    public ThingToy? Toy;

    /// <param name="item">0 for nothing: then the rug stays empty.</param>
    internal void TryOn(int item)
    {
        if (item <= 0)
        {
            Remove();
            return;
        }
        var category = User.GetItemCategory(item);
        if (category == (int)ItemCategory.CHARA)
            ShowMember(item, Rules.GetNPCDefaultWeapon(item, 1));
        else if (ThingFacts.CarrierOf(item) is > 0 and var carrier)
            Carry(item, carrier);
        else if (Rules.CheckPrincessDressCategory(category))
            ShowPrincess(item, 0);
        else if (Rules.CheckPrinncessAccseCategory(category))
            ShowPrincess(User.GetPrincessItemId(), item);
        else
            ShowToy(item);
    }

    void Carry(int weapon, int job)
    {
        if (Run.CharacterIDList.Contains(job))
            ShowMember(job, weapon);
        else
            ShowPlayer(job, weapon);
    }

    void ShowToy(int item)
    {
        if (Toy.Alive() is not { } toy)
            return;
        Remove();
        toy.Show(item);
        (toy.Transform.LocalPosition, toy.Transform.LocalEuler) = (new(0, toy.IsFigure ? 0 : Floating, 0), Vector3.Zero);
    }
}
