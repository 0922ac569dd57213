using System.Text;

namespace Vantoria.Game.Screens.StageSelect.Help;

/// <summary>One character with its trade and name; new until the player has had a look at its family. Lists of members use it, too.</summary>
public class QorCharacterHelpItem : Component
{
    const float LargestName = 20;

    /// <summary>Width of a letter, relative to a full-width character.</summary>
    const float NarrowWidth = 0.6f;

    /// <summary>Long names in the lists of other screens, which are narrower.</summary>
    static readonly Dictionary<int, Vector3> longNames = Sizes(
        (new(18, 20, 25), [73]), (new(15, 20, 20), [222, 257]), (new(16, 20, 20), [223, 224, 277]),
        (new(14, 20, 25), [225, 230, 255, 266, 275, 293, 294, 303, 304, 315, 322]), (new(12, 20, 25), [226, 228, 256]), (new(17, 20, 25), [227, 267]),
        (new(19, 20, 25), [238, 268, 280]), (new(13, 20, 25), [258]), (new(11, 20, 25), [279]), (new(16, 20, 1), [306]), (new(12, 19, 1), [309, 310]),
        (new(18, 20, 1), [317]), (new(15, 20, 1), [323]));

    public Sprite IconSprite, NewSprite;
    public Label NameLabel;
    public BoxCollider bCollider;
    public DragContents? DragPanelContents;

    /// <summary>Null in the list of another screen.</summary>
    QorCharacterHelp? CharacterHelp;

    int ItemId, BtnTextId;

    public void OnClick()
    {
        if (CharacterHelp.Alive() is not { } help)
            return;
        help.JobTransState = false;
        help.ShowSkillPreview(ItemId, BtnTextId);
        NewSprite.Enabled = false;
    }

    public void SetCharacter(int itemId, QorCharacterHelp? characterHelp, int btnTextId)
    {
        Begin(itemId, characterHelp, btnTextId);
        if (Tables.GetTableData("itemdatas") is not { } items || !items.ContainsId(itemId))
        {
            QorLogManager.Instance?.LogError("ItemDataError");
            return;
        }
        QorIconManager2.Instance.ApplyIcon(IconSprite, items.GetIntFromId(itemId, "icon"));
        var job = Rules.GetJobCategoryText(itemId);
        var name = Tables.GetText(items.GetIntFromId(itemId, "text"));
        NameLabel.Text = $"{job}\n{name}";
        NameLabel.Transform.LocalScale = characterHelp != null
            ? NameSize(job, name, characterHelp.Grid.CellWidth)
            : longNames.GetValueOrDefault(itemId, new(20, 20, 20));
        NewSprite.Enabled = !User.HasSeenHelp(QorUserDataUpdate.HelpPage, itemId);
    }

    /// <summary>Shows the player's character with this job.</summary>
    /// <param name="genesis">The highest form of the job.</param>
    public void SetPlayerCharacter(int itemId, QorCharacterHelp? characterHelp, int btnTextId, Atlas? atlas, bool genesis)
    {
        Begin(itemId, characterHelp, btnTextId);
        IconSprite.Atlas = atlas;
        IconSprite.SpriteName = PlayerIcon(itemId, genesis);
        var job = Rules.GetJobCategoryText(itemId);
        NameLabel.Text = job;
        if (characterHelp != null)
            NameLabel.Transform.LocalScale = NameSize(job, "", characterHelp.Grid.CellWidth);
        NewSprite.Enabled = !User.HasSeenHelp(genesis ? QorUserDataUpdate.HelpWeaponSkill : QorUserDataUpdate.HelpSkill, itemId);
    }

    internal static string PlayerIcon(int job, bool genesis) => $"icon_chr_{job:D2}{(genesis ? "_genesis" : "")}";

    public void SetLayer(int layer) => Object.SetLayerTree(layer);

    /// <summary>The size of letters with which both lines fit into a cell.</summary>
    static Vector3 NameSize(string job, string name, float cellWidth)
    {
        const float edges = 26;
        var size = Math.Min(LargestName, (cellWidth - edges) / Math.Max(Width(job), Width(name)));
        return new(size, size, 1);
    }

    void Begin(int itemId, QorCharacterHelp? characterHelp, int btnTextId)
    {
        // The pool puts rows away switched off.
        Enabled = true;
        (ItemId, CharacterHelp, BtnTextId) = (itemId, characterHelp, btnTextId);
    }

    /// <summary>In full-width characters, which take three bytes where a letter takes one.</summary>
    static float Width(string text)
    {
        var narrow = (3 * text.Length - Encoding.UTF8.GetByteCount(text)) / 2;
        return NarrowWidth * narrow + (text.Length - narrow);
    }

    static Dictionary<int, Vector3> Sizes(params (Vector3 Size, int[] Items)[] sizes) =>
        sizes.SelectMany(size => size.Items.Select(item => (item, size.Size))).ToDictionary();
}
