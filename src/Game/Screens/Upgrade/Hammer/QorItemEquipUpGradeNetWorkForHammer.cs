using System.Collections;
using UPGRADE_TYPE = Vantoria.Game.Data.Player.QorItemEquipChangeParamater.UPGRADE_TYPE;

namespace Vantoria.Game.Screens.Upgrade.Hammer;

/// <summary>Sends the upgrades by a hammer to the server, and shows their results.</summary>
public class QorItemEquipUpGradeNetWorkForHammer : Component
{
    /// <summary>Depth in front of all parts of the loft.</summary>
    const float ShowZ = -1900;

    public QorItemEquipUpgrade EquipScene;
    public Template CutInPrefab;

    QorItemEquipUpgradeCutInController? show;

    /// <summary>True until the caller has been notified of the end.</summary>
    internal bool IsAtWork { get; private set; }

    /// <summary>The back key.</summary>
    internal void GoOn() => show.Alive()?.GoOn();

    /// <summary>Requests the number of hammers, and whether the smith has a special day.</summary>
    /// <param name="told">Called with the reply; not after an error.</param>
    internal void StartPostGetBlacksmithInfo(Action told) => StartRoutine(AskForHammers(told));

    /// <param name="details">Materials for each of the things.</param>
    /// <param name="ended">Called in any case, after everything has been seen.</param>
    internal void StartPostBlacksmith(HammerPicks picks, List<int> items, List<QorSelectItemDetail> details, long price, Action ended) =>
        StartRoutine(Strike(picks, items, details, price, ended));

    /// <param name="hammer">The one that strikes.</param>
    /// <param name="before">The player's values before the upgrade.</param>
    internal void Celebrate(int hammer, List<int> items, PlayerStrength before, long learned)
    {
        show = Instantiate(CutInPrefab, EquipScene.WindowBase!.Transform)?.Get<QorItemEquipUpgradeCutInController>();
        show.Alive()?.Transform.LocalPosition = new(0, 0, ShowZ);
        show.Alive()?.Begin(hammer, items, before, PlayerStrength.Of(EquipScene.SelectDeckInfo), learned);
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
        // Members that are missing in the reply must not keep their old values.
        Run.upgradeResultDataForHammer = new();
        var (deck, learned) = (EquipScene.SelectDeckInfo, picks.UseExp.Sum(used => (long)used));
        var before = PlayerStrength.Of(deck);
        var hammer = EquipScene.EquipChange!.Hammer.HammerOf(picks);
        int[] left = [.. picks.UseExp.Select((used, pool) => User.GetPoolEXP(pool) - used)];
        var answer = EquipScene.Ask(reply => QorNetWorkAPI.Instance.Blacksmith(picks.UpgradeType == UPGRADE_TYPE.GOLDHAMMER ? 1 : 0,
            price, User.Gold - price,
            [.. items], details, Run.ItemUpGradeCostOff.Granted, picks.UseExp, left, deck.WeaponID, reply));
        yield return answer;
        var isStruck = answer.IsGranted && Improvement.TakeHammered(items);
        if (isStruck)
        {
            EquipScene.EquipChange!.AllResetScene();
            IsAtWork = true;
            Celebrate(hammer, items, before, learned);
            while (show.Alive() != null)
                yield return null;
            IsAtWork = false;
        }
        ended();
        // Not before the smith has left: a figure loaded while he stands in front of the mirror would not get dressed.
        if (isStruck)
        {
            EquipScene.UpdateStatus();
            EquipScene.EquipChange!.ShowWorn();
        }
    }
}
