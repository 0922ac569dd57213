namespace Vantoria.Content.World;

/// <summary>The made-up players whom a lonely player meets.</summary>
internal static class People
{
    /// <summary>Friend codes have nine digits; a real account never gets one below a hundred million and a thousand.</summary>
    public const int FirstCode = 100000001;

    /// <summary>Most are at the beginning: each player finds some of his own level who come along.</summary>
    public static readonly PersonDef[] All =
    [
        new("Anselm", 2, 1), new("Birdie", 2, 2), new("Corin", 3, 4), new("Dessa", 3, 3), new("Edda", 4, 5),
        new("Fenno", 5, 6), new("Greta", 5, 9), new("Hollis", 6, 8), new("Isolde", 7, 10), new("Jory", 8, 7),
        new("Kaia", 9, 12), new("Lowen", 10, 11), new("Maren", 11, 14), new("Nessa", 12, 15), new("Osric", 13, 13),
        new("Pia", 14, 17), new("Quentin", 16, 16), new("Rosa", 17, 18), new("Sten", 18, 20), new("Tilda", 20, 19),
        new("Ursel", 21, 21), new("Veit", 23, 22), new("Wanda", 24, 23), new("Xenia", 26, 24), new("Yorick", 28, 25),
        new("Zita", 30, 26), new("Arlo", 32, 27), new("Bettina", 34, 28), new("Caspar", 36, 29), new("Doro", 39, 30),
        new("Emrys", 42, 31), new("Flora", 45, 32), new("Gunnar", 48, 33), new("Hedda", 52, 34), new("Ivo", 56, 24),
        new("Jasna", 60, 12), new("Knut", 66, 29), new("Liv", 73, 27), new("Milo", 82, 30), new("Nora", 95, 34),
    ];
}
