namespace Vantoria.Game.Screens;

/// <summary>Some accessories of the princess bring the world map their own music.</summary>
public partial class QorSpecialItemBGMManager : Component
{
    static QorSpecialItemBGMManager? instance;

    public static QorSpecialItemBGMManager Instance => Objects.Only(ref instance);

    public void StartScpecialItemBGM(string defaultBGM, bool force, int[]? itemID) => QorSoundManager2.Instance.PlayAssetBgm(defaultBGM, 0.5f);

    public bool CheckOnlyEquipSpecialBGMItem(int[]? itemID) => false;
}
