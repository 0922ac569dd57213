namespace Vantoria.Game.Screens.StagePopups.Days;

/// <summary>A day's pocket in the calendar: closed, open with its item, or stamped when the item was taken.</summary>
public class QorLoginItemIcon : Component
{
    public Label Day, Number;
    public IconPlace ItemIcon;

    /// <summary>The flap of felt, and the parts below it.</summary>
    public SceneObject Flap, Inside, Stamp;

    /// <summary>The flap turns away; the stamp comes down.</summary>
    public ScaleTween Opens, StampTween;

    internal void Show(int day, int item, bool isOpen, bool isStamped, int number = 1)
    {
        (Day.Text, Number.Text) = (day.ToString(), number > 1 ? $"×{number}" : "");
        // The flap hides it; an icon that was made out of sight would forget how it is to look.
        Inside.SetActive(item > 0);
        Flap.SetActive(!isOpen && item > 0);
        Flap.Transform.LocalScale = Vector3.One;
        Stamp.SetActive(isStamped);
        Stamp.Transform.LocalScale = Vector3.One;
        if (item > 0)
            ItemIcon.Show(item);
    }

    internal void Open() => Opens.Restart();

    internal void Press()
    {
        Stamp.SetActive(true);
        StampTween.Restart();
    }
}
