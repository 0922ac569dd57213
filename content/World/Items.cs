/*
 * Gives names to item ids that other code refers to, and defines the items themselves in one list.
 * An id carries its category, being Id / 10000, so changing its leading digits moves the item to
 * another kind. The constants are compiled into their users and need no initialisation, but All is
 * built at run time from Planets, Weapons, Recipes and ItemRows. If one of those read All while it
 * was itself being initialised, it could find null.
 */
using Vantoria.Content.World.Tables;

namespace Vantoria.Content.World;

/// <summary>Tickets, coins and materials. Dresses and accessories are in Dresses, weapons with their units.</summary>
internal static class Items
{
    /// <summary>
    /// 900001 / 10000 gives category 90, and the last four digits number the items within it.
    /// </summary>
    public const int GoldTicket = 900001;
    public const int ContinueTicket = 910001;
    public const int WhiteTicket = 940001;
    public const int RedTicket = 950001;
    public const int NavigationTicket = 2490001;
    /// <summary>
    /// Seven digits make category 990, which is not the 99 of TitleScroll with its six.
    /// </summary>
    public const int RedrawTicket = 9900001;

    /// <summary>Given in place of a member already owned as often as can be.</summary>
    public const int MemberCoin = 960003;

    /// <summary>
    /// Everybody has this one from the beginning, through the given list in IdleRules, while
    /// GoldHammer needs a source in the tables.
    /// </summary>
    public const int IronHammer = 2470001;
    public const int GoldHammer = 2470002;

    /// <summary>
    /// Both are of category 103, yet one has rank 3 and the other rank 0: the id tells the kind and
    /// not the rarity.
    /// </summary>
    public const int LostEcho = 1030001, FairButton = 1030004;

    /// <summary>Thrown into the kettle, they make a great success likelier: by their power, in hundredths of a percent.</summary>
    public const int LuckyClover = 5000001, LuckyStar = 5000002;

    public const int SmallGift = 2570001;
    public const int GreatGift = 2570002;
    /// <summary>
    /// Shares category 96 with MemberCoin and the small purse 960001. Its name in All takes the
    /// number of coins from ItemRows.Prices, so text and price stay in step.
    /// </summary>
    public const int CoinChest = 960002;
    public const int TitleScroll = 990001;
    /// <summary>
    /// From here the whetstones of category 100 rise by one rank with each id, from 0 for the chip
    /// to 4 for 1000005, which is defined only in All.
    /// </summary>
    public const int SmallStone = 1000001;
    public const int Stone = 1000002;
    public const int BigStone = 1000003;
    public const int BellStone = 1000004;

    /// <summary>For the weapons of a single trade.</summary>
    public const int ShearOil = 1040001, SpoonWalnut = 1050001, HornMouthpiece = 1060001;

    /// <summary>For the accessories of the player, for dresses, for the goods of the bell-warden, and two that cost no coins.</summary>
    public const int PolishingCloth = 1970001, PearlPolish = 1970002, SewingThread = 1980001, SilverThread = 1980002, Glitter = 3010001,
        GoldLeaf = 3010002, FreeStone = 1990001, LaughingStone = 1990002;

