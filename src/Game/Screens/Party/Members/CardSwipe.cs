namespace Vantoria.Game.Screens.Party.Members;

/// <summary>A finger that sweeps across a card goes on to the next one.</summary>
public class CardSwipe : Component
{
    /// <summary>Design units that the finger has to go.</summary>
    const float Far = 100;

    /// <summary>1 for the next card, -1 for the one before.</summary>
    internal Action<int>? Swept;

    ListDrag drag;
    float way;
    bool isHeld;

    protected override void EnableStep() => QorInputManager.FollowFinger(Press, Drag, LetGo);

    protected override void DisableStep()
    {
        QorInputManager.LeaveFinger(Press, Drag, LetGo);
        isHeld = false;
    }

    void Press(Vector2 place)
    {
        isHeld = UiInput.Pressed is { } pressed && (pressed == Object || pressed.Transform.IsBelow(Transform));
        way = 0;
        drag.Press(place);
    }

    void Drag(Vector2 place)
    {
        if (isHeld)
            way += drag.Move(place).X;
    }

    void LetGo(Vector2 place)
    {
        if (isHeld && drag.Going == ListDrag.Direction.Across && Math.Abs(way) > Far)
            Swept?.Invoke(way < 0 ? 1 : -1);
        isHeld = false;
    }
}
