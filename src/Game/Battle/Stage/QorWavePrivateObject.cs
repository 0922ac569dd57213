namespace Vantoria.Game.Battle.Stage;

/// <summary>Something that only its own wave shows.</summary>
public class QorWavePrivateObject : Component
{
    public void Disp(bool sw) => Object.SetActive(sw);
}
