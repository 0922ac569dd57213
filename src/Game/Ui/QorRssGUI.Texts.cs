/*
 * Fills RSSList with up to three texts and starts the ticker on them. They come from a battle's
 * preview, which FollowPreview watches for, or from a helper's row in supporter_data; while SupID
 * is not 0, FrameStep leaves the battle alone. Both StartRSS methods set the clip range, rebuild
 * the list and then call Start, which shows or hides the ticker and lays out the first text.
 */
using SkillPreviewRssNum = Vantoria.Game.Ui.QorRSSClass.SkillPreviewRssNum;

namespace Vantoria.Game.Ui;

// The texts: of the skill that is previewed, or of a helper's skills.
public partial class QorRssGUI
{
    const string SupporterTable = "supporter_data", NoText = "-";

    /// <summary>The texts belong to a helper.</summary>
    bool SupporterRSS;
    int SupID, SupLV;

    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    /// <summary>Tells of the skill that the battle previews.</summary>
    public void StartRSS()
    {
        CreateRSSClipRange();
        RSSList.Clear();
        if (Battle is { nowStageID: > 0 } battle)
        {
            for (var n = (int)SkillPreviewRssNum.NUM_MIN; n < (int)SkillPreviewRssNum.NUM_MAX; n++)
                Add(TextOf(battle.nowStageID, battle.GetpreViewEquipItemID(), n));
        }
        Start();
        // UpdateRSSState clears this flag only when it shows the ticker, so it is cleared here for
        // an empty list.
        if (RSSList.Count == 0)
            InitUpdateRSSState = false;
    }

    /// <summary>Tells of a helper's skills.</summary>
    public void StartRSS(int supid, int lv)
    {
        (SupID, SupLV) = (supid, lv);
        CreateRSSClipRange();
        if (supid == 0)
            RSSList.Clear();
        else
            SetRSSListSupporter(supid, lv);
        Start();
        if (RSSList.Count > 0)
            InitUpdateRSSState = SupporterRSS = true;
    }

    /// <summary>
    /// The ids follow skill_text_id: 500 gives 501 to 503. True means that at least one text passed
    /// the check in Add.
    /// </summary>
    bool SetRSSListSupporter(int supid, int lv)
    {
        RSSList.Clear();
        var row = Tables.GetSupporterDataID(supid, lv);
        if (!Tables.ContainsId(SupporterTable, row))
            return false;
        for (var n = (int)SkillPreviewRssNum.NUM_MIN; n < (int)SkillPreviewRssNum.NUM_MAX; n++)
            Add(Tables.GetIntFromLabel(SupporterTable, row, "skill_text_id") + n);
        return RSSList.Count > 0;
    }

    /// <summary>
    /// Refills the ticker's own list, so a running ticker goes on with these texts.
    /// </summary>
    public string GetRSSTextSupporter(int supid, int lv) => SetRSSListSupporter(supid, lv) ? GetSkillPreviewTextIndention() : "";

    /// <summary>A line for each text.</summary>
    public string GetSkillPreviewTextIndention() => string.Join("\r\n", RSSList.Select(entry => entry.text));

    /// <summary>
    /// Tries equipment, then a special skill, then computes an id. For the first two, text 1 is the
    /// stored id itself and text 2 the one after it. Otherwise the first text of job 120 is
    /// 5120001, and that of job 350 is 6350001.
    /// </summary>
    static int TextOf(int job, int equip, int n)
    {
        if (equip >= 1 && Tables.GetIntFromLabel("skill_text_updata_datas", equip, "rss_text_id") is > 0 and var first)
            return first + n - 1;
        if (Tables.SpecialSkills.PreviewType(job, equip) != "" && Tables.SpecialSkills.Of(job) is { TextIdForRSS: not 0 } special)
            return special.TextIdForRSS + n - 1;
        return ((job is >= 300 and <= 499 ? 6 : 5) * 1000 + job) * 1000 + n;
    }

    void Add(int id)
    {
        var text = Tables.GetText(id);
        if (text is not ("" or NoText))
            RSSList.Add(new() { text = text });
    }

    void Start()
    {
        (NowRssIndex, enablesRSS) = (0, false);
        UpdateRSSState(RSSList.Count > 0);
        SetRSS();
    }

    /// <summary>Begins with each preview and hides with its end; false while there is none.</summary>
    bool FollowPreview()
    {
        if (Battle is not { nowStageID: > 0 })
        {
            // The flag makes the hiding happen once, not in each frame without a preview.
            if (!InitUpdateRSSState)
                UpdateRSSState(false);
            (InitUpdateRSSState, StartRssFlag) = (true, false);
            return false;
        }
        if (!StartRssFlag)
        {
            StartRssFlag = true;
            StartRSS();
        }
        return true;
    }
}
