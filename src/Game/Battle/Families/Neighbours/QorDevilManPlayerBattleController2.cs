namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Figgy: Rarely another skill replaces the usual one.</summary>
public partial class QorDevilManPlayerBattleController2 : QorPlayerBattleController2
{
    /// <summary>A text that is the chance in percent.</summary>
    const int ID_SPECIAL_SUMMON = 800000940;

    const int DEFAULT_RATE = 1;

    /// <summary>What stands no higher above her is met by whatever rolls along the ground.</summary>
    const float HighestStep = 1.5f;

    /// <summary>By skill level.</summary>
    public string[] specialSkillNames = [], specialTapSkillNames = [];

    int SpecialRate => int.TryParse(Tables.Alive()?.GetText(ID_SPECIAL_SUMMON), out var percent) ? percent : DEFAULT_RATE;

    /// <summary>Rolled for every skill.</summary>
    bool IsSummonDevill() => Rand.Range(0, 100) >= SpecialRate;

    public override string GetTapSKillName(int index) =>
        (IsSummonDevill() ? null : specialTapSkillNames.ElementAtOrDefault(index)) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) =>
        (IsSummonDevill() || AreAllAbove() ? null : specialSkillNames.ElementAtOrDefault(index)) ?? base.GetNormalSkillName(index);

    bool AreAllAbove()
    {
        foreach (var foe in Battle?.enemyUnits ?? [])
            if (foe.Alive()?.IsBattle() == true && foe.Transform.Position.Y < Transform.Position.Y + HighestStep)
                return false;
        return true;
    }
}
