namespace Vantoria.Server.Wire;

/// <summary>Reason for refusing a request. The client selects the message and the next step by this number.</summary>
internal enum Code
{
    /// <summary>The client logs in again by itself and repeats the request.</summary>
    Session = 10000003,
    UserName = 10000005,
    BattleTime = 10000027,
    Items = 10000028,
    Coins = 10000030,
    AlreadyFriend = 10000031,
    NotFriendCode = 10000036,

    /// <summary>The player is asked whether to try again.</summary>
    Busy = 10000057,
    Checksum = 10000058,

    /// <summary>Handled like <see cref="Session"/>.</summary>
    Token = 10000059,
    Friend = 10000062,
    Review = 10000069,
    BattleToken = 10000070,
    Unknown = 10000072,
    FriendsFull = 10000073,
    TheirFriendsFull = 10000074,
    Tickets = 10000077,
    BattleReport = 10000079,
    DrawUnknown = 10000083,
    PercentOff = 10000086,
    WeaponNotAllowed = 10000089,
    LevelTooLow = 10000090,
    BattleRatio = 10000091,
    MemberPercentOff = 10000092,
    MustReset = 10000099,
    DrawClosed = 10000103,
    DeckTickets = 10000105,
    NoSuchAction = 10000112,
    MedalsWrong = 10000114,
    NoMedalGame = 10000115,
    NoRankingYet = 10000118,
    StageClosed = 10000130,
    RedrawExpired = 10000150,
    RedrawTickets = 10000151,
    RedrawLimit = 10000152,
    NoHammer = 10000153,
    TooManyForHammer = 10000154,

    /// <summary>The disk is full or failed; nothing has changed, and the player may try again.</summary>
    NotSaved = 10000160,
}
