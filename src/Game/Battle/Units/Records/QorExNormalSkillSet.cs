namespace Vantoria.Game.Battle.Units.Records;

/// <summary>Attacks of which an enemy plays one each turn while all conditions hold.</summary>
public class QorExNormalSkillSet
{
    public QorEnemyAI[]? aiSet;
    public SkillSelectMode skillSelectMode;
    public QorExNormalSkills[]? normalSkillSets;

    /// <summary>Place in the order below.</summary>
    int skillIndex = -1;

    /// <summary>The order in which the attacks come.</summary>
    int[]? workSkillIndexs;

    int oldSelectSkillIndex = -1;

    public enum SkillSelectMode
    {
        Loop = 0,

        /// <summary>Ends with the last attack again and again.</summary>
        Clamp = 1,

        /// <summary>Any attack each time.</summary>
        Random1 = 2,

        /// <summary>Each attack once in a round, in an order drawn anew.</summary>
        Random2 = 3,
    }

    /// <summary>The order with the place reached, for a battle that is taken up again. Empty before the first attack.</summary>
    internal string State
    {
        get => workSkillIndexs == null ? "" : string.Join(',', workSkillIndexs.Prepend(skillIndex));
        set
        {
            if (QorIndexSelector.OrderIn(value, normalSkillSets?.Length ?? 0) is not var (place, order))
                return;
            (skillIndex, workSkillIndexs) = (place, order);
            oldSelectSkillIndex = order[place];
        }
    }

    public int ChoiceSkillIndex()
    {
        if (normalSkillSets is not { Length: > 1 })
            return 0;
        if (workSkillIndexs is null)
            createWorkSkillIndexs();
        var count = workSkillIndexs!.Length;
        if (skillSelectMode == SkillSelectMode.Random1)
        {
            skillIndex = Rand.Range(0, count);
        }
        else if (skillSelectMode == SkillSelectMode.Clamp)
        {
            skillIndex = Math.Min(skillIndex + 1, count - 1);
        }
        else if (++skillIndex >= count)
        {
            skillIndex = 0;
            if (skillSelectMode == SkillSelectMode.Random2)
                createWorkSkillIndexs();
        }
        return oldSelectSkillIndex = workSkillIndexs![skillIndex];
    }

    public QorExNormalSkills? GetSkillSet(int setIndex) =>
        normalSkillSets != null && (uint)setIndex < normalSkillSets.Length ? normalSkillSets[setIndex] : null;

    public void GetAssetBundleNames(Dictionary<string, int> name2cnt)
    {
        foreach (var set in normalSkillSets ?? [])
            set.GetAssetBundleNames(name2cnt);
    }

    void createWorkSkillIndexs()
    {
        var order = workSkillIndexs = [.. Enumerable.Range(0, normalSkillSets?.Length ?? 0)];
        if (skillSelectMode != SkillSelectMode.Random2)
            return;
        for (var i = 0; i < order.Length; i++)
        {
            var other = Rand.Range(0, order.Length);
            (order[i], order[other]) = (order[other], order[i]);
        }
        // Avoids the same attack twice in a row where two rounds meet.
        if (order.Length > 1 && order[0] == oldSelectSkillIndex)
            (order[0], order[^1]) = (order[^1], order[0]);
    }
}
