namespace Vantoria.Game.Screens.Collection;

/// <summary>Details of the item that was taken out of its pocket, while the figure on the rug tries it on.</summary>
public abstract class PocketSheet : Component
{
    public PositionTween Tween;
    public QorCollectionItemPreviewInfo Info;
    public SkillButton Skill;

    Action closed;

    internal bool IsOpen { get; private set; }

    protected BookRoom Book { get; private set; }

    protected static string Text(int id) => Tables.GetText(id);

    protected static string Text(int id, int value) => EffectText.With(Tables.GetText(id), value);

    protected static string Text(int id, string value) => Tables.GetText(id).Replace("%d", value);

    /// <param name="closed">The list can be used again.</param>
    internal void Init(BookRoom book, Action closed)
    {
        (Book, this.closed, Skill.Screen) = (book, closed, book.Transform);
        Info.Init(book.Transform);
    }

    public void TapBackButton() => GoBack();

    /// <summary>False when there was nothing to close.</summary>
    internal bool GoBack()
    {
        if (!IsOpen)
            return false;
        if (Skill.IsAtWork || Tween.Enabled || CloseWindow())
            return true;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        IsOpen = false;
        Tween.Play(forward: false);
        Book.ShowReader();
        closed();
        return true;
    }

    /// <summary>False when none is open in front of the sheet.</summary>
    protected virtual bool CloseWindow() => Info.GoBack();

    protected void Open()
    {
        IsOpen = true;
        Tween.Play();
    }
}
