namespace Vantoria.Game.Ui;

/// <summary>Shows another stretched picture while it is pressed.</summary>
public class QorImageChangeButtonSlices : Component
{
    public string onName, offName;
    public Vector3 onScale, offScale;

    internal bool isPress;

    SlicedSprite? sprite;

    protected override void StartStep() => sprite = Get<SlicedSprite>();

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
