namespace Vantoria.Game.Core;

public partial class QorDataTableManager
{
    /// <summary>Empty when no entry holds the id.</summary>
    public string GetTextTableName(int textId) => throw new NotImplementedException();

    /// <summary>The column with the texts in the player's language.</summary>
    public string GetTextLanguage() => throw new NotImplementedException();

    /// <summary>The column with the text sizes for the player's language.</summary>
    public string GetTextSizeLanguage() => throw new NotImplementedException();

    /// <summary>The text in the player's language; empty when there is none.</summary>
    public string GetText(int _id) => throw new NotImplementedException();

    /// <summary>False when no table holds the text.</summary>
    public bool GetTextAndSize(int _id, out string? text, out float realSize) => throw new NotImplementedException();

    public string GetHelpText(int _id) => throw new NotImplementedException();

    public string GetItemNameFromID(int itemID) => throw new NotImplementedException();

    /// <summary>A tuning value that is kept as a text.</summary>
    public int GetIntFromTextStartupData(int _id) => throw new NotImplementedException();

    /// <summary>A list of tuning values; null when there is none.</summary>
    public int[]? GetIntArrayFromTextStartupData(int _id, char split) => throw new NotImplementedException();
}
