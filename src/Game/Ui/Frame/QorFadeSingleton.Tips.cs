using System.Collections;

namespace Vantoria.Game.Ui.Frame;

// The cover with a tip, and the table of tips, which the server may renew.
public partial class QorFadeSingleton
{
    const float TipTime = 0.2f;

    /// <summary>Seconds for which the cover stands before its tip comes: what goes again at once can't be read, and only flickers.</summary>
    const float ShortestWait = 0.8f;

    /// <summary>The names of their bundles begin with it.</summary>
    const string TipPictures = "P_Tips_";

    /// <summary>The tips known before the server has sent any.</summary>
    public TextAsset? tableText;

    /// <summary>Tips by id.</summary>
    JsonTable? tableHash;

    /// <summary>Chosen before the cover is wanted.</summary>
    JsonTable? nextTip;

    /// <summary>Id of the tip chosen last.</summary>
    string? lastTip;

    /// <summary>Keeps its picture until then.</summary>
    SceneObject? tipHolder;

    bool connecting, isBehindDialog;

    /// <summary>Versions of the tips, on the server and on this device; 0: unknown.</summary>
    int chachedTime, updateTime;

    /// <summary>A cover with a tip is up: the loading circle and the download count belong to it.</summary>
    public bool TipsDrawFlag { get; set; }

    public void TipsOut(float time) => StartRoutine(WaitTipsOut(time, false));

    /// <summary>Ends with the complete cover when <paramref name="waitEnd"/>, else as soon as the fade has begun.</summary>
    public IEnumerator WaitTipsOut(float time, bool waitEnd)
    {
        var tip = nextTip ?? ChooseTip();
        nextTip = null;
        if (tip == null)
        {
            if (waitEnd)
                yield return WaitBlackOut(time);
            else
                setBlackOut(time);
            yield break;
        }

        isFade = true;
        (fadeType, isBehindDialog) = (Cover.Tips, false);
        setAspect();
        SetTexture(blackTexture);
        titleLabel.Text = TextOf(tip, "tips_title", "title_text_id");
        messageLabel.Text = TextOf(tip, "tips_message", "message_text_id");

        var picture = PictureOf(tip);
        yield return LoadPicture(picture);
        Destroy(tipHolder);
        StartFade(0, 1, time);
        PlayTexts(TipTime, forward: true, delay: time + ShortestWait);
        if (QorPopUpManager.Instance is { } popUps)
            popUps.DrawCircleOnTips(true);
        TipsDrawFlag = true;

        while (waitEnd && isFade)
            yield return Wait.FrameEnd;
        QorPatchManager.Instance.Alive()?.ReleaseAssetBundleObject(Object, picture);
    }

    /// <summary>A cover with a tip will soon be wanted, and is not to wait for its picture.</summary>
    public void ExpectTip()
    {
        nextTip ??= ChooseTip();
        if (nextTip == null || tipHolder != null || QorPatchManager.Instance is not { } patches)
            return;
        tipHolder = Object.Child("ExpectedTip");
        patches.LoadAssetBundleObject(tipHolder, PictureOf(nextTip), false);
    }

    /// <summary>Whether a picture belongs to a tip; those change with each cover.</summary>
    internal static bool IsTipPicture(string path) => path.StartsWith(TipPictures, StringComparison.Ordinal);

    static string PictureOf(JsonTable tip) => $"{TipPictures}{tip.Int("pict_no"):00}_h";

    /// <summary>A dialog in front of the cover lies where the words of the tip are: they go until it is answered.</summary>
    void MakeRoomForDialog(QorPopUpManager popUps)
    {
        if (isBehindDialog == popUps.IsDialogOpen)
            return;
        isBehindDialog = !isBehindDialog;
        PlayTexts(TipTime, forward: !isBehindDialog);
    }

    /// <summary>Loads a tip's picture. Without it the tip stands on black: the screen must be covered all the same.</summary>
    IEnumerator LoadPicture(string picture)
    {
        if (QorPatchManager.Instance is not { } patches)
            yield break;
        yield return patches.WaitLoadAssetBundleObject(Object, picture, false);
        if (patches.GetAssetBundleObject(Object, picture) is Texture texture)
            SetTexture(fadeRenderer, texture);
        patches.ResetDownloadCount();
    }

    /// <summary>Asks the server for the tips when it has others, or in any case.</summary>
    public IEnumerator LoadTipsTable(bool isForce)
    {
        if (!isForce && isCurrent() || QorNetWorkVariable.Instance is not { } network)
            yield break;
        connecting = true;
        network.GetTips(FinReqTips);
        while (connecting)
            yield return null;
    }

