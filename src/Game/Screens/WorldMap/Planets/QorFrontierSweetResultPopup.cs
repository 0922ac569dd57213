using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>After a battle on a planet: the honey won, its bonuses, and the total.</summary>
public class QorFrontierSweetResultPopup : MapNotice
{
    const int DropsText = 2002425, PercentText = 2002430, HelpersText = 2002466, HeroText = 2002467, HelpersHeroText = 2002468;

    const float CountTime = 0.8f;

    public Label baseSweetNumLabel, bonusNumLabel, TotalNumLabel, bonusLabel;
    public Sprite itemIcon;

    /// <summary>Counts up to the new total.</summary>
    public Label TotalMaterialNumAnimationLabel;
    public ScaleTween TotalMaterialNumScale;

    /// <summary>The battle has left its result in the store: the game may have been restarted since.</summary>
    protected override bool Fill()
    {
        var (store, slot) = (QorCryptPlayerPrefs.Instance, User.SelectSlot.ToString());
        store.SetInt("frbtlresult" + slot, 0);
        // Told once, also when the game ends right afterwards.
        store.Flash();
        int stage = Int("rstg"), row = stage * 100 + Int("rstr", 1), gathered = Int("rbn"), planet = Rules.GetPlanetIdFromStageId(stage);
        if (!Tables.ContainsId(HoneyTerms.Table, row))
            return false;
        var done = store.GetIntArray("frbtlrflg" + slot, 0, 0) ?? [];
        var kicks = Int("rzubo");
        List<string> lines = [];
        var earned = HoneyTerms.KicksPercent(row, kicks);
        foreach (var (i, term) in HoneyTerms.Of(row).Index())
        {
            var isDone = done.ElementAtOrDefault(i) > 0;
            lines.Add((isDone ? "★ " : "☆ ") + term.Text);
            earned += isDone ? term.Percent : 0;
        }
        if (HoneyTerms.Kicks(row, kicks) is not "" and var inKicks)
            lines.Add((HoneyTerms.KicksPercent(row, kicks) > 0 ? "★ " : "☆ ") + inKicks);
        int[] party = [Int("pjid"), .. store.GetIntArray("frbtlmembers" + slot, 0, 0) ?? []];
        var percent = 100 * earned
            + Special(HelpersText, Rules.GetSSSFriendBonusValue(planet, Int("rsfri")))
            + Special(HeroText, party.Sum(job => Rules.GetSSSHeroBonusValue(planet, job)))
            + Special(HelpersHeroText, Rules.GetSSSHeroBonusValue(planet, Int("fjid")));
        // Percent in hundredths; part of a drop counts as one.
        var more = (gathered * percent + 9999) / 10000;

        baseSweetNumLabel.Text = Drops(gathered);
        bonusNumLabel.Text = "+" + Drops(more);
        TotalNumLabel.Text = Drops(gathered + more);
        bonusLabel.Text = HoneyTerms.Lines(lines);
        var item = Tables.GetIntFromLabel(HoneyTerms.Table, row, "item_id");
        QorIconManager2.Instance.Alive()?.ApplyIcon(itemIcon, User.GetIconID(item));
        StartRoutine(Count(User.GetItemInfo(item)?.itemNum ?? 0, gathered + more));
        return true;

        int Int(string name, int missing = 0) => store.GetInt("frbtl" + name + slot, missing);

        int Special(int name, int hundredths)
        {
            if (hundredths > 0)
                lines.Add($"★ {Tables.GetText(name)}  {Tables.GetText(PercentText).Replace("%d", (hundredths / 100).ToString())}");
            return hundredths;
        }
    }

    /// <summary>The new total may have opened the chamber.</summary>
    public override void GoBack(TapBackButtonType type) => Close(() =>
    {
        Phases.CheckNextStageEffect();
        sManager.PlanetAreaSelectController.Alive()?.BonusStageEffect();
    });

    IEnumerator Count(int now, int gathered)
    {
        TotalMaterialNumScale.Play();
        for (float start = Time.Now, part = 0; part < 1;)
        {
            part = Math.Min((Time.Now - start) / CountTime, 1);
            TotalMaterialNumAnimationLabel.Text = "×" + (now - (int)(gathered * (1 - part)));
            yield return null;
        }
    }

    static string Drops(int count) => Tables.GetText(DropsText).Replace("%d", count.ToString());
}
