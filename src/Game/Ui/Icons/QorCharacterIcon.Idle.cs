namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorCharacterIcon
{
    public void ChangeIcon(IconType type, bool npc)
    {
        var signs = npc ? NPCSprite : UserSprite;
        Icon.SpriteName = signs[Math.Min((int)type, signs.Length - 1)];
    }
}
