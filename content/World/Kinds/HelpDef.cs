namespace Vantoria.Content.World.Kinds;

/// <summary>One help: its title and its pages.</summary>
/// <param name="Id">Number by which screens open it.</param>
/// <param name="Listed">Shown under "how to play".</param>
/// <param name="Speaker">The speaker: 0 is the princess, then <see cref="Helps.Speakers"/>.</param>
internal sealed record HelpDef(int Id, Words Title, bool Listed, int Speaker, HelpPage[] Pages)
{
    const int FirstLesson = 1000;

    /// <summary>Shown by the game itself, once; it has to be read to its end.</summary>
    public bool IsLesson => Id > FirstLesson;
}

internal sealed record HelpPage(HelpPicture Picture, Words Text)
{
    public HelpPage(HelpPicture picture, string english, string japanese) : this(picture, (english, japanese)) { }
}

/// <summary>The scenes that pages can show.</summary>
internal enum HelpPicture
{
    Kick,
    FullPull,
    InFlight,
    Walls,
    Together,
    MoreSkill,
    Call,
    Attributes,
    Numbers,
    Recoil,
    Signs,
    Waves,
    Missions,
    Isles,
    NextIsle,
    Kites,
    Boat,
    Planets,
    Party,
    Swap,
    Plus,
    Awakened,
    Forge,
    Hammers,
    Accessories,
    Goods,
    Jar,
    Wardrobe,
    Treasure,
    Tickets,
    Recipe,
    Kettle,
    MedalReels,
    Stamina,
    Cards,
    Guest,
    Gifts,
    GreatBell,
    Animals,
    Search,
    Evolution,
    Rope,
    Settings,
    Codes,
    Order,
}

internal static class HelpPictureNames
{
    public static string AssetName(this HelpPicture picture) => "P_Help_" + picture;
}
