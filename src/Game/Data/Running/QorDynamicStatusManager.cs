namespace Vantoria.Game.Data.Running;

/// <summary>State of the current run that is not saved. The file of a field tells what kind of state it is, and so who may write it.</summary>
// Battle, Resume       the chosen battle: the map writes it; the server is told of it, and it is stored with an interrupted battle
// Errands              what one screen leaves for another: only they write it, and nobody else learns of it
// Stages               what is open on the map, and where the player was there: written by the map and by the rules that read its replies
// Friends, Rankings, News, Prizes, Draws, Upgrades
//                      what the server has said last: replies write it, and screens take away what the player has seen
// Login                lists from the tables: made at the login, and only read afterwards
// Rewards              what was won comes into the inventory
// Party                the decks, and the advice about equipment
// Tuning               numbers and names, which templates may set; the title reads a few from the tables, and nobody else writes them
// Idle                 what nothing uses yet
// Objects with a state of their own: StageGains, what the map marks on its stages; PlanetBonuses, the honey chambers and helpers of the planets;
// PrizeList, what an exchange offers; UntoldGifts, what was won and is still to be shown: replies fill it, windows empty it; GiftCalendar, a gift for
// each day; ScreenHandover, what one screen leaves for the next.
public partial class QorDynamicStatusManager : Component
{
    static QorDynamicStatusManager? instance;

    public static QorDynamicStatusManager Instance => Objects.Only(ref instance);

    protected override void CreationStep() => instance = this;

    /// <summary>Another player comes. What the title has read and what the login makes for every player stays.</summary>
    public void ClearAllData()
    {
        ClearBattle();
        ClearErrands();
        ClearStages();
        ClearFriends();
        ClearRankings();
        ClearNews();
        ClearUpgrades();
        ClearDraws();
        ClearParty();
        Untold = new();
        InSessionLimitRankingIDList.Clear();
    }
}
