namespace Vantoria.Game.Screens.StageMap;

/// <summary>One bonus of a stage: in the row over an area, or among the ranks of a stage.</summary>
public class QorWorldMapEventBuffIcon : Component
{
    /// <summary>The first pictures of the second atlas.</summary>
    const int SecondLarge = 13, SecondSmall = 18;

    /// <summary>Kinds of drops, which have a frame of their own.</summary>
    const int LastDrop = 5;

    public Sprite Icon, BG, Flash;
    public SceneObject IoncRoot;

    /// <summary>In the list of ranks a hidden enemy is also announced by this text, and the mark moves aside for it.</summary>
    public Label? Warning;
    public Vector3 WarningPlace;

    /// <summary>Stands in the place of the warning.</summary>
    public Label? Explanation;

    public ScaleTween[] tScale = [];
    public RotationTween[] tRotation = [];
    public AlphaTween[] tAlpha = [];
    public Atlas? atlas01, atlas02;

    public string[] LargeIconName =
    [
        "", "ic_buff_drop_all", "ic_buff_exp", "ic_buff_cost", "ic_buff_crown", "ic_buff_ex_battle", "ic_buff_other", "ic_buff_technical_1",
        "ic_buff_technical_2", "ic_buff_kick_wait", "ic_buff_ban_kakusei", "ic_buff_fixed_deck", "ic_buff_clear_time", "ic_buff_element_1",
        "ic_buff_element_2",
    ];

    public string[] SmallIconName =
    [
        "", "ic_buff_gold", "ic_buff_jewel", "ic_buff_platinum", "ic_buff_material", "ic_buff_rainbow", "ic_buff_exp", "ic_buff_cost",
        "ic_buff_crown", "ic_buff_ex_battle", "ic_buff_other", "ic_buff_technical_1", "ic_buff_technical_2", "ic_buff_kick_wait",
        "ic_buff_ban_kakusei", "ic_buff_fixed_deck", "ic_buff_clear_time", "ic_buff_ex_battle_02", "ic_buff_element_1", "ic_buff_element_2",
    ];

    internal QorWorldMapEventBuffIconBase? WorldMapEventBuffIconBase;
    internal int StageID, BuffIconType;

    /// <param name="islarge">The type is one of the large categories that the map shows.</param>
    /// <param name="row">Null in the list of a stage's ranks.</param>
    public void SetupIcon(int type, bool islarge, QorWorldMapEventBuffIconBase? row, int stageID)
    {
        (WorldMapEventBuffIconBase, StageID, BuffIconType) = (row, stageID, type);
        if (atlas01 != null && atlas02 != null)
            Icon.Atlas = type >= (islarge ? SecondLarge : SecondSmall) ? atlas02 : atlas01;
        Icon.SpriteName = (islarge ? LargeIconName : SmallIconName)[type];
        BG.SpriteName = !islarge && type <= LastDrop ? "ic_buff_detail_frame" : "ic_buff_category_frame";
        Flash.Enabled = false;
        var warns = row == null && !islarge && type == (int)WorldMapEventBuffIconType.ex_boss_onoff;
        Warning.Alive()?.Enabled = warns;
        Explanation.Alive()?.Enabled = false;
        IoncRoot.Transform.LocalPosition = warns ? WarningPlace : Vector3.Zero;
    }

    /// <summary>Shows the bonus as text beside the mark.</summary>
    internal void Explain()
    {
        if (Warning.Alive() is { Enabled: true } || Explanation.Alive() is not { } words)
            return;
        words.Text = QorEventBuffExplanation.TextOf(QorDynamicStatusManager.ChangeWorldMapEventBuffTypeToLeargCategory(BuffIconType));
        words.Enabled = true;
        IoncRoot.Transform.LocalPosition = WarningPlace;
    }

    /// <summary>Ends the flash.</summary>
    public void StopWaitEventBuffIconEffect()
    {
        foreach (var tween in (IEnumerable<Tweener>)[.. tScale, .. tRotation, .. tAlpha])
            tween.Enabled = false;
    }
}
