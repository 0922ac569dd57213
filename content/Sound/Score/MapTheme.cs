namespace Vantoria.Content.Sound;

/// <summary>The road over the isles: one tune in four verses. Each area has its own scale, chords, players and gait for it.</summary>
internal static class MapTheme
{
    public const string Out = """
        5. 1'_ 6 2' | 1' - 5_ 6_ 5_ 3_ | 4. 6_ 5 1'    | 7 - 5 -   |
        5. 1'_ 6 2' | 3'. 2'_ 1' 6     | 2'. 1'_ 6 7   | 1' - - 0  |
        """;

    public const string On = """
        5. 1'_ 6 2' | 1'_ 2'_ 1'_ 6_ 5 3 | 4. 6_ 5 1'    | 2' - - 5 |
        5. 1'_ 6 2' | 3' - 2'_ 1'_ 6   | 4_ 6_ 1' 2' 7 | 1' - - 0  |
        """;

    public const string View = """
        6 - 6_ 5_ 4_ 6_  | 5 - - 3         | 4 - 4_ 3_ 2_ 4_    | 3 - - 0   |
        6 - 6_ 7_ 1'_ 6_ | 3' - 2'_ 1'_ 6  | 2' - 2'_ 1'_ 7_ 6_ | 7 - 2' -  |
        """;

    public const string Home = """
        5. 1'_ 6 2' | 3' - 5_ 6_ 1'_ 3'_ | 4'. 3'_ 1' 6  | 2' - 7 -  |
        5. 1'_ 6 2' | 3'. 2'_ 1'_ 2'_ 1'_ 6_ | 5_ 6_ 7 - 2' | 1' - - -  |
        """;

    /// <summary>The part of the companion "On" beside the map's tune: he plays in its rests.</summary>
    public const string BesideOn = """
        3 - 4 -     | 3 - 1 -          | 1 - 3 -       | 7,_ 1_ 2_ 4_ 2 -  |
        1 - 2 -     | 1_ 3_ 6_ 5_ 3 -  | 2 - 4 -       | 3_ 4_ 5_ 3_ 1 -   |
        """;

    public const string BesideHome = """
        3 - 4 -     | 1_ 3_ 5_ 3_ 1 -  | 6, - 1 -      | 7,_ 1_ 2_ 4_ 2 -  |
        3 - 4 -     | 1 - 3 -          | 2 - 4 -       | 3 - 5_ 3_ 1       |
        """;
}
