namespace Vantoria.Game.Battle.Hud.Numbers;

/// <summary>Flies out of a present in an arc, grows, and fades.</summary>
public class FlyingPrize : Component
{
    /// <summary>Sizes in design units, and the gravity in design units a second squared.</summary>
    const float SmallSize = 20, FullSize = 84, Gravity = 420;

    const float FlyTime = 0.9f, FadeStart = 0.6f;

    /// <summary>Down and into the screen, as the gauge lies at its edge.</summary>
    static readonly Vector2 start = new(-150, 90);

    public Sprite? picture;

    Vector2 speed;
    float age;

    protected override void FrameStep()
    {
        age += Time.Frame;
        if (age >= FlyTime)
        {
            Destroy(Object);
            return;
        }
        speed.Y -= Gravity * Time.Frame;
        Transform.LocalPosition += new Vector3(speed * Time.Frame, 0);
        var size = Maths.Lerp(SmallSize, FullSize, Tween.Ease(EaseType.easeOutBack, age / FadeStart));
        Transform.LocalScale = new(size, size, 1);
        picture.Alive()?.Alpha = 1 - Math.Clamp((age - FadeStart) / (FlyTime - FadeStart), 0, 1);
    }

    public void FlyFrom(Vector3 place, DropItemType type)
    {
        (Transform.LocalPosition, speed) = (place, start);
        if (QorBattleDropItemDispGUI.GetBoxName(type) is { Length: > 0 } name)
            picture.Alive()?.SpriteName = name;
    }
}
