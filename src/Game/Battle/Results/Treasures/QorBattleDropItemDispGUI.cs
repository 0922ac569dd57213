/*
 * Shows a running number of drops beside a picture, for the one kind that Init is given. Init
 * remembers the kind, sets the picture that GetBoxName maps to it and zeroes the number, so it has
 * to come before AddCount and SetCount. The number itself is held by numberGUI; without one,
 * counts are dropped silently.
 */
namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>Counts the drops of one kind on the battle's screen.</summary>
public class QorBattleDropItemDispGUI : Component
{
    /// <summary>
    /// ChangeDisp parks the display here instead of switching it off, so AddCount and SetCount work
    /// on it while it is out of sight.
    /// </summary>
    static readonly Vector3 offScreen = new(0, -3000, 0);

    public Sprite? iconSprite, batuSprite;
    public QorNumberAnimationGUI? numberGUI;
    public Tweener? scaleTween;
    public Transform? offsetTransform;

    DropItemType iconType;

    public void Init(DropItemType itype)
    {
        iconType = itype;
        // A kind without a picture gives an empty name; the sprite then keeps the picture it had.
        if (GetBoxName(itype) is { Length: > 0 } box)
            iconSprite.Alive()?.SpriteName = box;
        SetCount(0);
    }

    public void AddCount(int count) => numberGUI.Alive()?.AddNumberAnime1(count, true);

    public void SetCount(int count) => numberGUI.Alive()?.SetNumber(count, true);

    public void ChangeDisp(bool sw) => offsetTransform.Alive()?.LocalPosition = sw ? Vector3.Zero : offScreen;

    public DropItemType GetIconType() => iconType;

    /// <summary>Empty for types without a picture.</summary>
    public static string GetBoxName(DropItemType type) => type switch
    {
        DropItemType.ExpWeapon => "ic_result_ball_weapon01",
        DropItemType.ExpAcce => "ic_result_ball_acc01",
        DropItemType.ExpPrincess => "ic_result_ball_princess01",
        DropItemType.ExpPrincessAcce => "ic_result_ball_princess_acc",
        DropItemType.WoodBox => "ic_treasurebox01",
        DropItemType.SilverBox => "ic_treasurebox02",
        DropItemType.GoldBox => "ic_treasurebox03",
        DropItemType.RainbowBox => "ic_char_hime",
        DropItemType.ThiefBox => "ic_treasurebox04",
        DropItemType.JewelBox => "ic_treasurebox05",
        DropItemType.RagBag => "ic_treasurebox06",
        DropItemType.PlatinumBox => "ic_treasurebox07",
        DropItemType.AncientBox => "ic_treasurebox08",
        DropItemType.rare10DressDrop => "ic_dress_princess_dream",
        DropItemType.AncientBoxPresent => "ic_presentbox09",
        DropItemType.AncientBoxEgg01 => "ic_treasurebox_egg01",
        DropItemType.AncientBoxEgg02 => "ic_treasurebox_egg02",
        _ => "",
    };
}
