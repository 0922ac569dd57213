namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells of the event whose flag was tapped, how much of it is done, and leads there.</summary>
public class QorEventBannerListController : MapNotice
{
    public Label EventName, EventText, Date, Progress;
    public Slider Share;
    public Sprite Banner;

    /// <summary>There while something is still to be done.</summary>
    public SceneObject GoButton;

    int goal;

    public override void GoBack(TapBackButtonType type) => Close(Phases.ReturnToMap);

    public void TapGoButton() => Close(() => sManager.StageIconBaseMoveManager.TapEventStageList(goal < User.StartEventStageID ? goal / 100 : goal, 0));

    protected override bool Fill()
    {
        var banner = new EventBanner(Run.SelectEventBannerDataID);
        (Banner.SpriteName, EventName.Text, EventText.Text, Date.Text) = (banner.Picture, banner.Title, banner.Text, banner.Date);
        var percent = banner.Progress;
        (Progress.Text, Share.Value) = (banner.ProgressInWords(percent), percent / 100f);
        goal = banner.Goal;
        GoButton.SetActive(goal > 0);
        return true;
    }
}
