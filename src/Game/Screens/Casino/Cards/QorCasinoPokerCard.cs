using System.Collections;
using static System.MathF;

namespace Vantoria.Game.Screens.Casino.Cards;

/// <summary>One of the five cards on the table: dealt with a flick, turned over, lifted, and taken away.</summary>
public class QorCasinoPokerCard : Component
{
    /// <summary>Above the table, and so high a card is lifted that will be changed.</summary>
    const float Away = 520, Lifted = 26;

    /// <summary>Seconds.</summary>
    const float FlightTime = 0.28f, TurnTime = 0.3f, LiftTime = 0.07f, Apart = 0.14f;

    /// <summary>Letters of ace, jack, queen and king; others have their number.</summary>
    static readonly Dictionary<int, string> letters = new() { [1] = "A", [11] = "J", [12] = "Q", [13] = "K" };

    static readonly Color red = new(.82f, .22f, .32f), black = new(.29f, .18f, .23f);

    public SceneObject spriteFront, spriteBack;
    public Sprite Suit, SmallSuit;
    public Label Number;

    public bool IsAnimation { get; private set; }

    public void Hide() => Place(Away);

    /// <param name="count">Cards that come before this one.</param>
    internal IEnumerator StartCard(QorCasinoPokerCardData data, int count)
    {
        IsAnimation = true;
        Turn(0);
        Place(Away);
        Show(data);
        yield return Wait.Seconds(count * Apart);
        QorSoundManager2.Instance.Alive()?.PlayAssetSe("P_SE_Page", 1, 1 + count * .05f);
        yield return Move(Away, 0, FlightTime);
        for (var passed = 0f; passed < TurnTime; passed += Time.Frame)
        {
            Turn(passed / TurnTime);
            yield return null;
        }
        Turn(1);
        IsAnimation = false;
    }

    internal IEnumerator ChangeCard(QorCasinoPokerCardData data, int count)
    {
        IsAnimation = true;
        yield return Wait.Seconds(count * Apart);
        yield return Move(Transform.LocalPosition.Y, Away, FlightTime);
        yield return StartCard(data, 0);
    }

    internal IEnumerator EndCard(int count)
    {
        IsAnimation = true;
        yield return Wait.Seconds(count * Apart / 2);
        yield return Move(Transform.LocalPosition.Y, Away, FlightTime);
        IsAnimation = false;
    }

    internal IEnumerator ChangeCardTarget(bool isLifted)
    {
        IsAnimation = true;
        yield return Move(Transform.LocalPosition.Y, isLifted ? Lifted : 0, LiftTime);
        IsAnimation = false;
    }

    void Show(QorCasinoPokerCardData data)
    {
        Suit.SpriteName = SmallSuit.SpriteName = $"suit{(int)data.CardMark}";
        Number.Text = data.IsJoker ? "★" : letters.GetValueOrDefault(data.Number) ?? data.Number.ToString();
        Number.Color = data.CardMark is POKER_CARD_MARK.PCM_DIAMONDS or POKER_CARD_MARK.PCM_HEARTS ? red : black;
    }

    /// <param name="share">0 shows the back, 1 the front.</param>
    void Turn(float share)
    {
        spriteFront.SetActive(share > .5f);
        spriteBack.SetActive(share <= .5f);
        Transform.LocalScale = new(Max(Abs(Cos(share * PI)), .02f), 1, 1);
    }

    IEnumerator Move(float from, float to, float time)
    {
        for (var passed = 0f; passed < time; passed += Time.Frame)
        {
            // Fast at first, and soft where it lands.
            var left = 1 - passed / time;
            Place(to + (from - to) * left * left);
            yield return null;
        }
        Place(to);
    }

    void Place(float y) => Transform.LocalPosition = Transform.LocalPosition with { Y = y };
}
