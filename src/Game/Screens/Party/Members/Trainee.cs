namespace Vantoria.Game.Screens.Party.Members;

/// <summary>A companion in training. Levels that the server does not know yet stand in his entry of the list, and nowhere else.</summary>
internal sealed class Trainee(QorNPCSortClass entry)
{
    public int JobID => entry.JobID;

    /// <summary>His first form, by which his weapon is stored.</summary>
    public int Job => Rules.GetBaseJobID(JobID);

    /// <summary>He carries the weapon of his taller self, and is that.</summary>
    public bool IsTaller => Rules.IsEvolvedJob(JobID);

    public int Weapon => entry.Weapon;

    /// <summary>Each of his two selves has its own.</summary>
    public int Level
    {
        get => IsTaller ? entry.tLV : entry.LV;
        set
        {
            (IsTaller ? ref entry.tLV : ref entry.LV) = entry.sLV = value;
            entry.Weapon = Rules.GetNPCWeapon(JobID, value);
            StatusAt(value, out entry.Atk, out _);
        }
    }

    /// <summary>The level that decides which weapons he may carry.</summary>
    public int FirstLevel => entry.LV;

    public string Name => Tables.GetItemNameFromID(entry.ID);

    /// <summary>Copies beyond the first.</summary>
    public int Plus => User.GetPlus(Job);

    public int SkillLevelAt(int level) => Rules.GetNPCSkillLevel(JobID, level);

    public void StatusAt(int level, out int attack, out int health) =>
        User.GetCharacterBaseStatus(JobID, level, out attack, out _, out health, IsTaller);

    /// <summary>The player has given him a weapon.</summary>
    public bool HasChosen => User.GetNPCWeaponInfo(Job) is { Weapon: not 0 };

    /// <summary>Null for the companion's first weapon, which has no level, even when the player owns one of its kind.</summary>
    public QorInventoryInfo? Carried => HasChosen ? User.GetItemInfo(Weapon) : null;

    /// <summary>Job of the companion with this weapon, which may evolve him.</summary>
    public int JobWith(int weapon) => User.GetJobFromWeaponID(weapon) is var job && Rules.IsEvolvedJob(job) ? job : Job;

    /// <summary>His strength with this weapon, including all bonuses that depend on it. One that lets him grow gives him other HP, too.</summary>
    public void StatusWith(int weapon, out int attack, out int health)
    {
        StatusAt(Level, out attack, out health);
        if (User.GetNPCWeaponInfo(Job) is not { } carried)
            return;
        var (now, job) = (carried.Weapon, JobWith(weapon));
        var isTaller = Rules.IsEvolvedJob(job);
        carried.Weapon = weapon;
        User.GetCharacterBaseStatus(job, isTaller ? Math.Max(entry.tLV, 1) : entry.LV, out attack, out _, out health, isTaller);
        carried.Weapon = now;
    }

    /// <summary>Text of a weapon's attack and experience. The first weapon has no experience.</summary>
    public string PowerAndLearned(int weapon, int level)
    {
        var isHis = weapon == Rules.GetNPCDefaultWeapon(JobID, Level) && !HasChosen;
        return !isHis && User.GetItemInfo(weapon) is { } owned ? $"+{PowerOf(weapon, level)}   {ThingFacts.Learned(weapon, owned)}"
            : $"+{PowerOf(weapon, level)}";
    }

    /// <summary>Attack power of a weapon.</summary>
    public static int PowerOf(int weapon, int level) => Tables.GetIntFromLabel("itemdatas", weapon, "power_lv" + level);

    /// <summary>As figures carry it: weapons of guests are a part of them.</summary>
    public static int InHand(int weapon) => Rules.CheckCollaboCharaOnlyWeapon(weapon) ? -1 : weapon;
}
