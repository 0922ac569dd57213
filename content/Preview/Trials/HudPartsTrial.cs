/*
 * Brings up a gift, a row of cards, a pulling hand and a running clock on demand. StartStep first
 * puts two items into the item table, whose ids ShowGift then uses. DealCards makes this component
 * the row's dealer, which is how a tapped card reaches SelectTapCard.
 */
namespace Vantoria.Content.Preview.Trials;

/// <summary>Parts of a battle's screen that are seldom met, each shown by a button.</summary>
public class HudPartsTrial : Component, ICardDealer
{
    const int Ticket = 940001, Treasure = 600001;

    public SceneObject? gift, cards;
    public QorBattleTutorialGUI? hand;
    public QorBattleStageCrearTimeGUI? clock;

    EvolvedGamblerCardUI? row;
    bool isRare;

    public int[] selectCards => [0, 1, 2, 3, 4];

    public int[] reSelectCards => [5, 3, 2, 1, 0];

    protected internal override void StartStep() =>
        QorDataTableManager.Instance.LoadTextTable("itemdatas", "id", new TextAsset(Encoding.UTF8.GetBytes(
            $$"""[{"id":{{Ticket}},"icon":1,"category":94,"clearance":12,"rank":4},{"id":{{Treasure}},"icon":1,"category":1,"rank":8}]""")));

    public void ShowArrival(Vector3 position) { }

    /// <summary>
    /// Needs a row that DealCards has made. Whichever card is tapped, the same fading follows.
    /// </summary>
    public void SelectTapCard(EvolvedGamblerCardUI.CardType cardType, SceneObject selectCardObj) => StartRoutine(row!.FadeOutCards());

    /// <summary>Shows a common item and the rarest one in turn.</summary>
    public void ShowGift()
    {
        // Turned over before use, so the first call shows Treasure and the second Ticket.
        isRare = !isRare;
        Instantiate(gift, Transform)!.Get<QorTicketGetPerform>()!.Init(isRare ? Treasure : Ticket, true);
    }

    public void DealCards()
    {
        // Made on the first deal and kept; later deals only set it up again.
        if (row == null)
        {
            row = Instantiate(cards, Transform)!.Get<EvolvedGamblerCardUI>()!;
            (row.bc, row.topPosition) = (this, new(0, 60, 0));
        }
        row.InitEvolvedGamblerCardUI();
        row.StartRoutine(row.FadeInCards());
    }

    public void ShowHand() => hand!.StartAnimation(QorBattleTutorialGUI.TutorialAnime.Pull, null, default, new(-1, -0.4f, 0));

    public void RunClock()
    {
        clock!.ShowWindow(true);
        clock.StartMeasurement();
    }
}