    /// <summary>
    /// After the id come the English and Japanese names, the rank, the power at level 0, the power
    /// added by each level, and the picture for the icon. Rank 2 therefore means three stars, and
    /// the Old Ferry Pole with 46 and 12 has 46 + 12 * 10 = 166 at level 10. The clover's 1000
    /// stands for 10 percent and the star's 3000 for 30. Honeys, weapons and recipe papers are
    /// spread in from their own classes, so their ids must not clash with those written here.
    /// </summary>
    public static readonly ItemDef[] All =
    [
        new(GoldTicket, ("Gold ticket", "金チケット"), 2, 0, 0, "gold ticket"),
        new(ContinueTicket, ("Continue ticket", "続行チケット"), 1, 0, 0, "green ticket"),
        new(WhiteTicket, ("White ticket", "白チケット"), 0, 0, 0, "white ticket"),
        new(RedTicket, ("Red ticket", "赤チケット"), 2, 0, 0, "red ticket"),
        new(NavigationTicket, ("Navigation ticket", "道しるべチケット"), 2, 0, 0, "blue ticket"),
        new(RedrawTicket, ("Redraw ticket", "鳴らし直しチケット"), 2, 0, 0, "violet ticket"),

        new(960001, ($"Purse of {ItemRows.Prices[0]} coins", $"コイン{ItemRows.Prices[0]}枚の小袋"), 0, 0, 0, "small purse"),
        new(CoinChest, ($"Chest of {ItemRows.Prices[2]} coins", $"コイン{ItemRows.Prices[2]}枚の箱"), 2, 0, 0, "coin chest"),
        new(MemberCoin, ("Friendship coin", "友情のコイン"), 3, 0, 0, "coin with two hands"),
        new(TitleScroll, ("Title scroll", "称号の巻物"), 0, 0, 0, "scroll"),
        new(IronHammer, ("Iron hammer", "鉄のハンマー"), 0, 0, 0, "iron hammer"),
        new(GoldHammer, ("Gold hammer", "金のハンマー"), 3, 0, 0, "gold hammer"),

        new(SmallStone, ("Whetstone chip", "砥石のかけら"), 0, 0, 0, "grey chip"),
        new(Stone, ("Whetstone", "砥石"), 1, 0, 0, "grey stone"),
        new(BigStone, ("River whetstone", "川の砥石"), 2, 0, 0, "blue stone"),
        new(BellStone, ("Bell bronze", "鐘の青銅"), 3, 0, 0, "bronze lump"),
        new(1000005, ("Singing bronze", "歌う青銅"), 4, 0, 0, "shining bronze"),

        // Only for the weapons of kite makers.
        new(1020001, ("Four-leaf kite weight", "四つ葉の凧おもり"), 1, 0, 0, "green pebble"),
        new(1020002, ("Starry kite weight", "星の凧おもり"), 3, 0, 0, "white pebble"),
        // And for those of wick trimmers, herb cooks and letter runners.
        new(ShearOil, ("Oil for shears", "はさみの油"), 2, 0, 0, "brass oil can"),
        new(SpoonWalnut, ("Walnut for spoons", "さじ磨きのくるみ"), 2, 0, 0, "walnut, half open"),
        new(HornMouthpiece, ("Spare mouthpiece", "替えの吹き口"), 2, 0, 0, "silver mouthpiece"),
        new(PolishingCloth, ("Polishing cloth", "磨き布"), 1, 0, 0, "yellow cloth"),
        new(PearlPolish, ("Pearl polish", "真珠の磨き粉"), 3, 0, 0, "jar of pearl powder"),
        new(SewingThread, ("Sewing thread", "縫い糸"), 1, 0, 0, "reel of red thread"),
        new(SilverThread, ("Silver thread", "銀の糸"), 3, 0, 0, "reel of silver thread"),
        new(Glitter, ("Tin of glitter", "きらきらの缶"), 1, 0, 0, "open tin of glitter"),
        new(GoldLeaf, ("Gold leaf", "金箔"), 3, 0, 0, "sheets of gold leaf"),
        new(FreeStone, ("Friendly whetstone", "気のいい砥石"), 1, 0, 0, "stone with a smile"),
        new(LaughingStone, ("Laughing grindstone", "笑う回し砥石"), 3, 0, 0, "round stone that laughs"),
        new(LuckyClover, ("Lucky clover", "幸運のクローバー"), 1, 1000, 0, "clover button"),
        new(LuckyStar, ("Lucky star", "幸運の星"), 3, 3000, 0, "star bead"),
        new(LostEcho, ("Lost sound", "失くした響き"), 3, 0, 0, "blue swirl"),
        new(1030002, ("Bell-rope fibre", "鐘綱の糸"), 3, 0, 0, "red fibre"),
        new(FairButton, ("Fair button", "縁日のボタン"), 0, 0, 0, "red button"),
        .. Planets.All.SelectMany(planet => planet.Honeys.Items),

        new(2510001, ("Pet biscuit", "ペットのビスケット"), 0, 0, 0, "round biscuit"),
        new(2510002, ("Honey biscuit", "蜂蜜ビスケット"), 1, 0, 0, "honey biscuit"),
        new(2510003, ("Feast biscuit", "ごちそうビスケット"), 2, 0, 0, "big biscuit"),
        new(2520001, ("Map of the quay", "港の地図"), 0, 0, 0, "map with an anchor"),
        new(2520002, ("Map of the orchard", "果樹園の地図"), 1, 0, 0, "map with an apple"),
        new(2520003, ("Map of the locks", "水門の地図"), 2, 0, 0, "map with waves"),
        new(2530001, ("Travel whistle", "旅の笛"), 1, 0, 0, "tin whistle"),
        new(2530002, ("Good lunch", "よいお弁当"), 2, 0, 0, "lunch box"),
        new(2550001, ("Soft down", "やわらかな綿毛"), 1, 0, 0, "white down"),
        new(2550002, ("Bright plume", "あざやかな羽根"), 2, 0, 0, "red plume"),
        new(2550003, ("Old acorn", "古いどんぐり"), 3, 0, 0, "golden acorn"),
        new(SmallGift, ("Friend's small gift", "友の小さな贈り物"), 2, 0, 0, "small box with a bow"),
        new(GreatGift, ("Friend's great gift", "友の大きな贈り物"), 4, 0, 0, "big box with a bow"),

        new(10002, ("Old Ferry Pole", "古い渡しの竿"), 2, 46, 12, "dark pole"),
        .. Weapons.All,

        .. Recipes.All.Select(recipe => recipe.Paper),
    ];
}
