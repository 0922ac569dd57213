namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of the helps. Their texts have a table and ids of their own.</summary>
internal static class HelpRows
{
    /// <summary>How a help is laid out: with a title and a way back, or as a lesson.</summary>
    const int Help = 1, Lesson = 2;

    public static void Write(TableSet tables)
    {
        foreach (var (place, help) in Helps.All.Index())
        {
            var source = $"Helps.cs, {help.Title.En}";
            var title = help.Id * 10;
            TextBook.Add(tables["helptextdata"], title, help.Title, source);

            var row = tables["helplistdata"].Add(help.Id, source);
            row["flag"] = help.Listed;
            row["title"] = title;
            row["sort"] = place + 1;
            row["num"] = help.Pages.Length;
            row["type"] = help.IsLesson ? Lesson : Help;
            foreach (var (i, page) in help.Pages.Index())
            {
                TextBook.Add(tables["helptextdata"], title + i + 1, page.Text, source);
                row[$"text_{i + 1}"] = title + i + 1;
                row[$"icon_{i + 1}"] = help.Speaker;
                row[$"image_{i + 1}"] = page.Picture.AssetName();
            }
        }
    }
}
