namespace Vantoria.Content.World;

/// <summary>The made-up players whom a lonely player meets.</summary>
internal static class People
{
    /// <summary>Friend codes have nine digits; a real account never gets one below a hundred million and a thousand.</summary>
    public const int FirstCode = 100000001;

    public static readonly PersonDef[] All =
    [
        new("Anselm", 3, 1), new("Birdie", 5, 2), new("Corin", 7, 4), new("Dessa", 9, 3), new("Edda", 11, 5),
        new("Fenno", 13, 6), new("Greta", 15, 9), new("Hollis", 17, 8), new("Isolde", 19, 10), new("Jory", 21, 7),
        new("Kaia", 23, 12), new("Lowen", 25, 11), new("Maren", 27, 14), new("Nessa", 29, 15), new("Osric", 31, 13),
        new("Pia", 33, 17), new("Quentin", 35, 16), new("Rosa", 37, 18), new("Sten", 39, 20), new("Tilda", 41, 19),
        new("Ursel", 43, 21), new("Veit", 45, 22), new("Wanda", 47, 23), new("Xenia", 49, 24), new("Yorick", 51, 25),
        new("Zita", 53, 26), new("Arlo", 55, 27), new("Bettina", 57, 28), new("Caspar", 59, 29), new("Doro", 61, 30),
        new("Emrys", 63, 31), new("Flora", 65, 32), new("Gunnar", 67, 33), new("Hedda", 69, 34), new("Ivo", 72, 24),
        new("Jasna", 75, 12), new("Knut", 78, 29), new("Liv", 82, 27), new("Milo", 88, 30), new("Nora", 95, 34),
    ];
}
