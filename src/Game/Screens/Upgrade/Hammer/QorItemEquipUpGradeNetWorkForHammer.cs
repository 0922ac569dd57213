using System.Collections;
using UPGRADE_TYPE = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.UPGRADE_TYPE;

namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>Brings what lies under a hammer to the server, and celebrates what comes back.</summary>
public class QorItemEquipUpGradeNetWorkForHammer : Component
{
    /// <summary>In front of everything in the loft.</summary>
    const float ShowZ = -1900;

    public QorItemEquipUpgrade EquipScene;
    public Template CutInPrefab;

    QorItemEquipUpgradeCutInController? show;

    /// <summary>Until the caller has received the end.</summary>
    internal bool IsAtWork { get; private set; }

    /// <summary>The back key.</summary>
    internal void GoOn() => show.Alive()?.GoOn();

    /// <summary>How many hammers there are, and whether the smith has one of his days.</summary>
    /// <param name="told">Not called when the server does not say.</param>
    internal void StartPostGetBlacksmithInfo(Action told) => StartRoutine(AskForHammers(told));

    /// <param name="details">Materials for each of the things.</param>
    /// <param name="ended">Called in any case, after everything has been seen.</param>
    internal void StartPostBlacksmith(HammerPicks picks, List<int> items, List<QorSelectItemDetail> details, long price, Action ended) =>
        StartRoutine(Strike(picks, items, details, price, ended));

    /// <param name="before">What the player was before the things have learned so much.</param>
    internal void Celebrate(List<int> items, PlayerStrength before, long learned)
    {
        show = Instantiate(CutInPrefab, EquipScene.WindowBase!.Transform)?.Get<QorItemEquipUpgradeCutInController>();
        show.Alive()?.Transform.LocalPosition = new(0, 0, ShowZ);
        show.Alive()?.Begin(items, before, PlayerStrength.Of(EquipScene.SelectDeckInfo), learned);
    }

    IEnumerator AskForHammers(Action told)
    {
        var answer = EquipScene.Ask(QorNetWorkAPI.Instance.GetBlacksmithInfo);
        yield return answer;
        if (answer.IsGranted)
            told();
    }

    IEnumerator Strike(HammerPicks picks, List<int> items, List<QorSelectItemDetail> details, long price, Action ended)
    {
        // What the answer leaves out must not be taken from an earlier one.
        Run.upgradeResultDataForHammer = new();
        var (deck, learned) = (EquipScene.SelectDeckInfo, picks.UseExp.Sum(used => (long)used));
        var before = PlayerStrength.Of(deck);
        int[] left = [.. picks.UseExp.Select((used, pool) => User.GetPoolEXP(pool) - used)];
        var answer = EquipScene.Ask(reply => QorNetWorkAPI.Instance.Blacksmith(picks.UpgradeType == UPGRADE_TYPE.GOLDHAMMER ? 1 : 0, price, User.Gold - price,
            [.. items], details, Run.ItemUpGradeCostOffValGM, picks.UseExp, left, deck.WeaponID, reply));
        yield return answer;
        var isStruck = answer.IsGranted && Improvement.TakeHammered(items);
        if (isStruck)
        {
            EquipScene.EquipChange!.AllResetScene();
            IsAtWork = true;
            Celebrate(items, before, learned);
            while (show.Alive() != null)
                yield return null;
            IsAtWork = false;
        }
        ended();
        // Not before the smith has left: a figure loaded while he stands in front of the mirror would not get dressed.
        if (isStruck)
            EquipScene.UpdateStatus();
    }
}
