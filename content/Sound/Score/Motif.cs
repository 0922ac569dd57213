namespace Vantoria.Content.Sound;

/// <summary>
/// The common motif of all pieces is a companion's flight: thrown up a fourth, bounced back a third, thrown again, and a soft landing (5 1' 6 2' 1').
/// Its own harmony is the wind chord: the bright second step over a constant home note.
/// </summary>
internal static class Motif
{
    /// <summary>
    /// Four bells ring the changes: neighbours swap places row by row until all are home again. Eight rows, two in a bar of four.
    /// </summary>
    public static string Changes(string bells, string length = "_")
    {
        var row = bells.Split(' ');
        var rows = new List<string>();
        for (var i = 0; i < 8; i++)
        {
            rows.Add(string.Join(' ', row.Select(bell => bell + length)) + (i % 2 == 1 ? " |" : ""));
            if (i % 2 == 0)
                (row[0], row[1], row[2], row[3]) = (row[1], row[0], row[3], row[2]);
            else
                (row[1], row[2]) = (row[2], row[1]);
        }
        return string.Join(' ', rows);
    }
}
