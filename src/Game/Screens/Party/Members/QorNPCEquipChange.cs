namespace Vantoria.Game.Screens.Party.Members;

/// <summary>Weapons that a companion could carry. He tries on a tapped one. Those that need a higher level or more copies are dimmed and say so.</summary>
public class QorNPCEquipChange : Component
{
    /// <summary>Numbers from here on are a single item in place of a category.</summary>
    const int FirstItem = 10_000;

    /// <summary>Difference between the category of a trade's weapons and that of its evolution weapons.</summary>
    const int TallerWeapons = 800;

    const int PlusNeeded = 20000144, TooYoung = 20000091;

    static readonly QorItemSortDescendingOrderClass finestFirst = new();
    static readonly QorItemSortAscendingOrderClass plainestFirst = new();

    public QorNPCUpgradeEquipScene Parent;
    public IconGrid List;
    public RoomTabs Tabs;

    /// <summary>The first entry: takes up the companion's first weapon again.</summary>
    public QorNPCRemoveIcon RemoveIcon;

    public QorNPCItemConfirmationDialog ItemConfirmationDialog;

    /// <summary>The page of help that opens with the first weapon of an attribute.</summary>
    public int elementHelpID;

    /// <summary>By kind; an empty kind has no tab.</summary>
    readonly List<QorItemClass>[] kinds = [[], [], []];

    readonly List<QorItemClass> shown = [];

    float[] tabPlaces = [];
    Trainee member;

    enum Kind
    {
        Usual = 0,
        Element = 1,
        Taller = 2,
    }

    internal SORT_TYPE SortType { get; private set; } = SORT_TYPE.DESCENDING;

    public enum SORT_TYPE
    {
        ASCENDING = 0,
        DESCENDING = 1,
    }

    internal void UpdateNPCEquipChange(Trainee owner)
    {
        member = owner;
        CreateItemList();
        ShowTabs();
        var now = Array.FindIndex(kinds, weapons => weapons.Exists(weapon => weapon.itemId == owner.Weapon));
        ShowKind(now >= 0 ? now : Math.Max(Array.FindIndex(kinds, weapons => weapons.Count > 0), 0));
        ItemConfirmationDialog.SetSelectItem(owner, owner.Weapon, isCarried: true);
    }

    /// <summary>The kitchen has made a weapon: those for companions all make them taller.</summary>
    internal void ShowTaller()
    {
        if (kinds[(int)Kind.Taller].Count > 0)
            ShowKind((int)Kind.Taller);
    }

    public void TapTab(SceneObject tab)
    {
        if (Parent.IsBusy || Tabs.IndexOf(tab) is not (>= 0 and var kind) || kind == Tabs.Open)
            return;
        ShowKind(kind);
        if (kind != (int)Kind.Element || elementHelpID == 0 || SlotMark.ElementHelp.Value != 0)
            return;
        QorPopUpManager.Instance.DrawHelp(elementHelpID, () =>
        {
            SlotMark.ElementHelp.Value = 1;
            Preferences.Save();
        });
    }

    public void TapSortButton()
    {
        if (Parent.IsBusy)
            return;
        SortType = SortType == SORT_TYPE.DESCENDING ? SORT_TYPE.ASCENDING : SORT_TYPE.DESCENDING;
        ShowKind(Tabs.Open);
    }

    /// <summary>The first place was tapped.</summary>
    public void RemoveClick()
    {
        if (Parent.IsBusy)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        Parent.SetChangeNPCWeapon(0);
    }

    /// <summary>Keeps the weapon that he is trying on.</summary>
    public void TapEquipButton()
    {
        if (Parent.IsBusy || !ItemConfirmationDialog.CanEquip)
            return;
        var weapon = ItemConfirmationDialog.Item;
        User.SetEquipItemIDList(weapon);
        Parent.SetChangeNPCWeapon(weapon);
    }

    protected override void CreationStep()
    {
        tabPlaces = Array.ConvertAll(Tabs.Tabs, tab => tab.Transform.LocalPosition.X);
        (List.Make, List.First) = (MakeIcon, RemoveIcon.Object);
        List.Tapped = place => IconClick(shown[place]);
        RemoveIcon.SetIconClick(Object, nameof(RemoveClick));
    }

    void IconClick(QorItemClass weapon)
    {
        if (Parent.IsBusy)
            return;
        var id = weapon.itemId;
        if (CopiesFor(weapon) is > 0 and var copies)
        {
            RoomScreen.Say(PlusNeeded, $"{copies}");
            return;
        }
        if (!IsOldEnough(weapon))
        {
            SayTooYoung(weapon.itemId);
            return;
        }
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        ItemConfirmationDialog.SetSelectItem(member, id, isCarried: id == member.Weapon && member.HasChosen);
        Parent.Figure.ShowMember(member.JobWith(id), Trainee.InHand(id), member.SkillLevelAt(member.Level));
    }

