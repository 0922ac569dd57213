using System.Globalization;

namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>A badge with the bonuses on experience.</summary>
public class QorBuffViewer : Component
{
    const int BeginnerText = 2900018, DressText = 2900019, CompanionsText = 2900020;

    const string Separator = "\n+";

    public Sprite? bg;
    public Label? label;

    /// <summary>Half of the height that each additional line needs.</summary>
    public float yMargin;

    public void ShowBuffs()
    {
        if (label.Alive() is not { } text || bg.Alive() is not { } back || Object.Get<QorBattleResultSubParam>() is not { } rates)
            return;
        List<(int Source, float Rate)> found = [];
        if (QorGenericFunction.Instance.IsBeginnerExpUpBuff())
            found.Add((BeginnerText, rates.beginnerExpUpRate));
        if (rates.dressExpUpRate > 1)
            found.Add((DressText, rates.dressExpUpRate));
        if (rates.npcExpUpRateNpcOnly > 1)
            found.Add((CompanionsText, rates.npcExpUpRateNpcOnly));
        if (found.Count == 0)
            return;
        // Several are added up, which two signs of multiplication would deny.
        var times = found.Count == 1 ? "×" : "";
        var lines = found.ConvertAll(one =>
            $"{QorDataTableManager.Instance.GetText(one.Source)} {times}{one.Rate.ToString("0.##", CultureInfo.InvariantCulture)}");
        WakeUp(back, text);
        // A source that is too long gets smaller: broken, it would leave the badge.
        text.MaxLines = lines.Count;
        text.Text += string.Join(Separator, lines);
        back.Transform.LocalScale += new Vector3(0, (lines.Count - 1) * 2 * yMargin, 0);
    }

    public void WakeUp(Sprite bg, Label label) => bg.Enabled = label.Enabled = true;
}
