namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>The unit whose cards are dealt: it knows their kinds and the skill of each.</summary>
public interface ICardDealer
{
    /// <summary>The kinds of a first deal, from left to right.</summary>
    int[] selectCards { get; }

    /// <summary>The kinds of a deal that a card has brought.</summary>
    int[] reSelectCards { get; }

    /// <summary>A card comes in at this place of the world.</summary>
    void ShowArrival(Vector3 position);

    void SelectTapCard(EvolvedGamblerCardUI.CardType cardType, SceneObject selectCardObj);
}
