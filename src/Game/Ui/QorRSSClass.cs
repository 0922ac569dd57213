namespace Vantoria.Game.Ui;

/// <summary>A text of a ticker, and the page that it opens.</summary>
public class QorRSSClass
{
    public string text = "", url = "";

    /// <summary>The texts of a skill count from 1.</summary>
    public enum SkillPreviewRssNum
    {
        NUM_MIN = 1,
        NUM_01 = 1,
        NUM_02 = 2,
        NUM_03 = 3,

        /// <summary>One more than the last number.</summary>
        NUM_MAX = 4,
    }
}
