/*
 * Checks the row of cards from which the player picks one. The row is built from its template and
 * given a Dealer, which supplies the cards of both deals and records arrivals and choices. A test
 * deals first, with InitEvolvedGamblerCardUI or its reload counterpart, and then looks at the
 * cards' places or taps them.
 */
using Vantoria.Content.Hud;
using Vantoria.Game.Battle.Hud;

namespace Vantoria.Game.Tests.Battle.Hud;

public sealed class GamblerCardTests : IDisposable
{
    readonly HeadlessRun run = new();
    readonly EvolvedGamblerCardUI row;
    readonly Dealer dealer = new();

    public GamblerCardTests()
    {
        row = Objects.Instantiate(Cards.Template())!.Get<EvolvedGamblerCardUI>()!;
        row.bc = dealer;
        row.cardMarginSpace = 12;
    }

    sealed class Dealer : ICardDealer
    {
        public readonly List<EvolvedGamblerCardUI.CardType> Chosen = [];
        public int Arrived;

        public int[] selectCards => [0, 1, 2, 3, 4];

        public int[] reSelectCards => [5, 0, 0, 0, 0];

        public void ShowArrival(Vector3 position) => Arrived++;

        public void SelectTapCard(EvolvedGamblerCardUI.CardType cardType, SceneObject selectCardObj) => Chosen.Add(cardType);
    }

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(5, false, new[] { -240, 0, -120, 0, 0, 0, 120, 0, 240, 0 })]
    [InlineData(4, false, new[] { -240, 0, -120, 0, 0, 0, 120, 0 })]
    [InlineData(2, true, new[] { -120, 0, 0, 0 })]
    [InlineData(5, true, new[] { -120, -81, 0, -81, 120, -81, -66, 81, 54, 81 })]
    public void Cards_lie_in_rows(int count, bool isReload, int[] places)
    {
        // The first deal takes its count from this field, a reload from its argument.
        row.cardNum = count;
        if (isReload)
            row.InitEvolvedGamblerReloadCardUI(count);
        else
            row.InitEvolvedGamblerCardUI();
        // Places are pairs of x and y. Four cards keep the places of the first four of five, so
        // the row isn't centred again. Five reloaded cards wrap after the third.
        Assert.Equal(places,
            row.GetCardList().SelectMany(card => new[] { (int)card.Transform.LocalPosition.X, (int)card.Transform.LocalPosition.Y }));
    }

    [Fact]
    public void One_card_is_chosen_in_each_deal()
    {
        row.InitEvolvedGamblerCardUI();
        row.StartRoutine(row.FadeInCards());
        run.Seconds(1);
        // By now the last card is opaque and rests at the negative of startCardPosition.Y.
        Assert.Equal((5, 1f, 0f),
            (dealer.Arrived, row.GetCardList()[4].Get<Sprite>()!.Alpha, row.GetCardList()[4].Transform.LocalPosition.Y + row.startCardPosition.Y));

        // The second tap of this deal must leave no trace. The reload allows a choice again, so
        // two cards are recorded in all.
        Tap(3);
        Tap(1);
        row.InitEvolvedGamblerReloadCardUI(3);
        Tap(0);
        Assert.False(row.CheckTapCard());
        Assert.Equal([EvolvedGamblerCardUI.CardType.black, EvolvedGamblerCardUI.CardType.Infinity], dealer.Chosen);
        Assert.Empty(run.Errors);

        void Tap(int i)
        {
            // Goes through the function name that the card's ButtonMessage holds, so a wrong name
            // in the template would fail here.
            var card = row.GetCardList()[i];
            row.Object.Send(card.Get<ButtonMessage>()!.FunctionName, card);
        }
    }
}
