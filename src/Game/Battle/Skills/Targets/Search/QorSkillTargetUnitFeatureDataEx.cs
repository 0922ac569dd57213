namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Counts effects and revivals of the struck unit, too.</summary>
public class QorSkillTargetUnitFeatureDataEx : QorSkillTargetUnitFeatureData
{
    /// <summary>Factor for each of <see cref="targetBuffTypes"/> that the target has.</summary>
    public float addAtkPowerToTargetBuff;
    public BuffType[] targetBuffTypes = [];

    public bool targetRevivalHp;

    /// <summary>Against a unit that can stand up again.</summary>
    public float addAtkPowerToTargetRevivalHp = 1;

    public override float GetAddAttackPowerRate(QorBattleController2? battleController)
    {
        if (battleController == null)
            return 1;
        var rate = base.GetAddAttackPowerRate(battleController);
        foreach (var type in targetBuffTypes)
        {
            if (battleController.GetBuff(type) != null)
                rate *= addAtkPowerToTargetBuff;
        }
        return targetRevivalHp && FeatureDamagingElement.IsRevivalCharacter(battleController) ? rate * addAtkPowerToTargetRevivalHp : rate;
    }
}
