/*
 * Copies numbers from the loaded texts into Run and the network, patch and battle managers.
 * SetTuning therefore has to run after the tables are in, which startGame sees to. Each group of
 * values goes through Guard, and Read leaves a value as it was when its text is empty.
 */
using System.Globalization;

namespace Vantoria.Game.Screens.Title;

// Values that the tables can change without a new version of the program.
public partial class QorTitleScene
{
    internal const int DummyWaitText = 800000002, CriticalRateText = 800000921, CriticalDamageText = 800000922, BlockRateText = 800000923,
        OverCriticalText = 800001701, SuperCriticalText = 800001702, SearchGimmickText = 800002040, OneMoreAttackText = 800002058;

    const float LongestDummyWait = 60;

    /// <summary>A text that is no number costs the rest of its group, and nothing else.</summary>
    internal static void SetTuning()
    {
        Guard("ネットワークダミーウエイトタイム設定例外発生 ->", () => Read(DummyWaitText, text =>
        {
            // Seconds between 0 and LongestDummyWait: "75" gives 60, "-3" gives 0.
            var wait = Math.Clamp(float.Parse(text, CultureInfo.InvariantCulture), 0, LongestDummyWait);
            QorNetWorkManager.Instance.Alive()?.networkErrorDummyWaitTime = wait;
            QorPatchManager.Instance.Alive()?.networkErrorDummyWaitTime = wait;
            QorLogManager.Instance.Alive()?.Log($"Network Error DummyWaitTime ->{wait}");
        }));
        // The order matters: with "abc" as CriticalDamageText the rate before it is already set,
        // while the values after it keep what they had.
        Guard("クリティカル数値設定例外発生 ->", () =>
        {
            Read(CriticalRateText, text => Run.battleBaseCriticalRate = Number(text));
            // The text holds percent, so "150" becomes 1.5; the two below are taken undivided.
            Read(CriticalDamageText, text => Run.battleCriticalDamageRitu = Number(text) / 100f);
            Read(OverCriticalText, text => Run.battleOverCriticalDamageRitu = Number(text));
            Read(SuperCriticalText, text => Run.battleSuperCriticalDamageRitu = Number(text));
            QorBattleManager.Instance.Alive()?.oneMoreAttackPowerRate =
                Tables.GetIntFromTextStartupData(OneMoreAttackText) * 0.01f;
        });
        Guard("回避数値設定例外発生 ->", () => Read(BlockRateText, text => Run.battleBaseBlockRate = Number(text)));
        // Needs no Guard, as nothing is parsed: "1" switches it on, and other texts, the empty one
        // too, switch it off.
        QorBattleManager.Instance.Alive()?.disableTimeStopTheSearchGimmick = Tables.GetText(SearchGimmickText) == "1";

        static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

        static void Read(int id, Action<string> use)
        {
            if (Tables.GetText(id) is { Length: > 0 } text)
                use(text);
        }

        static void Guard(string message, Action set)
        {
            try
            {
                set();
            }
            catch (Exception e) when (e is FormatException or OverflowException)
            {
                QorLogManager.Instance.Alive()?.Log(message + e.Message);
            }
        }
    }
}
