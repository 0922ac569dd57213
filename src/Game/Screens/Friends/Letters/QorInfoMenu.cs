namespace Vantoria.Game.Screens.Friends.Letters;

/// <summary>A letter in its pigeon-hole. A new one sticks out.</summary>
public class QorInfoMenu : Component
{
    /// <summary>Of a new letter, which hangs out of its hole: design units, and degrees.</summary>
    const float Out = 9, Tilt = 9;

    public Label TimeStamp, Subject;

    /// <summary>The letter, and the wax on it.</summary>
    public SceneObject Envelope;
    public Sprite Seal;
    public SceneObject New;

    /// <summary>Colours of the wax, by kind of letter.</summary>
    public Color[] Wax = [];

    internal PostedLetter Letter;

    QorInfoList? infoList;

    internal void SetInfoMenu(QorInfoList list, PostedLetter letter, bool isRead)
    {
        (infoList, Letter) = (list, letter);
        Subject.Text = letter.Subject;
        TimeStamp.Text = letter.Subject == letter.Title ? letter.Time : $"{letter.Time}   {letter.Title}";
        Seal.Color = Wax[Math.Clamp((int)letter.Type, 0, Wax.Length - 1)];
        New.SetActive(!isRead);
        Envelope.Transform.LocalPosition = Envelope.Transform.LocalPosition with { Y = isRead ? 0 : -Out };
        Envelope.Transform.LocalEuler = new(0, 0, isRead ? 0 : Tilt);
    }

    public void TapBase() => infoList.Alive()?.TapMenuButton(Letter);
}
