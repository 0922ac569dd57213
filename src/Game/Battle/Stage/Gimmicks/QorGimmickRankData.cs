namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>How strong a gimmick is from a level of its stage on.</summary>
public class QorGimmickRankData
{
    /// <summary>With fewer hit points the record counts as not set.</summary>
    const float LeastHp = 0.1f;

    public float hpPower, atkPower, defPower;

    public bool IsSet => hpPower > LeastHp;
}