    bool MayCarry(QorItemClass weapon) => CopiesFor(weapon) == 0 && IsOldEnough(weapon);

    bool IsOldEnough(QorItemClass weapon) => Rules.CheckLevelLimit(weapon.itemId, member.FirstLevel);

    /// <summary>How many copies of him a weapon of an attribute asks for; 0 when he has them.</summary>
    int CopiesFor(QorItemClass weapon)
    {
        if (!Rules.IsElementWeapon(member.Job, weapon.itemId) || Rules.CanEquipElementWeapons(member.Job, weapon.itemId))
            return 0;
        Rules.HasSpecialSkillData(weapon.itemId, out _, out var copies);
        return copies;
    }

    /// <summary>Lists the weapons of his job and of its evolved form. A few companions may only carry those in their rows.</summary>
    void CreateItemList()
    {
        foreach (var weapons in kinds)
            weapons.Clear();
        var (one, other) = Rules.WeaponsFor(member.JobID);
        int[] allowed = [one, other];
        if (Array.Exists(allowed, id => id >= FirstItem))
        {
            foreach (var id in allowed)
            {
                if (id >= FirstItem && User.GetItemInfo(id) is { } owned)
                    Add(owned);
            }
            return;
        }
        var first = Array.Find(allowed, id => id != 0);
        if (first == 0)
            return;
        var trade = first > TallerWeapons && Rules.IsEvolvedJob(first) ? first - TallerWeapons : first;
        foreach (var owned in User.InventoryInfoDict.Values)
        {
            var category = User.GetItemCategory(owned.itemId);
            if (category == trade || category == trade + TallerWeapons)
                Add(owned);
        }
    }

    void Add(QorInventoryInfo owned)
    {
        if (owned.itemNum < 1 || !TrainingPrice.IsLevel(LevelFor(owned.itemId)) || QorItemClass.Of(owned) is not { } weapon)
            return;
        var kind = Rules.IsElementWeapon(member.Job, weapon.itemId) ? Kind.Element
            : Rules.MemberTransmigrationCategoryCheck(weapon.Category) ? Kind.Taller
            : Kind.Usual;
        kinds[(int)kind].Add(weapon);
    }

    /// <summary>Side by side, and none where there is nothing to choose.</summary>
    void ShowTabs()
    {
        var seen = 0;
        var isChoice = kinds.Count(weapons => weapons.Count > 0) > 1;
        for (var kind = 0; kind < kinds.Length; kind++)
        {
            var tab = Tabs.Tabs[kind];
            tab.SetActive(isChoice && kinds[kind].Count > 0);
            if (tab.ActiveSelf)
                tab.Transform.LocalPosition = tab.Transform.LocalPosition with { X = tabPlaces[seen++] };
        }
    }

    void ShowKind(int kind)
    {
        Tabs.Show(kind);
        shown.Clear();
        shown.AddRange(kinds[kind]);
        shown.Sort(SortType == SORT_TYPE.DESCENDING ? finestFirst : plainestFirst);
        // Weapons that he can't carry yet come last, on lines of their own.
        var open = shown.FindAll(MayCarry);
        shown.RemoveAll(MayCarry);
        shown.InsertRange(0, open);
        List.Show(shown.Count, open.Count, free: 1, fromTop: true);
    }

    /// <summary>Tells from which level on a companion may carry the weapon.</summary>
    internal static void SayTooYoung(int weapon) => RoomScreen.Say(TooYoung, $"{LevelFor(weapon)}");

    QorItemIcon? MakeIcon(int place)
    {
        var weapon = shown[place];
        if (QorIconPoolManager.Instance.CreateItemIcon(weapon.itemId, false, false, weapon.itemLevel, -1, -1, false,
            null)?.Get<QorItemIcon>() is not { } icon)
            return null;
        icon.SetDisableAllText();
        // All others have the attribute of their companion.
        if (Rules.IsElementWeapon(member.Job, weapon.itemId) && Rules.HasSpecialSkillData(weapon.itemId, out var element, out _))
            icon.ShowElement(element);
        else
            icon.DisableZIcon();
        icon.CheckIconSet(weapon.itemId == member.Weapon && member.HasChosen);
        if (!User.GetEquipItemIDList(weapon.itemId) && weapon is { itemLevel: 0, itemExp: 0 })
            icon.ShowNew();
        if (!MayCarry(weapon) && icon.itemNumDraw.Alive() is { } tag)
            (tag.Text, tag.Enabled) = (CopiesFor(weapon) is > 0 and var copies ? $"+{copies}" : $"Lv{LevelFor(weapon.itemId)}", true);
        return icon;
    }

    /// <summary>The lowest level at which the companion may carry the weapon.</summary>
    static int LevelFor(int weapon)
    {
        var level = Run.NPCEquipChangeLevel;
        while (level < Run.MaxCharaLV && !Rules.CheckLevelLimit(weapon, level))
            level++;
        return level;
    }
}
