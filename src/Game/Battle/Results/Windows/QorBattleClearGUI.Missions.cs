/*
 * Fills the mission rows of the clear window, lights their stars and presents the bonus for
 * completing them all. SetMissionClear2 writes the texts and the stars that were earned before,
 * and StartStarEvent lights one more star with its effect. TicketGetPerform picks item, number and
 * sprite from the battle record, has InitPCBIcon show the icon and starts a separate show. That
 * show clears TicketPeformFlag through TicketGetPerformEnd, and EndProcess releases it.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Results.Windows;

// The missions, and the bonus for all of them.
public partial class QorBattleClearGUI
{
    const string RedrawTicketSprite = "ic_redraw_ticket01";

    const float BonusX = -400, BonusScale = 0.8f;

    public Label Mission01, Mission02, Mission03;
    public Sprite? Star01, Star02, Star03;

    /// <summary>Play the effect of a star that lights up.</summary>
    public QorSkillManager2? starSkillManager01, starSkillManager02, starSkillManager03;
    public string starSkillAssetPath = "";

    /// <summary>All three rows, and what stands below them.</summary>
    public SceneObject? Missions;
    public Transform? Counts;

    /// <summary>Height of the counts in a battle without missions, such as a hunt.</summary>
    public float CountsAlone;

    public Sprite? ticketSplite;

    /// <summary>Brings the icon of the bonus in.</summary>
    public ScaleTween? ticketTween;

    public Label? labelTicketClearance;
    public SceneObject? ticketGetPerformPrefab;
    public Transform? iconRoot;
    public int whiteTicketItemId, redTicketItemId;
    public string whiteTicketSpriteName = "", redTicketSpriteName = "", continueTicketSpriteName = "";

    /// <summary>Coins of the bonus for all missions; they count as a part of the coin counter.</summary>
    internal int missionGetCoin;

    /// <summary>The bonus for all missions is being shown.</summary>
    internal bool TicketPeformFlag;

    /// <summary>
    /// Held after a show has been created, so that EndProcess can release it.
    /// </summary>
    QorTicketGetPerform? TicketGetPeformSrc;

    /// <summary>Coins of the bonus; 0 when it is something else.</summary>
    int getGoldCount;

    /// <summary>
    /// Icon for a bonus that has no ticket sprite. InitPCBIcon destroys the previous one before it
    /// makes another.
    /// </summary>
    SceneObject? bonusIcon;

    public int GetCoinCount() => getGoldCount;

    public void SetMissionClear2(int stageid, int stagelv)
    {
        for (var i = 0; i < QorBattleData2.MissionMax; i++)
        {
            // A missing array counts as id 0, no mission, but an array that is there must hold
            // MissionMax entries.
            var id = BattleRecord.missions?[i] ?? 0;
            Mission(i).Label.Text = MissionText.Of(id, BattleRecord.missionValues?[i] ?? 0);
            // Lights only stars recorded in oldCompleteMissions; the others stay dark until
            // StartStarEvent. SetMissionClear counts from 1, hence i + 1.
            SetMissionClear(i + 1, id > 0 && BattleRecord.oldCompleteMissions?[i] > 0);
        }
        var isAsked = BattleRecord.missions?.Any(id => id > 0) == true;
        Missions.Alive()?.SetActive(isAsked);
        Counts.Alive()?.LocalPosition = new(0, isAsked ? 0 : CountsAlone, 0);
    }

    /// <param name="no">From 1.</param>
    public void SetMissionClear(int no, bool sw) => Mission(no - 1).Star.Alive()?.SpriteName = MissionText.Star(sw);

    /// <param name="index">From 0.</param>
    public IEnumerator StartStarEvent(int index, float delay)
    {
        yield return Wait.Seconds(delay);
        // Mission answers every index other than 0 and 1 with the third row, so without this check
        // index 5 would light Star03.
        if (index is < 0 or >= QorBattleData2.MissionMax || Mission(index).Star.Alive() is not { } star)
            yield break;
        // Set before the tween is looked up, so a star without a Tweener still lights and only the
        // effect is left out.
        star.SpriteName = MissionText.LitStar;
        if (star.Object.Get<Tweener>() is not { } tween)
            yield break;
        tween.Play();
        Mission(index).Skills.Alive()?.ExecMainAssetSkill(starSkillAssetPath);
    }

    public void TicketGetPerform(int selectStageId, int selectStageLV)
    {
        getGoldCount = 0;
        var item = BattleRecord.itemIdForPerfectClearBonus;
        var count = BattleRecord.itemClearanceForPerfectClearBonus;
        string? sprite;
        // Item 0 means that the record names no bonus; one white ticket then stands in for it, in
        // the label, the icon and the show.
        if (item == 0)
        {
            Log.Warn($"Missoin clear bonus not found! stageId->{selectStageId} rank->{selectStageLV}");
            (item, count, sprite) = (whiteTicketItemId, 1, whiteTicketSpriteName);
        }
        else
        {
            var category = User.GetItemCategory(item);
            sprite = category switch
            {
                (int)ItemCategory.ContinueTicket => continueTicketSpriteName,
                (int)ItemCategory.FriendTicket => whiteTicketSpriteName,
                (int)ItemCategory.PremiumTicket => redTicketSpriteName,
                (int)ItemCategory.SLOT_REDRAW_TICKET => RedrawTicketSprite,
                _ => null,
            };
            // The full number must be kept before count drops to 1 below: 5000 coins without a
            // ticket sprite give getGoldCount 5000 and an empty label.
            if (QorGenericFunction.Instance.CoinCategoryCheck(category))
                getGoldCount = count;
            if (sprite == null)
                count = 1;
        }
        if (labelTicketClearance.Alive() is { } number)
        {
            number.Text = count > 1 ? $"×{count}" : "";
            // Three digits need a smaller scale: ×99 is shown at 20, ×100 at 17.
            number.Transform.LocalScale = count > 99 ? new(17, 17, 1) : new(20, 20, 1);
        }
        InitPCBIcon(User.GetIconID(item), sprite);

        // Without a show the method ends with the icon in place and TicketPeformFlag not raised,
        // since no end would be reported to lower it again.
        if (Instantiate(ticketGetPerformPrefab, Transform) is not { } show)
            return;
        (show.Transform.LocalPosition, show.Transform.LocalRotation, show.Transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
        if (show.Get<QorTicketGetPerform>() is not { } perform)
            return;
        TicketGetPeformSrc = perform;
        // First the flag: a show that cannot begin reports its end at once.
        TicketPeformFlag = true;
        perform.SetFinishEventReceiver(Object, nameof(TicketGetPerformEnd));
        perform.Init(item, true);
    }

    /// <summary>Heard from the show of the bonus.</summary>
    void TicketGetPerformEnd() => TicketPeformFlag = false;

    (Label Label, Sprite? Star, QorSkillManager2? Skills) Mission(int i) => i switch
    {
        0 => (Mission01, Star01, starSkillManager01),
        1 => (Mission02, Star02, starSkillManager02),
        _ => (Mission03, Star03, starSkillManager03),
    };

    /// <summary>
    /// Shows the ticket sprite or, when sprite is null, an item icon under iconRoot. The sprite is
    /// switched on or off each time, because an earlier call may have left the other kind.
    /// </summary>
    void InitPCBIcon(int icon, string? sprite)
    {
        if (ticketTween.Alive()?.Transform is { } place)
            place.LocalPosition = place.LocalPosition with { X = BonusX };
        if (ticketSplite.Alive() is { } ticket)
        {
            ticket.Enabled = sprite != null;
            ticket.Object.SetActive(sprite != null);
            if (sprite != null)
                ticket.SpriteName = sprite;
        }
        Destroy(bonusIcon.Alive());
        bonusIcon = null;
        if (sprite == null)
        {
            // With nowhere to put the icon there is nothing to bring in, so the tween isn't played
            // either.
            if (iconRoot.Alive() == null)
                return;
            bonusIcon = QorIconPoolManager.Instance.Alive()?.CreateItemIcon(icon, false, false, -1, -1, -1, false, iconRoot);
            if (bonusIcon.Alive()?.Get<QorItemIcon>() is { } plain)
                ShowPlain(plain);
        }
        ticketTween.Alive()?.Play();
    }

    /// <summary>
    /// Centres the icon, scales it to 0.8 in x and y, and turns off its texts, marks and collider
    /// so that it serves as a mere picture.
    /// </summary>
    static void ShowPlain(QorItemIcon icon)
    {
        (icon.Transform.LocalPosition, icon.Transform.LocalScale) = (Vector3.Zero, new(BonusScale, BonusScale, 1));
        icon.SetDisableAllText();
        icon.EraseNew();
        icon.DisableMaxSprite();
        icon.DisableZIcon();
        icon.levelLabel.Alive()?.Enabled = false;
        icon.PointIcon.Alive()?.Enabled = false;
        icon.bCollider.Alive()?.Enabled = false;
    }

    /// <summary>
    /// Clearing the field keeps a second call from releasing the same show twice.
    /// </summary>
    void EndProcess()
    {
        TicketGetPeformSrc.Alive()?.Release();
        TicketGetPeformSrc = null;
    }
}
