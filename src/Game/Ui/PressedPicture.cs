namespace Vantoria.Game.Ui;

/// <summary>Shows another picture, in another size, while it is pressed.</summary>
public abstract class PressedPicture<T> : Component where T : Sprite
{
    public string onName, offName;
    public Vector3 onScale, offScale;

    internal bool isPress;

    T? sprite;

    protected override void StartStep() => sprite = Get<T>();

    // Heard when the finger comes down and when it leaves.
    void OnPress(bool down)
    {
        isPress = !isPress;
        if (sprite == null)
            return;
        sprite.SpriteName = isPress ? onName : offName;
        Transform.LocalScale = isPress ? onScale : offScale;
    }
}
