namespace Vantoria.Game.Screens.Draws.Scene;

/// <summary>Leads a new player through the first draw and on to the equipment.</summary>
public class QorSloScene2TutorialManager : Component
{
    public QorSlotScene2 SlotScene;

    /// <summary>The player is taught; that ends only with the room.</summary>
    internal bool NowTutorials;

    /// <summary>-1 nothing is taught, 0 the draw, 1 the way to the equipment.</summary>
    internal int TutorialStep = -1;

    public void CheckTutorials() => throw new NotImplementedException();

    public void UpdateTutorials() => throw new NotImplementedException();

    public void EraseTutorials() => throw new NotImplementedException();

    /// <summary>After the draw.</summary>
    public void gotoEquip() => throw new NotImplementedException();

    public void TapgotoEquipButton() => throw new NotImplementedException();
}
