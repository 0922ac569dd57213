namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Melts as soon as one of the wave's lights falls on it, and all get of it. Throws pass it.</summary>
public class SugarLoaf : QorGimmickBattleController2
{
    public LitPlace[] lights = [];

    protected override void FrameStep()
    {
        base.FrameStep();
        foreach (var light in lights)
        {
            if (!IsDead() && light.Alive()?.Shows(Transform.Position) == true)
                SetGimmickDead();
        }
    }
}
