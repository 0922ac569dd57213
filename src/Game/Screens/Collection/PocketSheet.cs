namespace Vantoria.Game.Screens.Collection;

/// <summary>What was taken out of its pocket: all there is to know about it, while the figure on the rug tries it on.</summary>
public abstract class PocketSheet : Component
{
    /// <summary>After the skill has ended, until the same tap or key can't also close the sheet.</summary>
    const float Settling = 0.3f;

    /// <summary>In front of the room.</summary>
    static readonly Vector3 skillPlace = new(0, 30, -1400);

    public PositionTween Tween;
    public SceneObject IconRoot;
    public Label labelItemName, labelItemNameCategory;

    /// <summary>What it does, one thing in each.</summary>
    public Label[] Lines = [];

    public SceneObject skillPreviewButton;
    public Template skillPreview;

    Action closed;
    QorItemIcon? icon;
    QorCollectionSkillPreview? srcSkillPrevie;
    (int Job, int Level, bool IsMember, int Weapon) skill;
    float skillEnded = float.MinValue;

    internal bool IsOpen { get; private set; }

    /// <summary>A skill is at work in front of everything.</summary>
    internal bool ShowsSkill => srcSkillPrevie.Alive() != null || Time.Now < skillEnded + Settling;

    protected QorListScene Book { get; private set; }

    protected static string Text(int id) => Tables.GetText(id);

    protected static string Text(int id, object value) => Tables.GetText(id).Replace("%d", value.ToString());

    /// <param name="closed">The list can be used again.</param>
    internal void Init(QorListScene book, Action closed) => (Book, this.closed) = (book, closed);

    public void TapBackButton() => GoBack();

    /// <summary>False when there was nothing to close.</summary>
    internal bool GoBack()
    {
        if (!IsOpen)
            return false;
        // It ends by itself, with its own words closed first.
        if (ShowsSkill || Tween.Enabled)
            return true;
        QorSoundManager2.Instance.Alive()?.PlayPresetSe(ButtonSounds.No, 1, 1);
        IsOpen = false;
        Tween.Play(forward: false);
        Book.ShowReader();
        closed();
        return true;
    }

    public void TapSkillPreview()
    {
        if (!IsOpen || ShowsSkill || Instantiate(skillPreview, Book.Transform) is not { } made)
            return;
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (skillPlace, Vector3.One);
        srcSkillPrevie = made.Get<QorCollectionSkillPreview>()!;
        srcSkillPrevie.Init(skill.Job, skill.Level, skill.IsMember, skill.Weapon, Object, nameof(EndSkillPreview));
    }

    /// <summary>Told by the skill.</summary>
    public void EndSkillPreview() => (srcSkillPrevie, skillEnded) = (null, Time.Now);

    protected override void DisableStep() => PutIconBack();

    protected void Open(int id, int level, string name, string category, IEnumerable<string> lines)
    {
        (labelItemName.Text, labelItemNameCategory.Text) = (name, category);
        var line = 0;
        foreach (var words in lines.Where(words => words != "").Take(Lines.Length))
            Lines[line++].Text = words;
        for (; line < Lines.Length; line++)
            Lines[line].Text = "";

        PutIconBack();
        icon = QorIconPoolManager.Instance.CreateItemIcon(id, false, false, level, -1, -1, false, IconRoot.Transform)?.Get<QorItemIcon>();
        if (icon != null)
        {
            icon.Transform.LocalPosition = Vector3.Zero;
            icon.SetDisableAllText();
            icon.DisableZIcon();
        }
        IsOpen = true;
        Tween.Play();
    }

    protected void Darken() => icon.Alive()?.SetColor(new(0.36f, 0.28f, 0.2f, 0.3f));

    /// <summary>A job of 0 has none to show.</summary>
    protected void OfferSkill(int job, int level = 1, bool isMember = false, int weapon = 0)
    {
        skill = (job, level, isMember, weapon);
        skillPreviewButton.SetActive(job > 0);
    }

    void PutIconBack()
    {
        if (icon.Alive() is { } used)
            QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(used.Object, true);
        icon = null;
    }
}
