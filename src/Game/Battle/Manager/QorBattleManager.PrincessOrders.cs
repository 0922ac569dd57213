using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Units that the princess calls, and the effects of her mood.
public partial class QorBattleManager
{
    /// <summary>Her joy and her anger.</summary>
    public SceneObject? princessYoroPrefab, princessPunPrefab;

    internal QorPrincessBattleController2? CreateSkillPrincessAvatar(bool isPlayer, int id, string avaname) => throw new NotImplementedException();

    public void SetPrincessOrderUnit(QorPlayerBattleController2 princessOrderUnit) => throw new NotImplementedException();

    public IEnumerator FadeOutAndDeletePrincessOrderUnit() => throw new NotImplementedException();

    internal SceneObject? createPrincessEffectModel(bool win, float dispTime) => throw new NotImplementedException();
}
