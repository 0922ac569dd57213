namespace Vantoria.Content.World;

/// <summary>Made-up players, so that a player without friends meets others.</summary>
internal static class People
{
    /// <summary>Friend codes have nine digits; a real account never gets one below a hundred million and a thousand.</summary>
    public const int FirstCode = 100000001;

    /// <summary>Most are at the beginning: each player finds helpers of his own level.</summary>
    public static readonly PersonDef[] All =
    [
        new("Anselm", "アンゼルム", 2, 1), new("Birdie", "バーディ", 2, 2), new("Corin", "コリン", 3, 4), new("Dessa", "デッサ", 3, 3),
        new("Edda", "エッダ", 4, 5), new("Fenno", "フェンノ", 5, 6), new("Greta", "グレタ", 5, 9), new("Hollis", "ホリス", 6, 8),
        new("Isolde", "イゾルデ", 7, 10), new("Jory", "ジョリー", 8, 7), new("Kaia", "カイア", 9, 12), new("Lowen", "ローウェン", 10, 11),
        new("Maren", "マーレン", 11, 14), new("Nessa", "ネッサ", 12, 15), new("Osric", "オズリック", 13, 13), new("Pia", "ピア", 14, 17),
        new("Quentin", "クエンティン", 16, 16), new("Rosa", "ローザ", 17, 18), new("Sten", "ステン", 18, 20), new("Tilda", "ティルダ", 20, 19),
        new("Ursel", "ウルゼル", 21, 21), new("Veit", "ヴァイト", 23, 22), new("Wanda", "ワンダ", 24, 23), new("Xenia", "クセニア", 26, 24),
        new("Yorick", "ヨリック", 28, 25), new("Zita", "ジータ", 30, 26), new("Arlo", "アルロ", 32, 27), new("Bettina", "ベッティーナ", 34, 28),
        new("Caspar", "カスパー", 36, 29), new("Doro", "ドーロ", 39, 30), new("Emrys", "エムリス", 42, 31), new("Flora", "フローラ", 45, 32),
        new("Gunnar", "グンナー", 48, 33), new("Hedda", "ヘッダ", 52, 34), new("Ivo", "イヴォ", 56, 24), new("Jasna", "ヤスナ", 60, 12),
        new("Knut", "クヌート", 66, 29), new("Liv", "リヴ", 73, 27), new("Milo", "ミロ", 82, 30), new("Nora", "ノーラ", 95, 34),
    ];
}
