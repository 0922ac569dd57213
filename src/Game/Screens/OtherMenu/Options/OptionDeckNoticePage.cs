namespace Vantoria.Game.Screens.OtherMenu.Options;

/// <summary>An option that can be switched on only while the one that it refines is on.</summary>
public abstract class OptionDeckNoticePage : OptionSwitchPage
{
    static readonly Color dimmed = new(0.5f, 0.5f, 0.5f, 1);

    public Sprite buttonSpriteOff, buttonSpriteOn;

    protected abstract bool IsUsable { get; }

    public override void setButton(bool flg)
    {
        base.setButton(flg);
        buttonSpriteOff.Color = IsUsable ? Color.White : dimmed;
        if (!IsUsable)
            ColliderButtonOff.Enabled = false;
    }
}
