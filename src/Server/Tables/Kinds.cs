namespace Vantoria.Server.Tables;

/// <summary>Properties that follow from the number of a category, an item or a job.</summary>
internal static class Kinds
{
    public const int Member = 0;
    public const int GoldTicket = 90;
    public const int ContinueTicket = 91;
    public const int CoinPrize = 93;
    public const int FriendTicket = 94;
    public const int RedTicket = 95;
    public const int Coins = 96;
    public const int Accessory = 97;
    public const int Dress = 98;
    public const int Title = 99;

    /// <summary>The first of those that the bell-warden carries.</summary>
    public const int PrincessAccessory = 201;

    /// <summary>Weapons of guests. Most are a part of their owner, and nobody else can do anything with them.</summary>
    public const int GuestsWeapon = 248;
    public const int NavigationTicket = 249;
    public const int Pet = 250;
    public const int PetStone = 251;
    public const int SearchMap = 252;
    public const int SearchAid = 253;
    public const int PetMaterial = 255;
    public const int PlusOneBox = 257;

    /// <summary>Currency of the planets, which is never for sale.</summary>
    public const int PlanetSweets = 258;
    public const int EvolvedPet = 260;

    /// <summary>An evolved job has this and the number of the job before.</summary>
    const int EvolvedJobs = 600;

    const int EvolvingWeapons = 800;

    /// <summary>Recipe of the cooking lesson.</summary>
    public const int FirstRecipe = 1010007;

    public const int IronHammer = 2470001;
    public const int GoldHammer = 2470002;

    /// <summary>Coin given in place of a member of whom the player has the maximum number of copies.</summary>
    public const int MemberCoin = 960003;

    /// <summary>Whether a category is a currency, which is kept in the wallet and not among items.</summary>
    public static bool IsMoney(int category) =>
        category is GoldTicket or ContinueTicket or CoinPrize or FriendTicket or RedTicket or Coins or NavigationTicket;

    public static bool IsDress(int category) => category is Dress or >= 206 and <= 208;

    public static bool IsPrincessAccessory(int category) => category is >= PrincessAccessory and <= 205;

    public static bool IsPet(int category) => category is Pet or EvolvedPet;

    public static bool IsHero(int job) => job is >= 900 and <= 949;

    public static bool IsTale(int job) => job is >= 950 and <= 999;

    /// <summary>Of a job, and of the category of a weapon: evolved ones are numbered alike.</summary>
    public static bool IsEvolved(int jobOrWeapon) => jobOrWeapon > EvolvedJobs && !IsHero(jobOrWeapon) && !IsTale(jobOrWeapon);

    /// <summary>The player grows up with these weapons: those of evolved jobs, and those of tales, which are no evolved jobs.</summary>
    public static bool GrowsPlayer(int category) => IsEvolved(category) || IsTale(category);

    /// <summary>The category of the weapon that makes a member evolve.</summary>
    public static int EvolvingWeapon(int member) => EvolvingWeapons + member;

    /// <summary>The job of a member with such a weapon; 0 for other categories.</summary>
    public static int JobOfEvolvingWeapon(int category) => category is > EvolvingWeapons and < 900 ? category - EvolvingWeapons + EvolvedJobs : 0;

    public static int NormalJob(int job)
    {
        if (IsHero(job) || IsTale(job))
            return job;
        return job > EvolvingWeapons ? job - EvolvingWeapons : job > EvolvedJobs ? job - EvolvedJobs : job;
    }

    /// <summary>Their skills pull something out of foes, which has to be planned.</summary>
    public static bool IsThief(int job) => job is 30 or 44 or 74 or 248 or 403 or 544 or 644;
}
