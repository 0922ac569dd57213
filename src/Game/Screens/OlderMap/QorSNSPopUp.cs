namespace Vantoria.Game.Screens.OlderMap;

/// <summary>A quest is done, and can be told on two networks.</summary>
public class QorSNSPopUp : Component
{
    public QorStageSelect StageSelect;
    public Label QuestContent, QuestClear;

    internal int QuestID;

    public void SetSNS(int quest) => throw new NotImplementedException();

    public void TapCloseButton() => throw new NotImplementedException();
}
