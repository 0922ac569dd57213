/*
 * Ties one counter on the battle's screen to one DropItemType, together with the sprites, number
 * and tween it is made of.
 */
namespace Vantoria.Game.Battle.Results;

/// <summary>Counts the drops of one kind on the battle's screen.</summary>
public class QorBattleDropItemDispGUI : Component
{
    public Sprite? iconSprite, batuSprite;
    public QorNumberAnimationGUI? numberGUI;
    public Tweener? scaleTween;
    public Transform? offsetTransform;

    /// <summary>
    /// Holds the enum's zero value until it is set, so GetIconType returns that kind before then.
    /// </summary>
    internal DropItemType iconType;

    public void Init(DropItemType itype) => throw new NotImplementedException();

    public void AddCount(int count) => throw new NotImplementedException();

    public void SetCount(int count) => throw new NotImplementedException();

    public void ChangeDisp(bool sw) => throw new NotImplementedException();

    public DropItemType GetIconType() => iconType;

    public static string GetBoxName(DropItemType type) => throw new NotImplementedException();
}
