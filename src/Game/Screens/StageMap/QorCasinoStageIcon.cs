namespace Vantoria.Game.Screens.StageMap;

/// <summary>A place of the casino on the map.</summary>
public class QorCasinoStageIcon : Component
{
    public string StageName = "";
}
