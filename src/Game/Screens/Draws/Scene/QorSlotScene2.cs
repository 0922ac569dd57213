namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>The bell loft: bells side by side, of which one hangs in the middle and can be rung.</summary>
public partial class QorSlotScene2 : QorSlotScene2Paramater
{
    public LoftStage Stage;

    public void ChangeSlotMode(SlotMode nextMode) => throw new NotImplementedException();

    /// <summary>Whether anything of the room can be tapped.</summary>
    public void ChangeCollider(bool sw) => throw new NotImplementedException();

    public void StartChangeScene() => throw new NotImplementedException();
}
