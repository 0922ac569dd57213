namespace Vantoria.Game.Core.Enums.Things;

/// <summary>Kinds of refining: supporter upgrade, item upgrade, experience grant. Nothing uses it yet.</summary>
public enum RefiningItemType
{
    Suppoter_Upgrade = 0,
    Item_Upgrade = 1,
    EXP_Grant = 2,
}
