using System.Collections;
using Vantoria.Game.Screens.Upgrade.Hammer;
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Game.Screens.Upgrade.Pool;

/// <summary>
/// Asks whether an item shall get experience from its pool. A bead of light carries it over, and three numbers count together: those of the pool, the
/// item and the player.
/// </summary>
public class QorItemGrantUpgradeCheckDialog : SlidingDialog
{
    const int QuestionText = 2017153, LearnedText = 2095904;

    /// <summary>The server's value for an upgrade from a pool.</summary>
    const int FromPool = 2;

    const float CountTime = 1;

    public QorItemEquipUpgrade EquipScene;

    public PoolJar Jar;
    public LightBead Bead;
    public IconPlace Icon;
    public Label ItemName, EXPLabel;
    public GrowthGauge ItemEXPBar;
    public QorItemEquipUpgradeExpUpController Player;

    /// <summary>Over a thing that has just learned everything.</summary>
    public ScaleTween Master;
    public string masterSound = "";

    public Label Text;
    public CheckBox NotificationCheck;

    /// <summary>Parts before and after the upgrade; one of them is shown.</summary>
    public SceneObject Question, Answer;

    /// <summary>The player's gain when the item is mastered.</summary>
    public ValueChange Attack, HP;

    QorInventoryInfo thing = new(0, 0, 0, 0, 0, 0);
    Action ended = () => { };
    int pool, had, room, grantEXP;
    float counted;
    bool asks, isGranted, isMaster;

    internal bool DrawItemGrantUpgradeCheckDialog => isShowMove;

    /// <param name="draw">False: upgrades without a question.</param>
    /// <param name="ended">Called when the upgrade is done and its animation has ended.</param>
    internal void SetDialogInfo(int id, bool draw, Action ended)
    {
        (thing, asks, this.ended, isGranted) = (User.GetItemInfo(id)!, draw, ended, false);
        isMaster = thing.itemMaster == 1;
        Master.Object.SetActive(false);
        (pool, had, room) = (HammerPicks.PoolOf(id), thing.itemExp, thing.itemExp + WorkshopRates.ToLearn(thing));
        grantEXP = Math.Min(User.GetPoolEXP(pool), room - had);
        Icon.Show(id, thing.itemLevel);
        ItemName.Text = Tables.GetItemNameFromID(id);
        Text.Text = Tables.GetText(QuestionText).Put("%s", ItemName.Text);
        NotificationCheck.IsChecked = !QorOptionSettings.Instance.GetExpGrantConfirmation();
        Question.SetActive(draw);
        Answer.SetActive(false);
        Jar.Show(pool, User.GetPoolEXP(pool));
        Count(0);
        Player.Begin(User.GetLevel(), User.CharaInfo!.charaExp, 0);
        EquipScene.ActhiveController.SetActive(OBJECT_INDEX.ITEM_CONFIRMATION_CHECK);
        Open();
    }

    public void TapNoticeCheckButton() => QorOptionSettings.Instance.SetExpGrantConfirmation(NotificationCheck.IsChecked ? 0 : 1);

    public void TapOkButton()
    {
        if (CanTap && !EquipScene.IsBusy && !isGranted)
            StartRoutine(PostItemGrantAPI());
    }

    /// <summary>Also called by the back key. Finishes the counting first.</summary>
    public void TapCancelButton()
    {
        if (!CanTap || EquipScene.IsBusy || Bead.Light.ActiveSelf)
            return;
        if (!isGranted || counted >= 1 && !Player.IsFilling)
        {
            Close();
            return;
        }
        Count(1);
        Player.Finish();
    }

    protected override void Opened()
    {
        if (!asks)
            StartRoutine(PostItemGrantAPI());
    }

    protected override void Closed()
    {
        EquipScene.ActhiveController.SetNotActive(OBJECT_INDEX.ITEM_CONFIRMATION_CHECK);
        if (!isGranted)
            return;
        ended();
        if (User.GetItemInfo(thing.itemId)!.itemMaster == 1)
            MasterHelp.Show();
    }

    protected override void FrameStep()
    {
        if (isGranted && Answer.ActiveSelf && counted < 1)
            Count(Math.Min(counted + Time.Frame / CountTime, 1));
    }

    IEnumerator PostItemGrantAPI()
    {
        // Without a result in the reply that of an earlier one would count again.
        Run.upgradeResultData = null;
        var deck = EquipScene.SelectDeckInfo;
        var before = PlayerStrength.Of(deck);
        var (used, left) = (new int[4], Enumerable.Range(0, 4).Select(User.GetPoolEXP).ToArray());
        (used[pool], left[pool]) = (grantEXP, left[pool] - grantEXP);
        var answer = EquipScene.Ask(reply => QorNetWorkAPI.Instance.GetUpgradeResultData(FromPool, 0, User.Gold, thing.itemId, "",
            Run.ItemUpGradeCostOff.Granted,
            used, left, deck.WeaponID, reply));
        yield return answer;
        if (!answer.IsGranted || !Improvement.Take(thing.itemId))
        {
            Close();
            yield break;
        }
        isGranted = true;
        Question.SetActive(false);
        yield return Bead.Fly();

        Answer.SetActive(true);
        Text.Text = Tables.GetText(LearnedText).Put("%p0", ItemName.Text).Replace("%p1", $"{grantEXP:N0}");
        var after = PlayerStrength.Of(deck);
        Compare(Attack, before.Attack, after.Attack);
        Compare(HP, before.Health, after.Health);
        Player.Begin(before.Level, before.Experience, grantEXP);
    }

    static void Compare(ValueChange value, int before, int after)
    {
        value.Object.SetActive(before != after);
        value.Show(before, after);
    }

    /// <param name="part">Progress of the counting, from 0 to 1.</param>
    void Count(float part)
    {
        counted = part;
        var learned = (int)(grantEXP * part);
        Jar.Show(pool, User.GetPoolEXP(pool) + (isGranted ? grantEXP - learned : 0));
        ItemEXPBar.Show(room == 0 ? 1 : (float)(had + learned) / room, 0, atOnce: true);
        EXPLabel.Text = $"{had + learned:N0}/{room:N0}";
        if (isGranted && part >= 1 && !isMaster && User.GetItemInfo(thing.itemId)!.itemMaster == 1)
            CelebrateMaster();
    }

    void CelebrateMaster()
    {
        isMaster = true;
        // Updates the icon's marks, too.
        Icon.Show(thing.itemId, thing.itemLevel);
        Master.Object.SetActive(true);
        Master.Restart();
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(masterSound, 1, 1);
    }
}
