namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>Shelves below each other on two ropes. A finger or the wheel pulls them up and down; the one that locks in the middle counts.</summary>
public class ShelfPulley : PageStrip
{
    const string Creak = "P_SE_Draw_Pull";

    /// <summary>Seconds in which the flag has done most of its way.</summary>
    const float FlagTime = 0.2f;

    /// <summary>As many as can be in sight while the shelves move, and one above them.</summary>
    public QorPartyDeck[] Shelves = [];

    /// <summary>Marks the shelf of the active party.</summary>
    public Transform Flag;

    public RoomTabs Tabs;

    internal Func<int, QorDeckInfo>? DeckAt;

    bool wasMoving;
    int rides;
    float flagSpeed;

    internal QorPartyDeck Middle => ShelfOf(Page);

    protected override void FrameStep()
    {
        if (Input.Wheel != 0 && !IsMoving && !IsLocked && UiInput.Hovered is { } under && under.Transform.IsBelow(Transform))
            Turn(-Math.Sign(Input.Wheel));
        if (IsMoving && !wasMoving)
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(Creak, 1, 1);
        wasMoving = IsMoving;
        base.FrameStep();
        // Figures don't sit down while their shelf moves.
        if (!IsMoving && !Middle.BringNext())
            BringNeighbours();
        MoveFlag();
    }

    /// <summary>The parties have changed.</summary>
    internal void Refresh()
    {
        foreach (var shelf in Shelves)
        {
            if (shelf.Index >= 0)
                shelf.SetDeck(shelf.Index, DeckAt!(shelf.Index));
        }
    }

    /// <summary>The party that rides along.</summary>
    internal void Ride(int index) => rides = index;

    private protected override void ShowPages()
    {
        Tabs.Show(Page);
        var above = (int)MathF.Floor(Strip.Transform.LocalPosition.Y / Width) - 1;
        // On an upright screen the third one would look out below the card.
        var last = QorSceneManager.IsUpright ? above + 2 : above + Shelves.Length - 1;
        for (var index = above; index < above + Shelves.Length; index++)
        {
            var shelf = ShelfOf(index);
            var isThere = index >= 0 && index < Count && index <= last;
            shelf.Object.SetActive(isThere);
            if (!isThere)
                continue;
            shelf.Transform.LocalPosition = new(0, -Width * index, 0);
            if (shelf.Index != index)
                shelf.SetDeck(index, DeckAt!(index));
        }
    }

    // Wraps around, also above the first one.
    QorPartyDeck ShelfOf(int index) => Shelves[(index + Shelves.Length) % Shelves.Length];

    void BringNeighbours()
    {
        foreach (var index in (ReadOnlySpan<int>)[Page + 1, Page - 1])
        {
            if (index >= 0 && index < Count && ShelfOf(index).BringNext())
                return;
        }
    }

    void MoveFlag()
    {
        var place = Flag.LocalPosition;
        var goal = -Width * rides;
        if (place.Y != goal)
            Flag.LocalPosition = place with { Y = Math.Abs(place.Y - goal) < 0.1f ? goal : Maths.SmoothDamp(place.Y, goal, ref flagSpeed, FlagTime) };
    }
}
