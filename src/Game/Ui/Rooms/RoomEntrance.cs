namespace Vantoria.Game.Ui.Rooms;

/// <summary>
/// A room slides in: its card from below, its host from the side. A wooden bell rings the note of the room, and an octave lower when
/// it is left, so that one hears where one is.
/// </summary>
public class RoomEntrance : Component
{
    const string Bell = "P_SE_Room";

    public PositionTween[] Slides = [];

    /// <summary>Pitch of the bell's lowest note.</summary>
    public float Pitch = 1;

    public void Open()
    {
        foreach (var slide in Slides)
            slide.Restart();
        Ring(Pitch);
    }

    public void Close()
    {
        foreach (var slide in Slides)
            slide.Play(forward: false);
        Ring(Pitch / 2);
    }

    static void Ring(float pitch) => QorSoundManager2.Instance.Alive()?.PlayAssetSe(Bell, 1, pitch);
}