    /// <summary>Notes which tips the server has now.</summary>
    public void SetChachedTime(JsonTable ht)
    {
        // The first version told is that of the tips fetched at login.
        if (ht.Read("tips_time", ref chachedTime) && updateTime == 0)
            updateTime = chachedTime;
    }

    /// <summary>Says no only once for each version: the caller then fetches it.</summary>
    public bool isCurrent()
    {
        if (chachedTime == 0 || chachedTime == updateTime)
            return true;
        updateTime = chachedTime;
        return false;
    }

    void FinReqTips(ErrorCode eCode)
    {
        connecting = false;
        if (eCode != ErrorCode.s_OK || QorDynamicStatusManager.Instance is not { } state)
            return;
        if (state.TipsData != null)
            UpdateTipsTable(state.TipsData);
        else
            Log.Warn("QorDynamicStatusManager.Instance.TipsData == NULL ....!!!");
    }

    public void UpdateTipsTable(string? tableTxt)
    {
        if (!string.IsNullOrEmpty(tableTxt))
            UpdateTipsTable(QorJsonDecoder.JsonDecode(tableTxt) as JsonList);
    }

    /// <summary>Tips that are not in the list stay.</summary>
    public void UpdateTipsTable(JsonList? aList)
    {
        if (aList == null)
            return;
        tableHash ??= [];
        foreach (var row in aList.Tables())
            tableHash[row.Int("tips_id").ToString()] = row;
        if (tableHash.Count == 0)
            Log.Error("DECODE FAILED....");
        // Usually the server tells what was known: the one that is expected has its picture already.
        if (nextTip == null
            || tableHash[nextTip.Int("tips_id").ToString()] is JsonTable same && same.Count == nextTip.Count && !same.Except(nextTip).Any())
            return;
        nextTip = null;
        Destroy(tipHolder);
    }

    void LoadTipsText()
    {
        if (tableText != null)
            UpdateTipsTable(tableText.Text);
    }

    public JsonTable? GetTipsTable()
    {
        if (tableHash == null)
            LoadTipsText();
        return tableHash;
    }

    /// <summary>Fills the list with the tips that may be shown now, and draws one of them by weight; -1 when there is none.</summary>
    internal static int choiceTips(JsonTable ht, List<string> arrayList, int level)
    {
        var now = Clock.Local;
        var total = 0;
        var weights = new List<int>();
        foreach (var (id, row) in ht)
        {
            try
            {
                var tip = (JsonTable)row!;
                if (Number(tip, "enable_flg") == 0 || now < Date(tip, "start_date") || now > Date(tip, "end_date")
                    || level < Number(tip, "display_minlv") || level > Number(tip, "display_maxlv"))
                    continue;
                var weight = Number(tip, "prob");
                arrayList.Add(id);
                weights.Add(weight);
                total += weight;
            }
            catch (Exception e)
            {
                // One tip that the server wrote badly must not take the others with it.
                Log.Warn("choiceTips() Exception!->" + e.Message);
            }
        }
        if (weights.Count == 0)
            return -1;

        var drawn = Rand.Aside.Range(0, total);
        var chosen = 0;
        for (var sum = weights[0]; total > 0 && drawn >= sum; sum += weights[chosen])
            chosen++;
        return chosen;
    }

    JsonTable? ChooseTip()
    {
        if (GetTipsTable() is not { } table)
            return null;
        var level = QorUserStatusManager.Instance is { } player ? player.GetPlayerCharacterInfo()?.charaLevel ?? 1 : 1;
        var candidates = new List<string>();
        var chosen = choiceTips(table, candidates, Math.Max(level, 1));
        // Some tips weigh so much that they would come several times running.
        for (var again = 0; again < 4 && chosen >= 0 && candidates[chosen] == lastTip; again++)
        {
            candidates.Clear();
            chosen = choiceTips(table, candidates, Math.Max(level, 1));
        }
        lastTip = chosen < 0 ? null : candidates[chosen];
        return lastTip == null ? null : (JsonTable)table[lastTip]!;
    }

    static string TextOf(JsonTable tip, string text, string textId) =>
        tip.GetValueOrDefault(text)?.ToString() ?? QorDataTableManager.Instance.Alive()?.GetText(tip.Int(textId)) ?? "";

    static int Number(JsonTable tip, string key) => (int)tip[key]!;

    static DateTime Date(JsonTable tip, string key) => DateTime.Parse((string)tip[key]!);
}
