namespace Vantoria.Game.Screens.Synthesis.Shelf;

/// <summary>Cards with recipes, side by side on strings. Filtered ones are dimmed, on strings of their own.</summary>
public class RecipeGrid : ListWindow<RecipeCard>
{
    /// <summary>Longest tap in seconds.</summary>
    const float TapTime = 0.6f;

    public Template CardTemplate;

    /// <summary>A recipe was tapped.</summary>
    internal Action<int>? Tapped;

    readonly Stack<RecipeCard> spare = [];

    /// <summary>A card that was used before, or a new one.</summary>
    internal RecipeCard Take()
    {
        var card = spare.Count > 0 ? spare.Pop() : Instantiate(CardTemplate, List)!.Get<RecipeCard>()!;
        card.Object.SetActive(true);
        return card;
    }

    internal void Tap(RecipeCard card)
    {
        if (WasTapped(TapTime))
            Tapped?.Invoke(card.Recipe);
    }

    protected override void Dress(RecipeCard card, bool passes)
    {
        card.List = this;
        card.Dim(!passes);
    }

    protected override void GiveBack(RecipeCard card)
    {
        if (card == null)
            return;
        card.Object.SetActive(false);
        spare.Push(card);
    }
}
