namespace Vantoria.Game.Screens.StageMap;

// Layout of the tiers, with their bonuses and the share of drops that the player has found.
public partial class QorRankListController
{
    /// <summary>Height of a tier: plain, and with a row of bonuses.</summary>
    const int NonEventYInterval = 320, SetEventYInterval = 390;

    const int BuffSpace = 120;

    /// <summary>So many bonuses have room for words beside them, on an upright screen too.</summary>
    const int MostExplained = 2;

    /// <summary>Width for those words, beside another bonus and alone.</summary>
    const int SharedRoom = 230, WholeRoom = 540;

    /// <summary>An upright screen has room for so many ranks side by side; the others of their tier stand below.</summary>
    const int UprightRow = 3;

    /// <summary>Distance from the first row of a tier to the second.</summary>
    public const int RowHeight = 184;

    // By tier.
    public SceneObject[] TitleObj = [];
    public SceneObject[] BattlTypeRoot = [];
    public SceneObject[] RankListRoot = [];
    public SceneObject[] EventBuffIconRoot = [];
    public SceneObject[] RankBGNoLine = [], RankBGLineOn = [], RankBGStar1 = [], RankBGStar2 = [];
    public SceneObject[] ItemCountRoot = [];
    public Label[] ItemCountLabel = [];
    public SceneObject[] TargetIcon = [];

    /// <summary>In the first lessons it stands where the drops are counted later.</summary>
    public SceneObject? LessonHint;

    /// <summary>How many drops were found stands in the middle; upright, a button beside it needs room.</summary>
    public float FoundPlace, FoundPlaceBesideButton;

    /// <summary>Offset of the ranks below a row of bonuses.</summary>
    public Vector3 EventBuffIconSetPos = new(0, -70, 0);

    public Vector4 NormalClipRange = new(0, -20, 1000, 490), UprightClipRange = new(0, -147, 1000, 744);

    /// <summary>Height of the middle of a tier's first row.</summary>
    public float RankHeight;

    /// <summary>
    /// Positions of the list when the highest open tier is the ultimate or the technical one, by the number of rows of bonuses: its height, and the
    /// centre of the clipped area.
    /// </summary>
    static readonly (float Y, float Clip)[] placeExtra = [(367, -387), (431, -450), (493, -513), (556, -576)];
    static readonly (float Y, float Clip)[] placeTecnical = [(78, -98), (142, -162), (205, -225), (470, -490)];

    /// <summary>Items by the tier that drops them.</summary>
    readonly Dictionary<int, List<int>> TempWorldMapDropItemIDList = [];

    readonly List<SceneObject> IconObjectList = [];

    /// <summary>Bonuses stand above so many tiers.</summary>
    int buffRows;

    /// <summary>The tier in tables and lists.</summary>
    static int KeyOf(int stage, int tier) => stage * 100 + tier + 1;

    /// <summary>Whether extra battles can occur on a tier.</summary>
    bool CheckExBattleRankListBG(int tier)
    {
        var isEvent = Rules.IsEventStage(Stage);
        var place = isEvent ? Stage : Stage / 100;
        var isOpen = tier switch
        {
            0 => true,
            1 => tiers.HasTechnical && Run.OpenSurvivalBattle.Contains(place),
            _ => tiers.HasUltimate && Run.OpenUltimateBattle.Contains(Stage),
        };
        return isOpen && (isEvent || Run.OpenAreaList.Contains(place)) && Rules.CheckExBattleStage(Stage);
    }

    void ShowTitle(int tier, bool state)
    {
        TitleObj[tier].SetActive(state);
        ItemCountRoot[tier].SetActive(state);
    }

