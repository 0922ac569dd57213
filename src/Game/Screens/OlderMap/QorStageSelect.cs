namespace Vantoria.Game.Screens.OlderMap;

/// <summary>The older map: one thing after the other is shown in front of the isles until they are the player's.</summary>
public partial class QorStageSelect : QorStageSelectVariable
{
    public void changeStageSelectState(PHASE phase) => throw new NotImplementedException();

    public override void CheckNextStageEffect() => throw new NotImplementedException();
}
