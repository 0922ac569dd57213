/*
 * Tells the result of a battle from values kept in the store under keys that end in the selected
 * slot. Fill reads them, adds up the percent of the bonuses while it collects their lines of text,
 * and returns false when the table has no row for the stage and rank. Count then runs as a routine
 * of its own and moves the jar numbers up to the amounts the player already owns.
 */
using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>After a battle on a planet: the honey won, its bonuses, and the total.</summary>
public class QorFrontierSweetResultPopup : MapNotice
{
    const int DropsText = 2002425, PercentText = 2002430, HelpersText = 2002466, HeroText = 2002467, HelpersHeroText = 2002468;

    const float CountTime = 0.8f;

    public Label baseSweetNumLabel, bonusNumLabel, TotalNumLabel, bonusLabel;

    /// <summary>For each honey that was won, around the middle of the jar shelf.</summary>
    public SceneObject[] Jars = [];
    public Sprite[] itemIcon = [];

    /// <summary>They count up to the new totals.</summary>
    public Label[] TotalMaterialNumAnimationLabel = [];
    public ScaleTween TotalMaterialNumScale;

    /// <summary>The battle has left its result in the store: the game may have been restarted since.</summary>
    protected override bool Fill()
    {
        var (store, slot) = (QorCryptPlayerPrefs.Instance, User.SelectSlot.ToString());
        store.SetInt("frbtlresult" + slot, 0);
        // Told once, also when the game ends right afterwards.
        store.Flash();
        // Stage 12 with rank 3 gives row 1203; a missing rank counts as 1.
        int stage = Int("rstg"), row = stage * 100 + Int("rstr", 1), gathered = Int("rbn"), planet = Rules.GetPlanetIdFromStageId(stage);
        if (!Tables.ContainsId(HoneyTerms.Table, row))
            return false;
        var done = store.GetIntArray("frbtlrflg" + slot, 0, 0) ?? [];
        var kicks = Int("rzubo");
        List<string> lines = [];
        var earned = HoneyTerms.KicksPercent(row, kicks);
        foreach (var (i, term) in HoneyTerms.Of(row).Index())
        {
            // Flags lie at PlaceOf, not at i, and a place beyond the stored array counts as not
            // done.
            var isDone = done.ElementAtOrDefault(HoneyTerms.PlaceOf(row, i)) > 0;
            lines.Add((isDone ? "★ " : "☆ ") + term.Text);
            earned += isDone ? term.Percent : 0;
        }
        if (HoneyTerms.Kicks(row, kicks) is not "" and var inKicks)
            lines.Add((HoneyTerms.KicksPercent(row, kicks) > 0 ? "★ " : "☆ ") + inKicks);
        int[] party = [Int("pjid"), .. store.GetIntArray("frbtlmembers" + slot, 0, 0) ?? []];
        // Works in hundredths: 20 earned and 150 from the helpers make 2150, and 7 gathered then
        // give 1.505, rounded up to 2 more. Special also appends its line, so these calls have to
        // run before the lines are joined.
        var percent = 100 * earned
            + Special(HelpersText, Rules.GetSSSFriendBonusValue(planet, Int("rsfri")), isAlwaysTold: true)
            + Special(HeroText, party.Sum(job => Rules.GetSSSHeroBonusValue(planet, job)))
            + Special(HelpersHeroText, Rules.GetSSSHeroBonusValue(planet, Int("fjid")));
        // Percent in hundredths; part of a drop counts as one.
        var more = (gathered * percent + 9999) / 10000;

        baseSweetNumLabel.Text = Drops(gathered);
        bonusNumLabel.Text = "+" + Drops(more);
        TotalNumLabel.Text = Drops(gathered + more);
        bonusLabel.Text = HoneyTerms.Lines(lines);
        StartRoutine(Count(HoneyTerms.Honeys(row), gathered + more));
        return true;

        int Int(string name, int missing = 0) => store.GetInt("frbtl" + name + slot, missing);

        // Returns its value unchanged, also when it writes no line. The text shows whole percent
        // only: 250 becomes 2.
        int Special(int name, int hundredths, bool isAlwaysTold = false)
        {
            if (hundredths > 0 || isAlwaysTold)
                lines.Add($"{(hundredths > 0 ? "★" : "☆")} {Tables.GetText(name)}  {Tables.GetText(PercentText).Replace("%d", (hundredths / 100).ToString())}");
            return hundredths;
        }
    }

    /// <summary>The new total may have opened the chamber.</summary>
    public override void GoBack(TapBackButtonType type) => Close(() =>
    {
        Phases.CheckNextStageEffect();
        sManager.PlanetAreaSelectController.Alive()?.BonusStageEffect();
    });

    /// <summary>
    /// User already holds the new amounts, so the count starts below them: with 50 owned and a
    /// share of 8 it shows 42, halfway 46, and 50 at the end.
    /// </summary>
    IEnumerator Count(int[] honeys, int gathered)
    {
        const float apart = 146;
        int[] now = [.. honeys.Select(User.GetItemNumInfo)];
        for (var i = 0; i < Jars.Length; i++)
        {
            Jars[i].SetActive(i < honeys.Length);
            if (i >= honeys.Length)
                continue;
            // Centres the row on 0: two jars stand at -73 and 73, three at -146, 0 and 146.
            Jars[i].Transform.LocalPosition = Jars[i].Transform.LocalPosition with { X = (i + (1 - honeys.Length) / 2f) * apart };
            QorIconManager2.Instance.Alive()?.ApplyIcon(itemIcon[i], User.GetIconID(honeys[i]));
        }
        TotalMaterialNumScale.Play();
        for (float start = Time.Now, part = 0; part < 1;)
        {
            // The cap at 1 makes the last pass write the exact totals before the loop ends.
            part = Math.Min((Time.Now - start) / CountTime, 1);
            for (var i = 0; i < honeys.Length; i++)
                TotalMaterialNumAnimationLabel[i].Text = "×" + (now[i] - (int)(HoneyTerms.Share(gathered, i, honeys.Length) * (1 - part)));
            yield return null;
        }
    }

    static string Drops(int count) => Tables.GetText(DropsText).Put("%d", count.ToString());
}
