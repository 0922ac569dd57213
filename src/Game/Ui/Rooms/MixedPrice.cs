namespace Vantoria.Game.Ui.Rooms;

/// <summary>A price of several things at once: a picture and an amount for each that is asked for, side by side around the middle.</summary>
public class MixedPrice : Component
{
    /// <summary>One for each thing that can be asked for, with its amount.</summary>
    public SceneObject[] Parts = [];
    public Label[] Counts = [];

    /// <summary>From one part to the next.</summary>
    public float Pitch;

    /// <summary>Of an amount that the player can pay.</summary>
    public Color Ink;

    /// <param name="prices">0 for what isn't asked for.</param>
    public void Show(ReadOnlySpan<int> prices, ReadOnlySpan<long> owned, int count = 1)
    {
        var asked = 0;
        foreach (var price in prices)
            asked += price > 0 ? 1 : 0;
        var place = (1 - asked) / 2f;
        for (var i = 0; i < Parts.Length; i++)
        {
            var price = i < prices.Length ? (long)prices[i] * count : 0;
            Parts[i].SetActive(price > 0);
            if (price == 0)
                continue;
            Parts[i].Transform.LocalPosition = Parts[i].Transform.LocalPosition with { X = Pitch * place++ };
            (Counts[i].Text, Counts[i].Color) = ($"{price:N0}", price > owned[i] ? RoomColors.Worse : Ink);
        }
    }
}
