/*
 * Every method passes its call straight to Tutorial and returns what that answers, so the rules
 * and the progress of tutorials have to be changed there. The one field here is a plain switch.
 * The forwards don't consult it, so true doesn't change which method of Tutorial they reach or
 * what they hand back.
 */
namespace Vantoria.Game.Battle.Manager;

// Forwards to <see cref="BattleTutorial"/> for other parts of the game.
public partial class QorBattleManager
{
    /// <summary>Turns the tutorials off.</summary>
    internal bool debugNoTutorialCheck;

    public void InitTutorialData() => Tutorial.InitTutorialData();

    public void ResetClientTutorialData() => Tutorial.ResetClientTutorialData();

    public bool GetClientTutorialData(int id) => Tutorial.GetClientTutorialData(id);

    public bool CheckForceTutorialFinish() => Tutorial.CheckForceTutorialFinish();

    public bool CheckTutorial() => Tutorial.CheckTutorial();

    public bool CheckTutorialType(int t) => Tutorial.CheckTutorialType(t);

    public bool CheckTutorialTapPhase() => Tutorial.CheckTutorialTapPhase();

    public bool CheckTutorialCameraOperation() => Tutorial.CheckTutorialCameraOperation();

    public bool CheckTutorialRouletOperatoin() => Tutorial.CheckTutorialRouletOperatoin();

    public bool CheckTutorialPlayerPullOperation() => Tutorial.CheckTutorialPlayerPullOperation();

    public bool CheckTutorialPlayerTapOperation() => Tutorial.CheckTutorialPlayerTapOperation();
}
