using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>The last steps on the map before a battle, and what follows when the server refuses it.</summary>
public partial class QorStageSelectBattle
{
    public IEnumerator ChangeScene() => throw new NotImplementedException();

    public IEnumerator CrtnFinalExecDisappearSupporterPtn1() => throw new NotImplementedException();

    public IEnumerator ResultEffectFunction() => throw new NotImplementedException();
}
