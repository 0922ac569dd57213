namespace Vantoria.Game.Data.MasterTables;

/// <summary>The names of table columns that differ by a number at their end. Each is made once: rules are asked in every frame.</summary>
sealed class NumberedColumns(string stem, string format = "")
{
    string?[] names = [];

    public string this[int number]
    {
        get
        {
            // A number that no table has must not take up memory.
            if (number is < 0 or > 2000)
                return stem + number.ToString(format);
            if (number >= names.Length)
                Array.Resize(ref names, Math.Max(number + 1, names.Length * 2));
            return names[number] ??= stem + number.ToString(format);
        }
    }
}
