namespace Vantoria.Game.Battle.Hud.PartyIcons;

/// <summary>Which picture of its atlas stands for which effect.</summary>
public class QorSSSAlienBuffIconSetting : Component
{
    public BuffIconSetting[]? iconSettings;

    public string GetIconSpritename(BuffType buff)
    {
        foreach (var setting in iconSettings ?? [])
        {
            if (setting.buff == buff)
                return setting.spriteName;
        }
        return "";
    }
}
