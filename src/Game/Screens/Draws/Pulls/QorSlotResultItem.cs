namespace Vantoria.Game.Screens.Draws.Pulls;

/// <summary>One drawn thing in a list.</summary>
public class QorSlotResultItem : Component
{
    public Label? labelItemName, labelCategory, labelLevel;
    public Sprite? iconSprite, IconBG, New, SubIcon;
}
