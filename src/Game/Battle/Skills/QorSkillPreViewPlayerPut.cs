using System.Collections;

namespace Vantoria.Game.Battle.Skills;

/// <summary>Where the unit of a skill preview stands.</summary>
public partial class QorSkillPreViewPlayerPut : Component
{
    /// <summary>The unit, once it is put.</summary>
    internal QorPlayerBattleController2? bc;

    public IEnumerator PutAvatar(int job, int skilllv, bool npc, int itemid) { yield break; }
}
