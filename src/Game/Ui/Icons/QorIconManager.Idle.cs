namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorIconManager
{
    public int IDLength = 6;

    public SceneObject? CreateIcon(int ID)
    {
        return Tables.ContainsId("itemdatas", ID) ? CreateIconToID(Tables.GetIntFromLabel("itemdatas", ID, "mIcon")) : null;
    }

    public void DeleateIcon(SceneObject obj)
    {
        DeleateList.Enqueue(obj);
        obj.SetActive(false);
    }

    public void DeleateIconAll()
    {
        foreach (var icon in CreateList.Values.Concat(DelayIconList.Values))
            Destroy(icon);
        DelayIconID.Clear();
        DelayIconCount.Clear();
        DeleateList.Clear();
        CreateList.Clear();
        DelayIconList.Clear();
        DelayCnt = 0;
    }
}
