using System.Collections;

namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Puts the party on the map.</summary>
public partial class QorStageSelectModel : Component
{
    public QorStageSelectManager sManager;

    public void UpdateStageModelSize() => throw new NotImplementedException();

    public void CreateModel(bool re) => throw new NotImplementedException();

    public IEnumerator CreatePetAvatar() => throw new NotImplementedException();

    public IEnumerator CreateSearchPetAvatar() => throw new NotImplementedException();

    public void SetStartStagePotition() => throw new NotImplementedException();

    public void SetStartPos(QorStageIcon? Icon) => throw new NotImplementedException();

    public void CheckModelPos(QorStageIcon? Icon) => throw new NotImplementedException();

    public void CheckMapleShipModelPos(QorMapleShipStageIcon? Icon) => throw new NotImplementedException();

    public void CheckFrontierModelPos(QorStageIcon? Icon) => throw new NotImplementedException();

    public QorStageIcon? CheckEventStagePosition(int sID) => throw new NotImplementedException();

    public void PlayerEndSkill() => throw new NotImplementedException();
}
