namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>Gives a weak point by chance: the more often its owner was given, the likelier.</summary>
public class QorSkillBuffGenerateWeaknessesPercentElement : QorSkillBuffGenerateWeaknessesElement
{
    /// <summary>Affects only units that can still revive.</summary>
    public bool isRevivalCheck;

    /// <summary>Percent by the number of gifts; the player takes the first.</summary>
    public int[] buffPercent = [];

    protected virtual int PercentOfPlayer => buffPercent.Length == 0 ? 0 : buffPercent[0];

    protected override bool CanTake(QorBattleController2 unit) =>
        (!isRevivalCheck || FeatureDamagingElement.IsRevivalCharacter(unit)) && base.CanTake(unit) && Rand.Range(0, 100) < GetPercent();

    int GetPercent()
    {
        var owner = GetTopOwnerBattleController();
        if (owner == null || owner.GetPlayerType() != 0)
            return PercentOfPlayer;
        var gifts = QorBattleManager.Instance.Alive()?.GetNpcPlusNum(owner.charaJob) ?? 0;
        return buffPercent.Length == 0 ? 0 : buffPercent[Math.Min(gifts, buffPercent.Length - 1)];
    }
}
