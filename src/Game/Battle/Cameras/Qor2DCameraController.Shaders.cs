namespace Vantoria.Game.Battle.Cameras;

// Shaders that take the place of the stage's own.
public partial class Qor2DCameraController
{
    /// <summary>For the one area that has a shader of its own.</summary>
    public void EnableElsaMariaShader(bool flag) => throw new NotImplementedException();

    /// <summary>Tints everything.</summary>
    /// <param name="instant">Else the tint comes and goes slowly.</param>
    public void EnableOverlayShader(bool flag, bool instant) => throw new NotImplementedException();

    public void ResetReplacementShader() => throw new NotImplementedException();
}
