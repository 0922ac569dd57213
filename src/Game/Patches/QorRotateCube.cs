namespace Vantoria.Game.Patches;

/// <summary>Turns without end: a halt of the picture while something loads is seen at once.</summary>
public class QorRotateCube : Component
{
    const float DegreesInSecond = 45;

    float roty;

    protected override void FrameStep()
    {
        roty += DegreesInSecond * Time.Frame;
        Transform.Rotation = Maths.Euler(0, roty, 0);
    }
}
