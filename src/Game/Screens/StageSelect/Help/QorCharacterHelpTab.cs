namespace Vantoria.Game.Screens.StageSelect.Help;

/// <summary>A family of the character help.</summary>
public class QorCharacterHelpTab : Component
{
    const string SPRITE_ENABLE = "bt_if_tab_b", SPRITE_DISABLE = "bt_if_tab_a";

    /// <summary>Heights: the open tab stands out.</summary>
    const int SCALE_ENABLE = 54, SCALE_DISABLE = 48;

    public int tabID;
    public QorCharacterHelp? parent;
    public Sprite Back;
    public BoxCollider bCollider;

    /// <summary>Somebody here has not been seen yet.</summary>
    public Sprite New;

    public void TapButton() => parent.Alive()?.TapTab(tabID);

    internal void SetEnable(bool enable)
    {
        Back.SpriteName = enable ? SPRITE_ENABLE : SPRITE_DISABLE;
        Back.Transform.LocalScale = Back.Transform.LocalScale with { Y = enable ? SCALE_ENABLE : SCALE_DISABLE };
        Allow(!enable);
    }

    internal void Allow(bool tap) => bCollider.Enabled = tap;
}
