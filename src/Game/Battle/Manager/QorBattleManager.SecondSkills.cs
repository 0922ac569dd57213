using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// What the units of the party do after the shot.
public partial class QorBattleManager
{
    internal IEnumerator startPlayer2ndSkill() => throw new NotImplementedException();

    public IEnumerator WaitForMySkillFinish(QorBattleController2 bc) => throw new NotImplementedException();

    internal IEnumerator WaitForPlayersSkillFinish() => throw new NotImplementedException();

    public void ResetPlayerCharacterSkillSecondForce(bool flg) => throw new NotImplementedException();
}
