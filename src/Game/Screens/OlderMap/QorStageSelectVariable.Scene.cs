namespace Vantoria.Game.Screens.OlderMap;

// What the scene places on the map.
public partial class QorStageSelectVariable
{
    public Camera? UICamera;

    /// <summary>What stands around the map.</summary>
    public QorStageSelectUI UIScr;

    public QorStageIconBaseMoveController StageIconBaseMoveController;
    public MapParty Party;

    // Who plays, and what the player owns.
    public Label UserName, UserGold, FreeTicket, ChargedTicket;
    public QorBattleRouletteIcon CharaIcon;

    // What calls to something new.
    public Label NewInfoLabel;
    public Sprite NewInfoSprite, NewTicketSprite, SlotCampaignMenuSprite, SlotCampaignSlotSprite;

    // Windows on the way into a battle.
    public BoxCollider BackButtonCollider;
    public QorStageSelectList StageSelectList;
    public QorEventStageList EventStageList;

    // Cards over the map, and what brings them in.
    public QorStageSelectAddFriend AddFriend;
    public PositionTween FriendTween;
    public QorBonusPopUp BonusPopUp;
    public PositionTween BonusPopUpTween;
    public QorFirstBillingCampaignInfoPopUp FirstBillingCampaignInfoPopUp;
    public PositionTween FirstBillingCampaignInfoPopUpTween;
    public QorNeedCoinPopUp NeedCoinPopUp;
    public PositionTween NeedCoinPopUpTween;
    public QorNeedNPCPopUp NeedNPCPopUp;
    public PositionTween NeedNPCPopUpTween;
    public QorLoginBonus LoginBonus;
    public PositionTween LoginBonusTween;
    public QorSNSPopUp SNSPopUp;
    public QorStageInfoBase StageInfo;
    public QorMVPStageInfoBase MVPStageInfo;
    public PositionTween SNSTween;
    public QorReViewPopUp ReViewPopUp;
    public PositionTween ReViewTween;
    public QorCollaborationPopUp CollaborationPopUp;
    public QorOpenRank6NoticePopUp OpenRank6NoticePopUp;
    public PositionTween penRank6Tween;
    public Panel PopUpPanel;
    public Label PopUpTitle, PopUpText;
    public PositionTween PopUpTween;
    public Panel PremiumPopUpPanel;
    public Label SlotInfoPopUpText;
    public PositionTween SlotInfoPopUpTween;
    public Label LimitStageUsedTimeLabel03, LimitStageUsedTimeLabel05;
    public PositionTween LimitStageUsedTimeTween;

    public QorHelpList HelpList;

    /// <summary>Tells that a boss has come.</summary>
    public QorMVPBossInfo MVPBossInfo;

    public Template FriendStatusPrefab, ticketGetPerformPrefab;

    public BoxCollider MenuBaseCollider;
    public BoxCollider[] PopUpCollider = [];
    public SceneObject? HelperCamera;

    /// <summary>Depth of the bosses on the map.</summary>
    public float MVPBossZPos = -200;
}
