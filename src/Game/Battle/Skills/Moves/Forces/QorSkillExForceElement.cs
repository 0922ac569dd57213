namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Pushes its unit faster than units may fly.</summary>
public class QorSkillExForceElement : QorSkillForceElement3
{
    public bool invalidSpeedLimit;

    /// <summary>Seconds without the limit; 0 for without end.</summary>
    public float invalidSpeedLimitTime;

    protected override void setSkillSpeedLimit(QorBattleController2 unit)
    {
        if (invalidSpeedLimit)
            unit.SetInvalidSkillSpeedLimit(invalidSpeedLimitTime);
    }
}
