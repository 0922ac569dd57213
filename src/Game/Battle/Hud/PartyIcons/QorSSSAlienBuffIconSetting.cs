/*
 * Finds the sprite name for an effect by searching iconSettings in order.
 */
namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>Maps effects to pictures of its atlas.</summary>
public class QorSSSAlienBuffIconSetting : Component
{
    public BuffIconSetting[]? iconSettings;

    public string GetIconSpritename(BuffType buff)
    {
        // The first match wins; a null list is treated as empty.
        foreach (var setting in iconSettings ?? [])
        {
            if (setting.buff == buff)
                return setting.spriteName;
        }
        return "";
    }
}
