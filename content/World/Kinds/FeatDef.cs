using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Content.World.Kinds;

/// <summary>A flag on the sampler wall: an achievement and its reward.</summary>
/// <param name="Wall">The wall on which it hangs.</param>
/// <param name="Asks">The required number; for the wins of a stage, the stage.</param>
internal sealed record FeatDef(int Id, AchievementDisplayType Wall, Words Task, Condition Kind, int Asks, params (int Item, int Count)[] Gifts)
{
    /// <summary>One of a chain of boxes; it hangs on no wall.</summary>
    public bool IsBox => Kind is (Condition)TreasureChallengType.NewUser or (Condition)TreasureChallengType.LimitedTimeOffer;

    /// <summary>Rank of the stage.</summary>
    public int Rank { get; init; }

    /// <summary>Further condition of a win: a number of kicks or seconds, or all missions.</summary>
    public int Limit { get; init; }

    /// <summary>The feat that has to be done first.</summary>
    public int Needs { get; init; }

    /// <summary>The title that it brings.</summary>
    public Words? Title { get; init; }

    /// <summary>The map shows it there.</summary>
    public int[] Stages { get; init; } = [];

    /// <summary>Ids of the feats that complete it.</summary>
    public int[] Group { get; init; } = [];

    /// <summary>The enemy to be beaten, or only met.</summary>
    public EnemyDef? Foe { get; init; }

    /// <summary>To which it belongs each year; 0: to none.</summary>
    public int Month { get; init; }

    /// <summary>Marks it as the newest flag.</summary>
    public bool IsNew { get; init; }
}
