namespace Vantoria.Game.Screens.Shop;

/// <summary>A prize that can be had for something else than money.</summary>
public abstract class PrizeMenu : Component
{
    public Sprite Icon;
    public BoxCollider bCollider;

    public void UpdateColliderEnabled(bool state) => bCollider.Enabled = state;
}
