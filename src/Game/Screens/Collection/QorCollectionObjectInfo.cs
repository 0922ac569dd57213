namespace Vantoria.Game.Screens.Collection;

/// <summary>An item or story of the book.</summary>
public class QorCollectionObjectInfo
{
    /// <summary>The player's own item; null when it is missing.</summary>
    public QorInventoryInfo? dataObject;

    /// <summary>Of the item, the member or the stage; of a further story its row.</summary>
    public int dataId;

    public int sortId;

    /// <summary>The story after the stage, not the one before it.</summary>
    public bool storyFlag;

    /// <summary>A story beside the stage's own.</summary>
    public bool specialFlag;

    public bool possessionFlag => dataObject != null;
}
