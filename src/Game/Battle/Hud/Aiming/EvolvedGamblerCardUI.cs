using System.Collections;

namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>Deals a row of cards, of which the player chooses one.</summary>
public partial class EvolvedGamblerCardUI : Component
{
    const int CardsOfRow = 3;

    /// <summary>The cards fade out so slowly that they are still seen when they have left.</summary>
    const float FadeOutFactor = 100;

    static readonly string[] handlers =
        [nameof(TapNormalCard), nameof(TapGoldCard), nameof(TapPlatinumCard), nameof(TapBlackCard), nameof(TapRoyalCard), nameof(TapInfinityCard)];

    /// <summary>Parent of the cards.</summary>
    public Transform? panelRoot;

    /// <summary>Final position of the row.</summary>
    public Vector3 topPosition;

    /// <summary>Between neighbours.</summary>
    public int cardMarginSpace;

    /// <summary>Cards of a first deal.</summary>
    public int cardNum;

    /// <summary>A card; its object has the size of the picture.</summary>
    public SceneObject? cardObject;

    /// <summary>The way on which the cards come, and leave.</summary>
    public Vector3 startCardPosition = new(0, 500, 0);

    public float fadeTime = 0.2f;

    /// <summary>Seconds until all cards are there.</summary>
    public float admissionTime = 0.3f;

    public TweenMethod fadeType = TweenMethod.EaseIn;

    internal ICardDealer? bc;

    /// <summary>A card was chosen in this deal.</summary>
    bool tapCard;

    List<SceneObject> cardList = [];
    List<CardType> uiCardType = [];

    readonly List<AlphaTween> uiAlphas = [];
    readonly List<PositionTween> uiPositions = [];

    /// <summary>The names are also those of the cards' sprites.</summary>
    public enum CardType
    {
        nomal = 0,
        gold = 1,
        platinum = 2,
        black = 3,
        Royal = 4,
        Infinity = 5,
    }

    public void InitEvolvedGamblerCardUI()
    {
        var left = -(cardNum / 2 * Step);
        Deal("card", cardNum, bc?.selectCards ?? [], i => new(left + i * Step, 0, 0));
    }

    /// <summary>Lays out the cards; from the fourth on they lie in a second row.</summary>
    public void InitEvolvedGamblerReloadCardUI(int numReloadCards)
    {
        var (width, height) = cardObject.Alive() is { } card
            ? ((int)card.Transform.LocalScale.X, (int)((card.Transform.LocalScale.Y + cardMarginSpace) * 0.5f)) : (0, 0);
        var low = numReloadCards > CardsOfRow ? -height : 0;
        Deal("reloadCard", numReloadCards, bc?.reSelectCards ?? [], i => i < CardsOfRow
            ? new((i - 1) * Step, low, 0)
            : new(width / 2 + (i - CardsOfRow - 1) * Step, height, 0));
    }

    /// <summary>Fades the cards in, one after another.</summary>
    public IEnumerator FadeInCards()
    {
        for (var i = 0; i < cardList.Count; i++)
        {
            bc?.ShowArrival(cardList[i].Transform.Position);
            if (i < uiAlphas.Count)
                Fade(uiAlphas[i], 0, 1, fadeTime);
            Fly(i, -startCardPosition);
            yield return Wait.Seconds(admissionTime / cardNum);
        }
    }

    public IEnumerator FadeOutCards()
    {
        for (var i = 0; i < cardList.Count; i++)
        {
            if (i < uiAlphas.Count)
                Fade(uiAlphas[i], 1, 0, fadeTime * FadeOutFactor);
            Fly(i, startCardPosition);
            yield return Wait.Seconds(admissionTime / cardNum);
        }
        yield return null;
    }

    void TapNormalCard(SceneObject card) => Choose(CardType.nomal, card);

    void TapGoldCard(SceneObject card) => Choose(CardType.gold, card);

    void TapPlatinumCard(SceneObject card) => Choose(CardType.platinum, card);

    void TapBlackCard(SceneObject card) => Choose(CardType.black, card);

    void TapRoyalCard(SceneObject card) => Choose(CardType.Royal, card);

    void TapInfinityCard(SceneObject card) => Choose(CardType.Infinity, card);

    /// <summary>True at the first call in a deal: the caller chooses the card now.</summary>
    public bool CheckTapCard()
    {
        var isFirst = !tapCard;
        tapCard = true;
        return isFirst;
    }

    public void TapCardFlag(bool tap) => tapCard = tap;

    public List<SceneObject> GetCardList() => cardList;

    public List<CardType> GetCardTypes() => uiCardType;

    int Step => cardMarginSpace + (int)(cardObject.Alive()?.Transform.LocalScale.X ?? 0);

    void Choose(CardType type, SceneObject card)
    {
        if (CheckTapCard())
            bc?.SelectTapCard(type, card);
    }

    void Deal(string name, int count, int[] kinds, Func<int, Vector3> place)
    {
        tapCard = false;
        foreach (var old in cardList)
            Destroy(old.Alive());
        (cardList, uiCardType) = ([], []);
        uiAlphas.Clear();
        uiPositions.Clear();
        if (panelRoot == null)
            return;
        panelRoot.LocalPosition = topPosition + startCardPosition;
        for (var i = 0; i < count; i++)
        {
            if (Instantiate(cardObject, panelRoot) is not { } card)
                return;
            card.Name = name + i;
            card.Transform.LocalPosition = place(i);
            card.SetActive(true);
            if (card.Get<AlphaTween>() is { } alpha)
            {
                uiAlphas.Add(alpha);
                Fade(alpha, 1, 0, alpha.Duration);
            }
            if (card.Get<PositionTween>() is { } way)
                uiPositions.Add(way);
            cardList.Add(card);
            SetCard(card, (CardType)kinds[i]);
        }
    }

    void SetCard(SceneObject card, CardType kind)
    {
        if ((uint)kind < (uint)handlers.Length && card.Get<ButtonMessage>() is { } button)
            (button.Target, button.FunctionName) = (Object, handlers[(int)kind]);
        card.Get<Sprite>()?.SpriteName = kind.ToString();
        uiCardType.Add(kind);
    }

    static void Fade(AlphaTween tween, float from, float to, float time)
    {
        (tween.From, tween.To, tween.Duration) = (from, to, time);
        tween.Restart();
    }

    void Fly(int i, Vector3 way)
    {
        if (i >= uiPositions.Count)
            return;
        var tween = uiPositions[i];
        var from = cardList[i].Transform.LocalPosition;
        (tween.Method, tween.Duration, tween.From, tween.To) = (fadeType, admissionTime / cardNum, from, from + way);
        tween.Restart();
    }
}
