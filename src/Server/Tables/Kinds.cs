namespace Vantoria.Server.Tables;

/// <summary>What the number of a category, an item or a job says by itself.</summary>
internal static class Kinds
{
    public const int Member = 0;
    public const int GoldTicket = 90;
    public const int ContinueTicket = 91;
    public const int CoinPrize = 93;
    public const int FriendTicket = 94;
    public const int RedTicket = 95;
    public const int Accessory = 97;
    public const int Dress = 98;
    public const int Title = 99;
    public const int NavigationTicket = 249;
    public const int Pet = 250;
    public const int PetStone = 251;
    public const int SearchMap = 252;
    public const int SearchAid = 253;
    public const int PetMaterial = 255;
    public const int PlusOneBox = 257;
    public const int EvolvedPet = 260;

    public const int IronHammer = 2470001;
    public const int GoldHammer = 2470002;

    /// <summary>Given in place of a member who was owned too often already.</summary>
    public const int MemberCoin = 960003;

    public static bool IsDress(int category) => category is Dress or >= 206 and <= 208;

    public static bool IsPrincessAccessory(int category) => category is >= 201 and <= 205;

    public static bool IsPet(int category) => category is Pet or EvolvedPet;

    public static bool IsHero(int job) => job is >= 900 and <= 949;

    public static bool IsTale(int job) => job is >= 950 and <= 999;

    /// <summary>The weapon of an evolved job.</summary>
    public static bool IsEvolvedWeapon(int category) => category > 600 && !IsHero(category);

    public static int NormalJob(int job) => job <= 199 || IsHero(job) || IsTale(job) ? job : job > 800 ? job - 800 : job > 600 ? job - 600 : job;

    public static bool IsThief(int job) => job is 44 or 248 or 544 or 644;
}