    void SetRankListPosition()
    {
        buffRows = 0;
        for (var tier = 0; tier < BattlTypeRoot.Length; tier++)
        {
            var drawn = tiers.Has(tier);
            var buffs = IsTutorialOver && (Run.Gains.BuffTypes.ContainsKey(KeyOf(Stage, tier))
                || CheckExBattleRankListBG(tier));
            RankBGNoLine[tier].SetActive(drawn && !buffs);
            RankBGLineOn[tier].SetActive(drawn && buffs);
            RankBGStar1[tier].SetActive(drawn && buffs);
            RankBGStar2[tier].SetActive(drawn && buffs);
            RankListRoot[tier].Transform.LocalPosition = buffs ? EventBuffIconSetPos : Vector3.Zero;
            buffRows += buffs ? 1 : 0;
        }
        StandTiers();

        DamageTrialPanel.SetActive(Run.IsDamageTrialStage());
        if (Run.IsDamageTrialStage())
            DamageTrialLabel.Text = $"{Run.UpdateDamageTrialMaxDamage(0):#,0}";
    }

    void StandTiers()
    {
        float y = 0;
        for (var tier = 0; tier < BattlTypeRoot.Length; tier++)
        {
            BattlTypeRoot[tier].Transform.LocalPosition = new(0, y, 0);
            y -= HeightOf(tier);
        }
    }

    void StandFound()
    {
        for (var tier = 0; tier < ItemCountRoot.Length; tier++)
            ItemCountRoot[tier].Transform.LocalPosition =
                new(IsUpright && DropItemListWithStageButton[tier].Object.ActiveSelf ? FoundPlaceBesideButton : FoundPlace, 0, 0);
    }

    int HeightOf(int tier) => (RankBGLineOn[tier].ActiveSelf ? SetEventYInterval : NonEventYInterval) + (IsUpright ? RowHeight : 0);

    void StandRanks()
    {
        QorStageAdjuster.Instance.adjustPositionLevelBases(ref LevelBase);
        for (var first = 0; first < LevelBase.Length; first += TecnicalStart)
        {
            var tier = LevelBase.AsSpan(first, Math.Min(TecnicalStart, LevelBase.Length - first));
            var shown = 0;
            foreach (var rank in tier)
                shown += rank.Object.ActiveSelf ? 1 : 0;
            for (var i = 0; i < tier.Length; i++)
            {
                var node = tier[i].Transform;
                if (!IsUpright)
                {
                    node.LocalPosition = node.LocalPosition with { Y = RankHeight };
                    continue;
                }
                int row = i / UprightRow, inRow = Math.Min(shown - row * UprightRow, UprightRow);
                var x = (i % UprightRow - (inRow - 1) / 2f) * QorStageAdjuster.MinWidth;
                node.LocalPosition = new(x, RankHeight - row * RowHeight, node.LocalPosition.Z);
            }
        }
    }

    /// <summary>Begins with the highest tier that is open.</summary>
    void InitOffsetPos()
    {
        DraggablePanel.DisableSpring();
        (OffsetPanel.Transform.LocalPosition, OffsetPanel.ClipRange) = (Vector3.Zero, IsUpright ? UprightClipRange : NormalClipRange);
        if (!IsTutorialOver || Stage <= 0)
            return;
        if (IsUpright)
        {
            BeginUpright(tiers.HighestOpen);
            return;
        }
        if (tiers.HighestOpen == 0)
            return;
        var (y, clip) = (tiers.IsUltimateOpen ? placeExtra : placeTecnical)[buffRows];
        OffsetPanel.Transform.LocalPosition = new(0, y, 0);
        OffsetPanel.ClipRange = NormalClipRange with { Y = clip };
    }

    /// <summary>Scrolls so that this tier is completely visible, with as much as possible of those above it.</summary>
    void BeginUpright(int tier)
    {
        var y = Math.Max(HeightOf(tier) - BattlTypeRoot[tier].Transform.LocalPosition.Y - UprightClipRange.W, 0);
        OffsetPanel.Transform.LocalPosition = new(0, y, 0);
        OffsetPanel.ClipRange = UprightClipRange with { Y = UprightClipRange.Y - y };
    }

    void CreateEventBuffIcon()
    {
        RecycleEventBuffIcon();
        if (!IsTutorialOver)
            return;
        for (var tier = 0; tier < EventBuffIconRoot.Length; tier++)
        {
            if (Run.Gains.BuffTypes.GetValueOrDefault(KeyOf(Stage, tier)) is { Count: > 0 } kinds)
            {
                kinds.Sort();
                AddBuffIcons(tier, Rules.BuffListComparerSmall(kinds));
            }
            else if (CheckExBattleRankListBG(tier))
                AddBuffIcons(tier, [(int)WorldMapEventBuffIconType.ex_boss_onoff]);
        }
    }

