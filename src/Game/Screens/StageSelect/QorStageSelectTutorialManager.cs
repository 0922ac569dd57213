namespace Vantoria.Game.Screens.StageSelect;

/// <summary>Leads a new player over the map.</summary>
public partial class QorStageSelectTutorialManager : Component
{
    public QorStageSelectManager sManager;
    
    internal bool isTutorial;
    
    /// <summary>The achievement after which companions can be sent to search.</summary>
    public const int SearchOpenAchievementID = 71;
    
    public bool IsTutorial => isTutorial;
    public int TutorialStep { get; set; }
    public TutorialsType2 TutorialsType { get; set; }

    public void CheckTutorial() => throw new NotImplementedException();

    public void SetTutorialUI() => throw new NotImplementedException();

    public void SetArrow() => throw new NotImplementedException();

    public bool TutorialStageCheck() => throw new NotImplementedException();

    public void CheckNextTutorialStep() => throw new NotImplementedException();

    public void BackTutorialStep() => throw new NotImplementedException();

    public void StartDrawTutorial() => throw new NotImplementedException();

    public void StartDrawFrontierPopUp() => throw new NotImplementedException();

    public void StartDrawTutorialStory() => throw new NotImplementedException();

    public void SendFinishFrontireTutorial() => throw new NotImplementedException();
}
