namespace Vantoria.Game.Screens.StageMap;

/// <summary>Where the places of the casino are.</summary>
public class QorCasinoStageIconList : Component
{
    internal readonly Dictionary<string, Vector3> CasinoStageIconList = [];
}
