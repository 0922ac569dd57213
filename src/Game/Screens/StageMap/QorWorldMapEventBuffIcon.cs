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

    /// <summary>Beside the mark, which moves aside for it.</summary>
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

    internal int BuffIconType;

    /// <param name="islarge">The type is one of the large categories that the map shows.</param>
    public void SetupIcon(int type, bool islarge)
    {
        BuffIconType = type;
        if (atlas01 != null && atlas02 != null)
            Icon.Atlas = type >= (islarge ? SecondLarge : SecondSmall) ? atlas02 : atlas01;
        Icon.SpriteName = (islarge ? LargeIconName : SmallIconName)[type];
        BG.SpriteName = !islarge && type <= LastDrop ? "ic_buff_detail_frame" : "ic_buff_category_frame";
        Flash.Enabled = false;
        Explanation.Alive()?.Enabled = false;
        IoncRoot.Transform.LocalPosition = Vector3.Zero;
    }

    /// <summary>Shows the bonus as text beside the mark; both together stand in the middle.</summary>
    /// <param name="room">Width for the text.</param>
    internal void Explain(int stage, int room)
    {
        if (Explanation.Alive() is not { } words)
            return;
        words.LineWidth = room;
        // The foe that may wait at any time has no large category, but the same words as that of an event.
        words.Text = QorEventBuffExplanation.TextOf(BuffIconType == (int)WorldMapEventBuffIconType.ex_boss_onoff
            ? WorldMapEventBuffLargeCategory.EX_Battle : StageGains.CategoryOf(BuffIconType), stage);
        words.Enabled = true;
        var end = words.Transform.LocalPosition.X + words.RelativeSize.X * words.Transform.LocalScale.X;
        IoncRoot.Transform.LocalPosition = new((BG.Transform.LocalScale.X / 2 - end) / 2, 0, 0);
    }

    /// <summary>Ends the flash.</summary>
    public void StopWaitEventBuffIconEffect()
    {
        foreach (var tween in (IEnumerable<Tweener>)[.. tScale, .. tRotation, .. tAlpha])
            tween.Enabled = false;
    }
}
