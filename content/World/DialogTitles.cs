namespace Vantoria.Content.World;

/// <summary>A dialog without a title of its own takes the text whose id is ten times that of its message.</summary>
internal static class DialogTitles
{
    const int First = 20000000;
    const int Last = 20099999;

    /// <summary>Messages of the workshop, which stand among its other texts.</summary>
    static readonly int[] elsewhere = [2008053, 2008055, 2008513, 2008514, 2008522, 2008536, 2008544, 2017040, 2017041, 2017049, 2017050, 2017054, 2017061, 2017062, 2017065, 2018503, 2095807];

    public static void Write(TableSet tables, TextBook texts)
    {
        foreach (var message in tables["textdata"].Rows.Where(text => text.Key is >= First and <= Last || elsewhere.Contains(text.Key)).ToArray())
        {
            if (texts.Has(message.Key * 10))
                continue;
            var asks = message["mText_ENG"].Text!.TrimEnd().EndsWith('?');
            texts.Add(message.Key * 10, asks ? ("One moment", "確認") : ("Notice", "お知らせ"), message.Source);
        }
    }
}
