namespace Vantoria.Game.Screens.StageSelect.Menu;

/// <summary>The jetty on the map from which the rooms are reached. It is as long as there are rooms, and as a new player knows of them.</summary>
public class MapDock : Component
{
    public QorStageSelectManager sManager;

    /// <summary>Buttons from the edge of the screen inwards; the first is the menu's.</summary>
    public SceneObject[] Ways = [];

    /// <summary>Names of the rooms in the menu.</summary>
    public string[] Rooms = [];

    public QorScreenRotationStretch Plank;

    /// <summary>Distance from one button to the next, in landscape and in portrait.</summary>
    public float StepH, StepV;

    bool isBuilt;

    /// <summary>Behind the cover, when the map knows what this visit brings.</summary>
    internal void Build()
    {
        if (isBuilt)
            return;
        isBuilt = true;
        var place = 0;
        for (var i = 0; i < Ways.Length; i++)
        {
            if (!IsThere(Rooms[i]))
            {
                Destroy(Ways[i]);
                continue;
            }
            var fit = Ways[i].Get<QorScreenRotationStretch>()!;
            fit.positionH.X += StepH * (i - place);
            fit.positionV.X += StepV * (i - place);
            fit.ChangeScreenRotationStretch();
            place++;
        }
        Plank.scaleH.X -= StepH * (Ways.Length - place);
        Plank.scaleV.X -= StepV * (Ways.Length - place);
        Plank.ChangeScreenRotationStretch();
    }

    bool IsThere(string room) => room switch
    {
        "Event" => sManager.EventStageList != null && Novelties.IsThere(Novelties.Thing.VisitingIsles),
        "Info" => Novelties.IsThere(Novelties.Thing.Letters) && QorStageSelectMenuController.CanOpen(room),
        _ => QorStageSelectMenuController.CanOpen(room),
    };
}
