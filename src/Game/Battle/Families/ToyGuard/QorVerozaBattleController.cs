/*
 * Hands mode changes and power-ups on to SkillView, each time after the base class has dealt with
 * them.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Families.ToyGuard;

/// <summary>A soldier of the Toy Guard, whose skills are shown from near.</summary>
public partial class QorVerozaBattleController : QorPlayerBattleController2
{
    public override IEnumerator NotifyBattleInitialize()
    {
        // Without a yield in this method, the call runs at once, not at the first step of the
        // returned routine.
        GetSkillCameraComponent()?.Updateskill3DCameraRootState(false);
        return base.NotifyBattleInitialize();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        SkillView.Follow(this, oldmode);
    }

    public override void SetPowerUpSweets(bool flag)
    {
        base.SetPowerUpSweets(flag);
        SkillView.Grow(this, flag);
    }
}
