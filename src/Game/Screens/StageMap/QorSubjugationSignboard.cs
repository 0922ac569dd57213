namespace Vantoria.Game.Screens.StageMap;

/// <summary>The signboard of the subjugation stages.</summary>
[StillToCome]
public class QorSubjugationSignboard : Component
{
    public void SetUpSubjugationSignboard() { }

    public void SetSelectQorSubjugationStageClass(int stage) { }

    public void StartSubjugationSignboardEffect() { }

    public void StopSubjugationSignboardEffect() { }
}
