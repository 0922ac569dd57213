/*
 * Shows one entry of the story list as a row and hands its story to the page when tapped.
 * SettingIconList looks up story and title by the entry's flags and must run before a tap, since
 * it also sets the page.
 */
namespace Vantoria.Game.Screens.Collection;

/// <summary>A story in the book.</summary>
public class QorListStoryIcon : Component
{
    public Label labelTitle;

    /// <summary>Template of the story; empty for none.</summary>
    internal string PrefabName = "";

    QorListStoryCollection page;

    public void SettingIconList(QorCollectionObjectInfo entry, QorListStoryCollection page)
    {
        this.page = page;
        var (story, title) = StoryOf(entry);
        (PrefabName, labelTitle.Text) = (story, Tables.GetText(title));
    }

    public void TapStoryIcon()
    {
        if (PrefabName != "")
            page.Tell(PrefabName);
    }

    /// <summary>
    /// Second is asked before the table of further stories. Stage 74105 with specialFlag and
    /// without storyFlag gives P_K_uchukara_T1 and title 5120032; a special entry unknown to Second
    /// is read by its ID from storylistadddata.
    /// </summary>
    static (string Story, int Title) StoryOf(QorCollectionObjectInfo entry)
    {
        if (entry.specialFlag && QorListStoryCollection.Second.TryGetValue(entry.dataId, out var second))
            return entry.storyFlag ? second.After : second.Before;
        return entry switch
        {
            { specialFlag: true } => Row("storylistadddata", "story", "text_id"),
            { storyFlag: true } => Row("stagedatas", "story_after", "story_after_title_id"),
            _ => Row("stagedatas", "story_before", "story_before_title_id"),
        };

        (string, int) Row(string table, string story, string title) =>
            (Tables.GetStringFromLabel(table, entry.dataId, story) ?? "", Tables.GetIntFromLabel(table, entry.dataId, title));
    }
}
