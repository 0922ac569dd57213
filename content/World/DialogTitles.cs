namespace Vantoria.Content.World;

/// <summary>A dialog without a title of its own takes the text whose id is ten times that of its message.</summary>
internal static class DialogTitles
{
    const int First = 20000000;
    const int Last = 20099999;

    /// <summary>Messages that stand among the other texts of their screens.</summary>
    static readonly int[] elsewhere =
    [
        2008053, 2008055, 2008513, 2008514, 2008522, 2008536, 2008544, 2014050, 2014051, 2014052, 2015052, 2015056, 2015136, 2015137, 2017008, 2017040, 2017041, 2017049, 2017050,
        2017054, 2017061, 2017062, 2017065, 2018503, 2021024, 2021025, 2021026, 2021215, 2023007, 2023008, 2023009, 2023010, 2024002, 2090125, 2095807, 2095888, 2095889, 2095890, 4000085,
    ];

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
