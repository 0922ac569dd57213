namespace Vantoria.Game.Screens.Older.Map;

// Objects that the scene places on the map.
public partial class QorStageSelectVariable
{
    /// <summary>The interface around the map.</summary>
    public QorStageSelectUI UIScr;

    public QorStageIconBaseMoveController StageIconBaseMoveController;
    public MapParty Party;

    /// <summary>The player's name and coins; the other two labels show attack and hit points.</summary>
    public Label UserName, UserGold, FreeTicket, ChargedTicket;
    public QorBattleRouletteIcon CharaIcon;

    // Marks of news: letters, the bells, and discounts behind the menu.
    public QorInfoTab NewInfo;
    public SceneObject SlotCampaignSlotSprite, SlotCampaignMenuSprite;

    // Cards that the newer map doesn't have.
    public QorSNSPopUp SNSPopUp;
    public QorNeedNPCPopUp NeedNPCPopUp;
    public QorStageInfoBase StageInfo;
    public QorMVPStageInfoBase MVPStageInfo;

    /// <summary>Tells that a boss has come.</summary>
    public QorMVPBossInfo MVPBossInfo;

    /// <summary>Depth of the bosses on the map.</summary>
    public float MVPBossZPos = -200;
}
