namespace Vantoria.Game.Battle.Families.TallerSelves;

/// <summary>Hushed Quill Express: Has an answer to every blow.</summary>
public partial class QorSuperManEnemyBattleController : QorRankUpEnemyBattleController
{
    /// <summary>Additional skill after a hit, by skill level.</summary>
    public string[] extraDamageSkillName = [];

    /// <summary>The letters fly at whoever has struck.</summary>
    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC)
    {
        // Nobody strikes when its own letters come back, and whoever throws them back would get new ones for ever. Poison is its own.
        if (assailantBC.Alive() is not { } assailant || assailant == this || IsNeverAnswered(assailant))
            return normalDamageSkillName;
        KeepEnemyTarget(assailant.GetID());
        return base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);
    }

    public override string? getNormalDamageSkillName() =>
        extraDamageSkillName.ElementAtOrDefault(skillLevel - 1) is { Length: > 0 } own ? own : base.getNormalDamageSkillName();
}
