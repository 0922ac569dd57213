using Vantoria.Content.World;

namespace Vantoria.Bench;

/// <summary>The bunk room of a player with ten different parties.</summary>
abstract class BunkRoomBenchmark(string what, double mark) : RoomBenchmark(what, mark)
{
    const int Parties = 10;

    protected QorPartyScene Room { get; private set; } = null!;

    public override void Prepare()
    {
        base.Prepare();
        int[] members = [.. Units.All.Where(unit => !unit.IsGuest).Take(4 * Parties).Select(unit => unit.Job)];
        foreach (var thing in (int[])[.. members, .. members.Select(member => Units.Of(member).WeaponId), Dresses.All[0].Id])
            User.SetItemInfo(thing, new QorInventoryInfo(thing, 5, 2, 0, 0, 0));
        User.SetDeckInfo([.. Enumerable.Range(0, Parties).Select(i => new QorDeckInfo
        {
            DeckID = i + 1, NpcIDs = members[(4 * i)..(4 * i + 4)], WeaponID = Units.Of(members[i]).WeaponId, DressID = Dresses.All[0].Id,
        })]);
        User.SetPartyDeckSelectAutoHelpFlg();
        (Run.OpenDeckNum, Run.MaxExtensionDeckNum, Run.SelectDeck) = (Parties, Parties, 5);
        Open();
    }

    protected void Open()
    {
        Room = Create<QorPartyScene>(SCENE.MEMBER_CHANGE);
        Room.SceneInit();
        Host.StepFrame();
    }
}

/// <summary>Time to the first picture; the figures on the shelves are loaded after it, one by one.</summary>
sealed class OpenedParty() : BunkRoomBenchmark("Party: ten decks are opened", mark: 100)
{
    public override void Round() => Open();

    public override void TidyUp()
    {
        Objects.DestroyNow(Room.Object);
        Host.StepFrame();
    }
}

/// <summary>Fifteen figures swing their legs.</summary>
sealed class FullShelves() : BunkRoomBenchmark("Party: a frame before three full shelves", mark: 16)
{
    const int Sitting = 15;

    /// <summary>A figure blinks now and then.</summary>
    public override long GarbageMark => 64;

    public override void Prepare()
    {
        base.Prepare();
        // The figures are loaded one after the other.
        while (Objects.All<QorAvatar>().Count(figure => figure.CheckCompleteEquip()) < Sitting)
            Host.StepFrame();
    }

    public override void Round() => Host.StepFrame();
}
