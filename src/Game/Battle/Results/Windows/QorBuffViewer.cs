using System.Globalization;

namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>A badge with the bonuses on experience.</summary>
public class QorBuffViewer : Component
{
    const int BeginnerText = 2900018, DressText = 2900019, CompanionsText = 2900020;

    const string Separator = "\n\uFF0B\n";

    public Sprite? bg;
    public Label? label;

    /// <summary>Half of the height that each additional line needs.</summary>
    public float yMargin = 22;

    public void ShowBuffs()
    {
        if (label.Alive() is not { } text || bg.Alive() is not { } back || Object.Get<QorBattleResultSubParam>() is not { } rates)
            return;
        List<string> lines = [];
        if (QorGenericFunction.Instance.IsBeginnerExpUpBuff())
            lines.Add(Line(BeginnerText, rates.beginnerExpUpRate));
        if (rates.dressExpUpRate > 1)
            lines.Add(Line(DressText, rates.dressExpUpRate));
        if (rates.npcExpUpRateNpcOnly > 1)
            lines.Add(Line(CompanionsText, rates.npcExpUpRateNpcOnly));
        if (lines.Count == 0)
            return;
        WakeUp(back, text);
        text.Text += string.Join(Separator, lines);
        back.Transform.LocalScale += new Vector3(0, (lines.Count - 1) * 2 * yMargin, 0);

        static string Line(int text, float rate) =>
            QorDataTableManager.Instance.GetText(text).Replace("%d", rate.ToString(CultureInfo.InvariantCulture));
    }

    public void WakeUp(Sprite bg, Label label) => bg.Enabled = label.Enabled = true;
}
