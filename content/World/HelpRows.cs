/*
 * Turns each entry of Helps.All into one row of helplistdata and into several texts of
 * helptextdata. Write works out the numbers of the texts from the id of the help and puts the same
 * numbers into the row, which thereby points to its title and pages. The ids in Helps therefore
 * have to differ, or two helps would claim the same texts.
 */
namespace Vantoria.Content.World;

/// <summary>What follows from the helps. Their texts have a table and ids of their own.</summary>
internal static class HelpRows
{
    public static void Write(TableSet tables)
    {
        foreach (var help in Helps.All)
        {
            var source = $"Helps.cs, {help.Title.En}";
            // Ten text numbers belong to each help: help 80 has its title at 800 and its five
            // pages at 801 to 805, and help 81 begins at 810. A tenth page would land on the title
            // of the next id.
            var title = help.Id * 10;
            TextBook.Add(tables["helptextdata"], title, help.Title, source);

            var row = tables["helplistdata"].Add(help.Id, source);
            row["flag"] = help.Listed;
            row["title"] = title;
            row["sort"] = help.Id;
            row["num"] = help.Pages.Length;
            // Tells how many of the numbered page columns are filled: 5 for help 80, which gets
            // text_1 to text_5. The loop writes nothing beyond that.
            row["type"] = 1;
            // Counts from 1, because the title already has the number without an offset and the
            // columns begin at text_1; hence the page - 1 for the array.
            for (var page = 1; page <= help.Pages.Length; page++)
            {
                TextBook.Add(tables["helptextdata"], title + page, help.Pages[page - 1], source);
                row[$"text_{page}"] = title + page;
                row[$"icon_{page}"] = 0;
                row[$"image_{page}"] = "none";
            }
        }
    }
}
