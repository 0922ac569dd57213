namespace Vantoria.Game.Battle.Hud;

/// <summary>Something that strengthens the party in a battle.</summary>
public class QorBattleBuffInfoMenu : Component
{
    public Sprite PrincessSkillIcon, PrincessSkillAttribute;

    internal SceneObject? ItemIcon;

    public void RecycleItemIcon()
    {
        QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(ItemIcon, true);
        ItemIcon = null;
    }
}
