using System.Collections;

namespace Vantoria.Game.Battle.Skills;

/// <summary>Where the princess of a skill preview stands.</summary>
public partial class QorSkillPreViewPrincessPut : Component
{
    /// <summary>Degrees upward.</summary>
    public float shotAngle = 45;

    public float shotPower = 10;

    /// <summary>Seconds from the shot to the tap; next to 0 for none.</summary>
    public float tapSkillTime = 1;

    /// <summary>Seconds that the skill has to come to its end.</summary>
    public float endWaitTime = 2;

    internal QorPrincessBattleController2? bc;

    public IEnumerator PutAvatar() { yield break; }
}
