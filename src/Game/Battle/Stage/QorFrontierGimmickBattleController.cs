using System.Collections;

namespace Vantoria.Game.Battle.Stage;

/// <summary>A gimmick of the frontier.</summary>
public partial class QorFrontierGimmickBattleController : QorGimmickBattleController2
{
    public override IEnumerator WaitForUpdatingByGimmickTurn()
    {
        const float longest = 20;
        for (var left = longest; IsSkillInterval() && left >= 0; left -= Time.Frame)
            yield return Wait.FrameEnd;
    }
}
