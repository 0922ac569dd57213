/*
 * Stays hidden and still until SetBuffIcon hangs it under a parent and starts its bobbing.
 */
namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>Marks a stage that gives more coins or drops for some hours.</summary>
public class QorBuffIcon : Component
{
    const float Size = 80, Bobbing = 10;

    static readonly Vector3 atStage = new(-75, 75, -500), atEvent = new(-14, 122, -500);

    public Sprite BuffIcon;
    public PositionTween BuffTween;

    protected override void CreationStep() => BuffIcon.Enabled = BuffTween.Enabled = false;

    public void SetBuffIcon(Transform parent, int type, bool isEvent)
    {
        Transform.SetParent(parent, keepWorld: false);
        // The parent must be set first, as this place is local to it. At an event the icon bobs
        // between Y 122 and 132.
        BuffTween.From = Transform.LocalPosition = isEvent ? atEvent : atStage;
        BuffTween.To = BuffTween.From + new Vector3(0, Bobbing, 0);
        Transform.LocalScale = new(Size, Size, 1);
        // Any type other than 0 gets the drop sprite.
        BuffIcon.SpriteName = type == 0 ? "ic_up_coin01" : "ic_up_drop01";
        BuffIcon.Enabled = BuffTween.Enabled = true;
    }
}
