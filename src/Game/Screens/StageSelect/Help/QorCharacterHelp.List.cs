/*
 * Builds the lists of characters behind the tabs and fills the scrolling grid with rows borrowed
 * from a pool. Prepare calls CreateCharacterListData first, because CreatePlayerJobList filters
 * its result, then loads the icon atlases before the first tab is opened. TapTab sets
 * currentViewMode and calls ResetList, which starts CreateCharacterList; that routine returns the
 * old rows, adds the new ones and updates the dots on the tabs. A turn of the screen only lays the
 * same rows out again, through TurnList.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StageSelect.Help;

// The entries of each tab, and the list itself.
public partial class QorCharacterHelp
{
    /// <summary>More than these don't fit into the window.</summary>
    const int EntriesInView = 10;

    /// <summary>
    /// Position of the panel when nothing is scrolled; TurnList measures the scrolled distance from
    /// its Y.
    /// </summary>
    static readonly Vector3 listPlace = new(0.5f, -72, -1600);

    /// <summary>Visible area of the list, in landscape and in portrait: its centre and its size.</summary>
    internal static readonly Vector4[] listViews = [new(0, 16, 860, 396), new(0, -29, 516, 750)];

    public DraggablePanel DragPanel;
    public Panel ClipPanel;
    public Grid Grid;

    /// <summary>Of the player in all trades, by families of them.</summary>
    public string[] playerIcons = ["P_CharacterHelpPlayerIcon_1"];

    /// <summary>
    /// Rows now borrowed from the pool, in the order shown; RecycleItems gives them back.
    /// </summary>
    internal readonly List<SceneObject> CharaHelpItemList = [];

    /// <summary>All companions, in the server's order.</summary>
    readonly List<CharacterData> CharacterDataList = [];

    // The player's own jobs.
    readonly List<CharacterData> PlayerNoamrlDataList = [], PlayerKakuseiDataList = [], PlayerShinKakuseiDataList = [];

    /// <summary>By job the weapon that gives it its highest form.</summary>
    readonly Dictionary<int, int> ShinKakuseiWeaponDict = [];

    readonly List<Atlas> playerIconAtlases = [];

    /// <summary>One character; its id is that of its job.</summary>
    public record struct CharacterData(int ItemId, bool haveFlg, int btnTextId, int sortId);

    static QorCharacterHelpItemPoolManager? Pool => QorCharacterHelpItemPoolManager.Instance.Alive();

    /// <summary>Under which the player's look at an entry is remembered.</summary>
    static string SeenMark(ViewMode family) => family switch
    {
        ViewMode.PLAYER_NORMAL or ViewMode.PLAYER_KAKUSEI => QorUserDataUpdate.HelpSkill,
        ViewMode.PLAYER_SHINKAKUSEI => QorUserDataUpdate.HelpWeaponSkill,
        _ => QorUserDataUpdate.HelpPage,
    };

    /// <summary>
    /// Loads one atlas after another. An asset that is missing or not an atlas is passed over, and
    /// its entries are then drawn without one.
    /// </summary>
    IEnumerator LoadPlayerIcons()
    {
        if (QorPatchManager.Instance is not { } patches)
            yield break;
        foreach (var icons in playerIcons)
        {
            yield return patches.StartRoutine(patches.WaitLoadAssetBundleObject(Object, icons, false));
            if (patches.GetAssetBundleObject(Object, icons) is Atlas atlas)
                playerIconAtlases.Add(atlas);
        }
    }

    void CreateCharacterListData()
    {
        // Cleared before the check, so that an empty answer leaves an empty list and not the
        // previous one.
        CharacterDataList.Clear();
        if (Run.CharacterMovieList is not { Count: > 0 } characters)
        {
            QorLogManager.Instance?.LogError("ItemDataError");
            return;
        }
        CharacterDataList.AddRange(characters.Tables()
            .Where(character => character.Int("enable_flg", 1) != 0)
            .Select(character => new CharacterData(character.Int("id"), User.GetItemInfo(character.Int("id")) != null, character.Int("btn_text_id"),
                character.Int("sort_id"))));
    }

    /// <summary>
    /// A job that is neither a trade nor an evolved job enters none of the three lists. The entries
    /// are copies, so changing haveFlg and btnTextId leaves CharacterDataList as it was.
    /// </summary>
    void CreatePlayerJobList()
    {
        PlayerNoamrlDataList.Clear();
        PlayerKakuseiDataList.Clear();
        PlayerShinKakuseiDataList.Clear();
        ShinKakuseiWeaponDict.Clear();
        foreach (var entry in CharacterDataList.Select(character => character with { haveFlg = true, btnTextId = 0 }))
        {
            if (Rules.IsTrade(entry.ItemId))
                PlayerNoamrlDataList.Add(entry);
            else if (Rules.IsEvolvedJob(entry.ItemId))
                PlayerKakuseiDataList.Add(entry);
        }
        // Without this table the first two lists still stand, and only the third stays empty.
        if (Tables.GetTableData("mst_special_skill_datas") is not { } skills)
            return;
        foreach (var entry in PlayerKakuseiDataList)
        {
            var row = skills.ContainsIntData("job_id", entry.ItemId);
            // The pattern with var matches any value and merely names the weapon. A job is left
            // out when it has no row or when its weapon is not open yet.
            if (row < 0 || skills.GetIntFromIndex(row, "item_weapon_id") is var weapon && !Rules.getCalendarCollectOpenItem(weapon))
                continue;
            PlayerShinKakuseiDataList.Add(entry);
            // ShowSkillPreview looks the weapon up here by job.
            ShinKakuseiWeaponDict[entry.ItemId] = weapon;
        }
    }

    /// <summary>
    /// The player's families return the stored lists themselves, so callers must not change them;
    /// the others get a new list at each call.
    /// </summary>
    List<CharacterData> CharactersOf(ViewMode family) => family switch
    {
        ViewMode.PLAYER_NORMAL => PlayerNoamrlDataList,
        ViewMode.PLAYER_KAKUSEI => PlayerKakuseiDataList,
        ViewMode.PLAYER_SHINKAKUSEI => PlayerShinKakuseiDataList,
        _ => CharacterDataList.FindAll(character => IsOf(family, character.ItemId)),
    };

    /// <summary>
    /// Each family is tested by itself, so nothing keeps a character out of a second tab, except
    /// that guests are barred from HERO and DOUWA.
    /// </summary>
    static bool IsOf(ViewMode family, int job)
    {
        var isGuest = Tables.IsCollaborationCharacterByNpcEquipItemCategories(job);
        return family switch
        {
            ViewMode.KAKUSEI => Rules.IsAwakened(job),
            ViewMode.NORMAL => Rules.CheckOnlyNormalJob(job),
            ViewMode.MUSUME => Rules.IsDaughter(job),
            ViewMode.COLLABO => isGuest || Rules.IrregularNormalJobChk(job),
            ViewMode.HERO => Rules.IsSSSHeroJobID(job) && !isGuest,
            ViewMode.DOUWA => Rules.IsDouwaJobID(job) && !isGuest,
            _ => false,
        };
    }

    /// <summary>The list stands at its beginning again, in as many columns as the screen has room for.</summary>
    void LayOutList()
    {
        // A spring or speed left from the last scroll would move the panel away from the place set
        // next.
        DragPanel.DisableSpring();
        DragPanel.Speed = Vector2.Zero;
        DragPanel.Transform.LocalPosition = listPlace;
        var view = ClipPanel.ClipRange = listViews[GUIType];
        // Only whole columns count: with cells 200 wide, 860 gives 4 columns and 516 gives 2.
        Grid.MaxPerLine = (int)(view.Z / Grid.CellWidth);
        // Centres the columns on X = 0 and puts the first row 2 units below the upper edge of the
        // view. Four columns of 200 start at -300.
        Grid.Transform.LocalPosition = new((1 - Grid.MaxPerLine) * Grid.CellWidth / 2, view.Y + (view.W - Grid.CellHeight) / 2 - 2, 0);
        Grid.Reposition();
    }

    /// <summary>Held another way, the list shows the same first row.</summary>
    void TurnList()
    {
        // Must be read before LayOutList changes the position and the columns. Scrolled by 250
        // with cells 100 high and 4 columns, the first entry is 2 * 4 = 8; with 2 columns it lies
        // in row 4, so the panel moves by 400.
        var first = (int)((DragPanel.Transform.LocalPosition.Y - listPlace.Y) / Grid.CellHeight) * Grid.MaxPerLine;
        LayOutList();
        DragPanel.Move(new(0, first / Grid.MaxPerLine * Grid.CellHeight));
        DragPanel.Scroll(0);
    }

    void ResetList()
    {
        DragPanel.Enabled = false;
        LayOutList();
        // A fill still under way is stopped first, so that two never add rows to the same grid.
        StopRoutine(nameof(CreateCharacterList));
        StartRoutine(nameof(CreateCharacterList));
    }

    IEnumerator CreateCharacterList()
    {
        DragPanel.Enabled = false;
        RecycleItems();
        var characters = CharactersOf(currentViewMode);
        foreach (var character in characters.OrderBy(character => character.sortId))
            AddItem(character);
        // Comes after the rows, since AddItem marks their entries as seen and the open tab thereby
        // loses its dot.
        ShowNews();
        if (characters.Count == 0)
        {
            AllowTabs(true);
            yield break;
        }
        AllowTabs(false);
        Grid.Reposition();
        // Hidden until labels and icons have their positions.
        Grid.Object.SetActive(false);
        yield return Wait.FrameEnd;
        yield return Wait.FrameEnd;
        Grid.Object.SetActive(true);
        // Ten rows stay fixed, eleven can be dragged.
        DragPanel.Enabled = CharaHelpItemList.Count > EntriesInView;
        AllowTabs(true);
    }

    /// <summary>
    /// If the pool yields no usable row, the entry is skipped and stays unseen.
    /// </summary>
    void AddItem(CharacterData character)
    {
        if (Pool?.CreateHelpItem() is not { } row || row.Get<QorCharacterHelpItem>() is not { } item)
            return;
        CharaHelpItemList.Add(row);
        if (currentViewMode is ViewMode.PLAYER_NORMAL or ViewMode.PLAYER_KAKUSEI or ViewMode.PLAYER_SHINKAKUSEI)
        {
            var isGenesis = currentViewMode == ViewMode.PLAYER_SHINKAKUSEI;
            var icon = QorCharacterHelpItem.PlayerIcon(character.ItemId, isGenesis);
            item.SetPlayerCharacter(character.ItemId, this, character.btnTextId,
                playerIconAtlases.Find(atlas => atlas.GetSprite(icon) != null), isGenesis);
        }
        else
            item.SetCharacter(character.ItemId, this, character.btnTextId);
        row.Transform.SetParent(Grid.Transform, keepWorld: false);
        row.Transform.LocalPosition = Vector3.Zero;
        row.Transform.LocalScale = Vector3.One;
        item.DragPanelContents.Alive()?.Panel = DragPanel;
        Destroy(row.Get<Panel>());
        // The row has read it: it is new for the last time.
        User.SetHelpSeen(SeenMark(currentViewMode), character.ItemId);
    }

    /// <summary>
    /// A tab has its dot while at least one of its entries is unseen. Families with the same
    /// SeenMark share what was seen, so a character met in one of them is no news in another.
    /// </summary>
    void ShowNews()
    {
        foreach (var tab in TabList)
        {
            if (tab.Alive() is not { } there)
                continue;
            var family = (ViewMode)there.tabID;
            there.New.Enabled = CharactersOf(family).Exists(character => !User.HasSeenHelp(SeenMark(family), character.ItemId));
        }
    }

    void AllowTabs(bool allowed)
    {
        // The open tab stays locked even when the others are allowed.
        foreach (var tab in TabList)
            tab.Alive()?.Allow(allowed && tab!.tabID != (int)currentViewMode);
    }

    void RecycleItems()
    {
        foreach (var item in CharaHelpItemList)
            Pool?.RecycleHelpItem(item.Alive());
        // Emptied at once, so that no row goes back to the pool twice.
        CharaHelpItemList.Clear();
    }
}
