namespace Vantoria.Game.Screens.StageMap;

/// <summary>Shows what an event adds in a stage.</summary>
public class QorWorldMapEventBuffIconController : Component
{
    public void CreateEventBuffIconLargeCategory() => throw new NotImplementedException();

    public void RecycleEventBuffIcon() => throw new NotImplementedException();
}
