using System.Collections;

namespace Vantoria.Game.Battle.Skills;

/// <summary>Where the princess of a skill preview stands.</summary>
public partial class QorSkillPreViewPrincessPut : Component
{
    public IEnumerator PutAvatar() { yield break; }
}
