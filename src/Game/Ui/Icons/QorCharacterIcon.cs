namespace Vantoria.Game.Ui.Icons;

/// <summary>The sign of a fighting style. For template authors; no template uses it yet.</summary>
public partial class QorCharacterIcon : Component
{
    public Sprite Icon;

    /// <summary>By <see cref="IconType"/>; the last one also for styles without a sign of their own.</summary>
    public string[] UserSprite = ["ic_char_001", "ic_char_005", "ic_char_003", "ic_char_007"];
    public string[] NPCSprite = ["ic_char_002", "ic_char_006", "ic_char_004", "ic_char_008"];

    public enum IconType
    {
        Swordsman = 0,
        Archer = 1,
        Lancer = 2,
        Wizard = 3,
        Bomb = 4,
    }
}
