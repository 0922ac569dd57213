using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>Settings of a puppet's leap to its foe.</summary>
[Passing]
public class PuppetLeap
{
    public string dashMoveSkillName = "";

    /// <summary>Seconds until it is off the ground, on its way, and from then until it strikes.</summary>
    public float dashDelayTime, dashMoveTime = 1, dashAttackStartTime = 1;

    public EaseType dashMoveEaseType;

    /// <summary>Distance from the foe to the end of the leap; beyond the foe when z is above 0.</summary>
    public Vector3 dashMoveOffset;

    /// <summary>Height of the arc for each unit of the way, and at least.</summary>
    public float dashAttackHeightBy1m = 0.2f, dashAttackMinHeight;
    public float dashAttackHeightTime = 0.8f;
}
