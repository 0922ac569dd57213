namespace Vantoria.Game.Data.Player;

/// <summary>
/// A small value that this device remembers of the player in the chosen slot, such as a lesson that was given. All of them are deleted with the
/// record, so that the next player of the slot begins anew.
/// </summary>
public sealed class SlotMark
{
    // Stands before the marks, which enter themselves here.
    static readonly List<SlotMark> all = [];

    /// <summary>Lessons and helps that were given.</summary>
    public static readonly SlotMark WeaponLesson = new("loftlesson"), AccessoryLesson = new("loftlesson_a"), DressLesson = new("loftlesson_d"),
        HammerLesson = new("hmh"),
        OrderLesson = new("dpsh"), DreamLesson = new("dstdh"), TrainingHelp = new("SeenNPCUpGreadeHelp"), MasterHelp = new("masterhelp"),
        ElementHelp = new("SeenEquipElementWeaponHelp");

    /// <summary>How many signs around the isles a new player has met, the victories since the last one, and those until the next lesson.</summary>
    public static readonly SlotMark Novelties = new("novelties"), NoveltyAge = new("noveltyage"), LessonRest = new("lessonrest");

    /// <summary>Version of the game whose gift bell the player was invited to.</summary>
    public static readonly SlotMark GiftBell = new("giftbell");

    /// <summary>The player has used the box for the aiming line, which takes a ticket.</summary>
    public static readonly SlotMark AimingLine = new("aimlinechosen");

    /// <summary>Isle after which the player was asked for a review.</summary>
    public static readonly SlotMark ReviewAsked = new("reviewasked");

    /// <summary>Recipes of which the player was told that they can be cooked, and quests that were told as fulfilled.</summary>
    public static readonly SlotMark ToldRecipes = new("mixedtold"), ToldQuests = new("toldquests");

    /// <summary>Stories that were told before and after battles (<see cref="StageStories"/>).</summary>
    public static readonly SlotMark ToldStories = new("toldstories");

    /// <summary>What the map still has to tell of won battles: a helper who could become a friend, and a stage whose guests say goodbye.</summary>
    public static readonly SlotMark Acquaintance = new("acquaintances"), Farewell = new("farewell");

    /// <summary>A day, and the helpers about whom the player was asked on it (<see cref="Data.Player.Acquaintance"/>).</summary>
    public static readonly SlotMark AskedAbout = new("askedabout");

    /// <summary>Letters that the player has seen in the list of the post hatch and not read.</summary>
    public static readonly SlotMark UnreadLetters = new("unreadletters");

    /// <summary>Last day on which the map opened new letters by itself.</summary>
    public static readonly SlotMark LettersOpened = new("oismd");

    /// <summary>Things and their numbers before a room gave more of them (<see cref="Unseen"/>).</summary>
    public static readonly SlotMark OwnedBefore = new("ownedbefore");

    /// <summary>Reached achievements whose card the map has still to show: the server tells of each once.</summary>
    public static readonly SlotMark UntoldFeats = new("untoldfeats");

    /// <summary>The same for the thanks for first victories.</summary>
    public static readonly SlotMark UntoldRewards = new("untoldrewards");

    /// <summary>All achievements that this device has heard of.</summary>
    public static readonly SlotMark KnownFeats = new("knownfeats");

    /// <summary>How often the player's companion had helped others when he was told last: the server tells each help once.</summary>
    public static readonly SlotMark ToldHelps = new("toldhelps");

    /// <summary>Last day (yyyymmdd) whose gift the calendar has shown: the server tells of each once.</summary>
    public static readonly SlotMark SeenCalendar = new("seencalendar");

    /// <summary>Battles in a row by which the player learned nothing (<see cref="Learning"/>).</summary>
    public static readonly SlotMark TaughtNothing = new("taughtnothing");

    /// <summary>Bonuses that were announced in a battle.</summary>
    public static readonly SlotMark ToldBonuses = new("toldbonuses");

    /// <summary>How often the player was told that flat kicks bounce off crates.</summary>
    public static readonly SlotMark ToldOfFlatKicks = new("toldflat");

    /// <summary>Stage that was lost last, and how often in a row.</summary>
    public static readonly SlotMark LostStage = new("lostat"), Defeats = new("lostrow");

    /// <summary>
    /// The hunt that runs or whose result is still to be told: enemy, its level, the result, the hunters' level before, and after a win or a defeat.
    /// </summary>
    public static readonly SlotMark HuntedEnemy = new("sseid"), HuntedLevel = new("sselv"), HuntResult = new("ssbr"), HuntersLevel = new("bslv"),
        HuntersLevelAfterWin = new("aslvw"), HuntersLevelAfterDefeat = new("aslvl");

    /// <summary>A technical battle was open once.</summary>
    public static readonly SlotMark TechnicalBattles = new("otbf");

    /// <summary>Day on which the player agreed to cook the same again without being asked.</summary>
    public static readonly SlotMark CooksAgain = new("occmcptd");

    /// <summary>Pages of help that were shown over the map.</summary>
    public static readonly SlotMark EventIconHelp = new("wmebih"), SpecialRaidHelp = new("srh"), TicketGuideHelp = new("tgh"),
        RetryButtonHelp = new("retrybtn");

    /// <summary>Place on the map at which the next start begins. Planets have several areas, counted from 0.</summary>
    public static readonly SlotMark Map = new("wmdmtype"), Galaxy = new("segalid"), Planet = new("froldplanetid"), PlanetArea = new("paselarea");

    /// <summary>Stage that was in sight when the player sailed to the planets, and the one at which the party stood.</summary>
    public static readonly SlotMark SailedFrom = new("sailedfrom"), StoodAt = new("stoodat");

    /// <summary>Open rank of the planet's stage before the last battle.</summary>
    public static readonly SlotMark PlanetRank = new("frontierOldOpenRank");

    /// <summary>The last win offered to play its stage again.</summary>
    public static readonly SlotMark RetryOffered = new("RetryFlg");

    /// <summary>Lists of equipment that show favourites only.</summary>
    public static readonly SlotMark FavouriteWeapons = new("FavoriteButtonStateW"), FavouriteAccessories = new("FavoriteButtonStateA"),
        FavouriteDresses = new("FavoriteButtonState"), FavouriteGoods = new("FavoriteButtonStatePA");

    /// <summary>Order in which the sampler wall lists feats.</summary>
    public static readonly SlotMark FeatOrder = new("featorder");

    /// <summary>Filter of recipes: shows those whose results the player has, or has at their highest level.</summary>
    public static readonly SlotMark ShowsOwnedRecipes = new("DHRIRF"), ShowsFullRecipes = new("DMIRF");

    readonly string name;

    SlotMark(string name)
    {
        this.name = name;
        all.Add(this);
    }

    public int Value
    {
        get => ValueOr(0);
        set => Preferences.SetInt(Key, value);
    }

    /// <summary>Never empty once it is set.</summary>
    public int[] Values
    {
        get => Preferences.GetInts(Key);
        set => Preferences.SetInts(Key, value);
    }

    public string Text
    {
        get => Preferences.GetString(Key);
        set => Preferences.SetString(Key, value);
    }

    string Key => name + User.SelectSlot;

    public int ValueOr(int missing) => Preferences.GetInt(Key, missing);

    public void Delete() => Preferences.Delete(Key);

    public static void DeleteAll() => all.ForEach(mark => mark.Delete());
}
