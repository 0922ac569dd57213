namespace Vantoria.Game.Screens.StageMap;

/// <summary>The signboard of the subjugation stages.</summary>
public class QorSubjugationSignboard : Component
{
    public void SetUpSubjugationSignboard() => throw new NotImplementedException();

    public void StartSubjugationSignboardEffect() => throw new NotImplementedException();

    public void StopSubjugationSignboardEffect() => throw new NotImplementedException();
}
