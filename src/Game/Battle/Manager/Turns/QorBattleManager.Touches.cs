namespace Vantoria.Game.Battle.Manager;

// Touches that don't hit a unit.
public partial class QorBattleManager
{
    /// <summary>A touch cuts the scenes short that tell it to.</summary>
    void inputTouchDownEvent(Vector2 pos)
    {
        switch (battleState)
        {
            case BattleState.Enter when Hit2DGUI(pos) is null:
                Entrance.CutShort();
                break;
            case BattleState.Win:
                Victory.Touch();
                break;
            case BattleState.WinGUI:
                Victory.Windows.Touch();
                break;
            case BattleState.LoseToWorld:
                Defeat.Touch();
                break;
            case BattleState.NextWave:
                WaveChange.Journey.CutShort();
                break;
        }
    }

    /// <summary>The widget under a point of the screen.</summary>
    public Collider? Hit2DGUI(Vector2 pos)
    {
        if (Camera.Main is not { Running: true } camera)
            return null;
        var from = camera.ScreenToWorld(new(pos, camera.Near));
        return PhysicsWorld.RayCast(from, camera.Transform.Forward, out var hit, mask: 1 << (int)Layer.UI2D) ? hit.Collider : null;
    }
}
