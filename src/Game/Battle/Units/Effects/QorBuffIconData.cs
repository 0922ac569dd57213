namespace Vantoria.Game.Battle.Units.Effects;

/// <summary>Hides or changes icons of effects on the bar of a unit's hit points.</summary>
public class QorBuffIconData : Component
{
    public List<QorBuffIconSetting> buffSettingList = [];

    public List<QorBuffIconSetting> BuffSettingList => buffSettingList;
}
