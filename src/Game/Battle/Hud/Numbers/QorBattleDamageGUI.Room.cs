namespace Vantoria.Game.Battle.Hud.Numbers;

// Blows that land together put their numbers above each other, also on neighbours.
public partial class QorBattleDamageGUI
{
    /// <summary>Sizes in multiples of a number's height: width of a digit, and room for the word above a critical hit.</summary>
    const float DigitWidth = 0.7f, WordRoom = 0.7f;

    /// <summary>Digits that would have the room of a coin and its plus.</summary>
    const int CoinDigits = 2;

    /// <summary>Design units. With more blows than fit above each other the next ones begin below again.</summary>
    const float HighestPile = 230;

    /// <summary>Blows of a single digit are mere bumps.</summary>
    const int BelowBump = 10;

    readonly List<Bounds> taken = [];

    /// <summary>Bumps that follow each other closely share one number: a 1 above a 1 reads as 11.</summary>
    Floating? AddToBump(DamageType type, long damage, Vector3 world)
    {
        const float nearby = 1.2f;
        foreach (ref var other in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(all))
        {
            if (!other.IsBump || other.Type != type || other.Age >= PopTime + ShortRest || Vector3.Distance(other.World, world) >= nearby)
                continue;
            other.To += damage;
            (other.From, other.Age) = (other.To, 0);
            return other;
        }
        return null;
    }

    /// <summary>Distance by which a new number is lifted so that it doesn't cover others.</summary>
    float RoomAbove(in Floating wanted)
    {
        if (QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.nowCamera.Alive() is not { } camera)
            return 0;
        var unit = 2 * camera.Size / new HudView(camera).Height;
        taken.Clear();
        foreach (ref readonly var other in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(all))
        {
            if (other.Word == null && other.Age < LifeOf(other) - FadeTime)
                taken.Add(RoomOf(other, unit));
        }
        return LiftOver(taken, RoomOf(wanted, unit)) / unit % HighestPile;
    }

    /// <summary>The area that a number takes in the world, where numbers keep their places while the camera moves.</summary>
    static Bounds RoomOf(in Floating number, float unit)
    {
        var height = number.Height * (number.Critical ? 1 + WordRoom : 1);
        var middle = number.Offset.Y + (height - number.Height) / 2;
        return new(number.World + new Vector3(0, middle, number.Offset.X) * unit,
            new Vector3(1, height, 2 * HalfWidthOf(number)) * (unit / 2));
    }

    static float HalfWidthOf(in Floating number) =>
        (1 + (int)MathF.Log10(Math.Max(number.To, 1)) + (number.Type == DamageType.Coin ? CoinDigits : 0)) * DigitWidth * number.Height / 2;

    /// <summary>How far a box has to rise until it covers none of the others.</summary>
    internal static float LiftOver(List<Bounds> others, Bounds box)
    {
        var bottom = box.Min.Y;
        for (var i = 0; i < others.Count; i++)
        {
            var other = others[i];
            if (MathF.Abs(other.Center.Z - box.Center.Z) >= other.Extents.Z + box.Extents.Z
                || bottom >= other.Max.Y || bottom + box.Size.Y <= other.Min.Y)
                continue;
            bottom = other.Max.Y;
            // Higher up it may meet one that it has passed before.
            i = -1;
        }
        return bottom - box.Min.Y;
    }
}