    void AddBuffIcons(int tier, List<int> kinds)
    {
        // Both say that a strong enemy may wait.
        if (kinds.Contains((int)WorldMapEventBuffIconType.ex_boss_onoff))
            kinds = kinds.FindAll(kind => kind != (int)WorldMapEventBuffIconType.ex_battle);
        var x = -kinds.Sum(SpaceOf) / 2f;
        foreach (var kind in kinds)
        {
            x += SpaceOf(kind) / 2f;
            var icon = QorWorldMapEventBuffIconPoolManager.Instance.CreateWorldMapEventBuffIcon();
            if (icon != null && icon.Get<QorWorldMapEventBuffIcon>() is { } script)
            {
                icon.Transform.SetParent(EventBuffIconRoot[tier].Transform, keepWorld: false);
                (icon.Transform.LocalPosition, icon.Transform.LocalScale) = (new(x, 0, 0), Vector3.One);
                script.SetupIcon(kind, false);
                if (IsExplained(kind))
                    script.Explain(Stage, kinds.Count > 1 ? SharedRoom : WholeRoom);
                icon.Get<BoxCollider>()?.Enabled = false;
                IconObjectList.Add(icon);
            }
            else
                QorWorldMapEventBuffIconPoolManager.Instance.RecycleWorldMapEventBuffIcon(icon);
            x += SpaceOf(kind) / 2f;
        }

        int SpaceOf(int kind) => IsExplained(kind) ? BuffSpace * 3 : BuffSpace;

        // The foe that may wait is worth a word among many bonuses, too.
        bool IsExplained(int kind) => kinds.Count <= MostExplained || kind == (int)WorldMapEventBuffIconType.ex_boss_onoff;
    }

    void RecycleEventBuffIcon()
    {
        foreach (var icon in IconObjectList)
            QorWorldMapEventBuffIconPoolManager.Instance.Alive()?.RecycleWorldMapEventBuffIcon(icon);
        IconObjectList.Clear();
    }

    void UpdateDropItemPercent()
    {
        TempWorldMapDropItemIDList.Clear();
        Run.RankWorldMapDropItemIDList = [];
        LessonHint.Alive()?.SetActive(IsLesson);
        for (var tier = 0; tier < ItemCountRoot.Length; tier++)
        {
            var button = DropItemListWithStageButton[tier];
            ItemCountRoot[tier].SetActive(false);
            button.Object.SetActive(false);
            if (!tiers.IsOpen(tier) || DropsOf(tier) is not { } drops)
                continue;
            TempWorldMapDropItemIDList[KeyOf(Stage, tier)] = drops;
            if (drops.Count == 0)
                continue;
            if (IsLesson)
                continue;
            var owned = drops.Count(item => User.GetItemInfo(item) != null);
            ItemCountRoot[tier].SetActive(true);
            ItemCountLabel[tier].Text = ((int)((float)owned / drops.Count * 100)).ToString();
            if (!IsTutorialOver || sManager.DropItemWithStageList == null)
                continue;
            button.Object.SetActive(true);
            button.SetData(this, KeyOf(Stage, tier));
        }
        StandFound();
    }

    void UpdateTargetItemIcon()
    {
        var target = QorOptionSettings.Instance.GetTargetItemId();
        for (var tier = 0; tier < TargetIcon.Length; tier++)
            TargetIcon[tier].SetActive(target >= 1 && DropsOf(tier)?.Contains(target) == true);
    }

    /// <summary>Null when the tier has no list.</summary>
    List<int>? DropsOf(int tier)
    {
        const string drops = "world_map_drop_item_list";
        var key = KeyOf(Stage, tier);
        if (Tables.GetIntFromLabel(drops, key, "dflg") != 1)
            return null;
        List<int> items = [];
        for (var i = 1; i <= Run.DropItemListMaxNum && Tables.GetIntFromLabel(drops, key, "item_id_" + i) is not 0 and var item; i++)
            if (!items.Contains(item))
                items.Add(item);
        return items;
    }
}
