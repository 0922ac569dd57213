namespace Vantoria.Game.Screens.StageMap;

/// <summary>Shows what an event adds in a stage.</summary>
[StillToCome]
public class QorWorldMapEventBuffIconController : Component
{
    public void CreateEventBuffIconLargeCategory() { }

    public void RecycleEventBuffIcon() { }
}
