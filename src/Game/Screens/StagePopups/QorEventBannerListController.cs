using Vantoria.Game.Screens.Achievements;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows the event whose flag was tapped: its achievements, their rewards and progress. Leads to the event and to others.</summary>
public class QorEventBannerListController : MapNotice
{
    public Label EventName, EventText, Date;
    public Sprite Banner;
    public QorAchievementListWindow Feats;

    /// <summary>There while something is still to be done.</summary>
    public SceneObject GoButton;

    /// <summary>There while more than one event has feats.</summary>
    public SceneObject OtherButton;

    int goal;

    static List<int> Events => [.. Run.WorldMapBannerDataIDList.Select(row => row.ID).Where(id => new EventBanner(id) is { HasFeats: true, IsThere: true })];

    public override void GoBack(TapBackButtonType type)
    {
        if (Feats.detailWindow.isEnable)
            Feats.detailWindow.TapBackButton();
        else
            Close(Phases.ReturnToMap);
    }

    public void TapGoButton()
    {
        if (!Feats.detailWindow.isEnable)
            Close(() => sManager.StageIconBaseMoveManager.TapEventStageList(Rules.MapPlaceOf(goal), 0));
    }

    public void TapOtherButton()
    {
        if (IsMoving || Feats.detailWindow.isEnable)
            return;
        var events = Events;
        Run.SelectEventBannerDataID = events[(events.IndexOf(Run.SelectEventBannerDataID) + 1) % events.Count];
        Fill();
    }

    protected override bool Fill()
    {
        var banner = new EventBanner(Run.SelectEventBannerDataID);
        (Banner.SpriteName, EventName.Text, EventText.Text, Date.Text) = (banner.Picture, banner.Title, banner.Text, banner.Date);
        Feats.Show(AchievementListContents.Of(banner.FeatIDs).OpenFirst());
        goal = banner.Goal;
        GoButton.SetActive(goal > 0);
        OtherButton.SetActive(Events.Count > 1);
        return true;
    }
}
