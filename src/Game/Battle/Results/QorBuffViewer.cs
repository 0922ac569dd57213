/*
 * Appends one line to the badge's label for each source of bonus that applies, and stretches the
 * background to fit. The factors come from the QorBattleResultSubParam on the same object, which
 * must have been filled before.
 */
using System.Globalization;

namespace Vantoria.Game.Battle.Results;

/// <summary>Lists on a badge what raises experience.</summary>
public class QorBuffViewer : Component
{
    const string Separator = "\n\uFF0B\n";

    public Sprite? bg;
    public Label? label;

    /// <summary>Half of what each line more adds to the background.</summary>
    public float yMargin = 22;

    public void ShowBuffs()
    {
        if (label.Alive() is not { } text || bg.Alive() is not { } back || Object.Get<QorBattleResultSubParam>() is not { } rates)
            return;
        List<string> lines = [];
        if (QorGenericFunction.Instance.IsBeginnerExpUpBuff())
            lines.Add($"初心者ボーナス{Short(rates.beginnerExpUpRate)}倍");
        // A factor of 1 or less gets no line here, though the badge's total includes it.
        if (rates.dressExpUpRate > 1)
            lines.Add($"ドレス効果{Short(rates.dressExpUpRate)}倍");
        if (rates.npcExpUpRateNpcOnly > 1)
            lines.Add($"メンバー効果{Short(rates.npcExpUpRateNpcOnly)}倍");
        if (lines.Count == 0)
            return;
        WakeUp(back, text);
        text.Text += string.Join(Separator, lines);
        // One line adds nothing, three add 2 * 2 * 22 = 88. Text and scale both build on their
        // present values, so a second call would add everything again.
        back.Transform.LocalScale += new Vector3(0, (lines.Count - 1) * 2 * yMargin, 0);

        static string Short(float rate) => rate.ToString(CultureInfo.InvariantCulture);
    }

    public void WakeUp(Sprite bg, Label label) => bg.Enabled = label.Enabled = true;
}
