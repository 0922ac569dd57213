namespace Vantoria.Game.Screens.Party.Members;

/// <summary>The price of a companion's levels, and the limits of his training.</summary>
internal static class TrainingPrice
{
    const string Levels = "levelups", Ratios = "levelups_ratio";

    /// <summary>Levels for which the map calls to the training room.</summary>
    const int WorthGoing = 2;

    /// <summary>Why training ends; the player reads the text of that number.</summary>
    public enum Limit
    {
        Coins = 20000000,
        PlayerLevel = 20000068,
        Highest = 20000069,
    }

    /// <summary>Today's discount in percent for all companions or this job, as announced.</summary>
    public static int PercentOff(int job) => Run.MemberUpGradeCostOff is { Announced: CostOff.Varies }
        ? Tables.GetIntFromLabel(Ratios, job, "lvup_ratio")
        : Run.MemberUpGradeCostOff.Percent;

    /// <summary>Number of party members below the player's level for whom the player can afford several levels at once.</summary>
    public static int CountReady() =>
        User.GetLevel() < Run.DrawNPCUpGradeLevel ? 0
            : (User.CharaInfo?.partyNpcIds ?? []).Count(job => job > 0 && !Rules.IsEvolvedJob(job) && IsReady(job, User.GetItemLevel(job)));

    static bool IsReady(int job, int level) => level + WorthGoing <= User.GetLevel()
        && Enumerable.Range(level, WorthGoing).Sum(from => GetNeedCoin(job, Tables.GetIntFromLabel(Levels, from, "npc_gold"))) <= User.Gold;

    /// <summary>Whether a companion, in either of his forms, can reach a higher level now.</summary>
    public static bool CanRise(int job)
    {
        if (User.GetItemInfo(Rules.GetBaseJobID(job)) is not { } owned || OwnedMembers.Of(owned) is not { } entry)
            return false;
        var member = new Trainee(entry);
        return Reach(member, User.Gold).Level > member.Level;
    }

    /// <summary>Price including the running discounts.</summary>
    public static long GetNeedCoin(int job, long coin)
    {
        coin = Less(coin, Run.MemberUpGradeCostOff.Granted);
        return Run.MemberUpGradeCostOff.Announced == null ? coin : Less(coin, Math.Max(PercentOff(job), 0));
    }

    /// <summary>Price from this level to the next.</summary>
    public static long At(Trainee member, int level) =>
        GetNeedCoin(member.JobID, Tables.GetIntFromLabel(Levels, level, member.IsTaller ? "t_npc_gold" : "npc_gold"));

    public static long Between(Trainee member, int from, int to)
    {
        var price = 0L;
        for (var level = from; level < to; level++)
            price += At(member, level);
        return price;
    }

    /// <summary>Whether anybody can get as far.</summary>
    public static bool IsLevel(int level) => level <= Run.MaxCharaLV && Tables.ContainsId(Levels, level);

    /// <summary>The highest level that he can reach now, and the reason for that limit.</summary>
    public static (int Level, Limit Why) Reach(Trainee member, long gold)
    {
        for (var level = member.Level; ; level++)
        {
            if (!IsLevel(level + 1))
                return (level, Limit.Highest);
            if (level >= User.GetLevel() + Run.NPCLvUpperLimit)
                return (level, Limit.PlayerLevel);
            var price = At(member, level);
            if (gold < price)
                return (level, Limit.Coins);
            gold -= price;
        }
    }

    static long Less(long coin, int percent) => coin - coin * percent / 100;
}
