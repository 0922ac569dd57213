namespace Vantoria.Game.Battle.Hud;

/// <summary>A number that counts up or down to its new value; so far it is there at once.</summary>
public class QorNumberAnimationGUI : Component
{
    public Label? label;

    internal long nowNumber;

    public void SetNumber(long value, bool runSkill)
    {
        nowNumber = value;
        label.Alive()?.Text = value.ToString();
    }

    public bool SetNumberAnime1(long value, bool runSkill)
    {
        var isNew = value != nowNumber;
        SetNumber(Math.Max(0, value), runSkill);
        return isNew;
    }
}
