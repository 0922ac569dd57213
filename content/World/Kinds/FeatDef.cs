using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Content.World.Kinds;

/// <summary>A flag on the sampler wall: what has to be done for it, and what it is worth, once.</summary>
/// <param name="Wall">Between which others it hangs.</param>
/// <param name="Asks">How much; for the wins of a stage, which one.</param>
internal sealed record FeatDef(int Id, AchievementDisplayType Wall, Words Task, Condition Kind, int Asks, params (int Item, int Count)[] Gifts)
{
    /// <summary>Of a stage.</summary>
    public int Rank { get; init; }

    /// <summary>Kicks, seconds or all missions: what else a win is asked for.</summary>
    public int Limit { get; init; }

    /// <summary>It can't be done before this one.</summary>
    public int Needs { get; init; }

    /// <summary>The title that it brings.</summary>
    public Words? Title { get; init; }

    /// <summary>The map shows it there.</summary>
    public int[] Stages { get; init; } = [];

    /// <summary>It is done with these.</summary>
    public int[] Group { get; init; } = [];

    /// <summary>The enemy to be beaten, or only met.</summary>
    public EnemyDef? Foe { get; init; }

    /// <summary>It hangs there as the newest.</summary>
    public bool IsNew { get; init; }
}
