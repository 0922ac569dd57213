namespace Vantoria.Game.Ui.Rooms;

// Gestures of the figure.
public partial class RoomFigure
{
    /// <summary>Whether the figure and all its equipment are loaded.</summary>
    internal bool IsDressed => figure.Alive()?.CheckCompleteEquip() == true;

    /// <summary>Somebody will stand here in a moment.</summary>
    internal bool IsBeingDressed => Running && figure.Alive()?.CheckCompleteEquip() == false;

    internal void Rejoice()
    {
        const string cheer = "win";
        if (figure.Alive() is not { } toy)
            return;
        toy.ChangeFace(QorAvatar.LooksType.Joy, 0);
        if (toy.GetAnimation()?[cheer] != null)
            toy.SetSkillAnimation(cheer, WrapMode.Loop, 0.1f, false);
    }

    /// <summary>Rejoices for a while.</summary>
    internal void Cheer()
    {
        const float joy = 2;
        Rejoice();
        CancelCalls(nameof(Rest));
        CallLater(nameof(Rest), joy);
    }

    /// <summary>Again and again, until <see cref="Rest"/>.</summary>
    internal void Play(string clip) => figure.Alive()?.SetSkillAnimation(clip, WrapMode.Loop, 0.1f, false);

    internal void Rest()
    {
        figure.Alive()?.StopSkillAnimation(false);
        figure.Alive()?.ResetFace();
    }
}
