namespace Vantoria.Game.Battle.Stage.Places;

/// <summary>The ship that belongs to a wave.</summary>
public class QorPutShip : Component
{
    /// <summary>Shown when the wave is an extra one.</summary>
    public bool exWaveDispShip;

    public void Disp(bool sw) => Object.SetActive(sw);
}
