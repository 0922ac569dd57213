namespace Vantoria.Game.Battle.Manager;

// What a turn needs of the player: touches, navigation, marks.
public partial class QorBattleManager
{
    public void SetTurnEndMinimumtime(float addTime) => throw new NotImplementedException();

    internal void inputTouchDownEvent(Vector2 pos) => throw new NotImplementedException();

    public Collider? Hit2DGUI(Vector2 pos) => throw new NotImplementedException();

    /// <summary>Makes the unit picked on the roulette the one that shoots.</summary>
    public void setPlayerID(int id) => throw new NotImplementedException();

    public void CancelPrincessOrder() => throw new NotImplementedException();

    internal void setCostNavigatingTickets() => throw new NotImplementedException();

    internal bool CheckShotNavigation() => throw new NotImplementedException();

    internal void RemoveMarkSkills(QorSkillManager2 skillManager) => throw new NotImplementedException();

    internal void RemoveMarkSkillsAllPlayer() => throw new NotImplementedException();

    internal void GoEnterSkillByGimmicks() => throw new NotImplementedException();

    internal float GetCameraWaveMoveHokanTimeAndResetForNextWave() => throw new NotImplementedException();

    /// <summary>For the stage editor.</summary>
    public void startStageAnimationForNextWaveFromEditor() => throw new NotImplementedException();
}
