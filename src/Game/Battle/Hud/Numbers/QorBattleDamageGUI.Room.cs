namespace Vantoria.Game.Battle.Hud.Numbers;

// Blows that land together put their numbers above each other, and those of neighbours beside each other.
public partial class QorBattleDamageGUI
{
    /// <summary>Sizes in multiples of a number's height: width of a digit and of a comma, and room for the word above a critical hit.</summary>
    const float DigitWidth = 0.7f, CommaWidth = 0.38f, WordRoom = 0.7f;

    /// <summary>Digits that would have the room of a coin and its plus, and of the plus alone.</summary>
    const int CoinDigits = 2, PlusDigits = 1;

    /// <summary>Design units. With more blows than fit above each other the next ones begin below again.</summary>
    const float HighestPile = 230;

    /// <summary>Blows of a single digit are mere bumps.</summary>
    internal const int BelowBump = 10;

    /// <summary>Design units between the numbers of two neighbours, and world units in height within which they are neighbours.</summary>
    const float BetweenColumns = 16, SameHeight = 2.5f;

    readonly List<Bounds> taken = [];
    readonly List<float> columns = [];

    /// <summary>Bumps that follow each other closely share one number: a 1 above a 1 reads as 11.</summary>
    Floating? AddToBump(DamageType type, long damage, Vector3 world)
    {
        const float nearby = 1.2f;
        foreach (ref var other in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(all))
        {
            if (!other.IsBump || other.Type != type || other.Age >= PopTime + ShortRest || Vector3.Distance(other.World, world) >= nearby)
                continue;
            other.To += damage;
            (other.From, other.Age, other.Life) = (other.To, 0, LifeOf(other.Height));
            return other;
        }
        return null;
    }

    /// <summary>
    /// Units often come to rest in one another. Their numbers then stand beside each other in the same order, so that one sees whose they are.
    /// </summary>
    /// <returns>Design units to the right of the unit.</returns>
    float ColumnOf(QorBattleController2? struck, in Floating number)
    {
        if (struck == null || QorBattleManager.Instance.Alive() is not { } battle || Eye is not { } camera)
            return 0;
        var view = new HudView(camera);
        var (middle, own) = (struck.GetTargetPoint(), -1);
        columns.Clear();
        foreach (var unit in struck.myUnitType == UnitType.Player ? battle.playerUnits : battle.enemyUnits)
        {
            if (unit.Alive() is not { } other || other != struck && !(IsThere(other) && MathF.Abs(other.GetTargetPoint().Y - middle.Y) < SameHeight))
                continue;
            var x = view.Place(camera.WorldToViewport(other.GetTargetPoint())).X;
            var at = columns.Count;
            while (at > 0 && columns[at - 1] > x)
                at--;
            columns.Insert(at, x);
            if (other == struck)
                own = at;
            else if (at <= own)
                own++;
        }
        if (own < 0)
            return 0;
        var before = columns[own];
        Part(columns, 2 * HalfWidthOf(number) + BetweenColumns, view.HalfWidth - BesideEdge);
        return columns[own] - before;

        // Whoever falls by the same blow has a number, too.
        static bool IsThere(QorBattleController2 unit) => unit.IsBattle() || unit.IsDead() && Time.Now < unit.modeStartTime + OneBlow;
    }

    /// <summary>Moves columns apart, each as little as possible, and inwards from the edges of the screen.</summary>
    /// <param name="places">Their middles, from left to right.</param>
    internal static void Part(List<float> places, float width, float edge)
    {
        const int steps = 12;
        for (var step = 0; step < steps; step++)
        {
            for (var i = 1; i < places.Count; i++)
            {
                var missing = MathF.Max(width - (places[i] - places[i - 1]), 0);
                (places[i - 1], places[i]) = (places[i - 1] - missing / 2, places[i] + missing / 2);
            }
        }
        var last = edge - width / 2;
        for (var i = places.Count - 1; i >= 0; i--, last -= width)
            places[i] = last = MathF.Min(places[i], last);
    }

    /// <summary>World units by which a number would rise into the battle's gauge and counters, where it couldn't be read.</summary>
    float TooHigh(in Floating number)
    {
        if (number.Type == DamageType.Coin || Eye is not { } camera || QorBattleManager.Instance.Alive()?.battleHpManagerGUI.Alive() is not { } bars)
            return 0;
        var view = new HudView(camera);
        var top = view.Place(camera.WorldToViewport(number.World)).Y + RiseOf(number) + number.Height / 2;
        return MathF.Max(top - (view.Height - (view.IsUpright ? bars.topV : bars.topH)), 0) * 2 * camera.Size / view.Height;
    }

    static Camera? Eye => QorBattleManager.Instance.Alive()?.battleCameraScr.Alive()?.nowCamera.Alive();

    /// <summary>Distance by which a new number or word is lifted so that it doesn't cover others.</summary>
    float RoomAbove(in Floating wanted)
    {
        if (Eye is not { } camera)
            return 0;
        var unit = 2 * camera.Size / new HudView(camera).Height;
        taken.Clear();
        AddRooms(taken, unit);
        Beside.Alive()?.AddRooms(taken, unit);
        return LiftOver(taken, RoomOf(wanted, unit)) / unit % HighestPile;
    }

    void AddRooms(List<Bounds> rooms, float unit)
    {
        foreach (ref readonly var other in System.Runtime.InteropServices.CollectionsMarshal.AsSpan(all))
        {
            // A critical number has the room of its word.
            if (other is not { Word: not null, Critical: true } && other.Age < other.Life - FadeTime)
                rooms.Add(RoomOf(other, unit));
        }
    }

    /// <summary>The area that a number or a word takes in the world, where numbers keep their places while the camera moves.</summary>
    Bounds RoomOf(in Floating number, float unit)
    {
        var height = number.Height * (number.Critical ? 1 + WordRoom : 1);
        var middle = number.Offset.Y + (height - number.Height) / 2;
        return new(number.World + new Vector3(0, middle, number.Offset.X) * unit,
            new Vector3(1, height, 2 * HalfWidthOf(number)) * (unit / 2));
    }

    float HalfWidthOf(in Floating number)
    {
        if (number.Word is { } word)
            return WordOf(word).Width * number.Height / 2;
        var signs = number.Type switch
        {
            DamageType.Coin => CoinDigits,
            DamageType.Recovery => PlusDigits,
            _ => 0,
        };
        var powers = (int)MathF.Log10(Math.Max(number.To, 1));
        return ((1 + powers + signs) * DigitWidth + powers / 3 * CommaWidth + Overlap) * number.Height / 2;
    }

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
