namespace Vantoria.Game.Screens.Friends.Profile;

/// <summary>A companion in the party of another player.</summary>
public class PartyMemberRow : Component
{
    public Sprite Face;
    public Label MemberName, Trade;

    internal int Job { get; private set; }

    /// <summary>0 for a free place.</summary>
    internal void Show(int job)
    {
        Job = job;
        Object.SetActive(job > 0);
        if (job <= 0)
            return;
        QorIconManager2.Instance.Alive()?.ApplyIcon(Face, job);
        (MemberName.Text, Trade.Text) = (Tables.GetItemNameFromID(job), Rules.GetJobCategoryText(job));
    }
}
