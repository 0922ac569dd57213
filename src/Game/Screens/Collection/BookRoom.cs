namespace Vantoria.Game.Screens.Collection;

/// <summary>A page of the Other menu that looks like a room of its own. A figure reads there, and tries on items from the lists.</summary>
public abstract class BookRoom : QorOtherBase
{
    public QorBackButton BackButton;

    public RoomEntrance Entrance;

    public RoomFigure Figure;

    /// <summary>The reading figure, and the item in its hands.</summary>
    public int Reader, ReaderTool;

    /// <summary>Pictures on the bookmarks, and the items that they show.</summary>
    public Sprite[] Marks = [];
    public int[] MarkItems = [];

    public override bool TakesWholeRoom => true;

    public override void ProcessStart()
    {
        HideBackButton();
        ShowReader();
        Entrance.Open();
        for (var i = 0; i < Marks.Length; i++)
            QorIconManager2.Instance.Alive()?.ApplyIcon(Marks[i], MarkItems[i]);
    }

    /// <summary>Out of the list that is open.</summary>
    internal virtual void CloseList() => Close();

    internal void SetTitleLabel(int id) => BackButton.SetTitleLabel(id);

    internal void ShowReader() => Figure.ShowMember(Reader, ReaderTool);

    /// <summary>Back to the page that led here.</summary>
    protected void Close()
    {
        PlayBackSound();
        Entrance.Close();
        ShowBackButton();
        Reverse();
    }
}
